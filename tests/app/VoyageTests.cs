using System.Globalization;
using System.Numerics;

namespace Lanterns.Tests.App;

public class VoyageTests
{
    private const int First = 101, Daily = 501, Ship = 99;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static KZ_AirshipMapClass Map => KZ_AirshipMapClass.instance!;

    /// <summary>
    /// Both routes lead to the end. The server knows what lies at station 3, and gives it to a client that reports having been
    /// there.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void She_flies_to_the_end_and_the_server_is_told_where_she_went(bool isAuto)
    {
        using Port port = SetOut("""
            { "0": { "id": 0, "nextPoint": [1] }, "1": { "id": 1, "pos": [0, 400], "nextPoint": [3, 4], "exp": 10 },
              "3": { "id": 3, "pos": [-300, 800], "nextPoint": [5] }, "4": { "id": 4, "pos": [300, 800], "nextPoint": [5] },
              "5": { "id": 5, "pos": [0, 1200], "nextPoint": [77] } }
            """);
        Data.airshipData.QuestReward.Clear();
        Data.airshipData.QuestReward[1] = new() { money = 3 };
        if (isAuto)
        {
            port.Tap(Part<Button>("TopBar/AutoButton"));
        }
        port.Tap(Part<Button>("BottomBar/StartButton"));
        int flying = 0;
        Vector3 before = default;
        while (KZ_AirshipBattleResultClass.instance == null)
        {
            port.Step();
            if (Map.Node.Find("Sight/Map/Point3/Touch") is { Active: true } touch)
            {
                Assert.False(isAuto);
                port.Tap(touch.Get<Button>()!);
            }
            Vector3 now = Map.Node.Find("Sight/Map/AirshipIcon")!.Position;
            flying += now == before ? 0 : 1;
            before = now;
        }
        Assert.InRange(flying * 0.05, 3 / 1.2 - 0.1, 3 / 1.2 + 0.2);
        Assert.Equal(("3", "10"), (Part<Text>("BottomBar/RewardMoney/Number").Words, Part<Text>("BottomBar/RewardExp/Number").Words));
        Assert.Contains(First, Data.airshipData.questClearData.Keys);
        Assert.False(Data.airshipData.IsUnderWay);
        if (!isAuto)
        {
            // The find at station 3 is aboard.
            Assert.Equal("1", Loot(port, "Char"));
        }
    }

    [Fact]
    public void A_ship_goes_into_the_next_fight_as_she_left_the_last_and_whole_on_the_next_voyage()
    {
        using Port port = SetOut("""
            { "0": { "id": 0, "nextPoint": [1] }, "1": { "id": 1, "pos": [0, 400], "enemy": 1, "nextPoint": [2] },
              "2": { "id": 2, "pos": [0, 800], "enemy": 1, "nextPoint": [] } }
            """);
        port.Tap(Part<Button>("BottomBar/StartButton"));
        AirshipFight fight = Begin(port);
        int whole = fight.Airship.curHP;
        Assert.Equal(fight.Airship.StatFinal.HP, whole);
        fight.Airship.StatFinal.HP = 5400;
        End(fight, ours: 3000, theirs: 0);
        port.Until(() => Part<Text>("TopBar/HPText").Words == "HP 55.6%");

        fight = Begin(port);
        Assert.Equal(3000, fight.Airship.curHP);
        End(fight, ours: 0, theirs: 100);
        port.Until(static () => KZ_AirshipBattleResultClass.instance != null);
        // The voyage is lost: it brings nothing, and doesn't count as done.
        Assert.DoesNotContain(First, Data.airshipData.questClearData.Keys);

        KZ_AirshipBattleResultClass.DestroyUI();
        port.Until(static () => KZ_AirshipClass.instance != null);
        Data.airshipData.QuestComplete = false;
        KZ_MainButtonBarClass.To(HomeTarget.AirshipMap);
        port.Until(static () => KZ_AirshipMapClass.instance is { } map && map.Node.Find("BottomBar/StartButton")!.Active);
        port.Wait(0.5);
        port.Tap(Part<Button>("BottomBar/StartButton"));
        Assert.Equal(whole, Begin(port).Airship.curHP);
    }

    /// <summary>A station without music of its own has the usual one, and after a lost fight it is silent until the ship is home.</summary>
    [Fact]
    public void Each_fight_has_music_and_a_lost_one_ends_it()
    {
        using Port port = SetOut("""
            { "0": { "id": 0, "nextPoint": [1] }, "1": { "id": 1, "pos": [0, 400], "enemy": 1, "bgm": "BGM/ShipBattle", "nextPoint": [2] },
              "2": { "id": 2, "pos": [0, 800], "enemy": 1 } }
            """);
        port.Tap(Part<Button>("BottomBar/StartButton"));
        AirshipFight fight = Begin(port);
        Assert.Equal("BGM/ShipBattle", JX_BGMClass.instance!.curBGM);
        End(fight, ours: 3000, theirs: 0);
        port.Until(static () => KZ_AirshipBattleClass.instance == null);
        fight = Begin(port);
        Assert.Equal("BGM/FireElement", JX_BGMClass.instance!.curBGM);
        Assert.True(Music.Instance.Source.IsPlaying);
        End(fight, ours: 0, theirs: 100);
        port.Until(static () => KZ_AirshipBattleResultClass.instance != null);
        Assert.False(Music.Instance.Source.IsPlaying);
    }

    /// <summary>Closing the game gives no second try, neither in the middle of a fight nor after losing it.</summary>
    [Fact]
    public void A_voyage_that_was_broken_off_goes_on_where_it_was()
    {
        using Port port = SetOut("""
            { "0": { "id": 0, "nextPoint": [1] }, "1": { "id": 1, "pos": [0, 400], "exp": 10, "nextPoint": [2, 3] },
              "2": { "id": 2, "pos": [-300, 800], "enemy": 1 }, "3": { "id": 3, "pos": [300, 800] } }
            """);
        port.Tap(Part<Button>("BottomBar/StartButton"));
        port.Until(static () => Map.Node.Find("Sight/Map/Point2/Touch")!.Active);
        port.Tap(Part<Button>("Sight/Map/Point2/Touch"));
        AirshipFight fight = Begin(port);
        int half = fight.Enemy.curHP / 2;
        (fight.Airship.curHP, fight.Enemy.curHP, Lantern().cooldown) = (3000, half, 3);
        port.Wait(1.5);
        FlyOn(port);
        fight = Begin(port);
        Assert.Equal("10", Part<Text>("BottomBar/RewardExp/Number").Words);
        Assert.InRange(fight.Airship.curHP, 1, 3000);
        Assert.InRange(fight.Enemy.curHP, 1, half);
        Assert.InRange(fight.TimeCount, 1, 89);
        Assert.InRange(Lantern().cooldown, 0, 3);

        End(fight, ours: 0, theirs: 100);
        port.Until(() => !fight.IsOn);
        port.Step();
        FlyOn(port);
        port.Until(static () => KZ_AirshipBattleResultClass.instance != null || KZ_AirshipBattleClass.instance != null);
        Assert.Null(KZ_AirshipBattleClass.instance);
        Assert.DoesNotContain(First, Data.airshipData.questClearData.Keys);

        KZ_AirshipSkillStat Lantern() => fight.Airship.SkillStatList.Values.First();
    }

    /// <summary>The player is asked before it is abandoned. Choosing it again continues it without a price.</summary>
    [Fact]
    public void An_abandoned_voyage_leaves_nothing_for_the_next()
    {
        using Port port = SetOut("""{ "0": { "id": 0, "nextPoint": [1] }, "1": { "id": 1, "pos": [0, 400], "nextPoint": [2, 3] }, "2": { "id": 2 }, "3": { "id": 3 } }""", "hangar");
        port.Tap(Part<Button>("BottomBar/StartButton"));
        port.Until(static () => Map.Node.Find("Sight/Map/Point2/Touch")!.Active);
        Choose(First);
        port.Until(static () => KZ_AirshipMapClass.instance?.Node.Find("Sight/Map/Point2/Touch") is { Active: true });

        Choose(Daily);
        Assert.Null(KZ_AirshipBattleTeamClass.instance);
        KZ_MessageDialogClass.instance!.OKButtonClick();
        PayAndSail(port);
        Assert.Equal((Daily, Map.Node.Find("Sight/Map/Point0")!.Y), (Data.airshipData.QuestID, Map.Node.Find("Sight/Map/AirshipIcon")!.Y));
        Assert.Equal(2, port.Requests.Count(static line => line.Contains(" enter_airship_quest ")));

        void Choose(int voyage)
        {
            KZ_MainButtonBarClass.To(HomeTarget.Airship);
            port.Until(static () => KZ_AirshipClass.instance != null && KZ_AirshipMapClass.instance == null);
            KZ_AirshipQuestListClass list = KZ_AirshipQuestListClass.CreateUI()!;
            list.Show();
            list.SelectQuest(KZ_AirshipQuestTable.Instance.Find(voyage)!);
        }
    }

    [Theory]
    [InlineData(50, 350, "LV 3", 1 / 6f, 2)]
    [InlineData(50, 50, "LV 1", 0.5f, 0)]
    [InlineData(250, 700, "LV 4", 1, 2)]
    [InlineData(700, 900, "LV 4", 1, 0)]
    public void The_bar_runs_through_each_level_that_was_gained(int before, int after, string level, float share, int bursts)
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        KZ_AirShipDefine.Instance.shipLevelTable =
            KZ_AirShipLevelDefine.ParseJSONArray(Json.Parse("""[{ "exp": 0 }, { "exp": 100 }, { "exp": 300 }, { "exp": 600 }]"""));
        KZ_AirshipBattleResultClass result = KZ_AirshipBattleResultClass.CreateUI()!;
        result.Show(KZ_AirshipQuestTable.Instance.Find(First), win: true, before, after, 900, 40, []);
        var seen = new HashSet<string>();
        Node burst = result.Node.Find("Top/Up/UpEffect")!;
        port.Until(() =>
        {
            if (burst.Active)
            {
                seen.Add(burst.Find<Text>("Rank")!.Words);
            }
            return result.Node.Find("Foot/CloseButton")!.Active;
        });
        Assert.Equal((level, bursts, "900", "40"), (Words("ExpText"), seen.Count, Words("Money/Number"), Words("Exp/Number")));
        Assert.Equal(share, result.Node.Find<Gauge>("Top/Paper/Exp99")!.Value, 3);

        string Words(string path) => result.Node.Find<Text>("Top/Paper/" + path)!.Words;
    }

    [Fact]
    public void After_losing_to_fire_the_player_is_told_to_use_water()
    {
        using Port port = Port.At(HomeTarget.Airship, "hangar");
        port.Data.airshipData.party.Clear();
        Assert.Equal(string.Format(CultureInfo.InvariantCulture, ST.s(2306391), ST.sys(341), ST.sys(342)), Advice.After(1));
    }

    /// <summary>
    /// A player who cancels the request is back in the hangar, continues from there, and then receives the server's answer.
    /// </summary>
    [Fact]
    public void A_lost_answer_brings_everything_once()
    {
        using Port port = SetOut("""{ "0": { "id": 0, "nextPoint": [3, 4] }, "3": { "id": 3, "pos": [300, 0] }, "4": { "id": 4, "pos": [-300, 0] } }""");
        (int money, int stones) = (Data.playerData.playerMoney, Data.playerData.freeMagicStone);
        port.Server.Mischief.Drop("complete_airship_quest");
        port.Tap(Part<Button>("BottomBar/StartButton"));
        port.Until(static () => Map.Node.Find("Sight/Map/Point3/Touch")!.Active);
        port.Tap(Part<Button>("Sight/Map/Point3/Touch"));
        port.GiveUp();
        port.Until(static () => KZ_AirshipClass.instance != null && KZ_AirshipMapClass.instance == null);
        port.Wait(1);
        KZ_AirshipClass.instance!.QuestButtonClick();
        port.Wait(0.5);
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.Until(static () => KZ_AirshipBattleResultClass.instance != null);
        Assert.Equal((money + 3000, stones + 3), (Data.playerData.playerMoney, Data.playerData.freeMagicStone));
    }

    /// <summary>The player has paid for a voyage, but given up waiting for the answer.</summary>
    /// <param name="wantsOther">and sets out on another one at once, instead of looking at the list</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_voyage_whose_answer_was_lost_goes_on(bool wantsOther)
    {
        using Port port = Port.At(HomeTarget.Airship, "voyager");
        Data.airshipData.questClearData[First] = First;
        port.Server.Mischief.Drop("enter_airship_quest");
        Sail(First);
        port.GiveUp();
        KZ_AirshipBattleTeamClass.DestroyUI();
        if (wantsOther)
        {
            Sail(First + 1);
        }
        else
        {
            KZ_AirshipClass.instance!.QuestButtonClick();
        }
        port.Until(static () => KZ_MessageDialogClass.instance?.IsEnable() == true);
        KZ_MessageDialogClass.instance!.OKButtonClick();
        port.Until(static () => KZ_AirshipMapClass.instance != null);
        Assert.Equal(First, Data.airshipData.QuestID);
        Assert.Equal(["ok, then lost", "repeated"],
            port.Requests.Where(static line => line.Contains(" enter_airship_quest ")).Select(static line => line.Split(" -> ")[1]));

        void Sail(int voyage)
        {
            Data.SelectQuest = voyage;
            KZ_AirshipBattleTeamClass.CreateUI()!.Show();
            port.Wait(0.5);
            port.Tap(KZ_AirshipBattleTeamClass.instance!.Node.Find<Button>("All/Quest/OKButton")!);
        }
    }

    /// <summary>Opens the chart of the first voyage, with these stations instead of its own.</summary>
    private static Port SetOut(string stations, string account = "voyager")
    {
        Port port = Port.At(HomeTarget.Airship, account);
        KZ_AirShipQuestDefine known = KZ_AirshipQuestTable.Instance.Find(First)!;
        known.pointList = KZ_AirShipQuestDefine.Parse(Json.Parse($$"""{ "point": {{stations}} }""")).pointList;
        Data.SelectQuest = First;
        KZ_AirshipBattleTeamClass.CreateUI()!.Show();
        PayAndSail(port);
        return port;
    }

    private static void PayAndSail(Port port)
    {
        port.Wait(0.5);
        port.Tap(KZ_AirshipBattleTeamClass.instance!.Node.Find<Button>("All/Quest/OKButton")!);
        port.Until(static () => KZ_AirshipMapClass.instance is { } map && map.Node.Find("BottomBar/StartButton")!.Active);
        port.Wait(0.5);
    }

    /// <summary>Continues the voyage as after a restart: only the files on the device are left.</summary>
    private static void FlyOn(Port port)
    {
        KZ_AirshipBattleClass.DestroyUI();
        KZ_MainButtonBarClass.To(HomeTarget.Airship);
        port.Until(static () => KZ_AirshipClass.instance != null && KZ_AirshipMapClass.instance == null);
        KZ_MainButtonBarClass.To(HomeTarget.AirshipMap);
        port.Until(static () => KZ_AirshipMapClass.instance != null);
    }

    private static T Part<T>(string path)
        where T : Component => Map.Node.Find<T>(path)!;

    private static AirshipFight Begin(Port port)
    {
        port.Until(static () => KZ_AirshipBattleClass.instance is { isStart: true });
        return KZ_AirshipBattleClass.instance!.Fight;
    }

    private static void End(AirshipFight fight, int ours, int theirs) => (fight.Airship.curHP, fight.Enemy.curHP) = (ours, theirs);

    private static string Loot(Port port, string what)
    {
        port.Until(static () => KZ_AirshipBattleResultClass.instance!.Node.Find("Foot/CloseButton")!.Active);
        return KZ_AirshipBattleResultClass.instance!.Node.Find<Text>($"Top/Paper/{what}/Number")!.Words;
    }
}
