/*
 * Checks over requests to the server how characters and items are sold, what the gift exchange
 * hands out and how a captain becomes a friend. A test writes the small data tables it needs, lets
 * a client in, mostly with a prepared account, and compares the replies, where result 0 is a
 * refusal and 1 a success. Act sends a request under a new sequence number and Ask repeats the
 * last one, so an Ask with the same fields right after an Act must bring the same answer and
 * change nothing. xUnit creates the class anew for each case, so no test sees the Place of
 * another.
 */
using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class TradeTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Only_who_is_free_can_be_let_go_and_all_leave_or_nobody()
    {
        place.Write("content/data/KZ_FormulaParameter.json", """{ "selling": { "a1": 1, "a2": 0.5, "a3": 10 } }""");
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [{ "id": 3, "rare": 3, "expTable": "B" }, { "id": 5, "rare": 3, "fixedPrice": 77 }] }
            """);
        place.Write("content/data/KZ_GiftExchangeDefine.json", """{ "recyclePoint": { "3": 4 } }""");
        using Client client = await place.Admit(player =>
        {
            for (int i = 0; i < 5; i++)
            {
                // The account starts with characters 1 to 4, so these get the UIDs 5 to 9 and the
                // one below gets 10.
                player.AddChar(3, place.Now, level: 10);
            }
            player.AddChar(5, place.Now);
            (player.Locked, player.Travelling) = ([5], [6]);
        });
        // 1 to 4 are in a party, 5 is locked, 6 explores.
        foreach (int[] uids in new int[][] { [7, 1], [7, 5], [7, 6], [7, 99], [7, 7], [0] })
        {
            // Number 7 could be sold alone. It stands beside one who is in a party, locked,
            // exploring or unknown, or beside itself, and each time the whole request must fail. A
            // request with nothing but an empty slot fails too.
            Assert.Equal(0, (int)(await Sell(uids))["result"]!);
        }
        // The 5000 at the start plus one price of 600: had a refused request sold number 7 after
        // all, this sale would fail.
        Assert.Equal((5600, 4), Gain(await Sell([7])));
        // The 0 in the middle is an empty slot. It is skipped and doesn't end the list, so 8 and 9
        // bring 2 * 600 money and 2 * 4 points.
        JsonObject two = await Sell([8, 0, 9]);
        Assert.Equal((6800, 12), Gain(two));
        Assert.Equal([8, 9], two["deletedCharUID"]!.AsArray().Select(static uid => (int)uid!));
        // Ask repeats the sequence number of the sale. The reply must be the old one, and the next
        // sale, which starts from 6800, shows that nothing was paid twice.
        Assert.Equal(two.ToJsonString(), (await client.Ask("sell_char", Fields([8, 0, 9]))).ToJsonString());
        // A fixed price replaces the formula: 6800 + 77. The points stay at 12, so this character
        // brings none.
        Assert.Equal((6877, 12), Gain(await Sell([10])));
        // Of 4 + 5 + 1 characters, the four with the UIDs 7 to 10 are gone.
        Assert.Equal(6, (await client.Ask("get_all_char"))["character"]!.AsObject().Count);

        Task<JsonObject> Sell(int[] uids) => client.Act("sell_char", Fields(uids));
        static (string, object)[] Fields(int[] uids) => [.. uids.Select(static (uid, i) => ($"sellCharUID{i}", (object)$"{uid}"))];
        // Both numbers are the new totals of the account, not what this one sale brought.
        static (int, int) Gain(JsonObject reply) => ((int)reply["newMoney"]!, (int)reply["newExchangePoint"]!);
    }

    [Fact]
    public async Task Things_are_paid_by_the_piece_and_nobody_sells_more_than_there_is()
    {
        place.Write("content/data/KZ_ItemDefine.json", """{ "item": [{ "id": 1, "sellPrice": 40 }] }""");
        using Client client = await place.Admit(static player => player.Items[1] = 7);
        JsonObject sold = await client.Act("sell_item", ("itemID", 1), ("itemCount", 3));
        // 5000 + 3 * 40 money, and 7 - 3 pieces are left.
        Assert.Equal((5120, 4), ((int)sold["newMoney"]!, (int)sold["newItemCount"]!));
        // One piece more than the 4 that are left, a negative count, which would otherwise take
        // money and add pieces, and an item the player doesn't have.
        foreach ((int item, int count) in new[] { (1, 5), (1, -1), (2, 1) })
        {
            Assert.Equal(0, (int)(await client.Act("sell_item", ("itemID", item), ("itemCount", count)))["result"]!);
        }
        // Enters again to read the account itself: the three refusals have changed neither money
        // nor pieces.
        JsonObject now = await client.Enter();
        Assert.Equal((5120, 4), ((int)now["player"]!["money"]!, (int)now["item"]!["1"]!));
    }

    [Fact]
    public async Task A_purse_that_is_nearly_full_swallows_nothing()
    {
        place.Write("content/data/KZ_ItemDefine.json", """{ "item": [{ "id": 1, "sellPrice": 40 }] }""");
        using Client client = await place.Admit(static player => (player.Items[1], player.Money) = (7, 999_999_900));
        // 999,999,900 + 3 * 40 would be 1,000,000,020, which is over the limit. The sale is
        // refused as a whole instead of being cut down to what fits.
        Assert.Equal(0, (int)(await client.Act("sell_item", ("itemID", 1), ("itemCount", 3)))["result"]!);
        JsonObject sold = await client.Act("sell_item", ("itemID", 1), ("itemCount", 2));
        // Two pieces still fit, and 7 - 2 = 5 shows that the refused sale took none.
        Assert.Equal((999_999_980, 5), ((int)sold["newMoney"]!, (int)sold["newItemCount"]!));
    }

    [Fact]
    public async Task Somebody_stays_aboard_and_a_ship_without_a_crew_still_finds_help()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 33, "maxLevel": 9 }] }""");
        using Client client = await place.Admit(static player => player.Parties.ForEach(static party => party.CharUid = new int[9]));
        // The parties were emptied above, so membership protects nobody here. Only the rule that
        // one character must remain can refuse all four.
        Assert.Equal(0, (int)(await Sell(1, 2, 3, 4))["result"]!);
        Assert.Equal(1, (int)(await Sell(1, 2, 3))["result"]!);
        // Selling can't lead to an account without characters, so the test makes one directly. The
        // second client then takes over UID and checksum to ask for the same account.
        place.Change(client.Uid, static player => player.Characters.Clear());
        using Client alone = place.NewClient();
        (alone.Uid, alone.Checksum) = (client.Uid, client.Checksum);
        foreach (string question in new[] { "enter_game", "get_quest_assist", "get_all_friend", "get_all_char" })
        {
            Assert.Equal(1, (int)(await alone.Ask(question, Client.Pad))["result"]!);
        }

        Task<JsonObject> Sell(params int[] uids) =>
            client.Act("sell_char", [.. uids.Select(static (uid, i) => ($"sellCharUID{i}", (object)$"{uid}"))]);
    }

    /// <summary>
    /// The player has 3 points. Goods 1 cost just that, goods 2 one more. Goods 3 and 4 cost only 1
    /// money, so it is the end time and the missing achievement that close them. Goods 5 are paid
    /// with magic stones, and 9 isn't in the table.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]
    [InlineData(2, 0)]
    [InlineData(3, 0)]
    [InlineData(4, 0)]
    [InlineData(5, 1)]
    [InlineData(9, 0)]
    public async Task The_exchange_sells_what_is_open_to_who_can_pay(int goods, int result)
    {
        place.Write("content/data/KZ_GiftExchangeDefine.json", """
            { "giftExchange": [
              { "id": 1, "exchangePoint": 3, "gift": { "i": 1, "count": 2 } }, { "id": 2, "exchangePoint": 4, "gift": { "s": 1 } },
              { "id": 3, "money": 1, "endTime": "29-3-2031 0:0:0", "gift": { "s": 1 } },
              { "id": 4, "money": 1, "achievement": 10000001, "gift": { "s": 1 } }, { "id": 5, "magicStone": 10, "gift": { "m": 5 } }] }
            """);
        using Client client = await place.Admit(static player => player.Tickets.ExchangePoint = 3);
        JsonObject reply = await client.Act("exchange_gift", ("giftID", goods));
        Assert.Equal(result, (int)reply["result"]!);
        // What was bought arrives as a gift, so the count is 1 after a success and 0 after a
        // refusal, the same number as the result.
        Assert.Equal(result, (int)(await client.Ask("get_gift_count"))["giftCount"]!);
    }

    [Fact]
    public async Task A_captain_of_the_house_becomes_a_friend_and_helps_as_one()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 33, "maxLevel": 9 }, { "id": 27 }] }""");
        using Client client = place.NewClient();
        await client.Join();
        Assert.Equal([0, 0], Friendship(await client.Ask("get_quest_assist", Client.Pad)));
        // The calls run from left to right: the first makes 24 a friend, the second is refused
        // because he is one already, and 5 can't be befriended.
        Assert.Equal((1, 0, 0), (await Ask(24), await Ask(24), await Ask(5)));
        Assert.Equal([1, 0], Friendship(await client.Ask("get_quest_assist", Client.Pad)));
        Assert.Equal(24, (int)Assert.Single((await client.Ask("get_all_friend"))["friend"]!.AsArray())!["playerUID"]!);

        // Uses Act, so asking 24 twice is two requests and not a repeated one that would get the
        // first answer again.
        async Task<int> Ask(int captain) => (int)(await client.Act("request_friend", ("targetUID", $"{captain}")))["result"]!;
        static IEnumerable<int> Friendship(JsonObject reply) =>
            reply["assist"]!.AsArray().Select(static assist => (int)assist!["isFriend"]!);
    }
}
