namespace Lanterns.App;

/// <summary>An island's postcard: who is there, and what can be found.</summary>
public sealed class JX_Explore2DetailClass : Window<JX_Explore2DetailClass>, IWindow
{
    private const int FromAll = 1320107;

    private static readonly IReadOnlyList<JX_ExploreItemPoolType> Anywhere =
        [JX_ExploreItemPoolType.OTHER, JX_ExploreItemPoolType.PEACH, JX_ExploreItemPoolType.TREASURE];

    [Child("Card")] private readonly UIFadeInOut popIn = null!;
    [Child("Card/View")] private readonly ShoreView view = null!;
    [Child("Card/Zone")] private readonly Node zoneLayer = null!;
    [Child("Card/Zone/DummyMember")] private readonly ExplorerSlot DummyMember = null!;
    [Child("Card/Zone/DummySpecially")] private readonly ShoreThings DummySpecially = null!;
    [Child("Card/Zone/DummyRare")] private readonly ShoreThings DummyRare = null!;
    [Child("Card/Zone/TextMoney")] private readonly Text TextMoney = null!;
    [Child("Card/Harbour")] private readonly Node harbourLayer = null!;
    [Child("Card/Harbour/DummyLeader")] private readonly ExplorerSlot DummyLeader = null!;
    [Child("Card/Harbour/DummyWarehouse")] private readonly ExplorerSlot DummyWarehouse = null!;
    [Child("Card/Harbour/TextCount")] private readonly Text TextCount = null!;
    [Child("Card/All")] private readonly Node allLayer = null!;
    [Child("Card/All/DummyNormal")] private readonly ShoreThings DummyNormal = null!;

    public static string Layout => "Explore2DetailLayer";

    public int Chapter { get; private set; }

    /// <summary>The island; below 1 for all islands of the chapter.</summary>
    public int QuestID { get; private set; } = -1;

    /// <summary>The role that the player is choosing a character for.</summary>
    public JX_ExploreSkillType Type { get; private set; }

    protected override bool KeepsBackKey => true;

    public void ShowDetail(int chapter, int questID)
    {
        (Chapter, QuestID) = (chapter, questID);
        Array.ForEach([DummyMember, DummyLeader, DummyWarehouse], static explorer => explorer.Forget());
        Node.Active = true;
        popIn.ScaleEffect(0.2f, 1.08f, 5, true);
        Refresh();
    }

    public void SetMemberButtonClick() => Choose(JX_ExploreSkillType.MEMBER, DummyMember);

    public void SetLeaderButtonClick() => Choose(JX_ExploreSkillType.LEADER, DummyLeader);

    public void SetWarehouseButtonClick() => Choose(JX_ExploreSkillType.WAREHOUSE, DummyWarehouse);

    /// <summary>Called by the list. If the character is already there, they are called back.</summary>
    public void SelectChar(int charUID)
    {
        int there = Type switch
        {
            JX_ExploreSkillType.LEADER => DummyLeader.UID,
            JX_ExploreSkillType.WAREHOUSE => DummyWarehouse.UID,
            _ => DummyMember.UID,
        };
        JX_Explore2Class.instance?.SetGuest(QuestID, Type, charUID == there ? 0 : charUID, Refresh);
    }

    private void Close() => DestroyUI();

    private void Choose(JX_ExploreSkillType type, ExplorerSlot explorer)
    {
        Type = type;
        JX_Explore2CharListClass.Open(Chapter, QuestID, type, explorer.UID, this);
    }

    private void Refresh()
    {
        JX_Explore2Define? define = JX_Explore2Table.Instance.Find(Chapter);
        JX_ExploreData? map = KZ_GlobalData.Instance.exploreMap.GetValueOrDefault(Chapter);
        bool isHarbour = define?.leaderZone == QuestID;
        (zoneLayer.Active, harbourLayer.Active, allLayer.Active) = (QuestID > 0 && !isHarbour, isHarbour, QuestID < 1);
        if (QuestID < 1)
        {
            ShowAll(define);
        }
        else if (isHarbour)
        {
            ShowHarbour(map);
        }
        else
        {
            ShowZone(define?.Find(QuestID), map);
        }
    }

    private void ShowZone(JX_Explore2DropDefine? zone, JX_ExploreData? map)
    {
        JX_ExploreChar? explorer = map?.memberCharList.GetValueOrDefault(QuestID);
        view.Show(QuestID, ST.s(JX_Explore2Class.ZoneNames + QuestID), explorer?.CurrentID ?? 0);
        DummyMember.Show(explorer, JX_ExploreSkillType.MEMBER, zone?.money ?? 0, map);
        TextMoney.Words = ShoreWords.Format(96, zone?.money ?? 0);
        DummySpecially.Show(Pool(zone, JX_ExploreItemPoolType.SPECIALTY));
        DummyRare.Show(Pool(zone, JX_ExploreItemPoolType.RARE));
    }

    private void ShowHarbour(JX_ExploreData? map)
    {
        view.Show(QuestID, ST.s(JX_Explore2Class.ZoneNames + QuestID), map?.leaderChar?.CurrentID ?? 0, map?.warehouseChar?.CurrentID ?? 0);
        DummyLeader.Show(map?.leaderChar, JX_ExploreSkillType.LEADER, 0, map);
        DummyWarehouse.Show(map?.warehouseChar, JX_ExploreSkillType.WAREHOUSE, 0, map);
        TextCount.Words = $"{ShoreWords.Format(99, map?.itemLimit ?? 0)}\n{ShoreWords.Format(98, map?.moneyLimit ?? 0)}";
    }

    /// <summary>What can be found on all islands together.</summary>
    private void ShowAll(JX_Explore2Define? define)
    {
        view.Show(define?.zoneList.LastOrDefault() ?? 0, ST.s(FromAll));
        IEnumerable<JX_Explore2DropDefine> zones =
            (define?.zoneList ?? []).Select(zone => define!.ItemPool.GetValueOrDefault(zone)).OfType<JX_Explore2DropDefine>();
        DummyNormal.Show(zones.SelectMany(static zone => Anywhere.Select(kind => zone.dropTable.GetValueOrDefault((int)kind)))
            .Where(static pool => pool > 0).Distinct().SelectMany(JX_Explore2ItemPoolTable.Instance.Find));
    }

    private static IEnumerable<KZ_Gift> Pool(JX_Explore2DropDefine? zone, JX_ExploreItemPoolType kind) =>
        zone?.dropTable.GetValueOrDefault((int)kind) is > 0 and int pool ? JX_Explore2ItemPoolTable.Instance.Find(pool) : [];
}
