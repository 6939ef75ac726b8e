namespace Lanterns.App;

/// <summary>All running events: a row for each zone. A lantern is lit for each, too.</summary>
public sealed class KZ_BattleListMap2Class : QuestScreen<KZ_BattleListMap2Class>, IWindow
{
    [Child("BattleScrollableArea/List")] private readonly ListView ZoneListClass = null!;
    [Child("Zone/Button0{0}")] private readonly Node[] lanterns = null!;
    [Child("Zone/Chapter")] private readonly TextureQuad title = null!;

    private KZ_QuestInfo[] zones = [];

    public static string Layout => "BattleListMap2";

    public int World { get; private set; }

    public int Chapter { get; private set; }

    public void Show(int world, int chapter)
    {
        base.Show();
        KZ_TutorialClass.Quest(1);
        (World, Chapter) = (world, chapter);
        title.Texture = Game.Assets.Texture($"{KZ_Define.GetLocalizationPath()}/UI/Worldtitle_{world:D2}_{chapter:D3}");
        // Leaves out events that need more of the story. They would look new, but have no quests.
        zones = [.. Data.eventList.Where(static quest => quest is { zone: >= 1, chapter: >= 1 } && Data.IsReached(quest))
            .DistinctBy(static quest => (quest.chapter, quest.zone))];
        for (int i = 0; i < lanterns.Length; i++)
        {
            bool isLit = Array.Exists(zones, quest => (quest.zone - 1) % lanterns.Length == i);
            (lanterns[i].Find("On")!.Active, lanterns[i].Find("Off")!.Active) = (isLit, !isLit);
        }
        ZoneListClass.Show(zones, static (cell, quest) => cell.Get<KZ_BattleListMapButtonClass>()!.SetInfo(quest));
    }

    public override void BackButton() => KZ_MainButtonBarClass.ToBattleMain(World);

    protected override void OnCreated()
    {
        base.OnCreated();
        ZoneListClass.Tapped = i => Choose(zones[i]);
        ZoneListClass.OnTap("InfoButton", i => KZ_EvolveInfoClass.Show(
            null, zones[i].dropChar, zones[i].recommendChar, zones[i].banner));
    }

    /// <summary>Warns first if the party can't be revived in this quest.</summary>
    private void Choose(KZ_QuestInfo quest)
    {
        if (quest.noCont)
        {
            NoConDialog.CreateUI()?.Show(
                Islands.NameOf(World, quest.chapter, quest.zone), KZ_BattleListMapButtonClass.LabelOf(quest.Type),
                () => Go(quest));
        }
        else
        {
            Go(quest);
        }
    }

    private void Go(KZ_QuestInfo quest) => KZ_MainButtonBarClass.ToBattleStage(World, quest.chapter, quest.zone);
}
