namespace Lanterns.App;

/// <summary>An article that the player can trade for, with its price and its time limit.</summary>
public sealed class TradeRow : Component
{
    private const float High = 168, WithTime = 208;

    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Face")] private readonly Node face = null!;
    [Child("ButtonGraphic/Face/Reward")] private readonly RewardIcon reward = null!;
    [Child("ButtonGraphic/Face/Name")] private readonly Text name = null!;
    [Child("ButtonGraphic/Face/Time")] private readonly Countdown time = null!;
    [Child("ButtonGraphic/Face/Currency")] private readonly Sprite icon = null!;
    [Child("ButtonGraphic/Face/Price")] private readonly Price cost = null!;

    /// <summary>The name of an article. A box with several things has a name of its own.</summary>
    /// <param name="counts">whether to add the number</param>
    public static string NameOf(KZ_Gift gift, bool counts = true)
    {
        KZ_LoginGiftInfo[] things = [.. gift.Things];
        return things is not [var only] ? gift.subject
            : counts || KZ_PresentDialogClass.IsSum(only) ? KZ_PresentDialogClass.CountedNameOf(only)
            : KZ_PresentDialogClass.NameOf(only);
    }

    /// <param name="end">when the offer ends, as in the table; empty for no limit</param>
    public void Show(KZ_Gift gift, Currency currency, int price, string end)
    {
        reward.Show(gift.Things.First());
        name.Words = NameOf(gift, counts: false);
        icon.Picture = Game.Layouts.PictureOf(currency.Icon);
        cost.Show(price, currency.Have());

        bool isTimed = end.Length > 0;
        float high = isTimed ? WithTime : High;
        paper.Picture = Game.Layouts.PictureOf(isTimed ? "row-gold" : "row");
        paper.Size = paper.Size with { Y = high };
        face.Y = -high / 2;
        name.Node.Y = isTimed ? 28 : 0;
        time.Node.Active = isTimed;
        if (isTimed)
        {
            time.Until(ServerTime.Read(end));
        }
        Get<Cell>()!.Length = high;
        TouchArea touch = Get<TouchArea>()!;
        (touch.Size, touch.Center) = (touch.Size with { Y = high }, new(0, -high / 2));
    }
}
