using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class QuestTests : IDisposable
{
    private readonly Place place = new();
    private Client client = null!;
    private (int Uid, int Character) friend;
    private (int Money, int Soul) picked = (50, 0);

    public QuestTests()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [
              { "id": 2, "maxLevel": 10 }, { "id": 3, "cost": 16 }, { "id": 5, "cost": 7 }, { "id": 9, "cost": 7 },
              { "id": 22, "element": "water", "cost": 4 }, { "id": 501 }
            ] }
            """);
        place.Write("content/data/KZ_QuestInfo.json", """
            { "quest": [
              { "id": 10101, "stamina": 6, "reward": { "money": 100, "rexp": 60, "itemID": 1, "itemCount": 2 },
                "firstReward": { "money": 7, "stone": 3, "charID": 5, "charLevel": 2 } },
              { "id": 10102, "stamina": 6, "depend": 10101, "once": 1, "reward": { "money": 100, "rexp": 60 } },
              { "id": 10103, "stamina": 1, "condition": { "elementOnly": [1] } }, { "id": 10135, "stamina": 1 }
            ] }
            """);
        const string Sections = """
            "drop": { "money": 5, "soul": 1 }, "section": [
              { "enemy": [{ "id": 501, "level": 1, "pos": 5, "deadDrop": { "itemRate": 100, "itemID": 2 } }] },
              { "min": 2, "max": 2, "enemy": [{ "id": 501, "level": 2, "rate": 100,
                "overkillDrop": { "eggRate": 100, "eggID": 501, "eggLevel": 4 } }] }
            ]
            """;
        place.Write("content/data/KZ_EventQuest.json", """
            { "quest": [
              { "id": 20111, "stamina": 2, "name": "Market", "reward": { "exGacha": 1207 } },
              { "id": 20121, "stamina": 3, "staminaHalf": 1, "dropUp": 1, "hints": { "english": "They dance.", "traditional": "跳舞" },
                "runs": { "every": 168, "for": 48 }, "up": { "every": 24, "for": 6, "from": 12 } }
            ] }
            """);
        place.Write("content/data/KZ_QuestContent.json", $$"""
            { "quest": [
              { "id": 10101, "bg": 3, "BGM": "WindElement", {{Sections}} }, { "id": 10102, {{Sections}} },
              { "id": 10103, {{Sections}} }, { "id": 10135, "section": [{ "enemy": [{ "id": 501, "level": 20 }, { "id": 501, "level": 2 }] }] }, { "id": 20111, {{Sections}} }, { "id": 20121, {{Sections}} }
            ] }
            """);
    }

    public void Dispose()
    {
        client.Dispose();
        place.Dispose();
    }

    [Fact]
    public async Task Some_quests_bring_a_special_ticket_each_time()
    {
        client = place.NewClient();
        await client.Join();
        _ = await Complete(await Enter(20111));
        JsonObject won = await Complete(await Enter(20111));
        Assert.Equal((1207, 1), ((int)won["reward"]!["exGachaTicketID"]!, (int)won["reward"]!["exGachaTicketCount"]!));
        Assert.Contains("\"1207\":2", won["exGachaTicket"]!.ToJsonString());
    }

    [Fact]
    public async Task Won_quest_pays_once_whatever_happens_to_the_reply()
    {
        client = place.NewClient();
        await client.Join();
        JsonObject quest = await Enter(10101);
        Assert.Equal((14, 2, 3), ((int)quest["newStamina"]!, (int)quest["maxSection"]!, (int)quest["bg"]!));
        Assert.Equal("WindElement", (string?)quest["BGM"]);
        JsonArray[] waves = [.. quest["section"]!.AsArray().Select(static section => section!["enemy"]!.AsArray())];
        Assert.Equal([1, 2], waves.Select(static wave => wave.Count));
        int item = (int)waves[0][0]!["deadDrop"]!["deadDropID"]!;
        int egg = (int)waves[1][0]!["overkillDrop"]!["overkillID"]!;
        Assert.Null(waves[1][1]!["overkillDrop"]);

        JsonObject won = await Complete(quest, [egg, 77], [item, item]);
        AssertWon(won);
        Assert.Equal(won.ToJsonString(), (await Repeat(quest, [egg, 77], [item, item])).ToJsonString());
        await client.Enter();
        JsonObject late = await Complete(quest, [egg], [item]);
        AssertWon(late);
        JsonObject player = (await client.Enter())["player"]!.AsObject();
        Assert.Equal((5157, 13, 60), ((int)player["money"]!, (int)player["freeMagicStone"]!, (int)player["exp"]!));

        static void AssertWon(JsonObject reply)
        {
            Assert.Equal((157, 5157, 60), ((int)reply["addMoney"]!, (int)reply["newMoney"]!, (int)reply["addExp"]!));
            Assert.Equal(3, (int)reply["firstReward"]!["magicStone"]!);
            Assert.Equal("""{"1":2,"2":1}""", reply["item"]!.ToJsonString());
            Assert.Equal(5, (int)reply["firstReward"]!["charID"]!);
            Assert.Equal([(501, 4), (5, 2)], reply["newCharacter"]!.AsArray().Select(static one => ((int)one!["ID"]!, (int)one["level"]!)));
        }
    }

    [Fact]
    public async Task Quests_open_in_order_cost_stamina_and_raise_the_rank()
    {
        client = place.NewClient();
        await client.Join();
        Assert.Equal(0, (int)(await Enter(10102))["result"]!);
        Assert.Equal(0, (int)(await Enter(10103))["result"]!);
        Assert.Equal(0, (int)(await Enter(10101, 1, 99))["result"]!);
        Assert.Equal(0, (int)(await Enter(10101, 4, 4))["result"]!);
        await Complete(await Enter(10101));
        JsonObject ranked = await Complete(await Enter(10102));
        Assert.Equal((2, 21.0), ((int)ranked["newRank"]!, (double)ranked["stamina"]!));
        Assert.Equal(0, (int)(await Enter(10102))["result"]!);

        for (int i = 0; i < 3; i++)
        {
            Assert.Equal(1, (int)(await Enter(10101))["result"]!);
        }
        Assert.Equal(0, (int)(await Enter(10101))["result"]!);
        place.Now = place.Now.AddSeconds(3 * 300);
        Assert.Equal(0, (double)(await Enter(10101))["newStamina"]!);
        place.Now = place.Now.AddSeconds(150);
        Assert.Equal(0.5, (double)(await client.Enter())["player"]!["stamina"]!);
        JsonObject refilled = await client.Act("recover_stamina", ("useTicket", 0));
        Assert.Equal((21, 12), ((int)refilled["stamina"]!, (int)refilled["freeMagicStone"]!));
        // The price rises with each purchase, until the next day.
        foreach ((int left, int next) in new[] { (10, 4), (6, 8) })
        {
            await Enter(10101);
            refilled = await client.Act("recover_stamina", ("useTicket", 0));
            Assert.Equal((left, next), ((int)refilled["freeMagicStone"]!, (int)refilled["staminaPrice"]!));
        }
        place.Now = place.Now.AddDays(1);
        Assert.Equal(1, (int)(await client.Enter())["staminaPrice"]!);
        while ((int)(await client.Act("recover_stamina", ("useTicket", 0)))["result"]! == 0)
        {
            await Enter(10101);
        }
        // That day is over, unless the clock was wrong.
        place.Now = place.Now.AddDays(-1);
        Assert.Equal(8, (int)(await client.Enter())["staminaPrice"]!);
    }

    /// <summary>Players have more than usual after a rest.</summary>
    [Fact]
    public async Task A_new_rank_takes_no_stamina_away()
    {
        client = await place.Admit(player =>
        {
            player.Exp = 99;
            player.Stamina.Set(50, place.Now);
        });
        JsonObject ranked = await Complete(await Enter(10101));
        Assert.Equal((2, 44.0), ((int)ranked["newRank"]!, (double)ranked["stamina"]!));
    }

    [Fact]
    public async Task Quests_for_a_time_are_listed_and_can_be_entered()
    {
        client = place.NewClient();
        await client.Join();
        JsonObject quest = (await client.Ask("get_event_info", ("mode", 0)))["event"]![0]!.AsObject();
        Assert.Equal("Market", (string?)quest["name"]);
        Assert.Equal(18, (int)(await Enter((int)quest["id"]!))["newStamina"]!);
    }

    /// <summary>The quest is open from Thursday to Friday, and costs half as much in the afternoon, when a wave brings two characters.</summary>
    [Theory]
    [InlineData("2024-05-09T11:00:00Z", 37 * 3600, 17.0)]
    [InlineData("2024-05-10T13:30:00Z", 37800, 18.0)]
    [InlineData("2024-05-11T00:00:00Z", null, null)]
    public async Task Some_quests_come_and_go_by_themselves(string now, int? timeLeft, double? staminaAfter)
    {
        place.Now = DateTimeOffset.Parse(now);
        client = place.NewClient();
        await client.Join();
        JsonNode? quest = (await client.Ask("get_event_info", ("mode", 0), ("clientLang", 3)))["event"]!.AsArray()
            .FirstOrDefault(static quest => (int)quest!["id"]! == 20121);
        Assert.Equal((timeLeft, timeLeft == null ? null : "They dance."), ((int?)quest?["timeLeft"], (string?)quest?["Hints"]));
        Assert.Equal(staminaAfter == 18, quest?["upStartTime"] != null);
        JsonObject entered = await Enter(20121);
        Assert.Equal(staminaAfter, (double?)entered["newStamina"]);
        Assert.Equal(staminaAfter == 18 ? 2 : staminaAfter == null ? null : 1,
            entered["section"]?[1]!["enemy"]!.AsArray().Count(static enemy => enemy!["overkillDrop"] != null));
    }

    [Fact]
    public async Task Revival_has_a_price_and_a_lost_battle_gives_nothing()
    {
        client = place.NewClient();
        await client.Join();
        JsonObject quest = await Enter(10101);
        (string, object)[] battle = [("questID", "10101"), ("timestamp", $"{quest["timestamp"]}")];
        Assert.Equal(9, (int)(await client.Act("continue_quest", [.. battle, ("useTicket", 0)]))["freeMagicStone"]!);
        Assert.Equal(0, (int)(await client.Act("continue_quest", [.. battle, ("useTicket", 1)]))["result"]!);
        Assert.Equal(1, (int)(await client.Act("quest_fail", battle))["result"]!);
        Assert.Equal(0, (int)(await Complete(quest))["addMoney"]!);
        JsonArray captains = (await client.Ask("get_quest_assist", ("pad", 1)))["assist"]!.AsArray();
        Assert.Equal((2, 3), ((int)captains[0]!["leader"]!["ID"]!, (int)captains[0]!["leader"]!["level"]!));
    }

    /// <summary>Nobody should be stuck at the Tide Mother for days.</summary>
    [Fact]
    public async Task Who_fails_twice_gets_food_once()
    {
        client = place.NewClient();
        await client.Join();
        foreach (int food in new[] { 0, 6, 0 })
        {
            await Enter(10135);
            Assert.Equal(food, (await client.Act("take_second_helping"))["newCharacter"]!.AsArray().Count);
        }
        Assert.Equal(4 + 6, (await client.Ask("get_all_char"))["character"]!.AsObject().Count);
    }

    [Fact]
    public async Task Enemies_who_win_again_and_again_get_weaker_until_they_are_beaten()
    {
        client = place.NewClient();
        await client.Join();
        JsonObject? quest = null;
        foreach (int[] levels in new int[][] { [20, 2], [12, 1], [1, 1], [1, 1] })
        {
            quest = await Enter(10135);
            Assert.Equal(levels, Levels(quest));
        }
        await Complete(quest!);
        Assert.Equal(20, Levels(await Enter(10135))[0]);

        static int[] Levels(JsonObject quest) => [.. quest["section"]![0]!["enemy"]!.AsArray().Select(static enemy => (int)enemy!["level"]!)];
    }

    [Theory]
    [InlineData(11, 2, 5)]
    [InlineData(13, 2, 5)]
    [InlineData(11, 501, null)]
    [InlineData(7, 2, null)]
    [InlineData(0, 2, null)]
    public async Task Only_a_captain_who_was_offered_comes_along(int uid, int character, int? points)
    {
        client = place.NewClient();
        await client.Join();
        friend = (uid, character);
        JsonObject quest = await Enter(10101);
        Assert.Equal(points != null, (int)quest["result"]! == 1);
        if (points != null)
        {
            Assert.Equal(points, (int)(await Complete(quest))["newFriendPoint"]!);
        }
    }

    /// <summary>A coin is worth 5 here, a soul 1.</summary>
    [Fact]
    public async Task A_fight_brings_no_more_than_a_fight_can()
    {
        client = place.NewClient();
        await client.Join();
        picked = (1_000_000, 1_000_000);
        JsonObject won = await Complete(await Enter(20111));
        Assert.Equal((150 * 5, 200), ((int)won["addMoney"]!, (int)won["addSoul"]!));
    }

    /// <summary>A remainder that is too small for a point is kept for the next fight.</summary>
    [Fact]
    public async Task Soul_light_becomes_exchange_points()
    {
        place.Write("content/data/KZ_GiftExchangeDefine.json", """{ "soulsPerPoint": 10 }""");
        client = place.NewClient();
        await client.Join();
        foreach ((int souls, int points, int sum, int left) in new[] { (7, 0, 0, 7), (36, 4, 4, 3), (17, 2, 6, 0), (0, 0, 6, 0) })
        {
            picked = (0, souls);
            JsonObject quest = await Enter(20111);
            Assert.Equal((souls, points, sum, left), Gain(await Complete(quest)));
            Assert.Equal((souls, points, sum, left), Gain(await Complete(quest)));
        }
        Assert.Equal(6, (int)(await client.Enter())["systemItem"]!["exchangePoint"]!);

        static (int, int, int, int) Gain(JsonObject won) =>
            ((int)won["addSoul"]!, (int)won["addExchangePoint"]!, (int)won["newExchangePoint"]!, (int)won["newSoul"]!);
    }

    [Fact]
    public async Task Quests_end_in_any_year_and_after_a_clock_that_was_ahead()
    {
        client = place.NewClient();
        await client.Join();
        foreach (int year in new[] { 2031, 2039, 2031 })
        {
            place.Now = new(year, 6, 1, 12, 0, 0, TimeSpan.Zero);
            JsonObject quest = await Enter(20111);
            Assert.Equal(place.Now.ToUnixTimeSeconds(), (long)quest["timestamp"]!);
            Assert.Equal(50, (int)(await Complete(quest))["addMoney"]!);
        }
        Assert.True((long)(await Enter(20111))["timestamp"]! < (long)(await Enter(20111))["timestamp"]!);
    }

    private Task<JsonObject> Enter(int quest, params int[] members) => client.EnterQuest(quest, members, friend);

    private Task<JsonObject> Complete(JsonObject quest, int[]? overkills = null, int[]? dead = null)
    {
        client.SeqNo++;
        return Repeat(quest, overkills ?? [], dead ?? []);
    }

    private Task<JsonObject> Repeat(JsonObject quest, int[] overkills, int[] dead) => client.CompleteQuest(quest, overkills, dead, picked);
}
