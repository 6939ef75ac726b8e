/*
 * Checks the airship: its tables of experience, enemies and voyages, the replies that fill
 * KZ_AirShipData, and the strength that AirshipStrength and JX_WeaponData work out. The tests
 * write small tables into the shipped folder of a TestGame before they first touch the Instance
 * that reads them. Some then step the game before they ask the table anything.
 */
namespace Lanterns.Tests.Logic;

public class AirshipTests
{
    [Fact]
    public void The_ship_grows_along_its_curve()
    {
        using var test = new TestGame();
        test.Game.Folders.Shipped.Write("KZ_AirshipDefine.json", """
            {"airship":[{"element":"water","bodyName":"first"},{"element":"Water","bodyName":"late"}],"flightMiles":3,
             "levelTable":[{"level":1,"exp":0},{"level":2,"exp":100},{"level":3,"exp":250}],"shipLevelTable":[{"exp":10}]}
            """);
        KZ_AirShipDefine table = KZ_AirShipDefine.Instance;
        test.Step();

        // The row is the last one whose exp has been reached, so 99 is still row 0, 100 is row 1,
        // and 9999 stays at the last row.
        Assert.Equal([0, 1, 2, 2], new[] { 99, 100, 250, 9999 }.Select(table.FindExpDefineIndexByExp));
        // From the totals 0, 100 and 250 each row gets what its level takes (250 - 100 = 150) and
        // the total at which it ends. The last row has no next level and gets zeros.
        Assert.Equal([(100, 100), (150, 250), (0, 0)], table.levelTable.Select(row => (row.expDef, row.expNext)));
        // 5 lies below the first row of the ship's own table, so there is no definition, yet the
        // index is 0. FindExpDefine takes an index, and three rows end at 2.
        Assert.Equal((null, 0, null), (table.FindAirShipExpDefineByExp(5), table.FindAirShipExpDefineIndexByExp(5), table.FindExpDefine(3)));
        // The element is read without regard to case, and the first of two entries for water wins.
        Assert.Equal("first", table.FindAction(2)!.bodyName);
    }

    [Fact]
    public void A_reply_keeps_the_crews_and_skills_that_it_leaves_out_but_no_devices()
    {
        using var test = new TestGame();
        var ship = new KZ_AirShipData();
        ship.ParseJsonReply(Json.Parse("""
            {"party":{"3":[0,15,-2,7],"0":[1],"x":[1],"5":12},"device":{"2":{"exp":340,"level":3}},"skill":{"9":{"exp":5}},
             "quest":{"id":12,"complete":1,"randomID":{"4":2},"reward":{"4":{"m":10}}}}
            """));
        Assert.Equal((340, 5, 12, 2, 10),
            (ship.shipDeviceExp[2], ship.shipSkillExp[9], ship.QuestID, ship.RandomID[4], ship.QuestReward[4].money));
        // UIDs of zero or less are dropped from a crew. Posts need a positive number as their
        // name, so "0" and "x" are left out, while 5 stays even though its value is no list.
        Assert.Equal([15, 7], ship.party[3]);
        Assert.Equal([3, 5], ship.party.Keys);

        // The empty device list clears the devices, and a quest without a reward clears the old
        // one, but the crews stay because "party" is missing.
        ship.ParseJsonReply(Json.Parse("""{"device":[],"quest":{"id":13}}"""));
        ship.ParseQuestJsonReply(Json.Parse("""[3,5,3,"a"]"""));
        Assert.Equal((0, 2, 0, 2), (ship.shipDeviceExp.Count, ship.party.Count, ship.QuestReward.Count, ship.questClearData.Count));
    }

    /// <summary>Only the periods that are open now count, and of these the one that ends first.</summary>
    [Theory]
    [InlineData("""{"week":3,"endHour":"20:0:0"}""", "2026-12-23T19:00:00", 3600)]
    [InlineData("""{"week":3,"endHour":"20:0:0"}""", "2026-12-24T19:00:00", -1)]
    [InlineData("""{"startTime":"1-1-2026 0:0:0"}""", "2026-12-24T19:00:00", -1)]
    [InlineData("""{"week":3,"endTime":"23-1-2027 0:0:0"}""", "2026-12-23T23:00:00", 3600)]
    [InlineData("""{"endTime":"24-12-2026 21:0:0","startHour":"20:0:0"}""", "2026-12-24T19:00:00", -1)]
    [InlineData("""{"endHour":"19:1:40"},{"endHour":"19:0:50"}""", "2026-12-24T19:00:00", 50)]
    public void A_voyage_closes_with_the_nearest_of_its_times(string times, string now, int seconds)
    {
        // 23 December 2026 is a Wednesday, weekday 3. A weekday period without an hour closes at
        // midnight, so 23:00 leaves 3600 seconds, and of two open periods that leave 100 and 50
        // the answer is 50. A period that is not open now, or has no end, gives -1.
        using var test = new TestGame();
        test.Game.Clock.SetNow(DateTime.Parse(now, System.Globalization.CultureInfo.InvariantCulture));
        Assert.Equal(seconds, KZ_AirShipQuestDefine.Parse(Json.Parse($$"""{"time":[{{times}}]}""")).GetEndTime());
    }

    [Fact]
    public void An_enemy_is_read_from_its_own_file_once_unless_forced_and_stands_still_for_no_rates()
    {
        using var test = new TestGame();
        Folder data = test.Game.Folders.Shipped;
        data.Write("KZ_AirshipEnemy.json", """{"enemy":{"5":{"id":9,"hp":50},"x":{"id":6,"element":"dark","localSkill":[{"id":1},{"id":2}]}}}""");
        data.Write("KZ_AirshipEnemy7.json", """{"enemy":{"id":7,"hp":5000}}""");
        KZ_AirShipEnemyTable table = KZ_AirShipEnemyTable.Instance;
        // The name of an entry is its ID, even against the 9 inside it; only where the name is no
        // number does the inner ID count.
        Assert.Equal([5, 6], table.dataMap.Keys);

        // A repeated ID and one that is already there do no harm.
        table.LoadData([7, 7, 5], force: false);
        KZ_AirShipEnemyDefine first = table.Find(7)!;
        table.LoadData([7], force: false);
        Assert.Same(first, table.Find(7));
        table.LoadData([7], force: true);
        Assert.NotSame(first, table.Find(7));
        Assert.Equal((5000, 5, 2, null), (table.Find(7)!.stat.HP, table.Find(6)!.element, table.Find(6)!.localSkillList.Count, table.Find(8)));

        // Without any rates each is 1, but in a list that is too short the missing ones are 0.
        Assert.Equal([1, 1, 1, 1], KZ_AirShipQuestPointDefine.Parse(Json.Parse("{}")).rate);
        Assert.Equal([0.5f, 0.3f, 0, 0], KZ_AirShipQuestPointDefine.Parse(Json.Parse("""{"rate":[0.5,0.3]}""")).rate);
    }

    [Fact]
    public void The_ship_is_worth_her_rooms_and_what_their_crews_lend_her()
    {
        using var test = new TestGame();
        Folder data = test.Game.Folders.Shipped;
        data.Write("KZ_CharacterDefine.json", """{"character":[{"id":1,"element":"fire"},{"id":2,"element":"water"}]}""");
        data.Write("KZ_AllCharLevel.json", """{"1":[{"level":9,"hp":199},{"level":10,"hp":205,"atk":40,"def":30,"hel":20}],"2":[]}""");
        data.Write("KZ_AirshipDefine.json", """{"levelTable":[{"exp":0},{"exp":100},{"exp":250}]}""");
        data.Write("KZ_AirshipDeviceTable.json", """
            {"device":{"1":{"charRate":[0.5,0.5,1,2],"state":[{"hp":1000},{"hp":3000}]},"99":{"state":[{"hp":500}]}}}
            """);
        KZ_GlobalData account = new Node("GlobalData", test.Root).Add<KZ_GlobalData>();
        _ = (KZ_CharacterTable.Instance, KZ_LevelTable.Instance);
        test.Step(3);
        account.charData.AddRange([new() { UID = 11, ID = 1, level = 10 }, new() { UID = 12, ID = 2, level = 1 }, new() { UID = 13, ID = 2, level = 1 }]);
        KZ_AirShipData ship = account.airshipData;
        ship.shipDeviceExp[1] = 9999;
        ship.party[1] = [11, 77];
        // Device 1 has more experience than it has states and takes its last, 3000. Device 99 has
        // none and still adds its first, 500. The crew lends half of 205, cut to 102, and the
        // unknown UID 77 adds nothing.
        Assert.Equal((3500, 102, 1, 0), (AirshipStrength.OfDevices.HP, AirshipStrength.OfCrews.HP, AirshipStrength.ElementOf(1), AirshipStrength.Element));

        // Each value has its own rate: 205 and 40 by 0.5, 30 by 1 and 20 by 2.
        Assert.Equal(new() { HP = 102, ATK = 20, DEF = 30, HEL = 40 }, AirshipStrength.OfCrew(1));

        // One of fire and one of water is a tie, so the post has no element.
        ship.party[1] = [11, 12];
        Assert.Equal(0, AirshipStrength.ElementOf(1));
        for (int post = 1; post <= 5; post++)
        {
            ship.party[post] = [11, 12, 13];
        }
        // Water has two of three in each of the five posts and so becomes the ship's element. A
        // single post with an element was not enough above. Post 6 has no crew and gives 0.
        Assert.Equal((2, 0), (AirshipStrength.Element, AirshipStrength.ElementOf(6)));
    }

    [Fact]
    public void A_weapon_gives_what_its_bearer_may_use()
    {
        using var test = new TestGame();
        Folder data = test.Game.Folders.Shipped;
        data.Write("KZ_CharacterDefine.json", """{"character":[{"id":1,"type":2,"element":"fire"},{"id":2}]}""");
        data.Write("KZ_Weapon.json", """
            {"weapon":{"5":{"upgrade":0.05,"type":2,"ability":[7],"stat":[{"id":1,"statType":"atk","value":[100,200],"ability":8}],
             "addStatPool":[{"id":1,"statType":"HP","value":[50,50],"level":30,"ability":9}]}}}
            """);
        _ = KZ_CharacterTable.Instance;
        _ = JX_WeaponTable.Instance;
        test.Step();
        var weapon = new JX_WeaponData();
        // The stat 4 is not in the weapon's table and is ignored.
        weapon.ParseJSONObject(Json.Parse("""{"id":5,"uid":3,"level":10,"stat":[{"id":1,"rate":33},{"id":4}],"addStat":[{"id":1}]}"""));

        KZ_LevelStat young = weapon.GetFinishStat(new() { ID = 1, level = 29 }), old = weapon.GetFinishStat(new() { ID = 1, level = 30 });
        // The rate of 33 lies between 100 and 200 and gives 133; level 10 at 0.05 each makes that
        // 1.5 times as much, 199.5, cut to 199. The added 50 HP become 75 in the same way, but
        // only for a bearer of level 30 or more.
        Assert.Equal((199, 0, 199, 75), (young.ATK, young.HP, old.ATK, old.HP));
        // For sorting, the added stat counts without any bearer.
        Assert.Equal((199, 75), (weapon.statForSort.ATK, weapon.statForSort.HP));
        // Ability 9 belongs to the added stat, whose level this bearer has not reached.
        Assert.Equal([7, 8], weapon.GetFinishAbility(new() { ID = 1 }));
        // Character 2 is not of the weapon's type 2, so it gets neither stats nor abilities.
        Assert.Equal((0, 0), (weapon.GetFinishStat(new() { ID = 2 }).ATK, weapon.GetFinishAbility(new() { ID = 2 }).Count));
    }
}
