namespace Lanterns.App;

/// <summary>An island on a chapter's map, with stamps of the characters who are there. The harbour has two places.</summary>
public sealed class JX_BattleMapButtonClass : Component
{
    /// <summary>From the centre of the harbour to its first stamp.</summary>
    private const float Aside = -72;

    /// <summary>Islands above this are far away, so they are drawn smaller.</summary>
    private const float FarFrom = 960;

    [Child("Button/ButtonGraphic/First")] private readonly ShoreStamp first = null!;
    [Child("Button/ButtonGraphic/Second")] private readonly ShoreStamp second = null!;
    [Child("Button/ButtonGraphic/Crown")] private readonly Node crown = null!;
    [Child("Button/ButtonGraphic/Bag")] private readonly Node bag = null!;
    [Child("Button/ButtonGraphic/Plate/Text")] private readonly Text name = null!;

    public int CurQuestID { get; private set; }

    public int guildQuestChapter { get; private set; }

    /// <summary>The character who is there; 0 for nobody.</summary>
    public int Friend { get; private set; }

    /// <summary>Somebody there has found something. The characters at the harbour never do.</summary>
    public bool Waits => Map?.memberCharList.GetValueOrDefault(CurQuestID) is { } explorer && ExploreMaps.Waits(explorer);

    private JX_ExploreData? Map => KZ_GlobalData.Instance.exploreMap.GetValueOrDefault(guildQuestChapter);

    public void Show(int chapter, int zone)
    {
        (guildQuestChapter, CurQuestID, Node.Active) = (chapter, zone, true);
        name.Words = ST.s(JX_Explore2Class.ZoneNames + zone);
        Node.Scale = Node.Y > FarFrom ? new(0.92f, 0.92f, 1) : Vector3.One;
        // Not all stamps are stuck on at the same angle.
        first.Node.Angles = new(0, 0, zone / 10 % 2 == 0 ? 5 : -4);
        Refresh();
    }

    public void Refresh()
    {
        JX_ExploreData? map = Map;
        bool isHarbour = JX_Explore2Table.Instance.Find(guildQuestChapter)?.leaderZone == CurQuestID;
        JX_ExploreChar? explorer = isHarbour ? map?.leaderChar : map?.memberCharList.GetValueOrDefault(CurQuestID);
        Friend = explorer?.CurrentID ?? 0;
        first.Show(Friend);
        second.Show(map?.warehouseChar?.CurrentID ?? 0);
        first.Node.X = isHarbour ? Aside : 0;
        second.Node.Active = crown.Active = bag.Active = isHarbour;
    }

    public void QuestButtonClick() => JX_Explore2DetailClass.CreateUI()?.ShowDetail(guildQuestChapter, CurQuestID);
}
