/*
 * Plays the raid and feast screens in a running game and checks what a player would find there. A
 * test opens a Port at a home target and lets the server's data arrive. Then it overwrites parts
 * of the shared singletons, mainly KZ_GlobalData.Instance and the event tables, shows a screen or
 * layer, and reads the nodes in it. That order matters: test values written before the data has
 * arrived could be replaced by it. Wait, Step and Until let game time pass between an action and
 * its check.
 */
namespace Lanterns.Tests.App;

public class HuntTests
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>
    /// Helping others costs half the energy for the same strength. A player without enough energy is offered more.
    /// </summary>
    [Theory]
    [InlineData(true, 29.9f, "30", "90", 0)]
    [InlineData(true, 30f, "30", "90", 30)]
    [InlineData(false, 15f, "15", "45", 30)]
    [InlineData(false, 14.5f, "15", "45", 0)]
    public void A_fight_costs_what_stands_on_its_bell(bool isOwn, float energy, string quiet, string loud, int spent)
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        port.Until(static () => KZ_RaidBossInfoTable.Instance.bossList.Count == 1);
        Data.playerData.energy = energy;
        KZ_RaidBossInfo boss = KZ_RaidBossInfoTable.Instance.bossList[0];
        // Any owner but the player makes this a call for help: with 7 the bells read 15 and 45
        // instead of 30 and 90.
        boss.ownerUID = isOwn ? boss.ownerUID : 7;
        KZ_RaidBossUIInfoClass.CreateUI()!.Show(0);
        Node bells = KZ_RaidBossUIInfoClass.instance!.Node.Find("Window/InfoLayer/Energy")!;
        Assert.Equal((quiet, loud), (
            bells.Find<Text>("Use30Button/ButtonGraphic/Text")!.Words, bells.Find<Text>("Use90Button/ButtonGraphic/Text")!.Words));

        // The left bell is pressed in all four rows. 29.9 falls short of its 30 and 14.5 short of
        // its 15, so those two must end at EnergyDialog, while exactly 30 or 15 is enough.
        KZ_RaidBossUIInfoClass.instance.Use30Button();
        port.Until(() => spent == 0 ? EnergyDialog.instance != null : KZ_AssistsClass.instance != null);
        // energyUse holds the strength of the blow, not its price: the helper with 15 energy pays
        // 15 but still gets 30 here. After a refusal ownerUID and raidUID must still be 0, so that
        // no fight is left half chosen.
        Assert.Equal((spent, spent == 0 ? 0 : boss.ownerUID, spent == 0 ? 0 : 3),
            (KZ_AssistsClass.instance == null ? 0 : Data.energyUse, Data.ownerUID, Data.raidUID));
    }

    /// <summary>The server would refuse only after the player has chosen a helper and a party.</summary>
    [Fact]
    public void Without_a_free_bunk_a_hunt_offers_to_make_room_before_anything_is_chosen()
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        port.Until(static () => KZ_RaidBossInfoTable.Instance.bossList.Count == 1);
        // One less than the number of characters owned, so there is no room however many the port
        // starts with.
        Data.playerData.characterListLimit = Data.charData.Count - 1;
        KZ_RaidBossUIInfoClass.CreateUI()!.Show(0);
        KZ_RaidBossUIInfoClass.instance!.Use30Button();
        // No frame is played in between: the button itself has to open the dialog, before any
        // request is answered.
        Assert.NotNull(KZ_MessageDialog2Class.instance);
    }

    /// <summary>
    /// Dates are written day first, so "11-5-2024" is shown as 5/11. The rows need a game clock
    /// between 9 and 11 May 2024: the first hunt hasn't begun, the second is on, and the third
    /// ended as 9 May began.
    /// </summary>
    [Theory]
    [InlineData(11, 18, "開放時間：5/11 00:00")]
    [InlineData(9, 16, "")]
    [InlineData(2, 9, "活動已結束。")]
    public void Players_are_sent_to_look_for_the_boss_only_while_the_hunt_is_on(int from, int to, string closed)
    {
        using Port port = Port.At(HomeTarget.Volume);
        (Data.raidEventID, Data.raidEventTimes) = (1, new($"{from}-5-2024 0:0:0", $"{to}-5-2024 0:0:0"));
        Data.StartTask(KZ_RaidEventTableClass.Instance.Fetch());
        // The screen is opened once the table is current, so that it judges the hunt by the dates
        // set above.
        port.Until(static () => KZ_RaidEventTableClass.Instance.IsCurrent);
        KZ_MainButtonBarClass.To(HomeTarget.RaidBoss);
        port.Until(static () => KZ_RaidBossMainClass.instance != null);
        port.Wait(1);
        Node list = KZ_RaidBossMainClass.instance!.Node.Find("MonsterList")!;
        // "Closed" and "Nobody" exclude each other: an empty text means that the hunt is on, and
        // the hint to look for the boss takes the place of the notice.
        Assert.Equal((closed, closed.Length > 0, closed.Length == 0),
            (list.Find<Text>("Closed/Text")!.Words, list.Find("Closed")!.Active, list.Find("Nobody")!.Active));
    }

    [Fact]
    public void Time_runs_on_for_a_boss_that_was_scrolled_out_of_sight()
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        // The list is taken once and kept: the wait and the added bosses count on the table
        // filling this same object instead of replacing it.
        List<KZ_RaidBossInfo> bosses = KZ_RaidBossInfoTable.Instance.bossList;
        port.Until(() => bosses.Count == 1);
        bosses.AddRange(Enumerable.Range(0, 20).Select(static _ => new KZ_RaidBossInfo { bossHP = 1, bossMaxHP = 1, timeLeft = 100 }));
        ListView list = KZ_RaidBossMainClass.instance!.Node.Find<ListView>("MonsterList/List")!;
        list.Show(bosses, static (cell, boss) => cell.Part<KZ_RaidBossListButtonClass>("Boss").SetInfo(boss));
        // Boss 1 starts with 100 seconds and leaves the view here. Ten seconds pass without a cell
        // for it, then it is scrolled back, so 90 or slightly less must be left. A countdown kept
        // by the cell alone would stop meanwhile.
        list.GoTo(20);
        port.Wait(10);
        list.GoTo(1);
        port.Step();
        Assert.InRange(bosses[1].timeLeft, 89, 90);
    }

    [Theory]
    [InlineData(5000, "5,000/20,000", 0.25f)]
    [InlineData(-5, "0/20,000", 0f)]
    public void A_boss_bar_shows_her_life_and_one_without_life_is_awake(int hp, string told, float share)
    {
        using Port port = Port.At(HomeTarget.Volume, "hunter");
        Data.raidQuestInfo.Reset();
        (Data.raidQuestInfo.bossHP, Data.raidQuestInfo.bossMaxHP) = (hp, 20000);
        KZ_RaidBossResultClass.Show();
        port.Wait(3);
        Node paper = KZ_RaidBossResultClass.instance!.Node.Find("Window/Paper")!;
        Assert.Equal((told, hp <= 0), (paper.Find<Text>("Hp")!.Words, paper.Find("Stamp")!.Active));
        // The full bar is 816 wide, so 5,000 of 20,000 must give 204, within 1. A bar that is
        // missing, inactive or disabled counts as width 0.
        Assert.Equal(816 * share, paper.Find<Sprite>("HpBar/HP color") is { Node.Active: true, Enabled: true } bar && share > 0 ? bar.Size.X : 0, 1f);
    }

    [Fact]
    public void A_page_that_was_closed_while_it_was_turned_is_there_again()
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        KZ_PointEventHelpClass help = KZ_RaidBossMainClass.instance!.Node.Find<KZ_PointEventHelpClass>("HelpPlace/HelpLayer")!;
        string[] pages = ["a", "b"];
        help.Show(pages, static () => { });
        help.ButtonNext();
        // A tenth of a second leaves the page in the middle of its turn when the layer is closed.
        // Show has to put it back at 0, or it would reappear beside its place.
        port.Wait(0.1);
        help.CloseButton();
        help.Show(pages, static () => { });
        port.Wait(1);
        Assert.Equal(0, help.Node.Find("Help")!.X);
    }

    [Fact]
    public void Each_woken_whale_adds_a_stamp()
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        port.Wait(2);
        List<KZ_PointEventGift> gifts = KZ_RaidEventTableClass.Instance.GiftList;
        gifts.Clear();
        // Gift i needs i + 1 kills. With 10 kills the gifts at 0 to 9 are earned, and the one at
        // 10, which needs 11, isn't.
        gifts.AddRange(Enumerable.Range(1, 12).Select(static kills => new KZ_PointEventGift { Condition = kills }));
        Data.raidKillCount = 10;
        Node page = KZ_RaidBossMainClass.instance!.Node.Find("RewardLayer")!;
        page.Get<KZ_RaidBossRewardClass>()!.Show(static () => { });
        port.Wait(1);
        ListView list = page.Find<ListView>("ScrollableArea")!;
        HashSet<int> stamped = [];
        // The list has cells just for what is in view, so it is scrolled three gifts at a time.
        // The set absorbs gifts seen at more than one stop, and cells with a negative index hold
        // no gift.
        for (int i = 0; i < gifts.Count; i += 3)
        {
            list.GoTo(i);
            port.Step();
            stamped.UnionWith(list.Cells.Where(static cell => cell.Part("Stamp").Active && cell.Index >= 0).Select(static cell => cell.Index));
        }
        Assert.Equal(Enumerable.Range(0, 10), stamped.Order());
    }

    /// <summary>The banner opens another screen, and doesn't cover any of the rewards.</summary>
    [Fact]
    public void A_banner_among_the_rewards_leads_to_its_screen()
    {
        using Port port = Port.At(HomeTarget.RaidBoss, "hunter");
        port.Wait(2);
        // Set before the layer is shown, which is when the banner gets its place among the
        // rewards.
        KZ_RaidEventTableClass.Instance.EventBanner = new() { name = "energy.png", Type = KZ_BannerDefine.BANNER_TYPE.GACHA };
        Node page = KZ_RaidBossMainClass.instance!.Node.Find("RewardLayer")!;
        ListView list = page.Find<ListView>("ScrollableArea")!;
        page.Get<KZ_RaidBossRewardClass>()!.Show(static () => { });
        port.Until(() => list.Covered > 0);
        port.Wait(1);
        port.Tap(page.Find<TouchArea>("Banner/Strip")!);
        port.Until(static () => KZ_GachaMainExClass.instance != null);
    }

    /// <summary>
    /// Skips ranks right next to one that is listed already and those beyond the board; the player's own comes last.
    /// </summary>
    [Fact]
    public void The_board_of_a_feast_opens_around_the_place_that_was_chosen()
    {
        using Port port = Port.At(HomeTarget.Event, "hunter");
        port.Wait(4);
        KZ_PointEventTableClass table = KZ_PointEventTableClass.Instance;
        table.GiftRankList.Clear();
        // Of these ends, 3 is too close to 1 and 104 too close to 100, and 20000 lies beyond the
        // limit of 10000. That leaves 1, 10, 50 and 100, followed by the player's own 57.
        table.GiftRankList.AddRange(new[] { 3, 10, 50, 100, 104, 20000 }.Select(static end => new KZ_PointEventGiftRank { RangeBegin = 1, RangeEnd = end }));
        table.RankDisplayLimit = 10000;
        (Data.PointEventPoint, Data.PointEventRank) = (240, 57);
        Node page = KZ_PointEventMainClass.instance!.Node.Find("RankLayer")!;
        KZ_PointEventRankClass board = page.Get<KZ_PointEventRankClass>()!;
        board.Show(1, static () => { });
        Assert.Equal([1, 10, 50, 100, 57], board.Range);
        ListView list = page.Find<ListView>("ScrollableArea")!;
        port.Until(() => list is { Node.Active: true, Count: 30 });
        // Entry 3 of the range is 100. The board then has to load anew, with rank 100 at index 12
        // of its rows, so that better places are in view above it.
        board.SelectRange(3);
        port.Until(() => list.Cells.Any(static cell => cell.Index == 12 && cell.Node.Find<Text>("Rank")!.Words == "100"));
    }

    /// <summary>The quests of a feast wait for each other, and the first for a quest of the story.</summary>
    [Theory]
    [InlineData("[]", "黑夜攝政")]
    [InlineData("[10175]", "乾燥火藥")]
    public void A_quest_of_a_feast_says_which_one_comes_first(string won, string first)
    {
        using Port port = Port.At(HomeTarget.Event, "hunter");
        port.Wait(4);
        // With nothing won the message names 黑夜攝政. Once 10175 is won it names 乾燥火藥, so the tapped
        // quest is still shut in both rows, but for another reason.
        Data.ParseQuestClear(Json.Parse(won));
        Data.eventList.Clear(); // As after a login.
        KZ_PointEventMainClass.instance!.Node.Find<KZ_PointEventHelpClass>("HelpPlace/HelpLayer")!.CloseButton();
        port.Wait(2);
        port.Tap(KZ_PointEventMainClass.instance.Node.Find<TouchArea>("Button/Button05")!);
        port.Wait(0.5);
        Assert.Contains(first, KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);
    }
}
