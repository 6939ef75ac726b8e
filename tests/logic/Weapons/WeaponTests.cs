namespace Lanterns.Tests.Logic;

public class WeaponTests
{
    private const string Weapon = """
        {"weapon":{"5":{"upgrade":0.05,"stat":[{"id":1,"statType":"ATK","value":[100,200]},
         {"id":2,"statType":"HP","value":[300,500],"element":"fire"}]}}}
        """;

    /// <summary>Characters of fire get all of the weapon's effects, those of light only half.</summary>
    [Theory]
    [InlineData(101, true, 1219, 3600)]
    [InlineData(102, true, 1219, 3000)]
    [InlineData(101, false, 1020, 3000)]
    public void Characters_have_their_weapons_attributes_in_a_fight(int id, bool isOpen, int atk, int hp)
    {
        using var arena = new Arena(("KZ_Weapon", Weapon));
        _ = JX_WeaponTable.Instance;
        arena.Step(0.1f);
        KZ_GlobalData account = KZ_GlobalData.Instance;
        account.charWeaponEnabled = isOpen;
        account.weaponData.Add(JX_WeaponData.Parse(
            Json.Parse("""{"id":5,"uid":3,"level":10,"stat":[{"id":1,"rate":33},{"id":2,"rate":50}]}""")));

        KZ_BattleCharacterClass fighter = arena.Character(id, more: static one => (one.addAtk, one.weaponSlot[1]) = (20, 3));

        Assert.Equal((atk, hp), (fighter.Atk, fighter.MaxHP));
    }

    [Fact]
    public void The_engine_heats_the_furnace_by_the_ships_own_curve()
    {
        using var test = new TestGame();
        Folder data = test.Game.Folders.Shipped;
        data.Write("KZ_AirshipDefine.json", """
            {"levelTable":[{"exp":0}],"shipLevelTable":[{"exp":0},{"exp":100},{"exp":300},{"exp":600}]}
            """);
        data.Write("KZ_Smelting.json", """{"smelting":[{"grade":10,"gradeOver":6},{"grade":12,"gradeOver":6}]}""");
        KZ_GlobalData account = new Node("GlobalData", test.Root).Add<KZ_GlobalData>();
        _ = (KZ_AirShipDefine.Instance, JX_SmeltingLevelTable.Instance);
        test.Step(3);
        Assert.Equal((0, 13, 1), (FurnaceHeat.Level, FurnaceHeat.GradeOf(5 + 5 + 8), FurnaceHeat.GradeOf(0)));

        account.airshipData.shipDeviceExp[2] = 250;
        Assert.Equal((1, 15, 12), (FurnaceHeat.Level, FurnaceHeat.GradeOf(5 + 5 + 8), FurnaceHeat.GradeOf(12)));
        account.airshipData.shipDeviceExp[2] = 999;
        Assert.Equal((3, 15), (FurnaceHeat.Level, FurnaceHeat.GradeOf(5 + 5 + 8)));
    }
}
