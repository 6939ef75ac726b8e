namespace Lanterns.Tests.App;

/// <summary>How a fight between ships looks; its rules have their own tests.</summary>
public class ShipBattleTests
{
    private const int Bath = 7;

    private static readonly float[] Rate = [0.5f, 1.5f];

    [Fact]
    public void A_fight_that_is_seen_is_the_same_as_one_that_nobody_sees()
    {
        using Port port = Port.At(HomeTarget.Airship, "voyager");
        KZ_AirShipData ship = KZ_GlobalData.Instance.airshipData;
        ship.AirshipHP = 5000;
        KZ_AirshipBattleClass battle = KZ_AirshipBattleClass.CreateUI()!;
        List<string> seen = [], unseen = [];
        battle.Fight.Tell = seen.Add;
        Assert.False(battle.Show(999));
        Assert.True(battle.Show(Bath, Rate));
        port.Until(() => battle.isStart);
        Assert.Equal(5000, battle.Fight.Airship.curHP);

        // Each device is used as soon as it is ready, and the time is noted.
        Queue<(int Slot, float Time)> touches = [];
        while (battle.Fight.IsOn)
        {
            port.Step();
            int slot = battle.Fight.IsPaused ? 0 : Enumerable.Range(1, 4).FirstOrDefault(slot => battle.Fight.Airship.SlotSkillCharging(slot) >= 1);
            if (slot > 0 && battle.Fight.IsOn)
            {
                touches.Enqueue((slot, battle.Fight.TimeCount));
                Action[] buttons = [battle.Skill1ButtonClick, battle.Skill2ButtonClick, battle.Skill3ButtonClick, battle.Skill4ButtonClick];
                buttons[slot - 1]();
                Assert.True(battle.Fight.IsPaused);
            }
        }
        var alone = new AirshipFight { Tell = unseen.Add };
        alone.SetAirship(ship);
        alone.SetEnemy(KZ_AirShipEnemyTable.Instance.Find(Bath)!, Rate);
        alone.Start();
        while (!alone.IsOver)
        {
            if (!alone.IsPaused && touches.TryPeek(out (int Slot, float Time) next) && next.Time == alone.TimeCount)
            {
                Assert.True(alone.Press(touches.Dequeue().Slot));
            }
            alone.Step();
        }
        port.Until(KZ_AirshipBattleClass.IsOver);
        Assert.Equal(unseen, seen);
        Assert.Equal((alone.IsWon, alone.Airship.curHP, alone.TimeCount), (battle.isWin, ship.AirshipHP, battle.Fight.TimeCount));
    }

    /// <summary>
    /// 3000 from the helm, 500 from the ship and half of the captain's 205: for level 10, that is row 10, not row 9.
    /// </summary>
    [Fact]
    public void A_ship_begins_with_the_life_of_her_rooms_and_people()
    {
        using Port port = Port.At(HomeTarget.Airship, "voyager");
        KZ_AirShipDeviceTable devices = KZ_AirShipDeviceTable.Instance;
        foreach ((int device, KZ_AirShipDeviceDefine define) in devices.dataMap)
        {
            define.statTable = [new() { stat = new() { HP = device switch { 1 => 3000, AirshipStrength.Ship => 500, _ => 0 } } }];
        }
        devices.FindDevice(1)!.charRate[0] = 0.5f;
        KZ_CharData captain = KZ_GlobalData.Instance.charData[0];
        (captain.level, captain.addHp) = (10, 0);
        KZ_LevelStat[] levels = KZ_LevelTable.Instance.GetLevelTable(captain.ID).stat;
        (levels[9], levels[10]) = (new() { HP = 199 }, new() { HP = 205 });
        KZ_AirShipData ship = KZ_GlobalData.Instance.airshipData;
        ship.party.Clear();
        ship.party[1] = [captain.UID];
        KZ_AirshipBattleClass battle = KZ_AirshipBattleClass.CreateUI()!;
        battle.Show(Bath);
        Assert.Equal("3,602/3,602", battle.Node.Find<Text>("Head/AirshipHPText")!.Words);
    }

    [Fact]
    public void A_ship_that_runs_out_of_time_keeps_her_lights()
    {
        using Port port = Port.At(HomeTarget.Airship, "voyager");
        KZ_AirshipBattleClass battle = KZ_AirshipBattleClass.CreateUI()!;
        battle.Show(Bath, [99, 0]);
        port.Until(() => battle.isStart);
        while (!battle.isFinish)
        {
            port.Step();
        }
        Assert.Equal((false, 1), (battle.isWin, battle.GetAirshipHpPercent()));
        Assert.Equal("word-time", battle.Node.Find<ShoutedWord>("PanelFail/Band/Word")!.Word);
        Assert.False(battle.Node.Find("Field/Ship/Move/Hull/Out0")!.Active);
    }

    [Fact]
    public void A_theatre_plays_a_whole_fight_and_packs_up()
    {
        using Port port = Port.At(HomeTarget.Airship, "voyager");
        KZ_AirshipWarClass.CreateUI()!.Show();
        Node theatre = KZ_AirshipWarClass.instance!.Node;
        port.Wait(2.6);
        Assert.Equal(("90%", "80%", "-10%", "-30%"), (Words("Ours/HP"), Words("Theirs/HP"), Words("AirshipHPAdd"), Words("EnemyHPAdd")));
        Assert.Equal(0.2f, theatre.Find("Theirs/HPCover")!.Scale.X, 3);
        port.Wait(9);
        Assert.Equal(("70%", "0%"), (Words("Ours/HP"), Words("Theirs/HP")));
        port.Wait(3);
        Assert.Null(KZ_AirshipWarClass.instance);

        string Words(string path) => theatre.Find<Text>(path)!.Words;
    }
}
