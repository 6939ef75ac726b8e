namespace Lanterns.Server;

/// <summary>Puts the harbour's presents into the box of everybody who comes.</summary>
internal static class Harbour
{
    public static void Greet(Call call)
    {
        foreach (HarbourGift gift in Rules.HarbourGifts.Where(gift => call.Player.HarbourGifts.Add(gift.Id)))
        {
            call.Player.AddGift(gift.Subject, gift.Reward, call.Now, gift.Letter);
        }
    }
}

internal sealed partial class Account
{
    /// <summary>Those that were put into the box, by their ids.</summary>
    public SortedSet<int> HarbourGifts { get; set; } = [];
}
