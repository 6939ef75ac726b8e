namespace Lanterns.App;

/// <summary>Lists the voyages by chapter. One chapter is open at a time.</summary>
public sealed class KZ_AirshipQuestListClass : Window<KZ_AirshipQuestListClass>, IWindow
{
    /// <summary>The first number of the texts with the names of voyages and chapters.</summary>
    public const int QuestNames = 4200000;

    /// <summary>All worlds.</summary>
    private const int All = -1;

    /// <summary>The world of the daily voyages.</summary>
    private const int Daily = 1;

    private const int StillUnderWay = 2306400, WouldEnd = 2306402;

    [Child("List")] private readonly ListView list = null!;
    [Child("List")] private readonly ScrollArea area = null!;
    [Child("List")] private readonly UIFadeInOut slide = null!;
    [Child("Head/Name")] private readonly Sprite heading = null!;

    private readonly List<(KZ_AirShipQuestDefine Quest, bool IsGroup)> rows = [];

    private KZ_AirShipQuestDefine? CurQuestGroup;
    private int World = All;

    public static string Layout => "AirshipQuestLayer";

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "Tab";

    private static KZ_AirshipQuestTable Table => KZ_AirshipQuestTable.Instance;

    /// <summary>The voyage that was interrupted; null if there is none.</summary>
    private static KZ_AirShipQuestDefine? Interrupted =>
        KZ_GlobalData.Instance.airshipData is { IsUnderWay: true } ship ? Table.Find(ship.QuestID) : null;

    /// <summary>The voyage that must come first has been completed.</summary>
    public static bool IsUnlocked(KZ_AirShipQuestDefine quest) => quest.depend <= 0 || IsFlown(quest.depend);

    public static bool IsFlown(int quest) => KZ_GlobalData.Instance.airshipData.questClearData.ContainsKey(quest);

    public static bool IsOpen(KZ_AirShipQuestDefine quest) => quest.timeList.Count == 0 || quest.GetEndTime() >= 1;

    /// <summary>If a voyage was interrupted, asks whether to continue it.</summary>
    public static void Open(int world = All) => KZ_GlobalData.Instance.StartTask(FindVoyage(world));

    private static IEnumerator FindVoyage(int world)
    {
        // The player may have given up waiting when a voyage began, but has paid for it. Whoever did so at the end of one flies on, and then
        // sees what it has brought.
        if (!Game.Own<Unanswered>().Has<KZ_ClientCompleteAirshipQuest>())
        {
            using Hold overlay = KZ_ConnectingMsgClass.Show(KZ_GlobalData.Instance);
            yield return Game.Own<Unanswered>().FindOut();
        }
        if (Interrupted is { } voyage)
        {
            KZ_MessageDialogClass.Show(string.Format(ST.s(StillUnderWay), ST.s(QuestNames + voyage.nameID)), () => FlyOn(voyage), Choose);
        }
        else
        {
            Choose();
        }

        void Choose() => CreateUI()?.Show(world);
    }

    private static void FlyOn(KZ_AirShipQuestDefine voyage)
    {
        KZ_GlobalData.Instance.SelectQuest = voyage.id;
        KZ_MainButtonBarClass.To(HomeTarget.AirshipMap);
    }

    /// <param name="world">-1 for all</param>
    /// <param name="haveGroup">unused: voyages are always grouped by chapter</param>
    public void Show(int world = All, bool haveGroup = true)
    {
        if (!Node.Active)
        {
            KZ_AirshipClass.instance?.GiveWay();
        }
        Node.Active = true;
        World = world;
        heading.Picture = Game.Layouts.PictureOf(world == Daily ? "AirshipQuest/airship_daily" : "AirshipQuest/airship_mainstory");
        slide.MoveEffect(ScreenCmd.Outside(1100), 0, false);
        ShowWorldList();
    }

    public void ShowWorldList()
    {
        CurQuestGroup = null;
        Lay();
        list.Show(rows, static (cell, row) => cell.Get<KZ_AirshipQuestButtonClass>()!.SetInfo(row.Quest, row.IsGroup, instance!));
    }

    /// <summary>Opens or closes a chapter. It stays where it is, also if the one above it closes.</summary>
    public void SelectQuestGroup(KZ_AirShipQuestDefine def)
    {
        Game.Stage.FadeOut(list.Node);
        int before = rows.IndexOf((def, true));
        CurQuestGroup = CurQuestGroup?.id == def.id ? null : def;
        Lay();
        list.Refresh();
        area.Position = Math.Clamp(area.Position + ((rows.IndexOf((def, true)) - before) * list.Step.Y / 1000), 0, area.End);
    }

    /// <summary>An interrupted voyage has been paid for: it goes on at once, and only ends for another one if the player agrees.</summary>
    public void SelectQuest(KZ_AirShipQuestDefine def)
    {
        if (Interrupted is not { } voyage)
        {
            SetOut();
        }
        else if (voyage.id == def.id)
        {
            FlyOn(def);
            DestroyUI();
        }
        else
        {
            KZ_MessageDialogClass.AskLoss(string.Format(ST.s(WouldEnd), ST.s(QuestNames + voyage.nameID)), SetOut);
        }

        void SetOut()
        {
            KZ_GlobalData.Instance.SelectQuest = def.id;
            KZ_AirshipBattleTeamClass.CreateUI()?.Show();
            DestroyUI();
        }
    }

    public bool IsOpenGroup(KZ_AirShipQuestDefine def) => CurQuestGroup?.id == def.id;

    public void OnBackButtonClick() => DestroyUI();

    internal static IEnumerable<KZ_AirShipQuestDefine> Stages(KZ_AirShipQuestDefine group) =>
        Table.dataMap.Values.Where(quest => quest.world == group.world && quest.chapter == group.chapter);

    /// <summary>The first available voyage of each chapter.</summary>
    private IEnumerable<KZ_AirShipQuestDefine> Groups() => Table.dataMap.Values
        .Where(quest => (World < 0 || quest.world == World) && IsUnlocked(quest) && IsOpen(quest))
        .DistinctBy(static quest => quest.chapter);

    private void Lay()
    {
        rows.Clear();
        foreach (KZ_AirShipQuestDefine group in Groups())
        {
            rows.Add((group, true));
            if (IsOpenGroup(group))
            {
                rows.AddRange(Stages(group).Select(static quest => (quest, false)));
            }
        }
    }
}
