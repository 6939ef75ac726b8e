namespace Lanterns.Server;

/// <summary>Gives everybody the presents from "HarbourGifts.json", each of them once.</summary>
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
    /// <summary>The ids of those that the player has got.</summary>
    public SortedSet<int> HarbourGifts { get; set; } = [];
}
