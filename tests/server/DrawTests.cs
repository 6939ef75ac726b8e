using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class DrawTests : IDisposable
{
    private readonly Place place = new();

    public void Dispose() => place.Dispose();

    [Fact]
    public void Of_100000_lanterns_each_rarity_has_its_share()
    {
        const int Lit = 100_000;
        Assert.All(Rules.Draws, static draw =>
        {
            Func<double> chance = new Random(1).NextDouble;
            Dictionary<int, int> rarityOf = draw.People.SelectMany(static group => group.Value.Select(id => (id, group.Key))).ToDictionary();
            int[] people = [.. Enumerable.Range(0, Lit).Select(_ => draw.Pick(chance))];
            Assert.Equal(100, draw.Rates.Values.Sum(), 6);
            Assert.All(draw.Rates, rate =>
                Assert.InRange(100.0 * people.Count(id => rarityOf[id] == rate.Key) / Lit, rate.Value - 0.5, rate.Value + 0.5));
            Assert.All(Enumerable.Range(0, 1000), _ => Assert.True(rarityOf[draw.Pick(chance, 4)] >= 4));
            Assert.All(draw.Featured.Concat(draw.Choice), id => Assert.Contains(id, rarityOf.Keys));
        });
    }

    [Fact]
    public async Task Nine_are_paid_for_once_and_ten_come_however_often_the_reply_is_asked_for()
    {
        using Client client = await place.Admit(static player => (player.MagicStone, player.FreeMagicStone) = (20, 25));
        JsonObject drawn = await client.Act("rare_gacha_2", Nine);
        place.Stop();
        using Client again = place.NewClient();
        (again.Uid, again.Checksum, again.SeqNo) = (client.Uid, client.Checksum, client.SeqNo);
        Assert.Equal(drawn.ToJsonString(), (await again.Ask("rare_gacha_2", Nine)).ToJsonString());
        Assert.Equal((10, 0, 0, 10), (drawn["newCharacter"]!.AsArray().Count, (int)drawn["newMagicStone"]!,
            (int)drawn["newFreeMagicStone"]!, (int)drawn["selectableGiftGachaCount"]!));
        JsonNode player = (await again.Enter())["player"]!;
        Assert.Equal((0, 0), ((int)player["magicStone"]!, (int)player["freeMagicStone"]!));
        Assert.Equal(14, (await again.Ask("get_all_char"))["character"]!.AsObject().Count);
        Assert.Equal(0, (int)(await again.Act("rare_gacha_2", Nine))["result"]!);
    }

    [Fact]
    public async Task The_last_of_nine_and_one_has_four_stars_and_free_stones_go_before_those_that_were_paid_for()
    {
        HashSet<int> promised = [.. Rules.Draws.First(static draw => draw.Type == 1).People
            .Where(static group => group.Key >= 4).SelectMany(static group => group.Value)];
        using Client client = await place.Admit(static player =>
            (player.MagicStone, player.FreeMagicStone, player.CharLimit) = (1000, 50, 500));
        for (int lit = 45; lit <= 15 * 45; lit += 45)
        {
            JsonObject drawn = await client.Act("rare_gacha_2", Nine);
            Assert.Contains((int)drawn["newCharacter"]![9]!["ID"]!, promised);
            Assert.Equal((Math.Max(0, 50 - lit), 1000 - Math.Max(0, lit - 50)),
                ((int)drawn["newFreeMagicStone"]!, (int)drawn["newMagicStone"]!));
        }
    }

    [Fact]
    public async Task The_first_draws_bring_only_new_characters()
    {
        int[] people = [.. Rules.Draws.First(static draw => draw.Type == 1).People.Values.SelectMany(static one => one)];
        int[] known = [.. people.Where(static (_, i) => i % 2 == 0)];
        string rows = string.Join(',', people.Select(static id => $$"""{ "id": {{id}}, "syncGroup": {{id}} }"""));
        place.Write("content/data/KZ_CharacterDefine.json", $$"""{ "character": [{{rows}}] }""");
        place.Chance = new Random(1).NextDouble;
        using Client client = await place.Admit(player =>
        {
            player.FreeMagicStone = 200;
            Array.ForEach(known, id => player.AddChar(id, place.Now));
        });
        JsonArray met = (await client.Act("rare_gacha_2", Nine))["newCharacter"]!.AsArray();
        Assert.Empty(met.Select(static one => (int)one!["ID"]!).Intersect(known));
        // Only the first draws are lucky, whatever the client says about its tutorial.
        met = [.. new[] { await client.Act("rare_gacha_2", Nine), await client.Act("rare_gacha_2", Nine) }
            .SelectMany(static reply => reply["newCharacter"]!.AsArray()).Select(static one => one!.DeepClone())];
        Assert.NotEmpty(met.Select(static one => (int)one!["ID"]!).Intersect(known));
    }

    [Fact]
    public async Task A_single_one_is_free_then_cheap_then_not()
    {
        using Client client = await place.Admit(static player => (player.MagicStone, player.FreeMagicStone, player.FreeGacha) = (0, 12, 1));
        int[] left = [await Light(), await Light(), await Light()];
        Assert.Equal([12, 9, 4], left);
        Assert.Equal(0, (int)(await client.Act("rare_gacha_2", One))["result"]!);
        place.Now = place.Now.AddDays(1);
        Assert.Equal(1, await Light());
        foreach (int days in new[] { -1, 1 })
        {
            place.Now = place.Now.AddDays(days);
            Assert.Equal(0, (int)(await client.Enter())["dailyFirstGacha"]!);
        }

        async Task<int> Light() => (int)(await client.Act("rare_gacha_2", One))["newFreeMagicStone"]!;
    }

    [Fact]
    public async Task The_first_lanterns_are_lit_once()
    {
        using Client client = await place.Admit(static player => (player.MagicStone, player.FreeMagicStone) = (20, 0));
        JsonObject drawn = await client.Act("first_gacha", ("count", "3"));
        Assert.Equal((3, 5), (drawn["newCharacter"]!.AsArray().Count, (int)drawn["newMagicStone"]!));
        Assert.Equal(0, (int)(await client.Act("first_gacha", ("count", "1")))["result"]!);
    }

    [Fact]
    public async Task A_chosen_character_comes_once_as_a_present_and_old_offers_are_refused()
    {
        using Client client = await place.Admit(static player =>
        {
            player.Wishes[1] = new() { Lit = 120, Earned = 2, Received = 1 };
            player.FreeMagicStone = 100;
        });
        Assert.Equal(1, (int)(await client.Enter())["choicesLeft"]!);
        Assert.Equal(0, (int)(await Choose(1))["result"]!);
        Assert.Equal(2, (int)(await Choose(28))["selectableGiftReceived"]!);
        Assert.Equal(0, (int)(await Choose(28))["result"]!);
        Assert.Equal(0, (int)(await client.Enter())["choicesLeft"]!);

        (string, object)[] moon = [("count", "1"), ("useTicket", 0), ("type", "3")];
        while ((await client.Ask("get_gacha_list"))["list"]!.AsObject().Any(static one => (int)one.Value!["type"]! == 3))
        {
            place.Now = place.Now.AddHours(12);
        }
        Assert.Equal(0, (int)(await client.Act("rare_gacha_2", moon))["result"]!);

        Task<JsonObject> Choose(int id) => client.Act("selectable_gacha_gift",
            ("type", 1), ("gachaID", 1), ("startTime", ""), ("charID", id));
    }

    private static (string, object)[] Nine => [("count", "9"), ("useTicket", 0), ("type", "1")];

    private static (string, object)[] One => [("count", "1"), ("useTicket", 0), ("type", "1")];
}
