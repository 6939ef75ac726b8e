using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class MarketTests : IDisposable
{
    private readonly Place place = new();

    public MarketTests() => place.Write("content/data/KZ_GiftExchangeNormal.json", """
        { "giftExchange": { "id": 1, "money": 1, "resetTime": 6, "canReset": 1, "resetPrice": [100, 200, 500], "random": 1, "giftList": {
          "a": { "id": 5, "money": 40, "maxCount": 2, "gift": { "i": 1, "count": 3 } },
          "r": { "id": 6, "money": 50, "maxCount": 1, "rare": 1, "gift": { "gacha": 1 } },
          "b": { "id": 9, "money": 10, "random": 1, "gift": { "gacha": 1 } },
          "c": { "id": 8, "money": 10, "random": 1, "gift": { "gacha": 1 } } } } }
        """);

    public void Dispose() => place.Dispose();

    /// <summary>Buys more room one by one until the server refuses, and checks each price.</summary>
    [Theory]
    [InlineData("add_char_limit", "charLimit", 1)]
    [InlineData("add_item_limit", "itemLimit", 1)]
    [InlineData("add_friend_limit", "shopFriendLimit", 1)]
    [InlineData("add_team_limit", "teamLimit", 3)]
    [InlineData("add_explore_limit", "exploreLimit", 10)]
    [InlineData("add_weapon_limit", "weaponLimitAdd", 1)]
    public async Task Room_grows_for_stones_until_there_is_enough(string verb, string limit, int price)
    {
        place.Write("content/data/KZ_Explore2.json", """{ "explore": { "1": {}, "2": {}, "3": {} } }""");
        using Client client = await place.Admit(static player => (player.MagicStone, player.FreeMagicStone) = (1000, 0));
        int stones = 1000, room = -1;
        JsonObject reply = await client.Act(verb);
        while ((int)reply["result"]! == 1)
        {
            stones -= price;
            Assert.Equal(stones, (int)reply["magicStone"]!);
            Assert.True((int)reply[limit]! > room);
            room = (int)reply[limit]!;
            reply = await client.Act(verb);
        }
        Assert.True(stones < 1000);
        Assert.True(verb != "add_explore_limit" || room == 2, "Each of the three maps has room for one party.");
        Assert.Equal(stones, (int)(await client.Enter())["player"]!["magicStone"]!);
    }

    [Fact]
    public async Task Restocking_gets_dearer_until_new_goods_come_by_themselves()
    {
        using Client client = await place.Admit(static player => player.Money = 1250);
        Assert.Equal(0, ResetCount(await List(client)));
        int[] left = [1150, 950, 450];
        foreach (int money in left)
        {
            JsonObject reply = await client.Act("gift_exchange_refresh_2", ("id", 1), ("byAd", 0));
            Assert.Equal(money, (int)reply["newMoney"]!);
        }
        Assert.Equal(0, (int)(await client.Act("gift_exchange_refresh_2", ("id", 1), ("byAd", 0)))["result"]!);
        JsonObject stall = (await List(client))["giftData"]!["1"]!.AsObject();
        Assert.Equal((3, 3), ((int)stall["resetCount"]!, stall["gift"]!.AsArray().Count));
        Assert.Equal(place.Now.AddHours(6).ToUnixTimeSeconds(), (long)stall["nextResetTime"]!);
        place.Now = place.Now.AddHours(6);
        Assert.Equal(0, ResetCount(await List(client)));
    }

    /// <summary>Newcomers don't know yet what it wants.</summary>
    [Fact]
    public async Task A_stall_that_takes_special_tickets_comes_with_the_first_and_stays_after_the_last()
    {
        place.Write("content/data/KZ_GiftExchangeEvent1.json", """{ "giftExchange": { "id": 2, "exTicketID": 1401 } }""");
        using Client client = place.NewClient();
        await client.Join();
        foreach ((int tickets, bool isThere) in new[] { (0, false), (1, true), (-1, true) })
        {
            place.Change(client.Uid, player =>
            {
                player.AddSpecialTicket(1401, tickets);
                player.TakeSpecialTicket(1401, Math.Max(0, -tickets));
            });
            using Client again = place.Again(client);
            Assert.Equal(isThere, (await List(again))["giftData"]!["2"] != null);
        }
    }

    [Fact]
    public async Task Goods_can_be_bought_as_often_as_their_limit_allows()
    {
        using Client client = await place.Admit(static player => player.Money = 1000);
        await List(client);
        for (int count = 1; count <= 2; count++)
        {
            JsonObject reply = await Trade(5);
            Assert.Equal((1000 - 40 * count, count, 3 * count), ((int)reply["newMoney"]!, (int)reply["newCount"]!, (int)reply["newItemCount"]!));
        }
        Assert.Equal(0, (int)(await Trade(5))["result"]!);
        JsonObject[] drawn = [await Trade(8), await Trade(9)];
        Assert.Single(drawn, static reply => (int)reply["result"]! == 1);
        // Common goods are for sale, but rare ones aren't.
        Assert.Equal(1, (int)(await Trade(6))["result"]!);
        await client.Act("gift_exchange_refresh_2", ("id", 1), ("byAd", 0));
        Assert.Equal((1, 0), ((int)(await Trade(5))["result"]!, (int)(await Trade(6))["result"]!));
        place.Now = place.Now.AddHours(6);
        Assert.Equal(1, (int)(await Trade(6))["result"]!);
        // If the clock is ahead for a moment, the limits don't start again afterwards.
        place.Now = place.Now.AddDays(40);
        Assert.Empty((await List(client))["exchangeCount"]!.AsObject());
        place.Now = place.Now.AddDays(-40);
        Assert.Equal(0, (int)(await Trade(6))["result"]!);
        Assert.Equal(1, (int)(await Trade(5))["result"]!);

        Task<JsonObject> Trade(int goods) => client.Act("exchange_gift_2", ("shopID", 1), ("giftID", goods), ("shardID", 0));
    }

    [Fact]
    public async Task Some_stalls_take_tickets()
    {
        place.Write("content/data/KZ_GiftExchangeOther.json", """
            { "giftExchange": { "id": 2, "exTicketID": 7, "giftList": {
              "a": { "id": 3, "exTicketCount": 2, "gift": { "exGacha": 8, "count": 5 } },
              "b": { "id": 4, "money": 1, "gift": { "gacha": 1 } } } } }
            """);
        using Client client = await place.Admit(static player => player.SpecialTickets[7] = 3);
        JsonObject reply = await Trade(3);
        Assert.Equal((7, 1, 5), ((int)reply["exGachaTicketID"]!, (int)reply["newExGachaTicketCount"]!, (int)reply["updatedTicketArray"]!["8"]!));
        Assert.Equal((0, 0), ((int)(await Trade(3))["result"]!, (int)(await Trade(4))["result"]!));

        Task<JsonObject> Trade(int goods) => client.Act("exchange_gift_2", ("shopID", 2), ("giftID", goods), ("shardID", 0));
    }

    private static Task<JsonObject> List(Client client) => client.Ask("gift_exchange_list_get_2", ("timeStamp", 0));

    private static int ResetCount(JsonObject reply) => (int)reply["giftData"]!["1"]!["resetCount"]!;
}
