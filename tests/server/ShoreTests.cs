using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

/// <summary>Chapter 1 has a harbour, 10110, and two islands.</summary>
public sealed class ShoreTests : IDisposable
{
    private const int Harbour = 10110, Island = 10120, Other = 10130;

    /// <summary>Characters with different exploration skills; the first has none.</summary>
    private const int Plain = 20, Member = 21, Leader = 22, Keeper = 23;

    private readonly Place place = new();

    public ShoreTests()
    {
        place.Write("content/data/KZ_QuestInfo.json", """
            { "quest": [{ "id": 10111, "chapter": 1, "stamina": 3 }, { "id": 10112, "chapter": 1, "stamina": 1 }, { "id": 10211, "chapter": 2, "stamina": 3 }] }
            """);
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [{ "id": 20, "rare": 2 }, { "id": 21, "rare": 2, "exploreSkill": 1 }, { "id": 22, "rare": 6, "exploreSkill": 2 },
              { "id": 23, "exploreSkill": 3 }, { "id": 24, "rare": 6 }, { "id": 25, "rare": 6, "exploreSkill": 1 }, { "id": 51 }] }
            """);
        place.Write("content/data/KZ_ExploreSkill.json", """
            { "exploreSkill": { "1": { "type": "member", "modifier": { "moneyGainUp": 25 } }, "2": { "type": "leader", "modifier": { "moneyGainUp": 15 } },
              "3": { "type": "warehouse" } } }
            """);
        place.Write("content/data/KZ_Explore2.json", """
            { "odds": { "1": 25, "2": 25, "3": 25, "5": 25 }, "explore": {
              "1": { "zone": [10110, 10120, 10130], "leaderZone": 10110, "10110": { "money": 600 },
                "10120": { "money": 600, "itemPool": { "1": 1, "2": 2, "3": 3, "5": 4 } }, "10130": { "money": 600, "itemPool": { "1": 1, "2": 2, "3": 3, "5": 4 } } },
              "2": { "zone": [10210], "leaderZone": 10210, "10210": { "money": 300 } } } }
            """);
        place.Write("content/data/KZ_ExploreItemPool.json", """
            { "exploreItemPool": { "1": [{ "gachaEx": 1201, "gachaExCount": 1 }], "2": [{ "item": [{ "id": 1, "count": 2 }] }],
              "3": [{ "char": [{ "id": 51, "count": 1 }] }], "4": [{ "gacha": 1 }] } }
            """);
    }

    public void Dispose() => place.Dispose();

    [Theory]
    [InlineData(Plain, 0, 400)]
    [InlineData(Plain, 24, 457)]
    [InlineData(Member, 24, 571)]
    [InlineData(Member, Leader, 640)]
    [InlineData(Member, 25, 571)] // a leader with a member's knack
    public async Task Explorers_and_their_leader_decide_what_four_hours_bring(int friend, int leader, int money)
    {
        using Client client = await Admit();
        await client.Act("explore2_open", ("map", 1));
        await Send(client, Island, 1, Uid(friend));
        await Send(client, Harbour, 2, leader == 0 ? 0 : Uid(leader));
        place.Now = place.Now.AddHours(4);
        Assert.Equal(money, (int)(await client.Act("explore2_collect", ("map", 1)))["moneyAdded"]!);
        Assert.Equal(0, (int)(await client.Act("explore2_collect", ("map", 1)))["moneyAdded"]!);
    }

    [Fact]
    public async Task Nothing_is_lost_and_nothing_comes_twice()
    {
        using Client client = await Admit();
        await client.Act("explore2_open", ("map", 1));
        await Send(client, Island, 1, Uid(Plain));
        place.Now = place.Now.AddHours(10);
        // Somebody else takes over; what the first one found is kept.
        JsonObject reply = await Send(client, Island, 1, Uid(Member));
        Assert.Equal(1, (int)reply["exploreData"]!["waiting"]!);
        Assert.Equal([Uid(Member)], reply["exploreCharUIDList"]!.AsArray().Select(static uid => (int)uid!));

        JsonObject first = await client.Act("explore2_collect", ("map", 1)), again = await client.Ask("explore2_collect", ("map", 1));
        Assert.Equal(1000, (int)first["moneyAdded"]!);
        Assert.Equal(first.ToJsonString(), again.ToJsonString());

        // The server's clock was wrong for a while.
        place.Now = place.Now.AddDays(300);
        await client.Act("explore2_collect", ("map", 1));
        place.Now = place.Now.AddDays(-300);
        Assert.Equal(0, (int)(await client.Act("explore2_collect", ("map", 1)))["moneyAdded"]!);
        place.Now = place.Now.AddHours(4);
        Assert.Equal(500, (int)(await client.Act("explore2_collect", ("map", 1)))["moneyAdded"]!);

        // Finds that weren't collected come back with the explorers: money at once, things as presents.
        await Send(client, Other, 1, Uid(25));
        await Send(client, Harbour, 3, Uid(Keeper));
        place.Now = place.Now.AddHours(50);
        int money = (int)(await client.Enter())["player"]!["money"]!, gifts = await Gifts();
        reply = await client.Act("explore2_close", ("map", 1));
        Assert.True((int)reply["newMoney"]! > money + 6000);
        Assert.Empty(reply["exploreCharUIDList"]!.AsArray());
        Assert.True(await Gifts() > gifts);
        Assert.Equal(0, (int)(await Send(client, Island, 1, Uid(Plain)))["result"]!);

        async Task<int> Gifts() => (int)(await client.Ask("get_gift_count"))["giftCount"]!;
    }

    [Fact]
    public async Task Finds_are_counted_and_wait_while_the_ship_is_full()
    {
        using Client client = await Admit(static player => player.ItemLimit = 0);
        await client.Act("explore2_open", ("map", 1));
        await Send(client, Island, 1, Uid(Plain));
        await Send(client, Other, 1, Uid(Member));
        await Send(client, Harbour, 3, Uid(Keeper));
        var items = 0;
        var left = false;
        for (int day = 0; day < 12; day++)
        {
            place.Now = place.Now.AddDays(1);
            JsonObject reply = await client.Act("explore2_collect", ("map", 1));
            items += reply["item"]!.AsArray().Count;
            left |= reply["promptMsg"]!.ToString().Length > 0 && (int)reply["exploreData"]!["waiting"]! == 1;
        }
        Assert.True(left);
        Assert.Equal(0, items);
        JsonObject entered = await client.Enter();
        Assert.True((int)entered["systemItem"]!["gacha"]! >= 2); // A rare find every five days.
        Assert.True((int)entered["exGachaTicket"]!["1201"]! > 0);
    }

    [Fact]
    public async Task Parties_and_people_are_in_one_place_at_a_time()
    {
        using Client client = await Admit(static player => player.QuestClear.Remove(10111));
        Assert.Equal(0, (int)(await client.Act("explore2_open", ("map", 1)))["result"]!);
        using Client captain = await Admit(static player => (player.Rank, player.QuestClear) = (49, [.. player.QuestClear, 10211]));
        Assert.Equal(1, (int)(await captain.Act("explore2_open", ("map", 1)))["result"]!);
        Assert.Equal(0, (int)(await captain.Act("explore2_open", ("map", 2)))["result"]!);
        place.Change(captain.Uid, static player => player.Rank = 50);
        using Client admiral = place.NewClient();
        (admiral.Uid, admiral.Checksum, admiral.SeqNo) = (captain.Uid, captain.Checksum, 100);
        Assert.Equal(1, (int)(await admiral.Act("explore2_open", ("map", 2)))["result"]!);

        Assert.Equal(1, (int)(await Send(admiral, Island, 1, Uid(Plain)))["result"]!);
        Assert.Equal(0, (int)(await Send(admiral, Other, 1, Uid(Plain)))["result"]!);
        Assert.Equal(0, (int)(await admiral.Act("char_composite", ("charUID", Uid(Plain)), ("food0", Uid(Member))))["result"]!);
        Assert.Equal(0, (int)(await admiral.Act("char_composite", ("charUID", Uid(Member)), ("food0", Uid(Plain))))["result"]!);
        Assert.Equal(0, (int)(await admiral.Act("sell_char", ("sellCharUID0", Uid(Plain))))["result"]!);
        Assert.Equal(1, (int)(await admiral.Act("explore2_list_get"))["explore"]![0]!["totalChar"]!);
    }

    /// <summary>
    /// The UID of a character: new players have four, and these are added after them in the order of their IDs.
    /// </summary>
    private static int Uid(int id) => id == 0 ? 0 : id - 15;

    private static Task<JsonObject> Send(Client client, int zone, int role, int uid) =>
        client.Act("explore2_set_zone_char", ("map", 1), ("zone", zone), ("type", role), ("charUID", uid));

    /// <summary>Creates an account with all of them at level 50, or 75 for those with six stars.</summary>
    private Task<Client> Admit(Action<Account>? change = null) => place.Admit(player =>
    {
        for (int id = Plain; id <= 25; id++)
        {
            player.AddChar(id, place.Now, id is Leader or 24 or 25 ? 75 : 50);
        }
        player.QuestClear.Add(10111);
        player.Money = 1000;
        change?.Invoke(player);
    });
}
