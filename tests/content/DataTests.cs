using System.Text.Json;
using Lanterns.Content;
using Lanterns.Content.Sound;
using Lanterns.Content.Tables;
using Lanterns.Logic;

namespace Lanterns.Tests.Content;

/// <summary>Finds mistakes that are easily overlooked in data, such as gaps and IDs that don't exist.</summary>
public sealed class DataTests
{
    private static readonly Larder Larder = new(Root());

    private static readonly Dictionary<string, JsonElement> Tables = TableBook.Documents(Larder)
        .ToDictionary(document => document.Name, document => JsonSerializer.Deserialize<JsonElement>(document.Text));

    private static readonly JsonElement[] Characters = Rows("KZ_CharacterDefine");

    private static readonly JsonElement[] Quests = Rows("KZ_QuestInfo", "KZ_EventQuest", "KZ_RaidQuest");

    private static readonly JsonElement[] Skills =
        Rows("KZ_Skill", "KZ_SkillLeader", "KZ_SkillTerrain", "KZ_SkillPlayer", "KZ_SkillBoss");

    /// <summary>All tickets that the data uses: bright tickets, presents for characters and materials for the furnace.</summary>
    private static IEnumerable<int> Tickets =>
        [1001, .. Numbers("KZ_CharHeartSetting", "heartItem"), .. Numbers("KZ_SmeltingItem", "item")];

    [Fact]
    public void What_one_table_names_the_other_has()
    {
        var missing = new List<string>();
        Check("character", Ids(Characters), [
            .. Deep("KZ_EvolveDefine", "CharID", "output", "input"), .. Deep("KZ_SkillTerrainExchange", "charID"),
            .. Deep("KZ_QuestContent", "eggID"), .. Deep("KZ_EventQuest", "dropChar", "recommendChar"),
            .. Deep("KZ_QuestInfo", "recommendChar"),
            .. Deep("KZ_TerrainState", "resistChar"),
            1, 3, 5, 6, 7, 9, 11]);
        Check("skill", Ids(Skills), [
            .. Deep("KZ_CharacterDefine", "skill", "leaderSkill"), .. Deep("KZ_SyncRateDefine", "breakSkill"),
            .. Deep("KZ_AllEnemyDefine", "skill"), .. Deep("KZ_Ability", "ChangeNormalSkill"),
            .. Deep("KZ_PlayerTitleTable", "skill")]);
        Check("ability", Ids(Rows("KZ_Ability")),
            [.. Deep("KZ_CharacterDefine", "ability", "syncAbility"), .. Deep("KZ_Ability", "abilityNot")]);
        Check("item", Ids(Rows("KZ_ItemDefine")), [
            .. Deep("KZ_QuestContent", "itemID"), .. Deep("KZ_QuestInfo", "itemID"),
            .. Deep("KZ_AlchemyDefine", "item", "output"), .. Deep("KZ_Ability", "item", "itemEx")]);
        Check("quest", Ids(Quests), [.. Quests.Select(quest => Number(quest, "depend")), 1000, 10112, 10113, 10175]);
        Check("content of quest", Ids(Rows("KZ_QuestContent")), Ids(Quests));
        Check("ability", Ids(Rows("KZ_Ability")), Deep("KZ_Weapon", "ability"));
        Check("weapon", Numbers("KZ_Weapon", "weapon"), Deep("KZ_SmeltingPool", "weapon", "ideas"));
        Check("special ticket", Tickets, [
            .. Numbers("KZ_SmeltingPool", "smeltingItem"), .. Deep("KZ_WeaponLevel", "item"), .. Deep("KZ_Weapon", "sellItemID"),
            .. Deep("KZ_ExploreItemPool", "gachaEx"), .. Deep("KZ_AirshipQuestTable", "exGacha"),
            .. Deep("KZ_AirshipDefine", "flightMiles", "expItemID"), .. Deep("KZ_AirShipWorldBoss", "ticketID", "exGacha")]);
        Check("pool of finds", Numbers("KZ_ExploreItemPool", "exploreItemPool"),
            Walk(Tables["KZ_Explore2"]).Where(found => found.Name == "itemPool")
                .SelectMany(found => found.Value.EnumerateObject()).Select(pool => pool.Value.GetInt32()));
        Check("skill ashore", Numbers("KZ_ExploreSkill", "exploreSkill"), Deep("KZ_CharacterDefine", "exploreSkill"));
        Check("skill of the ship", Numbers("KZ_AirshipSkillTable", "airshipSkill"),
            Deep("KZ_AirshipDefine", "actionSchedule", "skill"));
        Check("enemy ship", Numbers("KZ_AirshipEnemy", "enemy"), Deep("KZ_AirshipQuestTable", "enemy"));
        Check("voyage", Numbers("KZ_AirshipQuestTable", "airshipQuest"), Deep("KZ_AirshipQuestTable", "depend"));
        Check("great beast", Numbers("KZ_AirShipWorldBoss", "worldBoss"), Deep("KZ_AirShipWorldBossEvent", "bossID"));
        Check("terrain state", Ids(Rows("KZ_TerrainState")), [
            .. Deep("KZ_AllEnemyDefine", "terrainState"),
            .. Walk(Tables["KZ_QuestContent"]).Where(found => found.Name == "terrainState")
                .SelectMany(found => found.Value.EnumerateArray()).Select(state => Number(state, "id"))]);
        Assert.Empty(missing);

        void Check(string kind, IEnumerable<int> there, IEnumerable<int> named) =>
            missing.AddRange(named.Where(id => id != 0).Except(there).Select(id => $"no {kind} {id}"));
    }

    /// <summary>The result of a voyage shows one icon for both.</summary>
    [Fact]
    public void A_voyage_brings_as_many_cogs_as_experience() => Assert.All(
        Tables["KZ_AirshipQuestTable"].GetProperty("airshipQuest").EnumerateObject().Select(static voyage => voyage.Value.GetProperty("point")),
        static stations =>
        {
            int cogs = Number(Tables["KZ_AirshipDefine"], "expItemID"), learned = 0, found = 0;
            for (JsonElement? at = stations.GetProperty("0"); at is { } station;)
            {
                learned += Number(station, "exp");
                found += station.TryGetProperty("reward", out JsonElement reward) && Number(reward, "exGacha") == cogs ? Number(reward, "exGachaCount") : 0;
                at = station.GetProperty("nextPoint") is var next && next.GetArrayLength() > 0 ? stations.GetProperty($"{next[0]}") : null;
            }
            Assert.Equal(found, learned);
        });

    [Fact]
    public void Two_quests_in_a_row_begin_with_different_music()
    {
        string[] pieces = [.. new MusicBook().Pieces(Larder).Select(static piece => piece.Name)];
        foreach (IGrouping<int, JsonElement> island in Rows("KZ_QuestContent").OrderBy(static quest => Number(quest, "id"))
            .GroupBy(static quest => Number(quest, "id") / 10))
        {
            string?[] music = [.. island.Select(static quest => quest.GetProperty("BGM").GetString())];
            Assert.All(
                island.SelectMany(static quest => quest.EnumerateObject()).Where(static field => field.Name is "BGM" or "bossBGM"),
                field => Assert.Contains(field.Value.GetString(), pieces));
            Assert.All(music.Zip(music.Skip(1)), static pair => Assert.NotEqual(pair.First, pair.Second));
        }
    }

    [Fact]
    public void Everything_has_its_texts_in_all_languages()
    {
        int[] needed =
        [
            .. Ids(Characters).SelectMany(id => new[] { ST.CHAR_NAME + id, ST.CHAR_DESC + id }),
            .. Ids(Rows("KZ_ItemDefine")).SelectMany(id => new[] { ST.ITEM_NAME + id, ST.ITEM_DESC + id }),
            .. Ids(Rows("KZ_Ability")).SelectMany(id => new[] { ST.ABILITY_NAME + id, ST.ABILITY_DESC + id }),
            .. Ids(Rows("KZ_SkillLeader")).SelectMany(id => new[] { ST.SKILL_NAME + id, ST.SKILL_DESC + id }),
            .. Ids(Rows("KZ_SkillTerrain")).SelectMany(id => new[] { 800000 + id, 900000 + id }),
            .. Ids(Rows("KZ_Skill", "KZ_SkillBoss")).SelectMany(id => new[] { ST.SUPER_SKILL_NAME + id, ST.SUPER_SKILL_DESC + id }),
            .. Ids(Rows("KZ_TerrainState")).Select(id => ST.GROUND + id),
            .. Ids(Rows("KZ_SkillPlayer")).Select(id => 2800000 + id),
            .. Ids(Rows("KZ_PlayerTitleTable")).SelectMany(id => new[] { 2500000 + id, 2600000 + id }),
            .. Numbers("KZ_SmeltingItem", "item").SelectMany(id => new[] { ST.EXTICKET + id, ST.EXTICKET_DESC + id }),
            .. Numbers("KZ_Weapon", "weapon").SelectMany(id => new[] { ST.WEAPON + id, ST.WEAPON_DESC + id }),
            .. Numbers("KZ_ExploreSkill", "exploreSkill").Select(id => 3000000 + id),
            .. Deep("KZ_Explore2", "zone").Select(id => 500000 + id),
            .. Walk(Tables["KZ_AirshipSkillTable"]).Where(found => found.Name == "airshipSkill")
                .SelectMany(found => found.Value.EnumerateObject()).Where(skill => Number(skill.Value, "slot") <= 4)
                .SelectMany(skill => new[] { 4000000 + Number(skill.Value, "id"), 4100000 + Number(skill.Value, "id") }),
            .. Deep("KZ_AirshipQuestTable", "nameID", "groupNameID").Select(id => 4200000 + id),
            .. Numbers("KZ_AirshipEnemy", "enemy").Select(id => 4300000 + id),
            .. Characters.Select(person => ST.RACE + Number(person, "race")),
            .. Quests.Select(quest => ST.QUEST_NAME + Number(quest, "id")),
            .. Rows("KZ_QuestInfo").Select(quest => (Number(quest, "chapter") > 0 ? 510000 : 500000) + ZoneOf(quest)),
            .. Rows("KZ_EventQuest").Select(quest => 520000 + ZoneOf(quest)),
            .. Walk(Tables["KZ_AllEnemyDefine"]).Where(found => found.Name is "speechBefore" or "speechAfter")
                .Select(speech => 10000000 + Number(speech.Value, "id")),
        ];
        foreach (string language in new[] { "EN", "TC", "", "SC" })
        {
            List<JsonProperty> texts = [.. Tables["KZ_StringTable" + language].EnumerateObject()
                .SelectMany(group => group.Value.EnumerateObject())];
            Assert.Distinct(texts.Select(text => text.Name));
            Assert.DoesNotContain(texts, text => string.IsNullOrWhiteSpace(text.Value.GetString()));
            int[] missing = [.. needed.Distinct().Except(texts.Select(text => int.Parse(text.Name)))];
            Assert.True(missing.Length == 0, $"content/text has nothing for {string.Join(", ", missing)}");
        }

        static int ZoneOf(JsonElement quest) => (Number(quest, "chapter") * 100) + (Number(quest, "zone") * 10);
    }

    /// <summary>A missing row would count as 0, and a character would jump to the highest level.</summary>
    [Fact]
    public void Curves_rise_without_gaps()
    {
        for (char letter = 'A'; letter <= 'G'; letter++)
        {
            AssertRises(Rows($"KZ_ExpTable{letter}"), "level", "exp", 99);
        }
        AssertRises(Rows("KZ_PlayerRank"), "rank", "exp", 999);
        foreach (JsonElement person in Characters.Where(person => Number(person, "id") < 500))
        {
            JsonElement levels = Tables["KZ_AllCharLevel"].GetProperty($"{Number(person, "id")}");
            AssertRises([.. levels.EnumerateArray()], "level", "hp", Number(person, "maxLevel"));
        }

        static void AssertRises(JsonElement[] rows, string step, string value, int last)
        {
            Assert.Equal(Enumerable.Range(1, last), rows.Select(row => Number(row, step)));
            Assert.All(rows.Zip(rows.Skip(1)),
                pair => Assert.True(Number(pair.First, value) < Number(pair.Second, value)));
        }
    }

    /// <summary>The data has an example of each rule. A misspelt key would be ignored silently.</summary>
    [Fact]
    public void Every_effect_and_condition_is_used()
    {
        (string Name, JsonElement Value)[] found =
            [.. Skills.Concat(Rows("KZ_Ability", "KZ_ItemDefine", "KZ_TerrainState")).SelectMany(Walk)];
        Assert.Equal(RuleKeys.Effects.Order(), Keys(name => name is "modifier" or "function"));
        Assert.Equal(RuleKeys.Conditions.Order(), Keys(name => name is "source" || name.Contains("ondition")));

        IEnumerable<string> Keys(Func<string, bool> belongs) => found.Where(item => belongs(item.Name))
            .SelectMany(item => Each(item.Value))
            .SelectMany(item => item.EnumerateObject()).Select(member => member.Name).Distinct().Order();
    }

    /// <summary>
    /// Effects count down before their bearer's turn: one that lasts a single turn would end before it did anything.
    /// </summary>
    [Fact]
    public void What_keeps_enemies_from_acting_is_still_there_in_their_turn() => Assert.DoesNotContain(Skills, static skill =>
        Number(skill, "turn") == 1 && skill.GetProperty("target").GetString() is "enemy" or "allEnemy" &&
        Each(skill.GetProperty("modifier")).SelectMany(static effects => effects.EnumerateObject())
            .Any(static effect => effect.Name is "Paralysis" or "Stun" or "Sleep" or "NoMove" or "NoSkill"));

    /// <summary>
    /// A crew of the same strength as its enemies needs a few blows for each of them, and survives as many. Later bosses are
    /// measured against crews with weapons and broken limits.
    /// </summary>
    [Fact]
    public void Fights_are_neither_over_at_once_nor_hopeless()
    {
        const double Armed = 1.5;
        JsonElement curves = Larder.Json("data/curves.json");
        IReadOnlyList<Cast> cast = Cast.All(Larder);
        foreach (JsonElement plan in Rows("KZ_QuestContent").Where(plan => Number(plan, "id") < 20000))
        {
            foreach ((_, JsonElement enemies) in Walk(plan).Where(found => found.Name == "enemy"))
            {
                foreach (JsonElement place in enemies.EnumerateArray())
                {
                    int level = Number(place, "level"), id = Number(place, "id");
                    JsonElement enemy = Tables["KZ_AllEnemyDefine"].GetProperty($"{id}").GetProperty("enemy")
                        .EnumerateArray().Single(row => Number(row, "level") == level);
                    Stats friend = Growth.At(curves, cast.Single(person => person.Id == (level < 30 ? 2 : 3)), level)
                        * (level >= 30 && Number(enemy, "elite") > 0 ? Armed : 1);
                    double blows = Number(enemy, "hp") / (friend.Atk - (Number(enemy, "def") / 2d));
                    double bites = friend.Hp / (Number(enemy, "atk") - (friend.Def / 2));
                    Assert.True(blows is > 1 and < 60 && bites is > 2 and < 10,
                        $"{id} at {level}: {blows:0.0} blows, {bites:0.0} bites");
                }
            }
        }
    }

    /// <summary>The server weakens enemies who keep winning. An enemy without a row for its level wouldn't appear at all.</summary>
    [Fact]
    public void Weakened_enemies_exist()
    {
        foreach (JsonElement place in Rows("KZ_QuestContent").Where(static plan => Number(plan, "id") < 20000)
            .SelectMany(static plan => Walk(plan)).Where(static found => found.Name == "enemy").SelectMany(static found => found.Value.EnumerateArray()))
        {
            HashSet<int> levels = [.. Tables["KZ_AllEnemyDefine"].GetProperty($"{Number(place, "id")}").GetProperty("enemy")
                .EnumerateArray().Select(static row => Number(row, "level"))];
            Assert.All([0, 8, 24], weaker => Assert.Contains(Math.Max(1, Number(place, "level") - weaker), levels));
        }
    }

    /// <summary>
    /// Stones buy coins, and coins buy lanterns: no such detour may cost less than the five stones of a lantern.
    /// </summary>
    [Fact]
    public void No_detour_makes_lanterns_cheaper()
    {
        JsonElement[] goods = [.. Rows("KZ_GiftExchangeDefine"), .. Tables.Where(static table => table.Key.StartsWith("KZ_GiftExchange"))
            .SelectMany(static table => Walk(table.Value)).Select(static found => found.Value)];
        (JsonElement Price, JsonElement Gift)[] offers = [.. goods.Where(static one => one.ValueKind == JsonValueKind.Object
            && one.TryGetProperty("gift", out _)).Select(static one => (one, one.GetProperty("gift")))];
        foreach ((string currency, string name) in new[] { ("money", "m"), ("friendPoint", "f") })
        {
            double forOneStone = offers.Where(static one => Number(one.Price, "magicStone") > 0)
                .Max(one => (double)Number(one.Gift, name) / Number(one.Price, "magicStone"));
            double forOneLantern = offers.Where(one => Number(one.Price, currency) > 0 && Number(one.Gift, "gacha") > 0)
                .Min(one => (double)Number(one.Price, currency) / Number(one.Gift, "gacha"));
            Assert.True(forOneStone > 0 && forOneLantern / forOneStone >= 5, $"{currency}: {forOneLantern / forOneStone} stones a lantern");
        }
    }

    [Fact]
    public void Quests_keep_what_their_list_promises() => Assert.All(Quests, static quest =>
    {
        JsonElement plan = Rows("KZ_QuestContent").Single(plan => Number(plan, "id") == Number(quest, "id"));
        Assert.Equal(quest.TryGetProperty("condition", out JsonElement condition) ? Number(condition, "noItem") : 0, Number(plan, "noItem"));
        if (quest.TryGetProperty("dropChar", out JsonElement promised))
        {
            Assert.Empty(promised.EnumerateArray().Select(static id => id.GetInt32())
                .Except(Walk(plan).Where(static found => found.Name == "eggID").Select(static found => found.Value.GetInt32())));
        }
    });

    [Fact]
    public void Nothing_is_worth_less_than_what_it_was_made_of()
    {
        Dictionary<int, int> prices = Rows("KZ_ItemDefine").ToDictionary(static item => Number(item, "id"), static item => Number(item, "sellPrice"));
        Assert.All(Rows("KZ_AlchemyDefine"), recipe => Assert.True(prices[Number(recipe, "output")] >= recipe.GetProperty("input")
            .EnumerateArray().Sum(part => prices[Number(part, "item")] * Number(part, "count")), $"recipe {recipe}"));
    }

    internal static string Root() => Larder.FindRoot(AppContext.BaseDirectory)!;

    private static JsonElement[] Rows(params string[] tables) =>
        [.. tables.SelectMany(table => Tables[table].EnumerateObject())
            .Where(list => list.Value.ValueKind == JsonValueKind.Array)
            .SelectMany(list => list.Value.EnumerateArray())];

    private static IEnumerable<int> Ids(IEnumerable<JsonElement> rows) => rows.Select(row => Number(row, "id"));

    /// <summary>The keys of a group's records, which are numbers.</summary>
    private static IEnumerable<int> Numbers(string table, string group) =>
        Tables[table].GetProperty(group).EnumerateObject().Select(static record => int.Parse(record.Name));

    private static int Number(JsonElement row, string name) =>
        row.TryGetProperty(name, out JsonElement value) ? value.GetInt32() : 0;

    /// <summary>All numbers under these names at any depth, alone or in lists.</summary>
    private static IEnumerable<int> Deep(string table, params string[] names) =>
        Walk(Tables[table]).Where(found => names.Contains(found.Name))
            .SelectMany(found => Each(found.Value))
            .Where(value => value.ValueKind == JsonValueKind.Number).Select(value => value.GetInt32());

    private static IEnumerable<JsonElement> Each(JsonElement json) =>
        json.ValueKind == JsonValueKind.Array ? json.EnumerateArray() : [json];

    private static IEnumerable<(string Name, JsonElement Value)> Walk(JsonElement json) => json.ValueKind switch
    {
        JsonValueKind.Object =>
            json.EnumerateObject().SelectMany(member => Walk(member.Value).Prepend((member.Name, member.Value))),
        JsonValueKind.Array => json.EnumerateArray().SelectMany(Walk),
        _ => [],
    };
}
