using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class BeastTests : IDisposable
{
    private const int Wind = 1403;

    /// <summary>Too much for 32 bits.</summary>
    private const long Life = 6_000_000_000;

    private readonly Place place = new() { Now = new(2031, 3, 28, 17, 59, 0, TimeSpan.Zero) };

    public BeastTests()
    {
        place.Write("content/data/KZ_AirShipWorldBoss.json", $$"""
            { "worldBoss": { "7": { "id": 7, "nameEN": "Gull", "hp": {{Life}}, "ticketID": {{Wind}}, "ticketCount": 1,
              "participateGift": { "m": 3000, "exGacha": 1211, "exGachaCount": 2 }, "completeGift": [{ "s": 3 }, { "exGacha": 1001, "exGachaCount": 1 }] } } }
            """);
        place.Write("content/data/KZ_AirShipWorldBossEvent.json", """
            { "worldBoss": { "1": { "eventID": 4, "bossID": 7, "time": [{ "week": 5, "startHour": "18:0:0" }, { "week": 6 }, { "week": 0 }] } } }
            """);
    }

    public void Dispose() => place.Dispose();

    /// <summary>Even if they come late in the evening. For a good crew, one attack a day is enough.</summary>
    [Theory]
    [InlineData("", 2, false)]
    [InlineData("Saturday", 2, false)]
    [InlineData("Friday Saturday", 2, true)]
    [InlineData("Saturday Sunday", 2, true)]
    [InlineData("Friday Saturday Sunday", 2, true)]
    [InlineData("Friday Saturday", 1, true)]
    [InlineData("Saturday Sunday", 1, true)]
    public async Task It_falls_on_Sunday_if_a_captain_comes_on_two_of_its_days(string days, int blows, bool falls)
    {
        using Client client = await Hunter(level: blows == 1 ? 800 : 1);
        Assert.Empty(await Beasts(client));
        place.Now = place.Now.AddMinutes(1);
        Assert.Equal((Life, 54 * 3600), ((long)(await Beast(client))["hp"]!, (int)(await Beast(client))["lifeTime"]!));
        for (int day = 0; day < 3; day++)
        {
            if (day == 2)
            {
                place.Now = new(2031, 3, 30, 0, 0, 0, TimeSpan.Zero);
                Assert.NotEqual(0, (long)(await Beast(client))["hp"]!);
            }
            place.Now = new(2031, 3, 28 + day, 20, 30, 0, TimeSpan.Zero);
            for (int blow = 0; blow < blows && days.Contains($"{place.Now.DayOfWeek}", StringComparison.Ordinal); blow++)
            {
                await client.Act("attack_airship_world_boss", ("eventID", 4));
            }
        }
        place.Now = new(2031, 3, 31, 0, 0, 0, TimeSpan.Zero);
        if (days.Length == 0)
        {
            Assert.Empty(await Beasts(client));
            return;
        }
        Assert.Equal((falls, 0), ((long)(await Beast(client))["hp"]! == 0, (int)(await Beast(client))["lifeTime"]!));
    }

    [Fact]
    public async Task A_blow_is_paid_once_and_whoever_comes_too_late_pays_nothing()
    {
        using Client client = await Hunter();
        place.Now = new(2031, 3, 30, 19, 0, 0, TimeSpan.Zero);
        long before = (long)(await Beast(client))["hp"]!;
        JsonObject blow = await client.Act("attack_airship_world_boss", ("eventID", 4));
        Assert.Equal((before, 98), ((long)blow["hp"]! + (long)blow["damage"]!, (int)blow["updatedTicketArray"]![$"{Wind}"]!));
        // The reply was lost, and the client asks again.
        Assert.Equal(blow.ToJsonString(), (await client.Ask("attack_airship_world_boss", ("eventID", 4))).ToJsonString());
        Assert.Equal((long)blow["damage"]!, (long)(await Beast(client))["damage"]!);

        JsonObject last = blow;
        for (int i = 0; (long)last["hp"]! > 0; i++)
        {
            Assert.True(i < 20);
            last = await client.Act("attack_airship_world_boss", ("eventID", 4));
        }
        // It is defeated once, however often its state is requested, and its rewards come once.
        int left = (int)last["updatedTicketArray"]![$"{Wind}"]!;
        JsonObject late = await client.Act("attack_airship_world_boss", ("eventID", 4));
        Assert.Equal((1, 0, 0, left), ((int)late["result"]!, (long)late["hp"]!, (long)late["damage"]!, (int)late["updatedTicketArray"]![$"{Wind}"]!));
        JsonObject ranking = await client.Ask("get_airship_world_boss_log", ("eventID", 4), ("friend", 1));
        Assert.InRange(ranking["damageRank"]!.AsArray().Sum(static row => (long)row!["damage"]!), Life, Life + 20);
        place.Now = place.Now.AddDays(1);
        await client.Enter();
        Assert.Equal(ranking.ToJsonString(), (await client.Ask("get_airship_world_boss_log", ("eventID", 4), ("friend", 1))).ToJsonString());
        string[] presents = [.. (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray()
            .Select(static gift => (string)gift!["subject"]!).Where(static subject => subject.StartsWith("Gull", StringComparison.Ordinal))];
        Assert.Equal(["Gull: for taking part", "Gull: for seeing it off", "Gull: for seeing it off", "Gull: nobody did more"], presents);
        Assert.Equal([15], (await client.Ask("get_player_all_title"))["playerTitle"]!.AsArray().Select(static title => (int)title!));
    }

    /// <summary>Somebody sets the server's clock wrong, a week ahead, and then right again.</summary>
    [Fact]
    public async Task A_beast_thanks_once_however_often_the_clock_goes_back()
    {
        using Client client = await Hunter();
        place.Now = new(2031, 3, 30, 19, 0, 0, TimeSpan.Zero);
        for (int i = 0; i < 2; i++)
        {
            await Strike();
            place.Now = place.Now.AddDays(7);
            await Strike();
            place.Now = place.Now.AddDays(-7);
        }
        Assert.NotEqual(0, await Strike());
        while (await Strike() > 0)
        {
        }
        place.Now = place.Now.AddDays(7);
        await client.Enter();
        place.Now = place.Now.AddDays(-7);
        await client.Enter();
        string[] presents = [.. (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray().Select(static gift => (string)gift!["subject"]!)];
        Assert.Equal((2, 2), (presents.Count(static one => one == "Gull: for taking part"), presents.Count(static one => one == "Gull: for seeing it off")));

        async Task<long> Strike() => (long)(await client.Act("attack_airship_world_boss", ("eventID", 4)))["hp"]!;
    }

    [Fact]
    public async Task A_voyage_leaves_wind_for_one_blow_while_a_beast_is_about()
    {
        place.Write("content/data/KZ_AirshipQuestTable.json", $$"""
            { "airshipQuest": { "1": { "id": 1, "reward": { "exGacha": {{Wind}}, "exGachaCount": 1 }, "point": { "0": { "id": 0, "nextPoint": [] } } } } }
            """);
        using Client client = await Hunter();
        Assert.Equal(99, await Fly());
        place.Now = place.Now.AddHours(1);
        Assert.Equal(100, await Fly());

        async Task<int> Fly()
        {
            await client.Act("enter_airship_quest", ("questID", 1));
            await client.Act("complete_airship_quest", ("questID", 1), ("win", 1), ("selectPoint", Array.Empty<int>()));
            return (int)(await client.Enter())["exGachaTicket"]![$"{Wind}"]!;
        }
    }

    /// <param name="level">the total level of the ship's crew</param>
    private async Task<Client> Hunter(int level = 1)
    {
        Client client = await place.Admit(player =>
        {
            player.Characters[0].Level = level;
            player.Rooms.Add("airshipEnabled");
            player.Ship.Flown.UnionWith([1, 2, 3]);
            (player.SpecialTickets[Wind], player.Ship.Crews[1], player.Ship.IsFitted) = (99, [player.Characters[0].Uid], true);
        });
        client.Language = 3;
        return client;
    }

    private static async Task<JsonArray> Beasts(Client client) => (await client.Ask("get_airship_world_boss"))["worldBoss"]!.AsArray();

    private static async Task<JsonObject> Beast(Client client) => Assert.Single(await Beasts(client))!.AsObject();
}
