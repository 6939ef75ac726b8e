using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class AirshipTests : IDisposable
{
    private const int Cogs = 1401, Miles = 1402;

    private readonly Place place = new();

    public AirshipTests()
    {
        place.Write("content/data/KZ_AirshipDefine.json", """
            { "flightMiles": 1402, "flightMilesLimit": 100, "expItemID": 1401, "levelTable": [
              { "level": 1, "exp": 0, "price": 0 }, { "level": 2, "exp": 100, "price": 500 },
              { "level": 3, "exp": 300, "price": 1000 }, { "level": 4, "exp": 600, "price": 2000 }
            ] }
            """);
        place.Write("content/data/KZ_AirshipDeviceTable.json", """{ "device": { "2": { "state": [{}, {}, {}, {}] }, "3": { "state": [{}] } } }""");
        place.Write("content/data/KZ_AirshipSkillTable.json", """{ "airshipSkill": { "11": { "id": 11, "level": [{}, {}] } } }""");
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task A_better_room_is_paid_once_and_nothing_grows_beyond_its_last_level()
    {
        using Client client = await place.Admit(static player =>
        {
            player.Rooms.Add("airshipEnabled");
            (player.Money, player.SpecialTickets[Cogs], player.Ship.Devices[2], player.Ship.IsFitted) = (2500, 1000, 150, true);
        });
        Assert.Equal(0, (int)(await Improve(3))["result"]!);
        JsonObject better = await Improve(2);
        Assert.Equal((1500, 300, 850), ((int)better["newMoney"]!, (int)better["newExp"]!, (int)better["updatedTicketArray"]![$"{Cogs}"]!));
        // The reply was lost, and the client asks again.
        JsonObject again = await client.Ask("airship_device_levelup", ("airshipDevice", 2), ("targetLevelIndex", 2));
        Assert.Equal(better.ToJsonString(), again.ToJsonString());

        Assert.Equal(1, (int)(await client.Act("airship_skill_levelup", ("skillID", 11), ("targetLevelIndex", 1)))["result"]!);
        foreach ((string verb, string thing, int id, int target) in new[]
        {
            ("airship_skill_levelup", "skillID", 11, 2), ("airship_skill_levelup", "skillID", 12, 1),
            ("airship_device_levelup", "airshipDevice", 2, 2), ("airship_device_levelup", "airshipDevice", 99, 1),
        })
        {
            Assert.Equal(0, (int)(await client.Act(verb, (thing, id), ("targetLevelIndex", target)))["result"]!);
        }
        JsonObject ship = (await client.Enter())["airship"]!.AsObject();
        Assert.Equal((300, 100), ((int)ship["device"]!["2"]!["exp"]!, (int)ship["skill"]!["11"]!["exp"]!));

        Task<JsonObject> Improve(int target) =>
            client.Act("airship_device_levelup", ("airshipDevice", 2), ("targetLevelIndex", target));
    }

    [Fact]
    public async Task A_voyage_costs_miles_and_brings_what_lay_on_the_chosen_way_once()
    {
        place.Write("content/data/KZ_AirshipQuestTable.json", """
            { "airshipQuest": {
              "1": { "id": 1, "flightMiles": 40, "firstReward": { "s": 3 }, "pool": [{ "reward": { "m": 7 } }], "point": {
                "0": { "id": 0, "nextPoint": [1] },
                "1": { "id": 1, "exp": 10, "nextPoint": [2, 3], "reward": { "m": 1000, "exGacha": 1401, "exGachaCount": 30 } },
                "2": { "id": 2, "exp": 5, "nextPoint": [4], "reward": { "i": 1, "count": 2 } },
                "3": { "id": 3, "exp": 20, "nextPoint": [4], "random": 1 },
                "4": { "id": 4, "exp": 1, "nextPoint": [9] } } },
              "2": { "id": 2, "flightMiles": 40, "depend": 1, "point": { "0": { "id": 0, "nextPoint": [] } } }
            } }
            """);
        using Client client = await place.Admit(player =>
        {
            player.Rooms.Add("airshipEnabled");
            (player.Money, player.SpecialTickets[Miles], player.Ship.Crews[1], player.Ship.IsFitted) = (100, 95, [player.Characters[0].Uid], true);
        });
        Assert.Equal(0, (int)(await CastOff(2))["result"]!);
        JsonObject sails = await CastOff(1);
        Assert.Equal((55, 0, 7), ((int)sails["updatedTicketArray"]![$"{Miles}"]!, (int)sails["quest"]!["randomID"]!["3"]!, (int)sails["quest"]!["reward"]!["3"]!["m"]!));
        // The game is closed during the voyage, and the next login restores it.
        Assert.Equal(sails["quest"]!.ToJsonString(), (await client.Enter())["airship"]!["quest"]!.ToJsonString());
        // Asking for it again changes nothing, and costs nothing.
        place.Now = place.Now.AddHours(1);
        JsonObject again = await CastOff(1);
        Assert.Equal((55, sails["quest"]!.ToJsonString()), ((int)again["updatedTicketArray"]![$"{Miles}"]!, again["quest"]!.ToJsonString()));

        JsonObject home = await ComeHome(1, [3]);
        Assert.Equal((1107, 31, 3, 30), (
            (int)home["newMoney"]!, (int)home["deviceExp"]!, (int)home["firstReward"]!["s"]!, (int)home["updatedTicketArray"]![$"{Cogs}"]!));
        Assert.Equal(0, (int)(await ComeHome(1, [3]))["result"]!);

        // A second win has no first-time reward, and a lost fight brings nothing but half the miles.
        await CastOff(1);
        JsonObject lost = await ComeHome(0, []);
        Assert.Equal((1107, 31, null), ((int)lost["newMoney"]!, (int)lost["deviceExp"]!, lost["firstReward"]));
        Assert.Equal(0, (int)(await CastOff(1))["result"]!);
        JsonObject login = await client.Enter();
        Assert.Equal([1], login["airshipQuestClear"]!.AsArray().Select(static id => (int)id!));
        Assert.Null(login["airship"]!["quest"]);

        Task<JsonObject> CastOff(int voyage) => client.Act("enter_airship_quest", ("questID", voyage));
        Task<JsonObject> ComeHome(int win, int[] way) =>
            client.Act("complete_airship_quest", ("questID", 1), ("win", win), ("selectPoint", way));
    }

    [Fact]
    public async Task What_a_full_ship_has_no_room_for_waits_among_the_presents()
    {
        place.Write("content/data/KZ_AirshipQuestTable.json", """
            { "airshipQuest": { "1": { "id": 1, "firstReward": { "c": 3, "count": 1 }, "point": {} } } }
            """);
        using Client client = await place.Admit(static player =>
        {
            player.Rooms.Add("airshipEnabled");
            (player.CharLimit, player.Ship.Crews[1], player.Ship.IsFitted) = (player.Characters.Count, [player.Characters[0].Uid], true);
        });
        await client.Act("enter_airship_quest", ("questID", 1));
        await client.Act("complete_airship_quest", ("questID", 1), ("win", 1), ("selectPoint", Array.Empty<int>()));
        Assert.Equal(3, (int)Assert.Single((await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray())!["char"]!);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task A_defeat_returns_half_the_miles(bool isFlown)
    {
        place.Write("content/data/KZ_AirshipQuestTable.json", """{ "airshipQuest": { "1": { "id": 1, "flightMiles": 40, "point": {} } } }""");
        using Client client = await place.Admit(player =>
        {
            player.Rooms.Add("airshipEnabled");
            (player.SpecialTickets[Miles], player.Ship.Crews[1], player.Ship.IsFitted) = (100, [player.Characters[0].Uid], true);
            player.Ship.Flown.UnionWith(isFlown ? [1] : []);
        });
        foreach (int left in new[] { 80, 60 })
        {
            await client.Act("enter_airship_quest", ("questID", 1));
            JsonObject lost = await client.Act("complete_airship_quest", ("questID", 1), ("win", 0));
            Assert.Equal((left, null), ((int)lost["updatedTicketArray"]![$"{Miles}"]!, lost["reward"]));
        }
    }

    [Fact]
    public async Task Everybody_works_in_one_place_and_the_ship_is_found_with_something_in_her_hold()
    {
        place.Write("content/data/KZ_AirshipQuestTable.json", """{ "airshipQuest": { "2": { "id": 2, "flightMiles": 70 }, "1": { "id": 1, "flightMiles": 40 } } }""");
        using Client client = await place.Admit(player =>
        {
            player.QuestClear.Add(10236);
            for (int i = 0; i < 4; i++)
            {
                player.AddChar(3, place.Now);
            }
        });
        JsonObject login = await client.Enter();
        Assert.Equal((1, 60, 40), ((int)login["airshipEnabled"]!, (int)login["exGachaTicket"]![$"{Cogs}"]!, (int)login["exGachaTicket"]![$"{Miles}"]!));
        Assert.Equal(60, (int)(await client.Enter())["exGachaTicket"]![$"{Cogs}"]!);

        Assert.Equal("3,2", await SetCrew(1, (0, 3), (2, 2), (3, 99)));
        Assert.Equal("4", await SetCrew(2, (0, 3), (1, 4), (2, 4)));
        Assert.Equal("", await SetCrew(1));
        Assert.Equal("3,4", await SetCrew(2, (0, 3), (1, 4)));
        JsonObject crews = (await client.Enter())["airship"]!["party"]!.AsObject();
        Assert.Equal((0, 2), (crews["1"]!.AsArray().Count, crews["2"]!.AsArray().Count));

        async Task<string> SetCrew(int slot, params (int Seat, int Uid)[] crew)
        {
            JsonObject reply = await client.Act(
                "set_airship_party", [("slot", slot), .. crew.Select(static one => ($"charUID{one.Seat}", (object)one.Uid))]);
            return string.Join(',', reply["party"]!.AsArray());
        }
    }
}
