namespace Lanterns.App;

/// <summary>The running hunt: the player's energy, the current bosses, and buttons to other pages.</summary>
public sealed class KZ_RaidBossMainClass : FeatureScreen<KZ_RaidBossMainClass>, IWindow
{
    private const float InfoSpeed = 1500;

    [Child("BackButton")] private readonly Node BackButton = null!;
    [Child("Heading")] private readonly Node title = null!;
    [Child("Sea/Body/Whale")] private readonly Whale whale = null!;
    [Child("InfoLayer")] private readonly UIFadeInOut InfoLayer = null!;
    [Child("InfoLayer/ItemButton/ButtonGraphic/Count")] private readonly Text tickets = null!;
    [Child("InfoLayer/Ticket")] private readonly Node eventTicket = null!;
    [Child("InfoLayer/Ticket/Icon")] private readonly JX_SlotIconClass ticketIcon = null!;
    [Child("InfoLayer/Ticket/Count")] private readonly Text ticketCount = null!;
    [Child("Button")] private readonly UIFadeInOut ButtonLayer = null!;
    [Child("Button/CharButton")] private readonly Node CharButton = null!;
    [Child("Foot")] private readonly UIFadeInOut Foot = null!;
    [Child("Foot/BossCount/Count")] private readonly Text BossCount = null!;
    [Child("Foot/PushMsg/On")] private readonly Node PushMsg = null!;
    [Child("MonsterList")] private readonly UIFadeInOut MonsterList = null!;
    [Child("MonsterList/List")] private readonly ListView list = null!;
    [Child("MonsterList/Nobody")] private readonly Node nobody = null!;
    [Child("MonsterList/Closed")] private readonly Node closed = null!;
    [Child("MonsterList/Closed/Text")] private readonly Text whenClosed = null!;
    [Child("RewardLayer")] private readonly KZ_RaidBossRewardClass RewardLayer = null!;
    [Child("HelpPlace/HelpLayer")] private readonly KZ_PointEventHelpClass HelpLayer = null!;
    [Child("CharList")] private readonly KZ_PointEventCharClass CharLayer = null!;

    private bool WaitFade;

    public static string Layout => "RaidBossMainLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_RaidEventTableClass Table => KZ_RaidEventTableClass.Instance;

    public override void Show()
    {
        KZ_TopBarClass.instance?.Hide();
        base.Show();
    }

    public void RewardButtonClick() => Open(() => RewardLayer.Show(FadeInUI), isWide: true);

    public void DesButtonClick() => Open(ShowHelp);

    public void CharButtonClick() => Open(() => CharLayer.Show(Table.CharList, false, FadeInUI));

    public void ItemButtonClick() => EnergyDialog.Show();

    public void ClientPushEnable() => StartTask(SendPush());

    /// <summary>Opens the quests. The player may find a boss after each of them.</summary>
    public void SetOut() => KZ_MainButtonBarClass.instance?.QuestButtonClick();

    public void BackButtonClick()
    {
        if (WaitFade)
        {
            return;
        }
        if (Array.Find<EventPage>([RewardLayer, HelpLayer, CharLayer], static page => page.Node.Active) is { } page)
        {
            page.CloseButton();
        }
        else
        {
            KZ_MainButtonBarClass.ToHome();
        }
    }

    protected override void OnFrame() => tickets.Write($"x{Data.systemItem.energyTicket}");

    protected override void Enter()
    {
        list.Tapped = static i => KZ_RaidBossUIInfoClass.CreateUI()?.Show(i);
        CharButton.Active = Table.CharList.Count > 0;
        PushMsg.Active = Data.pushNotificationEnabled;
        eventTicket.Active = Table.exTicketID > 0;
        ticketIcon.SetTicketIcon(Table.exTicketID);
        nobody.Active = closed.Active = false;
        whale.Show(0);
        StartTask(ClientGetRaidBossList());
        if (Table.HelpList.Count > 0 && Data.raidEventHelp != Table.EventID)
        {
            MovePanels(Away, Away);
            ShowHelp();
        }
        else
        {
            FadeInUI();
        }
    }

    protected override IEnumerator Leave()
    {
        KZ_RaidBossUIInfoClass.DestroyUI();
        EnergyDialog.DestroyUI();
        yield return base.Leave();
        KZ_TopBarClass.instance?.Show();
    }

    private void ShowHelp()
    {
        Data.raidEventHelp = Table.EventID;
        Data.isDirty = true;
        HelpLayer.Show(Table.HelpList, FadeInUI);
    }

    private void Open(Action page, bool isWide = false)
    {
        if (!WaitFade)
        {
            StartTask(FadeOutUI(page, isWide));
        }
    }

    private void FadeInUI()
    {
        title.Active = BackButton.Active = true;
        MovePanels(Away, 0);
    }

    private IEnumerator FadeOutUI(Action page, bool isWide)
    {
        WaitFade = true;
        MovePanels(0, Away);
        yield return new Func<bool>(InfoLayer.IsMoveEnd);
        WaitFade = false;
        title.Active = BackButton.Active = !isWide;
        page();
    }

    private void MovePanels(float from, float to)
    {
        InfoLayer.MoveEffect(from, to, InfoSpeed, false);
        Foot.MoveEffect(-from, -to, InfoSpeed, false);
        MonsterList.MoveEffect(from, to, UIFadeInOut.DefSpeed, false);
        ButtonLayer.MoveEffect(from, to, UIFadeInOut.DefSpeed, false);
    }

    private IEnumerator ClientGetRaidBossList()
    {
        var ask = new Ask<KZ_ClientGetRaidBossList>(static request => request.Execute());
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        List<KZ_RaidBossInfo> bosses = KZ_RaidBossInfoTable.Instance.bossList;
        BossCount.Write($"{Data.raidKillCount}");
        ticketCount.Write($"{Data.GetExGachaTicketData(Table.exTicketID).count}");
        DateTime end = ServerTime.Read(Table.endTime);
        string? closedWords = FeastWords.WhenClosed(ServerTime.Read(Table.startTime), end);
        whenClosed.Words = closedWords ?? "";
        nobody.Active = bosses.Count == 0 && closedWords == null;
        closed.Active = bosses.Count == 0 && closedWords != null;
        int usual = ServerTime.Now > end ? Whale.Awake : 0;
        whale.Show(bosses.Find(BossFigures.IsThere) is { } first ? Whale.SleepOf(first.bossHP, first.bossMaxHP) : usual);
        list.Show(bosses, static (cell, boss) => cell.Part<KZ_RaidBossListButtonClass>("Boss").SetInfo(boss));
    }

    private IEnumerator SendPush()
    {
        var ask = new Ask<KZ_ClientSetPushEnabled>(static request => request.Execute(!Data.pushNotificationEnabled))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        PushMsg.Active = Data.pushNotificationEnabled;
    }
}
