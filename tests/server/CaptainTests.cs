using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class CaptainTests : IDisposable
{
    private const long Begin = 1_900_000_000, Week = 7 * 24 * 3600;

    private readonly Place place = new();

    public CaptainTests() =>
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 7 }, { "id": 2 }, { "id": 14 }] }""");

    public void Dispose() => place.Dispose();

    [Fact]
    public void What_the_house_has_done_only_grows_and_soon()
    {
        foreach (HouseCaptain captain in House.Everybody.Take(40))
        {
            long[] hours = [.. Enumerable.Range(-5, 200).Select(hour => Begin + (hour * 3600L))];
            long[] voyages = [.. hours.Select(time => Routine.Voyages(captain.Uid, time))];
            int[] points = [.. hours.Select(time => Points(captain.Uid, time))];
            Assert.Equal(voyages.Order(), voyages);
            Assert.Equal(points.Order(), points);
            Assert.Equal((0, points[^1]), (points[5], Points(captain.Uid, Begin + (9 * Week))));
            Assert.All(hours.Zip(voyages), one => Assert.InRange(
                one.First, Routine.EndOf(captain.Uid, one.Second - 1), Routine.EndOf(captain.Uid, one.Second)));
            Assert.All(voyages.Zip(voyages.Skip(24)), static day => Assert.NotEqual(day.First, day.Second));
        }
    }

    [Fact]
    public void The_field_is_spread_as_asked_and_nobody_has_anothers_name()
    {
        int[] points = [.. House.Everybody.Select(static captain => Points(captain.Uid, Begin + Week)).Order()];
        Assert.Equal(House.Field, points.Length);
        Assert.InRange(points[1500], 4000, 4400);
        Assert.InRange(points[2700], 6600, 7400);
        Assert.Equal(House.Field, House.Everybody.Select(static captain => captain.Name).Distinct().Count());
        Assert.All(House.Everybody, static captain => Assert.Equal((captain, captain.Name), (House.Find(captain.Uid), NewPlayer.CheckName(captain.Name))));
    }

    [Fact]
    public async Task Players_offer_each_other_their_leaders()
    {
        using Client ann = place.NewClient(), bob = place.NewClient();
        await ann.Join();
        await bob.Join("Bob", starter: 2);
        JsonObject offer = (await ann.Ask("get_quest_assist", Client.Pad))["assist"]!.AsArray()[0]!.AsObject();
        Assert.Equal((bob.Uid, "Bob", 7, 5), ((int)offer["playerUID"]!, (string?)offer["name"], (int)offer["leader"]!["ID"]!, (int)offer["pointAdd"]!));
        Assert.DoesNotContain((await bob.Ask("get_quest_assist", Client.Pad))["assist"]!.AsArray(), one => (int)one!["playerUID"]! == bob.Uid);
    }

    [Fact]
    public async Task A_board_holds_real_players_among_the_field_and_points_never_fall()
    {
        using Client ann = place.NewClient(), bob = place.NewClient();
        await ann.Join();
        await bob.Join("Bob");
        place.Stop();
        using var store = new Store(place.Data);
        using Transaction transaction = store.Begin();
        Call For(Client client) => CallOf(client, store, transaction);
        var ranking = new Ranking("feast 7", Begin, Begin + Week, 4200, 7000);
        ranking.Set(For(ann), 99_000_000);
        ranking.Set(For(bob), 98_000_000);
        ranking.Set(For(ann), 5);
        Assert.Equal((1, 2, 3), (ranking.Place(For(ann), 99_000_000), ranking.Place(For(bob), 98_000_000), ranking.Place(For(bob), 97_000_000)));
        List<(int Place, Captain Captain, int Points)> best = ranking.Page(For(ann), 0, 100);
        Assert.Equal([ann.Uid, bob.Uid], best.Take(2).Select(static one => one.Captain.Uid));
        Assert.Equal((100, best[99].Points), (best.Count, best.Min(static one => one.Points)));
        Assert.InRange(ranking.Place(For(ann), 4200), 1400, 1650);
    }

    [Fact]
    public async Task The_house_lends_people_who_have_come_as_far_as_the_players_best()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """
            { "character": [{ "id": 3, "rare": 5, "maxLevel": 75, "maxSkillLevel": 3 }, { "id": 2, "rare": 4, "maxLevel": 55 }, { "id": 14, "rare": 4, "maxLevel": 55 }] }
            """);
        place.Write("content/data/KZ_EvolveDefine.json", """{ "evolve": [{ "CharID": 2, "output": 3, "input": [] }] }""");
        place.Write("content/data/KZ_SyncRateDefine.json", """{ "sync": [{ "CharID": 3, "maxAddHp": 100, "maxAddAtk": 100, "breakLimit": 3 }] }""");
        using Client ann = place.NewClient();
        await ann.Join();
        place.Stop();
        using var store = new Store(place.Data);
        using Transaction transaction = store.Begin();
        Call call = CallOf(ann, store, transaction);
        call.Player.QuestClear.Add(10115);
        call.Player.Characters.Clear();
        call.Player.Characters.AddRange([
            new() { Id = 3, Level = 70, SkillLevel = 5, BreakMaxSync = 2, Add = [300, 60, 0, 0] }, new() { Id = 3, Level = 40, SkillLevel = 3, Add = [0, 20, 0, 0] }]);
        Character[] lent = [.. House.Known[0].At(call).Crew];
        Assert.Equal([(3, 72, 3, 1), (14, 55, 1, 0)], lent.Select(static one => (one.Id, one.Level, one.SkillLevel, one.BreakMaxSync)));
        Assert.Equal([100, 40, 0, 0], lent[0].Add);
    }

    private Call CallOf(Client client, Store store, Transaction transaction) => new(
        Request.Parse("test", $$"""{ "deviceID": "", "UID": {{client.Uid}}, "checksum": "", "clientLang": 0, "seqNo": 1 }"""),
        transaction.Find(client.Uid),
        transaction,
        new(store, new Tables(place.Content), [], static () => DateTimeOffset.FromUnixTimeSeconds(Begin + Week), static () => 0));

    private static int Points(int uid, long time) => Routine.Points(uid, Begin, Begin + Week, time, 4200, 7000);
}
