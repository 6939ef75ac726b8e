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

        Assert.Equal([0, 1, 2, 2], new[] { 99, 100, 250, 9999 }.Select(table.FindExpDefineIndexByExp));
        Assert.Equal([(100, 100), (150, 250), (0, 0)], table.levelTable.Select(row => (row.expDef, row.expNext)));
        Assert.Equal((null, 0, null), (table.FindAirShipExpDefineByExp(5), table.FindAirShipExpDefineIndexByExp(5), table.FindExpDefine(3)));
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
        Assert.Equal([15, 7], ship.party[3]);
        Assert.Equal([3, 5], ship.party.Keys);

        ship.ParseJsonReply(Json.Parse("""{"device":[],"quest":{"id":13}}"""));
        ship.ParseQuestJsonReply(Json.Parse("""[3,5,3,"a"]"""));
        Assert.Equal((0, 2, 0, 2), (ship.shipDeviceExp.Count, ship.party.Count, ship.QuestReward.Count, ship.questClearData.Count));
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
        weapon.ParseJSONObject(Json.Parse("""{"id":5,"uid":3,"level":10,"stat":[{"id":1,"rate":33},{"id":4}],"addStat":[{"id":1}]}"""));

        KZ_LevelStat young = weapon.GetFinishStat(new() { ID = 1, level = 29 }), old = weapon.GetFinishStat(new() { ID = 1, level = 30 });
        Assert.Equal((199, 0, 199, 75), (young.ATK, young.HP, old.ATK, old.HP));
        Assert.Equal((199, 75), (weapon.statForSort.ATK, weapon.statForSort.HP));
        Assert.Equal([7, 8], weapon.GetFinishAbility(new() { ID = 1 }));
        Assert.Equal((0, 0), (weapon.GetFinishStat(new() { ID = 2 }).ATK, weapon.GetFinishAbility(new() { ID = 2 }).Count));
    }
}
