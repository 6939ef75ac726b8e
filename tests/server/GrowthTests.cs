using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

/// <summary>
/// New players have characters 1 to 4 in a party. Here 5 is locked, 6 explores, 7 levels up, and the others can be used up.
/// </summary>
public sealed class GrowthTests : IDisposable
{
    private readonly Place place = new();

    public GrowthTests()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [
              { "id": 10, "element": "fire", "rare": 1, "expTable": "A", "maxLevel": 20, "syncGroup": 4, "skillUpGroup": 4,
                "maxSkillLevel": 3 },
              { "id": 11, "element": "fire", "rare": 3, "expTable": "B", "terrainSkillPool": 2 },
              { "id": 12, "element": "water", "rare": 1, "expTable": "A", "keepFoodAdd": 1, "foodAddAtk": 30, "skillUpGroup": 999999 },
              { "id": 13, "element": "fire", "fixedExp": 500, "syncGroup": 4, "skillUpGroup": 4 },
              { "id": 14, "element": "fire", "maxLevel": 60, "syncGroup": 4 }] }
            """);
        place.Write("content/data/KZ_FormulaParameter.json", """
            { "compositeCost": { "b1": 20, "b2": 5, "b3": 100, "b4": 1 }, "compositeExp": { "c1": 1, "c2": 0.5, "c3": 10, "c4": 0.5 } }
            """);
        place.Write("content/data/KZ_ExpTableA.json", """
            { "ExpTable": [
              { "level": 10, "exp": 1000 }, { "level": 11, "exp": 2600 }, { "level": 12, "exp": 9000 }, { "level": 20, "exp": 9100 }] }
            """);
        place.Write("content/data/KZ_SyncRateDefine.json", """{ "sync": [{ "charID": 10, "maxAddAtk": 50, "breakLimit": 1 }] }""");
        place.Write("content/data/KZ_EvolveDefine.json", """
            { "evolve": [{ "CharID": 10, "path": 3, "output": 14, "input": [12, 12, 13] }, { "CharID": 10, "output": 13, "input": [12] },
              { "CharID": 10, "path": 4, "output": 14, "input": [12], "keepLevel": 1 }] }
            """);
        place.Write("content/data/KZ_SkillTerrainExchange.json", """{ "terrainExchange": [{ "charID": 11 }] }""");
        place.Write("content/data/KZ_SkillTerrain.json", """{ "terrain": [{ "id": 3001, "pool": 1 }, { "id": 3002, "pool": 2 }] }""");
        place.Write("content/data/KZ_CharHeartSetting.json", """
            { "levelLimit": 2, "overLimit": 0, "expTable": { "1": 100, "2": 300 }, "heartItem": { "601": 30 },
              "baseGift": { "1": { "f": 100 } } }
            """);
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Food_is_eaten_once_by_somebody_else_and_never_who_is_needed()
    {
        using Client client = await Admit(10, 11, 12, 13, 12);
        foreach (int[] food in new int[][] { [], [0, 0], [7], [1], [5], [6], [99], [8, 8] })
        {
            Assert.Equal(0, (int)(await Feed(food))["result"]!);
        }
        JsonObject fed = await Feed([8, 9, 0, 10]);
        JsonNode self = fed["newChar"]!;
        int exp = (int)fed["bigSuccess"]! == 1 ? 1000 + 2497 : 1000 + 1665;
        Assert.Equal((5000 - 260, exp, 11), ((int)fed["newMoney"]!, (int)self["exp"]!, (int)self["level"]!));
        // Both one of the same kind and a teacher for everybody raise the skill.
        Assert.Equal((30, 1, 3), ((int)self["addAtk"]!, (int)self["breakMaxSync"]!, (int)self["skillLevel"]!));
        Assert.Equal(2, (int)fed["totalSkillUp"]!);
        Assert.Equal(fed.ToJsonString(), (await client.Ask("char_composite", Fields([8, 9, 0, 10]))).ToJsonString());
        Assert.Equal(50, (int)(await Feed([11]))["newChar"]!["addAtk"]!);

        Task<JsonObject> Feed(int[] food) => client.Act("char_composite", Fields(food));
        static (string, object)[] Fields(int[] food) =>
            [("charUID", "7"), .. food.Select(static (uid, i) => ($"food{i}", (object)$"{uid}"))];
    }

    [Fact]
    public async Task A_character_of_the_highest_level_evolves_with_the_right_helpers()
    {
        using Client client = await Admit(10, 12, 13, 12);
        Assert.Equal(0, (int)(await Evolve(3, 8, 9, 10))["result"]!);
        place.Change(client.Uid, static player => player.FindChar(7)!.Level = 20);
        using Client grown = place.Again(client);
        Assert.All([await Grow(3, 8, 9), await Grow(2, 8), await Grow(1, 9), await Grow(3, 8, 9, 5)],
            static reply => Assert.Equal(0, (int)reply["result"]!));
        JsonObject done = await Grow(3, 8, 9, 10);
        Assert.Equal((14, 1, 3000), ((int)done["newChar"]!["ID"]!, (int)done["newChar"]!["level"]!, (int)done["newMoney"]!));
        Assert.Equal(7, (await grown.Ask("get_all_char"))["character"]!.AsObject().Count);

        Task<JsonObject> Evolve(int path, params int[] help) => client.Act("char_evo", Fields(path, help));
        Task<JsonObject> Grow(int path, params int[] help) => grown.Act("char_evo", Fields(path, help));
        static (string, object)[] Fields(int path, int[] help) =>
            [("charUID", "7"), ("path", $"{path}"), .. help.Select(static (uid, i) => ($"food{i}", (object)$"{uid}"))];
    }

    [Fact]
    public async Task Boosts_and_levels_are_handed_on()
    {
        using Client first = await Admit(10, 13, 12);
        place.Change(first.Uid, static player => (player.FindChar(7)!.Level, player.FindChar(8)!.Add) = (20, [0, 12, 0, 0]));
        using Client client = place.Again(first);
        JsonObject fed = await client.Act("char_composite", ("charUID", "7"), ("food0", "8"));
        Assert.Equal(12, (int)fed["newChar"]!["addAtk"]!);
        JsonObject evolved = await client.Act("char_evo", ("charUID", "7"), ("path", "4"), ("food0", "9"));
        Assert.Equal((14, 60, 12), ((int)evolved["newChar"]!["ID"]!, (int)evolved["newChar"]!["level"]!, (int)evolved["newChar"]!["addAtk"]!));
    }

    [Fact]
    public async Task An_area_skill_is_offered_for_somebody_and_learned_only_if_the_player_wants()
    {
        using Client client = await Admit(10, 11, 12, 11, 11);
        Assert.Equal(0, (int)(await Offer(9))["result"]!);
        JsonObject offer = await Offer(8);
        Assert.Equal((3002, 8, 5000 - 50), ((int)offer["newTerrainSkillID"]!, (int)offer["deletedCharUID"]!, (int)offer["newMoney"]!));
        Assert.Equal(0, (int)(await Decide(offer, 3001))["result"]!);
        // The game was closed before the choice. Somebody else would teach, but stays.
        JsonObject again = await Offer(10);
        Assert.Equal((3002, 0, 5000 - 50), ((int)again["newTerrainSkillID"]!, (int)again["deletedCharUID"]!, (int)again["newMoney"]!));
        Assert.Equal((0, 0), Skill(await Decide(offer, 0)));
        Assert.Equal(0, (int)(await Decide(offer, 3002))["result"]!);
        Assert.Equal((3002, 0), Skill(await Decide(await Offer(10), 3002)));
        Assert.Equal((3002, 1), Skill(await Decide(await Offer(11), 3002)));

        Task<JsonObject> Offer(int teacher) => client.Act("char_exchange_terrain_skill", ("charUID", "7"), ("food0", $"{teacher}"));
        Task<JsonObject> Decide(JsonObject offer, int skill) => client.Act("char_confirm_terrain_skill",
            ("charUID", "7"), ("timestamp", offer["timestamp"]!.ToString()), ("newTerrainSkillID", $"{skill}"));
        static (int, int) Skill(JsonObject reply) =>
            ((int)reply["newChar"]!["terrainSkillID"]!, (int)reply["newChar"]!["terrainSkillLevel"]!);
    }

    /// <summary>The same three characters as above, who are worth 1665.</summary>
    [Fact]
    public async Task A_feast_feeds_half_as_much_again()
    {
        place.Chance = static () => 0.01;
        using Client client = await Admit(10, 11, 12, 13, 12);
        JsonObject fed = await client.Act("char_composite", ("charUID", "7"), ("food0", "8"), ("food1", "9"), ("food2", "10"));
        Assert.Equal((1, 1000 + 2497), ((int)fed["bigSuccess"]!, (int)fed["newChar"]!["exp"]!));
    }

    [Fact]
    public async Task Presents_bring_characters_closer_until_they_couldnt_be_and_something_comes_back()
    {
        using Client client = await Admit(10);
        Assert.Equal((90, 17), Heart(await Give(3)));
        Assert.Equal((120, 16), Heart(await Give(1)));
        Assert.Equal((300, 10), Heart(await Give(17)));
        Assert.Equal(0, (int)(await Give(1))["result"]!);
        Assert.Equal(300, (int)(await client.Ask("get_heart_value"))["heartList"]!["4"]!);
        Assert.Equal(1, (int)(await client.Ask("get_gift_count"))["giftCount"]!);

        Task<JsonObject> Give(int count) => client.Act("add_char_heart", ("charUID", 7), ("itemID", 601), ("itemCount", count));
        static (int, int) Heart(JsonObject reply) => ((int)reply["newHeart"]!, (int)reply["newExGachaTicketCount"]!);
    }

    /// <summary>Creates an account with these additional characters; the first one starts at level 10.</summary>
    private Task<Client> Admit(params int[] characters) => place.Admit(player =>
    {
        player.AddChar(12, place.Now);
        player.AddChar(12, place.Now);
        foreach (int id in characters)
        {
            player.AddChar(id, place.Now, level: id is 10 or 11 ? 10 : 1);
        }
        (player.Money, player.Locked, player.Travelling, player.SpecialTickets[601]) = (5000, [5], [6], 20);
    });
}
