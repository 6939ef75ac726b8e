using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class PurchaseTests : IDisposable
{
    private readonly Place place = new();

    public PurchaseTests() => place.Write("content/data/KZ_ShopDefine.json", """
        { "ShopGoods": [
          { "id": "x.stone60", "count": 60, "price": 300, "priceJP": 1600 },
          { "id": "x.weekly", "count": 20, "price": 66, "resetCounterWeekly": true, "gifts": [{ "gacha": 2 }] },
          { "id": "x.circle", "circleDays": 2 }] }
        """);

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task A_receipt_counts_once_and_for_one_player()
    {
        using Client client = await place.Admit(static player => (player.MagicStone, player.FreeMagicStone) = (10, 0));
        foreach (string verb in new[] { "in_app_purchase", "add_magic_stone", "in_app_purchase" })
        {
            JsonObject reply = await client.Act(verb, ("receipt", Receipt("A", "x.stone60")));
            Assert.Equal((1, 70, 300, 1), ((int)reply["result"]!, (int)reply["magicStone"]!, (int)reply["monthlyExpense"]!, Count(reply, "stone60")));
        }
        using Client thief = place.NewClient();
        await thief.Join("Eve");
        foreach (object receipt in new object[] { Receipt("A", "x.stone60"), Receipt("B", "x.stone61"), Receipt("", "x.stone60"), new { }, "A" })
        {
            Assert.Equal(0, (int)(await thief.Act("in_app_purchase", ("receipt", receipt)))["result"]!);
        }
    }

    [Fact]
    public async Task Weekly_packs_count_anew_on_Monday_and_spending_each_month()
    {
        using Client client = await place.Admit(static _ => { });
        // A Sunday, the last but one of March.
        JsonObject reply = await client.Act("in_app_purchase", ("receipt", Receipt("A", "x.weekly")));
        Assert.Equal(new DateTimeOffset(2031, 3, 31, 0, 0, 0, TimeSpan.Zero).ToUnixTimeSeconds(), (long)reply["buyResetTime"]!["weekly"]!);
        Assert.Equal((1, 66), (Count(reply, "weekly"), (int)reply["monthlyExpense"]!));
        place.Now = place.Now.AddDays(1);
        reply = await client.Enter();
        Assert.Equal((0, 66, 1), (Count(reply, "weekly"), (int)reply["monthlyExpense"]!, (int)reply["welcomepack"]!));
        place.Now = place.Now.AddDays(1);
        Assert.Equal(0, (int)(await client.Enter())["monthlyExpense"]!);
        await client.Act("in_app_purchase", ("receipt", Receipt("B", "x.weekly")));
        place.Now = place.Now.AddDays(-2);
        reply = await client.Enter();
        Assert.Equal((1, 66), (Count(reply, "weekly"), (int)reply["monthlyExpense"]!));
    }

    [Fact]
    public async Task In_the_circle_the_days_present_comes_twice()
    {
        using Client client = await place.Admit(static _ => { });
        await client.Act("in_app_purchase", ("receipt", Receipt("A", "x.circle")));
        Assert.Equal(1, await Gifts());
        for (int day = 0; day < 2; day++)
        {
            place.Now = place.Now.AddDays(1);
            await client.Enter();
            Assert.Equal(2, await Gifts());
        }

        async Task<int> Gifts() => (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray()
            .Count(static gift => (string)gift!["subject"]! == "船長俱樂部");
    }

    private static int Count(JsonObject reply, string key) => (int?)reply["buyCount"]![key] ?? 0;

    private static object Receipt(string number, string product) =>
        new { Store = "TestStore", TransactionID = number, Payload = new { productId = product } };
}
