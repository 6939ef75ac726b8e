using System.Text.Json;
using Lanterns.Content;
using Lanterns.Content.Tables;

namespace Lanterns.Tests.Content;

/// <summary>Checks that everything players work for and are rewarded with exists.</summary>
public sealed class GivenTests
{
    private static readonly Dictionary<string, JsonElement> Tables = TableBook.Documents(new Larder(DataTests.Root()))
        .ToDictionary(static document => document.Name, static document => JsonSerializer.Deserialize<JsonElement>(document.Text));

    private static readonly HashSet<int> Characters = Ids("KZ_CharacterDefine", "character"), Items = Ids("KZ_ItemDefine", "item"),
        Titles = Ids("KZ_PlayerTitleTable", "playerTitle"), Quests = [.. Ids("KZ_QuestInfo", "quest"), .. Ids("KZ_EventQuest", "quest")];

    private static readonly Dictionary<int, int> Presents = Tables["KZ_CharHeartSetting"].GetProperty("heartItem").EnumerateObject()
        .ToDictionary(static item => int.Parse(item.Name), static item => item.Value.GetInt32());

    private const int BrightTicket = 1001;

    /// <summary>No two places share an achievement, and each route has prizes for its lines and for the whole chart.</summary>
    [Fact]
    public void Routes_are_made_of_achievements_and_pay_by_the_line()
    {
        Dictionary<int, JsonElement> all = Tables["KZ_AchievementsDefine"].GetProperty("schedule").EnumerateArray()
            .SelectMany(static block => block.GetProperty("data").EnumerateArray()).ToDictionary(static one => Number(one, "id"));
        JsonElement[] routes = [.. Tables["KZ_TicTacToeTable"].GetProperty("TicTacToe").EnumerateArray()];
        Assert.Distinct(routes.SelectMany(static route => Places(route)));
        Assert.All(routes, route =>
        {
            int side = Number(route, "line");
            int[] places = Places(route);
            Assert.Equal(side * side, places.Length);
            Assert.All(places, place => Assert.Equal(Number(route, "depend"), Number(all[place], "depend")));
            int[] paid = [.. all.Values.Where(one => Number(one, "type") == 10 && one.GetProperty("cd").GetProperty("id")
                .EnumerateArray().All(place => places.Contains(place.GetInt32()))).Select(static one => Number(one.GetProperty("cd"), "count"))];
            Assert.Equal((2 * side) + 2, paid.Count(count => count == side));
            Assert.Contains(places.Length, paid);
        });

        static int[] Places(JsonElement route) => [.. route.GetProperty("achievement").EnumerateArray().Select(static id => id.GetInt32())];
    }

    /// <summary>Players earn flight miles by spending stamina; everything else has to be found, won or exchanged.</summary>
    [Fact]
    public void Whatever_a_room_asks_for_comes_from_somewhere()
    {
        const int FlightMile = 1402;
        HashSet<int> found = [.. Tables.Values.SelectMany(Walk)
            .Where(static member => member.Name is "exGacha" or "gachaEx" or "sellItemID" && member.Value.ValueKind == JsonValueKind.Number)
            .Select(static member => member.Value.GetInt32())];
        int[] asked = [.. Tables["KZ_SmeltingItem"].GetProperty("item").EnumerateObject().Select(static item => int.Parse(item.Name))];
        Assert.Equal([FlightMile], asked.Except(found));

        static IEnumerable<JsonProperty> Walk(JsonElement json) => json.ValueKind switch
        {
            JsonValueKind.Object => json.EnumerateObject().SelectMany(static member => Walk(member.Value).Prepend(member)),
            JsonValueKind.Array => json.EnumerateArray().SelectMany(Walk),
            _ => [],
        };
    }

    [Theory]
    [InlineData("KZ_AchievementsDefine", 1)]
    [InlineData("KZ_AchievementsCharLimit", 2)]
    [InlineData("KZ_AchievementsEvent", 3)]
    [InlineData("KZ_AchievementsDaily", 3)]
    public void Achievements_can_be_done_and_read_and_pay(string file, int list)
    {
        JsonElement[] all = [.. Tables[file].GetProperty("schedule").EnumerateArray()
            .SelectMany(static block => block.GetProperty("data").EnumerateArray())];
        HashSet<int> ids = [.. all.Select(static one => Number(one, "id"))];
        Assert.Equal(all.Length, ids.Count);
        Assert.All(all, one =>
        {
            int[] named = one.GetProperty("cd").TryGetProperty("id", out JsonElement asked)
                ? [.. asked.EnumerateArray().Select(static id => id.GetInt32())]
                : [];
            int count = Number(one.GetProperty("cd"), "count");
            (HashSet<int> known, int most) = Number(one, "type") switch
            {
                9 => (Characters, int.MaxValue),
                10 => (ids, named.Length),
                11 => (Quests, named.Length),
                12 => (Quests, int.MaxValue),
                25 => (Characters, 99),
                _ => ([], int.MaxValue),
            };
            Assert.Equal(list, Number(one, "id") / 10_000_000);
            Assert.True(known.IsSupersetOf(named) && count > 0 && count <= most, $"{one}");
            Assert.True(Number(one, "depend") == 0 || ids.Contains(Number(one, "depend")));
            // Achievements on a route are hidden in the usual list and have no reward of their own.
            Assert.True(one.TryGetProperty("reward", out JsonElement reward)
                ? IsGiven(reward)
                : Number(one, "freeGacha") > 0 || Titles.Contains(Number(one, "playerTitle")) || Number(one, "hide") > 0, $"{one}");
            string[] texts = [.. from name in new[] { "subject", "txt" } from language in new[] { "", "EN", "JP", "SC" }
                select one.GetProperty(name + language).GetString()!];
            Assert.DoesNotContain(texts, string.IsNullOrWhiteSpace);
        });
    }

    [Fact]
    public void The_exchange_has_one_price_a_row_and_hearts_grow_by_what_has_a_name()
    {
        JsonElement exchange = Tables["KZ_GiftExchangeDefine"];
        Assert.All(exchange.GetProperty("giftExchange").EnumerateArray(), static row =>
        {
            Assert.Single<string>(["money", "exchangePoint", "magicStone"], price => Number(row, price) > 0);
            Assert.True(IsGiven(row.GetProperty("gift")), $"{row}");
        });
        Assert.All(exchange.GetProperty("recyclePoint").EnumerateObject(),
            static one => Assert.Contains(int.Parse(one.Name), Characters));

        JsonElement hearts = Tables["KZ_CharHeartSetting"];
        Assert.All(hearts.GetProperty("charHeartItem").EnumerateObject().SelectMany(static one => one.Value.EnumerateArray()),
            static liked => Assert.Contains(liked.GetInt32(), Presents));
        HashSet<string> names = [.. Tables["KZ_StringTableEN"].EnumerateObject()
            .SelectMany(static group => group.Value.EnumerateObject()).Select(static text => text.Name)];
        Assert.All(Presents.Keys, id => Assert.Contains($"{1900000 + id}", names));
    }

    /// <summary>A character has no attributes beyond their highest level.</summary>
    [Fact]
    public void New_members_from_the_story_have_a_possible_level()
    {
        Dictionary<int, int> most = Tables["KZ_CharacterDefine"].GetProperty("character").EnumerateArray()
            .ToDictionary(static one => Number(one, "id"), static one => Number(one, "maxLevel"));
        Assert.All(
            Tables["KZ_QuestInfo"].GetProperty("quest").EnumerateArray().Where(static quest => quest.TryGetProperty("firstReward", out _))
                .Select(static quest => quest.GetProperty("firstReward")).Where(static reward => Number(reward, "charID") > 0),
            reward => Assert.InRange(Number(reward, "charLevel"), 1, most[Number(reward, "charID")]));
    }

    /// <summary>The server counts sales by the ID of the goods only, so no two stalls may share one.</summary>
    [Fact]
    public void Each_stall_takes_its_own_currency_and_every_present_for_the_crew_can_be_had()
    {
        JsonElement[] stalls = [.. Tables.Where(static table => table.Key.StartsWith("KZ_GiftExchange", StringComparison.Ordinal)
            && table.Key != "KZ_GiftExchangeDefine").Select(static table => table.Value.GetProperty("giftExchange"))];
        (JsonElement Stall, JsonElement Goods)[] all = [.. stalls.SelectMany(static stall =>
            stall.GetProperty("giftList").EnumerateObject().Select(goods => (stall, goods.Value)))];
        Assert.All(all, static one =>
        {
            string currency = Assert.Single<string>(
                ["money", "magicStone", "friendPoint", "exchangePoint", "exTicketID"], name => Number(one.Stall, name) > 0);
            Assert.True(Number(one.Goods, currency) > 0 && IsGiven(one.Goods.GetProperty("gift")), $"{one.Goods}");
        });
        Assert.Distinct(all.Select(static one => Number(one.Goods, "id")));
        Assert.Empty(Presents.Keys.Except(all.Select(static one => Number(one.Goods.GetProperty("gift"), "exGacha"))));
    }

    private static bool IsGiven(JsonElement reward) => reward.EnumerateObject().Any(static thing => thing.Name switch
    {
        "c" => Characters.Contains(thing.Value.GetInt32()),
        "i" => Items.Contains(thing.Value.GetInt32()),
        "exGacha" => thing.Value.GetInt32() == BrightTicket || Presents.ContainsKey(thing.Value.GetInt32())
            || Tables["KZ_SmeltingItem"].GetProperty("item").TryGetProperty($"{thing.Value.GetInt32()}", out _),
        "m" or "f" or "s" or "gacha" or "stamina" or "continue" or "energy" or "quest" => thing.Value.GetInt32() > 0,
        _ => false,
    });

    private static HashSet<int> Ids(string table, string list) =>
        [.. Tables[table].GetProperty(list).EnumerateArray().Select(static row => Number(row, "id"))];

    private static int Number(JsonElement row, string name) =>
        row.TryGetProperty(name, out JsonElement value) ? value.GetInt32() : 0;
}
