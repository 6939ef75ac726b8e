namespace Lanterns.App;

/// <summary>The quests of a zone that can be played now, the latest on top, with the player's stamina.</summary>
public sealed partial class KZ_BattleListStageClass : QuestScreen<KZ_BattleListStageClass>, IWindow
{
    [Child("BattleScrollableArea/Below/List")] private readonly ListView StageListClass = null!;
    [Child("BattleScrollableArea")] private readonly UIFadeInOut StageFadeInOut = null!;
    [Child("PlayerStatus")] private readonly UIFadeInOut PlayerFadeInOut = null!;

    /// <summary>In the order on the screen.</summary>
    private KZ_QuestInfo[] stages = [];

    public static string Layout => "BattleListStage";

    public int World { get; private set; }

    public int Chapter { get; private set; }

    public int Zone { get; private set; }

    private bool IsEvent => World == KZ_MainButtonBarClass.Events;

    public void Show(int world, int chapter, int zone)
    {
        base.Show();
        (World, Chapter, Zone, Data.raidUID) = (world, chapter, zone, 0);
        PlayerFadeInOut.MoveEffect(Away, 0, false);
        IEnumerable<KZ_QuestInfo> all = IsEvent
            ? Data.EventsOn(chapter)
            : KZ_QuestInfoTable.Instance.questMap.Values.Where(quest => quest.chapter == chapter);
        stages = [.. all.Where(quest => quest.zone == zone && Data.IsPlayable(quest)).Reverse()];
        StageListClass.Show(stages, static (cell, quest) => cell.Get<KZ_BattleListButtonClass>()!.SetInfo(quest));
        KZ_TutorialClass.Quest(2);
    }

    public override void BackButton()
    {
        bool isFirst = IsEvent && (Data.newQuestListEnabled || Chapter < KZ_GlobalData.FirstOwnChapter);
        KZ_MainButtonBarClass.ToBattleMap(World, isFirst ? 1 : Chapter);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        StageListClass.Tapped = i => ButtonClick(stages[i]);
        StageListClass.OnTap("IconButton", i => IconClick(stages[i]));
        StageListClass.OnTap("InfoButton", i => InfoButtonClick(stages[i]));
    }

    protected override IEnumerator Leave()
    {
        StageFadeInOut.MoveEffect(-Away, false);
        PlayerFadeInOut.MoveEffect(Away, false);
        yield return new Func<bool>(StageFadeInOut.IsMoveEnd);
        yield return base.Leave();
    }
}
