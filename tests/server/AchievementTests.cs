/*
 * Checks achievements and weekly missions through requests to a server that reads its definitions
 * from a Place. The constructor writes those definitions before any client joins. A test reports
 * progress with set_achievements, asks for rewards, and compares the replies. Act sends a request
 * as a new action, while Ask repeats the number of the last one.
 */
using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

public sealed class AchievementTests : IDisposable
{
    private readonly Place place = new();

    public AchievementTests()
    {
        // The second achievement depends on the first. The third and fourth are there to be
        // claimed without being earned.
        place.Write("content/data/KZ_AchievementsDefine.json", """
            { "schedule": [{ "time": { "start": "1-1-2024 0:0:0" }, "data": [
              { "id": 10000001, "type": 4, "cd": { "count": 3 }, "reward": { "m": 500 }, "subject": "四", "subjectEN": "Four" },
              { "id": 10000002, "type": 4, "depend": 10000001, "cd": { "count": 5 }, "stamina": 5, "playerTitle": 7, "freeGacha": 1 },
              { "id": 10000003, "type": 2, "cd": { "count": 2 }, "reward": { "s": 1 } },
              { "id": 10000004, "type": 18, "cd": { "count": 5 }, "reward": { "s": 1 } }] }] }
            """);
        // Four missions, 30000001 to 30000004, that differ only in their number, so which of them
        // are drawn can be told by the id alone.
        string day = string.Join(',', Enumerable.Range(1, 4).Select(static n =>
            $$"""{ "id": 3000000{{n}}, "type": 18, "random": 1, "cd": { "count": 1 }, "reward": { "f": 9 } }"""));
        place.Write("content/data/KZ_AchievementsDaily.json", $$"""
            { "schedule": [{ "time": { "start": "1-1-2024 0:0:0", "end": "1-1-2099 0:0:0", "weekday": 1 }, "data": [{{day}}] }] }
            """);
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task Achievements_are_stamped_and_rewarded_once()
    {
        using Client client = await place.Admit(static player => player.Deeds = new() { ["4"] = 5 });
        client.Language = 3;
        // The server has counted 5 deeds of type 4. A report of 2 is taken as it is, one of 99 is
        // cut to the 3 that are needed, and a later report of 1 doesn't take anything back.
        Assert.Equal("2", await Tell(10000001, 2));
        Assert.Equal(0, (int)(await Take(10000001))["result"]!);
        // Refused although the deeds would suffice, because the achievement it depends on isn't
        // done yet.
        Assert.Equal("refused", await Tell(10000002, 5));
        Assert.Equal("3 done", await Tell(10000001, 99));
        Assert.Equal("3 done", await Tell(10000001, 1));
        // A new player can't have the second rank, whatever the client says.
        Assert.Equal("1", await Tell(10000003, 2));
        // Nor can anybody have lit more lanterns than the server has counted.
        Assert.Equal("0", await Tell(10000004, 5));
        // One draw lights one lantern, so the claim of 5 is now cut to 1.
        await client.Act("rare_gacha_2", ("count", "1"), ("useTicket", 0), ("type", "1"));
        Assert.Equal("1", await Tell(10000004, 5));

        JsonObject taken = await Take(10000001);
        Assert.True((long)taken["achievement"]!["giftedAt"]! > 0);
        // The same number again brings the same reply. Under a new number, as in the next line,
        // the reward is refused, and the gift is still there only once.
        Assert.Equal(taken.ToJsonString(), (await client.Ask("receive_achievement_gift", ("id", 10000001), ("v", 0))).ToJsonString());
        Assert.Equal(0, (int)(await Take(10000001))["result"]!);
        JsonNode gift = Assert.Single((await client.Ask("get_gift_after_id", ("giftUID", 0)))["gift"]!.AsArray())!;
        Assert.Equal(("Feat: Four", 500), ((string?)gift["subject"], (int)gift["money"]!));

        Assert.Equal("5 done", await Tell(10000002, 5));
        taken = await Take(10000002);
        // The reply holds the stamina after the reward, 25, not the 5 that were added.
        Assert.Equal((25, 1, 7), ((int)taken["stamina"]!, (int)taken["freeGacha"]!, (int)taken["playerTitle"]!));
        JsonArray all = (await client.Ask("get_all_achievements"))["achievements"]!.AsArray();
        // Those without a reward taken have no giftedAt at all, rather than a zero.
        Assert.Equal([10000001, 10000002],
            all.Where(static feat => feat!.AsObject().ContainsKey("giftedAt")).Select(static feat => (int)feat!["id"]!));

        Task<JsonObject> Take(int id) => client.Act("receive_achievement_gift", ("id", id), ("v", 0));
        async Task<string> Tell(int id, int count)
        {
            // A refused achievement is left out of the reply, so the list is empty. An accepted
            // one comes back with the count the server believes, and completedAt is above 0 only
            // when it is done.
            JsonObject reply = await client.Act("set_achievements", ("achievementValues", new[] { new { id, v = 0, count } }));
            return reply["achievements"]!.AsArray() is [{ } feat]
                ? feat["count"] + ((long)feat["completedAt"]! > 0 ? " done" : "")
                : "refused";
        }
    }

    [Fact]
    public async Task Missions_are_drawn_for_a_week_and_begin_anew_on_monday()
    {
        using Client client = place.NewClient();
        await client.Join();
        (long monday, int[] drawn) = await Drawn();
        // The place's clock begins on the last day of the week of Monday, 24 March 2031, so one
        // day more leads into the next week. Two of the four missions are drawn.
        Assert.Equal((new DateTimeOffset(2031, 3, 24, 0, 0, 0, default).ToUnixTimeSeconds(), 2), (monday, drawn.Length));
        Assert.Equal(drawn, (await Drawn()).Ids);
        // A mission that wasn't drawn is refused even when a lantern has been lit for it.
        int other = Enumerable.Range(30000001, 4).Except(drawn).First();
        await client.Act("rare_gacha_2", ("count", "1"), ("useTicket", 0), ("type", "1"));
        Assert.Equal((1, 0), (await Tell(drawn[0]), await Tell(other)));
        Assert.DoesNotContain(drawn[0], await Fresh());

        place.Now = place.Now.AddDays(1);
        Assert.Equal(4, (await Fresh()).Length);
        // Kept because drawn is overwritten in the next line, and the loop at the end needs the
        // mission done in the first week.
        int first = drawn[0];
        (long next, drawn) = await Drawn();
        Assert.Equal(monday + (7 * 86400), next);
        // A lantern of last week doesn't count any more.
        Assert.Equal(1, await Tell(drawn[0]));
        // The report above was accepted but finished nothing, so all four are still open.
        Assert.Equal(4, (await Fresh()).Length);
        await client.Act("rare_gacha_2", ("count", "1"), ("useTicket", 0), ("type", "1"));
        await Tell(drawn[0]);
        // If the clock is set back and forth, each week goes on as it was.
        foreach ((int days, int done) in new[] { (-7, first), (7, drawn[0]) })
        {
            place.Now = place.Now.AddDays(days);
            // Fresh lists the missions that aren't done, drawn or not. What is missing from the
            // four is therefore exactly what was done in that week.
            Assert.Equal([done], Enumerable.Range(30000001, 4).Except(await Fresh()));
        }

        async Task<(long Monday, int[] Ids)> Drawn()
        {
            JsonObject reply = await client.Ask("get_daily_achievements_ids");
            return ((long)reply["timestamp"]!, [.. reply["achievements"]![0]!.AsArray().Select(static id => (int)id!)]);
        }
        // Despite its name the request wipes nothing that is done: asked twice within a week, it
        // still leaves out the finished mission.
        async Task<int[]> Fresh() =>
            [.. (await client.Ask("reset_daily_achievements"))["achievements"]!.AsArray().Select(static id => (int)id!)];
        async Task<int> Tell(int id) => (await client.Act(
            "set_achievements", ("achievementValues", new[] { new { id, v = 0, count = 1 } })))["achievements"]!.AsArray().Count;
    }
}
