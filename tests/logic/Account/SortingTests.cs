namespace Lanterns.Tests.Logic;

public class SortingTests
{
    /// <summary>Characters are named by their UIDs. Equal ones keep their order.</summary>
    [Theory]
    [InlineData(KZ_Define.SORT_DEFAULT, "1 2 3 4 5 300")]
    [InlineData(KZ_Define.SORT_ID, "300 5 4 1 2 3")]
    [InlineData(KZ_Define.SORT_LV, "2 4 300 3 5 1")]
    [InlineData(KZ_Define.SORT_RARE, "3 300 5 4 1 2")]
    [InlineData(KZ_Define.SORT_ELE, "300 2 3 5 4 1")]
    [InlineData(KZ_Define.SORT_HEL, "3 5 4 2 1 300")]
    [InlineData(KZ_Define.SORT_TYPE, "2 3 5 4 1 300")]
    [InlineData(KZ_Define.SORT_GRADE, "1 2 3 4 5 300")]
    public void The_crew_stands_in_each_order(int order, string expected)
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        Design(10, 1, KZ_Element.ELE_FIRE, KZ_UnitType.NONE, 0);
        Design(20, 1, KZ_Element.ELE_DARK, KZ_UnitType.TANK, 0);
        Design(30, 1, KZ_Element.ELE_WATER, KZ_UnitType.HEALER, 0);
        Design(70000, 5, KZ_Element.ELE_WATER, KZ_UnitType.HEALER, 900);
        data.charData =
        [
            new() { UID = 5, ID = 20, level = 2 }, new() { UID = 4, ID = 20, level = 60 }, new() { UID = 2, ID = 30, level = 99 },
            new() { UID = 1, ID = 20, level = 1 }, new() { UID = 300, ID = 10, level = 9 }, new() { UID = 3, ID = 70000, level = 9 },
        ];
        data.CharSorting(order, true);
        Assert.Equal(expected, string.Join(' ', data.charData.Select(static character => character.UID)));
    }

    private static void Design(int id, int rare, KZ_Element element, KZ_UnitType type, int healing)
    {
        KZ_CharacterTable.Instance.SetCharacterDefine(id, new() { ID = id, rare = rare, element1 = element, type1 = type });
        KZ_LevelTable.Instance.levelTable[id] = new();
        KZ_LevelTable.Instance.levelTable[id].stat[9].HEL = healing;
    }
}
