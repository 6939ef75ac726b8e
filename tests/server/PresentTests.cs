using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class PresentTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task A_present_arrives_once_or_stays()
    {
        using Client client = await place.Admit(player =>
        {
            player.CharLimit = 5;
            player.AddGift(Text.None, new() { Char = 3, Count = 2 }, place.Now);
            player.AddGift(Text.None, new() { Char = 3 }, place.Now);
            player.AddGift(Text.None, new() { Money = 7 }, place.Now);
        });
        JsonObject full = await Take(1);
        Assert.Equal((0, "船上沒有空鋪位了。"), ((int)full["result"]!, (string?)full["promptMsg"]));
        Assert.Equal(3, await Count());

        place.Server.Mischief.Drop("receive_gift");
        await Assert.ThrowsAsync<HttpRequestException>(() => Take(2));
        Assert.Single((await client.Ask("receive_gift", ("giftUID", "2")))["newCharacter"]!.AsArray());
        Assert.Equal(0, (int)(await Take(2))["result"]!);
        Assert.Equal(5, (await client.Ask("get_all_char"))["character"]!.AsObject().Count);

        // It ends while the player looks at it.
        place.Now = place.Now.AddDays(30).AddSeconds(5);
        Assert.Equal(0, await Count());
        Assert.Equal((1, 5007), ((int)(await Take(3))["result"]!, (int)(await client.Enter())["player"]!["money"]!));
        place.Now = place.Now.AddMinutes(10);
        Assert.Equal(0, (int)(await Take(1))["result"]!);

        Task<JsonObject> Take(int uid) => client.Act("receive_gift", ("giftUID", $"{uid}"));
        async Task<int> Count() => (int)(await client.Ask("get_gift_count"))["giftCount"]!;
    }
}
