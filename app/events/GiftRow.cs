using System.Globalization;

namespace Lanterns.App;

/// <summary>What an event gives for this many points, or for this many beasts. What is reached has a stamp.</summary>
public sealed class GiftRow : Component
{
    [Child("BG")] private readonly Sprite paper = null!;
    [Child("Reward")] private readonly RewardIcon icon = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("Condition")] private readonly Text condition = null!;
    [Child("Letter")] private readonly Text letter = null!;
    [Child("Stamp")] private readonly Node Stamp = null!;
    [Child("StampBG")] private readonly Node StampBG = null!;

    private float nameY;

    /// <param name="usual">the text of its condition, unless it has one of its own; 0: the number alone</param>
    public void Show(KZ_PointEventGift gift, int usual, int reached)
    {
        paper.Picture = Game.Layouts.PictureOf(Get<Cell>() is { Index: var i } && i % 2 == 1 ? "common_f10_bg" : "common_f9_bg");
        icon.Show(gift.Gift);
        name.Words = KZ_PresentDialogClass.NameOf(gift.Gift);
        count.Words = KZ_PresentDialogClass.CountOf(gift.Gift);
        Stamp.Active = reached >= gift.Condition;
        StampBG.Active = !Stamp.Active;
        int text = gift.ConditionString > 0 ? gift.ConditionString : usual;
        string words = text > 0 ? ST.s(text) : "{0}";
        // Words without a number are a letter that comes with it: they wait until it is reached.
        bool isLetter = !words.Contains("{0}");
        condition.Words = string.Format(CultureInfo.InvariantCulture, isLetter ? "{0}" : words, $"{gift.Condition:#,0}");
        bool isRead = isLetter && Stamp.Active;
        letter.Words = isRead ? words : "";
        (condition.Node.Active, count.Node.Active) = (!isRead, !isRead);
        (name.Words, name.Node.Y) = isRead ? (KZ_PresentDialogClass.CountedNameOf(gift.Gift), nameY + 22) : (name.Words, nameY);
    }

    protected override void OnCreated() => nameY = name.Node.Y;
}
