namespace Lanterns.App;

/// <summary>
/// The results of a quest, one after another: coins and rank, affection, items, new characters, rewards, a new friend,
/// achievements. Then the player may leave.
/// </summary>
public sealed partial class KZ_BattleResultClass : Component
{
    /// <summary>The last quests of the chapters, which are reported to the statistics.</summary>
    private static readonly int[] milestones = [10175, 10266, 10366, 10466, 10566, 10665];

    [Child("Heading/QuestName")] private readonly Text questName = null!;
    [Child("Sky/Rays")] private readonly Node rays = null!;
    [Child("Middle/Count")] private readonly ResultCount count = null!;
    [Child("Middle/Hearts")] private readonly ResultHearts hearts = null!;
    [Child("Middle/Finds")] private readonly ResultFinds finds = null!;
    [Child("CharSellLayer")] private readonly KZ_BattleResultCharSell seller = null!;
    [Child("CharSellLayer/Foot/HomeButton")] private readonly Node HomeButton = null!;
    [Child("CharSellLayer/Foot/SellModeButton")] private readonly Node SellModeButton = null!;

    [Child] private readonly Hurry hurry = null!;

    private readonly QuestOutcome outcome = new();

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_QuestPrediction Quest => KZ_QuestPrediction.Instance;

    private static bool IsTutorial => Quest.ID == KZ_Define.TUTORIAL_QUEST_ENTRY;

    public void Show()
    {
        Node.Active = true;
        questName.Words = ST.s(ST.QUEST_NAME + Quest.ID);
        // A lost fight has the same page, without the rays of light.
        rays.Active = Data.isBattleWin;
        if (milestones.Contains(Quest.ID))
        {
            bool isEnglish = KZ_ProjectSetting.Instance.localization == KZ_Localization.English;
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, $"QuestFinised_{(isEnglish ? "EN" : "TW")}_{Quest.ID}");
        }
        StartTask(startEffect());
    }

    private IEnumerator startEffect()
    {
        yield return null;
        yield return count.Run(hurry);
        if (Data.charHeartEnabled && Data.charAddHeartList.Count > 0)
        {
            yield return count.Admire(hurry);
            yield return hearts.Show(Data.charAddHeartList, hurry);
        }
        // Items from a lost fight don't belong to the player.
        KZ_ItemData[] things = Data.isBattleWin ? [.. Data.newItemList] : [];
        Data.newItemList.Clear();
        if (things.Length + Data.newCharList.Count > 0)
        {
            yield return count.MakeRoom(hurry);
        }
        yield return finds.ShowItems(things, leave: Data.newCharList.Count > 0, hurry);
        yield return finds.ShowPeople(Data.newCharList, hurry);
        yield return QuestRewards.Show();
        yield return Game.Own<Features>().TellAfterQuest(outcome, isLeaving: false);
        AllowToGo();
    }

    private void AllowToGo()
    {
        HomeButton.Active = true;
        if (!IsTutorial && finds.People.Count > 0)
        {
            SellModeButton.Active = true;
            seller.SetCharButtonList(finds.People);
            seller.ShowSelectHint();
        }
        else
        {
            HomeButton.X = 0;
        }
    }
}
