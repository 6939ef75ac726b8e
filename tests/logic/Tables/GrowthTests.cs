/*
 * Checks the sums behind strengthening characters: experience and cost of feeding, the return for
 * dismissing, the halts of the level bar, and hearts. The constructor ships small formula and
 * character tables, starts the device and then hands the player five characters. The tests call
 * the calculators, which look characters up by UID and their designs by ID.
 */
namespace Lanterns.Tests.Logic;

public sealed class GrowthTests : IDisposable
{
    private readonly Device device = new();
    private readonly KZ_GlobalData data;

    public GrowthTests()
    {
        // The mixed case, the name with a trailing space and the bare number for evoCost are there
        // for the reader to cope with.
        device.Folders.Shipped.Write("KZ_FormulaParameter.json", """
            {"SELLING":{"A1":1,"a2":0.5,"a3":10},"compositeCost":{"b1":20,"b2":5,"b3":100,"b4":1},
             "compositeExp":{"c1":1,"c2":0.5,"c3":10,"c4":0.5},"evoCost":7,"selling ":{"a1":9}}
            """);
        device.Folders.Shipped.Write("KZ_CharacterDefine.json", """
            {"character":[{"id":1,"element":"fire"},{"id":2,"element":"fire","rare":3,"expTable":"B"},
              {"id":3,"element":"water","rare":1},{"id":4,"element":"fire","fixedExp":500,"fixedPrice":1}]}
            """);
        device.Folders.Shipped.Write("KZ_GiftExchangeDefine.json", """{"recyclePoint":{"2":4}}""");
        data = device.Start();
        // The fifth character has an ID without a design, so that the sums meet an owned character
        // they know nothing about.
        data.charData =
        [
            new() { UID = 1, ID = 1, level = 10 }, new() { UID = 2, ID = 2, level = 10 }, new() { UID = 3, ID = 3, level = 1 },
            new() { UID = 4, ID = 4, level = 1 }, new() { UID = 5, ID = 99, level = 5 },
        ];
    }

    public void Dispose() => device.Dispose();

    /// <param name="stuff">the characters to use up. 1 is the target itself; no character has the UID 77</param>
    [Theory]
    [InlineData(1, new[] { 2, 3, 4 }, 1665, 260)]
    [InlineData(1, new[] { 2, 0, -5 }, 900, 50)]
    [InlineData(3, new[] { 2, 5, 77 }, 600, -265)]
    [InlineData(1, new int[0], 0, -100)]
    [InlineData(77, new[] { 2 }, 0, 0)]
    public void Feeding_gives_and_costs_what_the_formulas_say(int target, int[] stuff, int exp, int cost)
    {
        Assert.Equal(exp, KZ_CharacterUpgrade.Exp(target, stuff));
        Assert.Equal(cost, KZ_CharacterUpgrade.Expense(target, stuff));
    }

    [Fact]
    public void Dismissed_characters_bring_money_and_points()
    {
        // The first character is as high in level as the second but has no rarity and brings
        // nothing; the fourth has a fixed price of 1.
        Assert.Equal([0, 600, 15, 1], data.charData.Take(4).Select(KZ_Calculations.CharToMoney));
        Assert.Equal([0, 4, 0], data.charData.Take(3).Select(KZ_Calculations.CharToExchangePoint));
        Assert.Equal(0, KZ_Calculations.CharToMoney(null));
    }

    /// <summary>Levels start at 0, 100, 300, 600 and 1000.</summary>
    [Theory]
    [InlineData(50, 650, 50, "1:100 2:300 3:600 4:650", 350)]
    [InlineData(50, 60, 50, "1:60", 40)]
    [InlineData(0, 300, 50, "1:100 2:300 3:300", 300)]
    [InlineData(250, 5000, 3, "2:300 3:300", 300)]
    [InlineData(700, 900, 3, "3:300", 300)]
    public void A_level_bar_halts_at_each_level(int exp, int target, int top, string halts, int rest)
    {
        // The index is the level, so entry 0 is only filler. Higher levels get a thousand each,
        // which keeps the starts rising.
        int[] starts = [0, 0, 100, 300, 600, 1000];
        KZ_CharacterExpTable table = KZ_CharacterExpTable.Instance;
        for (int level = 1; level <= KZ_Define.MAX_LEVEL; level++)
        {
            table.ExpTable[0].exp[level] = level < starts.Length ? starts[level] : level * 1000;
        }
        KZ_CharacterExpTable.ExpInfo[] climb = [.. table.Climb(0, top, exp, target)];
        Assert.Equal(halts, string.Join(' ', climb.Select(static halt => $"{halt.CurrentLevel}:{halt.ExpFromLevelOne}")));
        Assert.Equal(rest, climb[^1].RemainingToLevelUp);
    }

    [Fact]
    public void Hearts_grow_by_their_table()
    {
        // Level 77 lies above the limit of 2. Were it taken, its 5 would upset the levels expected
        // below.
        device.Folders.Shipped.Write("KZ_CharHeartSetting.json", """
            {"levelLimit":2,"expTable":{"0":0,"1":100,"2":300,"77":5},"heartItem":{"601":30,"abc":9,"0":9},"charHeartItem":{"7":[601]},
             "baseGift":{"0":{"m":1},"1":{"i":3,"count":2}},"charGift":{"7":{"2":{"s":1}}},
             "charGiftOver":{"7":[{"rate":10,"m":1},{"rate":30,"s":1},{"rate":60}]},"expTable ":{"1":7}}
            """);
        JX_CharHeartSettingTable table = JX_CharHeartSettingTable.Instance;
        Assert.Equal([0, 1, 1, 2, 2], new[] { 99, 100, 299, 300, 100000 }.Select(table.GetHeartLevel));
        // Level 1 runs from 100 to 300, so 150 is 50 into 200. At the last level nothing more is
        // required, shown as 0.
        KZ_CharacterExpTable.ExpInfo bar = table.GetExpInfo(150), full = table.GetExpInfo(300);
        Assert.Equal((50, 200, 0), (bar.EarnedThisLevel, bar.RequiredToLevelUp, full.RequiredToLevelUp));
        Assert.Equal((30, 601), (Assert.Single(table.heartItem).Value, Assert.Single(table.GetCharHeartItem(7))));
        Assert.Equal(2, table.GetHeartLevelLimit(50, 3));
        // Level 0 has no gift, although the file lists one for it.
        Assert.Equal((null, 2, 1), (table.GetGift(0, 0), table.GetGift(0, 1)!.itemCount, table.GetGift(7, 2)!.magicStone));
        // Rates are added up into upper bounds: 10, 10 + 30, 40 + 60.
        Assert.Equal([10, 40, 100], table.GetRateGift(7).Select(static gift => gift.rateArea));
        Assert.Empty(table.GetRateGift(8));
        Assert.Contains(data.Game.Log.Lines, static line => line.EndsWith("#Heart item :abc", StringComparison.Ordinal));
    }
}
