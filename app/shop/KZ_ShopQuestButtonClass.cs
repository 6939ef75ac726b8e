namespace Lanterns.App;

/// <summary>A quest in the quest shop, or a series of them.</summary>
public sealed class KZ_ShopQuestButtonClass : Component
{
    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Pile")] private readonly Node pile = null!;
    [Child("ButtonGraphic/Icon")] private readonly QuestIcon icon = null!;
    [Child("ButtonGraphic/Name")] private readonly Text title = null!;
    [Child("ButtonGraphic/Des")] private readonly Text description = null!;
    [Child("ButtonGraphic/One")] private readonly Node one = null!;
    [Child("ButtonGraphic/One/Left")] private readonly HowManyLeft left = null!;
    [Child("ButtonGraphic/One/TimeUnit")] private readonly Node TimeUnit = null!;
    [Child("ButtonGraphic/One/TurnUnit")] private readonly Node TurnUnit = null!;
    [Child("ButtonGraphic/One/TextPrice")] private readonly Text TextPrice = null!;
    [Child("ButtonGraphic/One/TextTicket")] private readonly Text TextTicket = null!;
    [Child("ButtonGraphic/Series")] private readonly Node series = null!;
    [Child("ButtonGraphic/Series/Text")] private readonly Text size = null!;
    [Child("ButtonGraphic/SoldOut")] private readonly Node soldOut = null!;

    public void SetInfo(KZ_ShopQuestInfo info)
    {
        Fill(info.icon, info.Title, info.des, isSeries: false);
        bool isGone = info.IsSoldOut;
        left.Show(Math.Max(0, info.countMax - info.count), info.countMax);
        (TurnUnit.Active, TimeUnit.Active) = (info.singleEnter, !info.singleEnter);
        TextPrice.Words = info.useStone ? $"{info.stonePrice}" : "-";
        TextTicket.Words = info.useTicket ? $"{info.ticketPrice}" : "-";
        soldOut.Active = isGone;
        paper.Picture = Game.Layouts.PictureOf(isGone ? "row-grey" : "row");
    }

    /// <param name="count">the number of quests in the series</param>
    public void SetInfo2(KZ_ShopQuestInfo info, int count)
    {
        Fill(info.icon, info.groupName, info.des, isSeries: true);
        size.Write($"{count}");
        soldOut.Active = false;
        paper.Picture = Game.Layouts.PictureOf("row");
    }

    private void Fill(int picture, string name, string des, bool isSeries)
    {
        icon.Show(picture);
        (title.Words, description.Words) = (name, des);
        (one.Active, series.Active, pile.Active) = (!isSeries, isSeries, isSeries);
    }
}
