using System.Globalization;

namespace Lanterns.App;

/// <summary>A reward of an event, for points or defeated bosses. If the player has reached it, it is stamped.</summary>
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

    /// <param name="usual">the text for the condition, unless the reward has its own; 0 shows only the number</param>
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
        // A text without a number is a letter, which is shown when the player has reached the reward.
        bool isLetter = !words.Contains("{0}");
        condition.Words = string.Format(CultureInfo.InvariantCulture, isLetter ? "{0}" : words, $"{gift.Condition:#,0}");
        bool isRead = isLetter && Stamp.Active;
        letter.Words = isRead ? words : "";
        (condition.Node.Active, count.Node.Active) = (!isRead, !isRead);
        (name.Words, name.Node.Y) = isRead ? (KZ_PresentDialogClass.CountedNameOf(gift.Gift), nameY + 22) : (name.Words, nameY);
    }

    protected override void OnCreated() => nameY = name.Node.Y;
}
