namespace Lanterns.App;

/// <summary>A quest in a list: its cost, its number of battles, and whether it is new or cleared.</summary>
public sealed class KZ_BattleListButtonClass : Component
{
    private static readonly Color Cheap = new(0, 1, 0.5f);

    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Icon")] private readonly QuestIcon icon = null!;
    [Child("ButtonGraphic/Name")] private readonly Text title = null!;
    [Child("ButtonGraphic/War")] private readonly Text battles = null!;
    [Child("ButtonGraphic/Point")] private readonly Text cost = null!;
    [Child("ButtonGraphic/Clear")] private readonly Node clearMark = null!;
    [Child("ButtonGraphic/New")] private readonly Node newMark = null!;
    [Child("ButtonGraphic/StoryReplay")] private readonly Node storyMark = null!;
    [Child("ButtonGraphic/IconPlaque")] private readonly BonusTag plaque = null!;
    [Child("InfoButton")] private readonly Node InfoButton = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Whether a story belongs to the quest that can be read again, which needs the quest to be cleared.</summary>
    public static bool HasStory(KZ_QuestInfo quest, int script) =>
        Data.CheckQuestClear(quest.ID) && QuestStory.Exists(script, quest.ID);

    public void SetInfo(KZ_QuestInfo quest)
    {
        Node.Name = $"{quest.ID}";
        title.Words = ST.s(ST.QUEST_NAME + quest.ID);
        icon.Show(quest.icon);
        battles.Write($"{quest.maxSection}");
        ShowCost(quest);
        clearMark.Active = Data.CheckQuestClear(quest.ID);
        newMark.Active = !clearMark.Active && Data.CheckQuestNew(quest.ID);
        // Quests that aren't cleared yet stand out.
        paper.Picture = Game.Layouts.PictureOf(clearMark.Active ? "row" : "row-gold");
        storyMark.Active = HasStory(quest, QuestStory.Before) || HasStory(quest, QuestStory.After);
        InfoButton.Active = quest.HasPeople;
        // Beside the mark for "clear", or in its place.
        InfoButton.X = clearMark.Active ? 326 : 424;
    }

    private void ShowCost(KZ_QuestInfo quest)
    {
        cost.Write($"{quest.StaminaNow}");
        cost.Color = quest.staminaHalf > 0 && quest.IsBoosted ? Cheap : Color.White;
        plaque.Show(quest.IsBoosted, BonusTag.WordsFor(quest).LastOrDefault("Quest/text_up_droprate"));
    }
}
