using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class PresentTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    /// <summary>The game lasts ten seconds, which limits the possible score.</summary>
    [Theory]
    [InlineData(9000, 3000)]
    [InlineData(int.MaxValue, 36666)]
    public async Task The_bell_pays_once_and_for_no_more_than_ten_fingers_can_ring(int score, int coins)
    {
        using Client client = place.NewClient();
        await client.Join();
        await client.Enter();
        place.Now = place.Now.AddSeconds(10);
        int before = (await Presents()).Count;
        await client.Ask("mini_game_score", ("score", score));
        await client.Ask("mini_game_score", ("score", score));
        JsonArray after = await Presents();
        Assert.Equal((before + 1, coins), (after.Count, (int)after[^1]!["money"]!));

        async Task<JsonArray> Presents() => (await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray();
    }

    /// <summary>A player who gave up waiting may take other presents before asking for this one again.</summary>
    [Fact]
    public async Task A_repeated_answer_tells_what_the_player_has_by_now()
    {
        using Client client = await place.Admit(player =>
        {
            player.AddGift(Text.None, new() { Item = 1, Count = 3 }, place.Now);
            player.AddGift(Text.None, new() { Item = 1, Count = 2 }, place.Now);
            player.AddGift(Text.None, new() { Money = 7 }, place.Now);
        });
        JsonObject first = await client.Act("receive_gift", ("giftUID", "1"));
        int number = client.SeqNo, money = (int)first["newMoney"]!;
        await client.Act("receive_gift", ("giftUID", "2"));
        await client.Act("receive_gift", ("giftUID", "3"));

        client.SeqNo = number;
        JsonObject again = await client.Ask("receive_gift", ("giftUID", "1"));
        Assert.Equal((3, 5, money + 7), ((int)again["itemCount"]!, (int)again["newItemCount"]!, (int)again["newMoney"]!));
    }

    /// <summary>The player may have spent it before asking again for a refill whose answer was lost.</summary>
    [Fact]
    public async Task A_repeated_answer_tells_the_stamina_of_now()
    {
        using Client client = await place.Admit(player =>
        {
            player.Stamina.Set(0, place.Now);
            player.Tickets.Stamina = 1;
        });
        JsonObject first = await client.Act("recover_stamina", ("useTicket", 1));
        place.Change(client.Uid, player => player.Stamina.Set(3, place.Now));
        using Client same = place.Again(client);
        same.SeqNo = client.SeqNo;
        JsonObject again = await same.Ask("recover_stamina", ("useTicket", 1));
        Assert.Equal((20, 3), ((double)first["stamina"]!, (double)again["stamina"]!));
    }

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

        // The present expires while the player looks at it.
        place.Now = place.Now.AddDays(30).AddSeconds(5);
        Assert.Equal(0, await Count());
        Assert.Equal((1, 5007), ((int)(await Take(3))["result"]!, (int)(await client.Enter())["player"]!["money"]!));
        place.Now = place.Now.AddMinutes(10);
        Assert.Equal(0, (int)(await Take(1))["result"]!);

        Task<JsonObject> Take(int uid) => client.Act("receive_gift", ("giftUID", $"{uid}"));
        async Task<int> Count() => (int)(await client.Ask("get_gift_count"))["giftCount"]!;
    }
}
