namespace Lanterns.Tests.Logic;

public class TableTests
{
    /// <summary>Writes one data file and loads its table.</summary>
    private static T Load<T>(TestGame test, string json)
        where T : MasterTable<T>, new()
    {
        T table = MasterTable<T>.Instance;
        test.Game.Folders.Shipped.Write($"{table.NAME}.json", json);
        table.Reload();
        Assert.True(table.loaded);
        return table;
    }

    [Fact]
    public void Characters_are_read_in_order_of_their_members_and_lend_each_other_art()
    {
        using var test = new TestGame();
        KZ_CharacterTable table = Load<KZ_CharacterTable>(test, """
            {"Character":[
                {"id":12,"fullPicAlias":7,"ELEMENT":"wood","ability":5,"expTable":"c"}, {"id":7,"ability":[5,6]}, {"id":7,"rare":9},
                {"fullPicAlias":7,"id":13}, {"id":14,"iconAlias":999}, {"rare":3},
                {"id":21,"iconAlias":22},{"id":22,"iconAlias":23},{"id":23,"iconAlias":24},{"id":24,"iconAlias":25},
                {"id":25,"iconAlias":26},{"id":26,"iconAlias":27},{"id":27,"iconAlias":28},{"id":28}]}
            """);

        KZ_CharacterDefine first = table.GetCharDefine(12);
        Assert.Equal((KZ_Element.ELE_WOOD, 2, 5), (first.element1, first.expTableID, Assert.Single(first.abilityList)));
        Assert.Equal([7, 12, 13, 14, 21, 22, 23, 24, 25, 26, 27, 28], table.characterTable.Keys);
        Assert.Equal(0, table.GetCharDefine(7).rare);
        Assert.Equal((7, 12, 13), (table.ResolveCharFullPicAlias(12), table.ResolveCharIconAlias(12), table.ResolveCharFullPicAlias(13)));
        Assert.Equal((14, 28, 999), (table.ResolveCharIconAlias(14), table.ResolveCharIconAlias(21), table.ResolveActionAlias(999)));
        Assert.Contains(test.Game.Log.Lines, line => line.EndsWith("Too many Icon Alias for Char ID : 27", StringComparison.Ordinal));
    }

    [Fact]
    public void A_curve_tells_the_level_that_experience_leads_to()
    {
        using var test = new TestGame();
        string rows = string.Join(',', Enumerable.Range(1, 99).Select(level => $$"""{"level":{{level}},"exp":{{level * (level - 1) * 50}}}"""));
        test.Game.Folders.Shipped.Write("KZ_ExpTableC.json", $$"""{"ExpTable":[{{rows}}]}""");
        KZ_CharacterExpTable table = KZ_CharacterExpTable.Instance;
        test.Step();

        Assert.Equal([0, 100, 300, 600], Enumerable.Range(1, 4).Select(level => table.GetExp(2, level)));
        Assert.Equal((2, 3, 99, 1), (table.FindNextLevel(2, 1, 250), table.FindNextLevel(2, 1, 300),
            table.FindNextLevel(2, 1, int.MaxValue), table.FindNextLevel(9, 1, 250)));
        Assert.Equal(0.75f, table.GetExpInfo(2, 2, 250).LevelProgress);
        Assert.Equal(1, table.GetExpInfo(2, 99, 5).LevelProgress);
    }

    [Fact]
    public void Texts_follow_the_language_and_the_newest_file_that_can_be_used()
    {
        using var test = new TestGame();
        Folder shipped = test.Game.Folders.Shipped;
        shipped.Write("KZ_StringTableTC.json", """{"a":{"1":"first","offset":600000,"2":"二"},"b":{"offset":600000,"2":"late"}}""");
        shipped.Write("KZ_StringTableEN.json", """{"a":{"offset":600000,"2":"two"}}""");
        shipped.Write("KZ_StringTable.json", """{"a":{"offset":600000,"2":"ni"}}""");
        Assert.Equal(("first", "二"), (ST.s(1), ST.s(600002)));

        foreach ((KZ_Localization language, string text) in new[]
        {
            (KZ_Localization.English, "two"), (KZ_Localization.Japanese, "ni"), (KZ_Localization.SimplifiedChinese, "ni"),
        })
        {
            test.Game.Preferences.Set("Localization", (int)language);
            KZ_StringTable.Instance.Reload();
            Assert.Equal(text, ST.s(600002));
        }
        Assert.Equal("一二三     |", ST.u8Pad("一二三", 10) + "|");

        Pack(test.Game.Folders.Saved, "KZ_StringTable", """{"a":{"offset":600000,"2":"patched"}}""");
        KZ_StringTable.Instance.Reload();
        Assert.Equal("patched", ST.s(600002));
        test.Game.Folders.Saved.Write("GameData/KZ_StringTable.kzb", "an older format");
        KZ_StringTable.Instance.Reload();
        Assert.Equal("ni", ST.s(600002));
        shipped.Write("KZ_StringTable.json", "{\"a\":{\"1\":\"cut");
        KZ_StringTable.Instance.Reload();
        Assert.True(KZ_StringTable.Instance.loaded);
        Assert.Contains("KZ_StringTable", test.Game.Log.Lines.Last(), StringComparison.Ordinal);

        // A missing text is logged once, and not at all when the caller only asks whether it exists.
        Assert.False(ST.Has(600003));
        Assert.Equal(("", ""), (ST.s(600002), ST.s(600002)));
        Assert.Single(test.Game.Log.Lines, static line => line.Contains("There is no text"));
    }

    [Theory]
    [InlineData(KZ_Localization.TraditionalChinese, "KZ_CharDramaStringTable")]
    [InlineData(KZ_Localization.English, "KZ_CharDramaStringTableEN")]
    public void Texts_of_episodes_have_a_file_for_each_language(KZ_Localization language, string file)
    {
        using var test = new TestGame();
        test.Game.Folders.Shipped.Write(file + ".json", """{"skin":{"offset":100000,"12":"Hello"}}""");
        test.Game.Preferences.Set("Localization", (int)language);
        Assert.Equal("Hello", CDST.g(12));
    }

    [Fact]
    public void Enemies_get_what_they_name_by_number_once_all_tables_they_need_are_there()
    {
        using var test = new TestGame();
        Folders folders = test.Game.Folders;
        folders.Shipped.Write("KZ_CharacterDefine.json", """{"character":[{"id":12}]}""");
        folders.Shipped.Write("KZ_HitDropDefine.json", """{"hitDrop":{"about":"a remark","1":{"money":50,"ss":30,"rs":20}},"sparkDrop":{"1":{"es":1}}}""");
        Pack(folders.BuiltIn, "KZ_AllCharLevel", """{"12":[{"level":1,"hp":100},{"hp":5,"level":3,"atk":90}],"-3":[]}""");
        Pack(folders.BuiltIn, "KZ_AllEnemyDefine", """
            {"12":{"enemy":[{"level":5,"hp":900,"hitDrop":1,"sparkDrop":9,"deadDrop":3,"action":2},
                            {"level":6,"deadDrop":{"itemRate":10,"treasureRate":5,"eggRate":20},"action":[{"hpUnder":30,"hp":50},5,{"id":2}]}],
                   "action":{"about":"a remark","2":{"action":[{"rate":10,"spawn":{"id":7,"level":2,"pos":4}}]}}}}
            """);
        KZ_EnemyTable table = KZ_EnemyTable.Instance;
        table.LoadData();
        test.Step(3);

        Assert.True(table.loaded);
        KZ_EnemyDefine shared = table.GetEnemyDefine(12, 5)!, own = table.GetEnemyDefine(12, 6)!;
        Assert.Same(table.emptyDeadDrop, shared.deadDrop);
        Assert.Equal(0, shared.sparkDrop!.totalRate);
        Assert.Equal([4], Assert.Single(shared.actionArray!).spawn!.posList);
        Assert.Equal([10, 15, 35], own.deadDrop!.rateTable);
        Assert.Equal([(0, 50f), (1, 100f)], own.actionArray!.Select(action => (action.uid, action.triggerHPUnder)));
        shared.hitDrop!.UpdateRateTable(0, 0, 10, 0);
        Assert.Equal([0, 50, 50, 90, 110, 110, 110, 110, 110], shared.hitDrop.rateTable);
        KZ_LevelStat[] levels = KZ_LevelTable.Instance.GetLevelTable(12).stat;
        Assert.Equal((5, 100, 0, 90), (levels[0].HP, levels[1].HP, levels[3].HP, levels[3].ATK));
    }

    [Fact]
    public void Exchange_shops_are_those_whose_files_are_there()
    {
        using var test = new TestGame();
        Folder shipped = test.Game.Folders.Shipped;
        shipped.Write("KZ_GiftExchangeGuild.json", """{"giftExchange":{"id":9,"resetPrice":[100,200]}}""");
        shipped.Write("KZ_GiftExchangeTime.json", """
            {"giftExchange":{"id":4,"name":"Shop","nameJP":"店","m":1,"giftList":{"a":{"ID":7,"s":5,"gift":{"i":101,"count":3}},"b":{"id":8}}}}
            """);
        JX_GiftExchangeTable table = JX_GiftExchangeTable.Instance;
        test.Step();

        Assert.Equal([4, 9], table.ShopList.Select(static shop => shop.id));
        (JX_GiftExchangeDefine time, JX_GiftExchangeDefine guild) = (table.ShopList[0], table.ShopList[1]);
        Assert.Equal(("Shop", true, 9, 0), (time.name, time.money, table.GuildID, table.PVPID));
        Assert.Equal([(7, 5, 3), (8, 0, 0)],
            time.goodsList.Select(static goods => (goods.id, goods.magicStone, goods.gift?.itemCount ?? 0)));
        Assert.Equal((100, 200, 200, null), (guild.ResetPrice(0), guild.ResetPrice(1), guild.ResetPrice(7), time.ResetPrice(0)));
    }

    private static void Pack(Folder folder, string name, string json)
    {
        using var bytes = new MemoryStream();
        using (var zip = new System.IO.Compression.ZipArchive(bytes, System.IO.Compression.ZipArchiveMode.Create, leaveOpen: true))
        {
            zip.CreateEntry(Bundle.FormatMark);
            using Stream entry = zip.CreateEntry("main.txt").Open();
            entry.Write(System.Text.Encoding.UTF8.GetBytes(json));
        }
        folder.Write($"GameData/{name}{Bundle.Extension}", bytes.ToArray());
    }
}
