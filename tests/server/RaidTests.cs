using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class RaidTests : IDisposable
{
    private readonly Place place = new();
    private Client client = null!;

    public RaidTests()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 501 }] }""");
        place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [{ "id": 10101 }] }""");
        place.Write("content/data/KZ_RaidQuest.json", """
            { "quest": [{ "id": 30101, "hunt": 1, "hp": 900, "hpGrowth": 100, "stays": 60, "reward": { "money": 70 } }] }
            """);
        place.Write("content/data/KZ_RaidEvent1.json", """{ "event": { "eventID": 1, "meet": { "surely": 0 } }, "gift": [{ "kill": 1, "m": 900 }] }""");
        const string Section = """
            "section": [{ "enemy": [{ "id": 501, "level": 1, "pos": 5 }] }]
            """;
        place.Write("content/data/KZ_QuestContent.json",
            $$"""{ "quest": [{ "id": 10101, {{Section}} }, { "id": 30101, "bossCharID": 501, {{Section}} }] }""");
    }

    public void Dispose()
    {
        client.Dispose();
        place.Dispose();
    }

    [Fact]
    public async Task A_boss_that_was_met_keeps_its_wounds_until_it_falls()
    {
        await Join(hunt: 1);
        JsonObject met = await Meet();
        Assert.Equal((1000, 1000, 1), ((int)met["newRaidBossHP"]!, (int)met["newRaidBossMaxHP"]!, (int)met["newRaidLevel"]!));
        int uid = (int)met["newRaidQuestUID"]!;

        JsonObject first = await Enter(30101, uid);
        Assert.Equal((70.0, 1000, 0), ((double)first["newEnergy"]!, (int)first["raidBossHP"]!, (int)first["raidBattleCount"]!));
        JsonObject lost = await End("quest_fail", first, 400);
        AssertBoss(lost, hp: 600, state: 0, battles: 1);
        AssertBoss(await End("quest_fail", first, 400), hp: 600, state: 0, battles: 1);

        JsonObject second = await Enter(30101, uid);
        Assert.Equal((600, 1), ((int)second["raidBossHP"]!, (int)second["raidBattleCount"]!));
        JsonObject late = await End("complete_quest", second, 100, timeout: 1);
        AssertBoss(late, hp: 500, state: 0, battles: 2);
        Assert.Equal(0, (int)late["addMoney"]!);

        JsonObject won = await End("complete_quest", await Enter(30101, uid), 9999);
        AssertBoss(won, hp: 0, state: 1, battles: 3);
        Assert.Equal((70, 1000), ((int)won["addMoney"]!, (int)won["raidQuest"]!["damageList"]!["0"]!["damage"]!));
        Assert.Equal(0, (int)(await Enter(30101, uid))["result"]!);
        Assert.Equal(1100, (int)(await Meet())["newRaidBossHP"]!);
    }

    [Fact]
    public async Task The_first_boss_of_all_waits_behind_the_first_win()
    {
        place.Write("content/data/KZ_RaidEvent1.json", """{ "event": { "eventID": 1, "meet": { "each": 0, "surely": 99 } }, "gift": [] }""");
        await Join(hunt: 1);
        Assert.Equal(1, (int)(await End("complete_quest", await Enter(10101), 0))["newRaidQuestUID"]!);
        place.Now = place.Now.AddHours(1);
        Assert.Null((await End("complete_quest", await Enter(10101), 0))["newRaidQuestUID"]);
    }

    [Fact]
    public async Task Only_who_has_met_a_boss_can_fight_it_and_not_for_ever()
    {
        await Join(hunt: 0);
        Assert.Null((await End("complete_quest", await Enter(10101), 0))["newRaidQuestUID"]);
        Assert.Equal(0, (int)(await Enter(30101, 1))["result"]!);
        client.Dispose();

        await Join(hunt: 1);
        int uid = (int)(await Meet())["newRaidQuestUID"]!;
        Assert.Equal(0, (int)(await Enter(30101, uid + 1))["result"]!);
        Assert.Equal(1, (int)(await client.Ask("get_raid_boss_count", ("eventID", 1)))["raidBossCount"]!);
        place.Now = place.Now.AddHours(1);
        Assert.Equal(0, (int)(await Enter(30101, uid))["result"]!);
        Assert.Equal(0, (int)(await client.Ask("get_raid_boss_count", ("eventID", 1)))["raidBossCount"]!);
        Assert.Equal(2, (int)(await client.Ask("get_raid_boss_list", ("eventID", 1)))["list"]![0]!["state"]!);
    }

    [Fact]
    public async Task Friends_help_for_half_a_loud_fight_counts_three_times_and_whoever_comes_too_late_pays_nothing()
    {
        (Client ann, Client bob) = await JoinBoth();
        client = ann;
        int whale = (int)(await Meet())["newRaidQuestUID"]!;
        await ann.Act("share_raid_quest", ("raidUID", whale), ("playerUIDList", new[] { bob.Uid }));
        JsonObject begun = await Enter(30101, whale);

        client = bob;
        JsonNode called = Assert.Single((await bob.Ask("get_raid_boss_list", ("eventID", 1)))["list"]!.AsArray())!;
        Assert.Equal((ann.Uid, whale), ((int)called["ownerUID"]!, (int)called["raidUID"]!));
        JsonObject help = await Enter(30101, whale, ann.Uid, energy: 90);
        Assert.Equal((55.0, 334), ((double)help["newEnergy"]!, (int)help["raidBossHP"]!));
        AssertBoss(await End("complete_quest", help, 334), hp: 0, state: 1, battles: 1);

        client = ann;
        JsonObject late = await End("quest_fail", begun, 500);
        AssertBoss(late, hp: 0, state: 1, battles: 1);
        Assert.Equal((100.0, 0), ((double)late["energy"]!, (int)late["joinBP"]!));
        foreach (Client one in new[] { ann, bob })
        {
            Assert.Equal(1, (int)(await one.Ask("get_raid_boss_list", ("eventID", 1)))["killCount"]!);
            Assert.Equal(1, (int)(await one.Ask("get_gift_count"))["giftCount"]!);
        }
    }

    /// <summary>Both whales have the number 1, and both captains the same name.</summary>
    [Fact]
    public async Task Two_friends_call_each_other_to_their_first_whales_and_both_are_paid_for_both()
    {
        (Client ann, Client bob) = await JoinBoth();
        foreach ((Client one, Client friend) in new[] { (ann, bob), (bob, ann) })
        {
            client = one;
            Assert.Equal(1, (int)(await Meet())["newRaidQuestUID"]!);
            // The second time, the answer to the first was lost.
            Assert.Equal((1, 1), (await Share(1, friend.Uid, friend.Uid), await Share(1, friend.Uid)));
        }
        client = ann;
        Assert.Equal(0, (int)(await Enter(30101, 1, owner: 4711))["result"]!);
        Assert.Equal([(ann.Uid, 1000), (bob.Uid, 1000)], await Whales());

        JsonObject begun = await Enter(30101, 1, bob.Uid);
        Assert.Equal((85.0, bob.Uid), ((double)begun["newEnergy"]!, (int)begun["ownerUID"]!));
        JsonObject unhurt = await End("complete_quest", begun, 0);
        AssertBoss(unhurt, hp: 1000, state: 0, battles: 1);
        Assert.Equal(0, (int)unhurt["addMoney"]!);
        await End("quest_fail", await Enter(30101, 1, bob.Uid), 300);
        Assert.Equal([(ann.Uid, 1000), (bob.Uid, 700)], await Whales());

        client = bob;
        JsonObject won = await End("complete_quest", await Enter(30101, 1, bob.Uid), 700);
        Assert.Equal([("Ann", 300), ("Ann", 700)],
            won["raidQuest"]!["damageList"]!.AsObject().Select(static row => ((string)row.Value!["name"]!, (int)row.Value["damage"]!)));
        await End("complete_quest", await Enter(30101, 1, ann.Uid), 1000);
        foreach (Client one in new[] { ann, bob })
        {
            Assert.Equal(2, (int)(await one.Ask("get_raid_boss_list", ("eventID", 1)))["killCount"]!);
        }
    }

    [Fact]
    public async Task A_whale_that_was_heard_of_from_the_house_can_be_passed_on()
    {
        (Client ann, Client bob) = await JoinBoth(static player => player.Hunt.Add(
            new RaidBoss { Uid = 110_001, Quest = 30101, Finder = 11, Hp = 500, MaxHp = 500, End = 4_000_000_000 }));
        client = ann;
        Assert.Equal(0, (int)(await Enter(30101, 110_001))["result"]!);
        await End("quest_fail", await Enter(30101, 110_001, owner: 11), 100);
        await Share(110_001, bob.Uid);
        client = bob;
        Assert.Equal([(11, 500), (ann.Uid, 400)], await Whales());
        AssertBoss(await End("complete_quest", await Enter(30101, 110_001, ann.Uid), 400), hp: 0, state: 1, battles: 2);
    }

    [Fact]
    public async Task Swapping_friends_brings_no_more_whales_than_there_are_friends()
    {
        place.Write("content/data/KZ_RaidQuest.json", """{ "quest": [{ "id": 30101, "hunt": 1, "hp": 900, "stays": 1440 }] }""");
        await Join(hunt: 1);
        for (int captain = 11; captain < 41; captain++)
        {
            await client.Act("request_friend", ("targetUID", $"{captain}"));
            await Whales();
            await client.Act("delete_friend", ("friendUID", $"{captain}"));
        }
        Assert.Single(await Whales());
    }

    /// <summary>Also when the friend's next login is the first in this hunt, or the server's clock was ahead for a moment.</summary>
    [Theory]
    [InlineData(7, 0)]
    [InlineData(0, 42)]
    public async Task No_login_loses_a_hunt_or_a_call(int daysSinceLast, int daysAhead)
    {
        place.Write("content/data/KZ_RaidEvent1.json", """
            { "event": { "eventID": 1, "runs": { "every": 504, "for": 168, "from": 0 }, "meet": { "surely": 0 } }, "gift": [] }
            """);
        place.Now = DateTimeOffset.UnixEpoch.AddHours(504 * 1000).AddDays(1 - daysSinceLast);
        (Client ann, Client bob) = await JoinBoth(static player => player.Hunt = new());
        await ann.Enter();
        await bob.Enter();
        place.Now = place.Now.AddDays(daysSinceLast);
        await ann.Enter();
        client = ann;
        await Meet();
        await Share(1, bob.Uid);

        place.Server.Mischief.Ahead = TimeSpan.FromDays(daysAhead);
        foreach (Client one in new[] { ann, bob, ann })
        {
            await one.Enter();
        }
        if (daysAhead > 0)
        {
            await Meet();
        }
        place.Server.Mischief.Ahead = default;
        foreach (Client one in new[] { ann, bob })
        {
            client = one;
            Assert.Equal(1, (int)(await one.Enter())["raidEventID"]!);
            Assert.Equal((ann.Uid, 1000), Assert.Single(await Whales()));
        }
    }

    private static void AssertBoss(JsonObject reply, int hp, int state, int battles)
    {
        JsonObject boss = reply["raidQuest"]!.AsObject();
        Assert.Equal((hp, state, battles), ((int)boss["bossHP"]!, (int)boss["state"]!, (int)boss["battleCount"]!));
        Assert.Equal(1, (int)reply["raidQuestComplete"]!);
    }

    /// <summary>Two friends of one name, who take part in the same hunt.</summary>
    private async Task<(Client Ann, Client Bob)> JoinBoth(Action<Account>? change = null)
    {
        await Join(hunt: 1);
        Client ann = client, bob = place.NewClient();
        await bob.Join("Bob");
        foreach ((Client one, Client friend) in new[] { (ann, bob), (bob, ann) })
        {
            place.Change(one.Uid, player =>
            {
                Prepare(player, 1);
                player.Name = "Ann";
                player.Friends.Add(friend.Uid);
                change?.Invoke(player);
            });
        }
        return (place.Again(ann), place.Again(bob));
    }

    private async Task<int> Share(int raid, params int[] friends) =>
        (int)(await client.Act("share_raid_quest", ("raidUID", raid), ("playerUIDList", friends)))["result"]!;

    /// <summary>The player's list: whose they are, and their life.</summary>
    private async Task<IEnumerable<(int, int)>> Whales() => (await client.Ask("get_raid_boss_list", ("eventID", 1)))["list"]!.AsArray()
        .Select(static boss => ((int)boss!["ownerUID"]!, (int)boss["bossHP"]!));

    private async Task Join(int hunt) => client = await place.Admit(player => Prepare(player, hunt));

    private void Prepare(Account player, int hunt)
    {
        player.Hunt = new() { Season = new(hunt, 0, 4_000_000_000) };
        player.Energy.Set(Account.MaxEnergy, place.Now);
    }

    /// <summary>Wins the same quest again and again until the boss appears.</summary>
    private async Task<JsonObject> Meet()
    {
        for (int i = 0; i < 200; i++)
        {
            JsonObject won = await End("complete_quest", await Enter(10101), 0);
            Assert.Equal(1, (int)won["result"]!);
            if (won["newRaidQuestUID"] != null)
            {
                return won;
            }
        }
        throw new InvalidOperationException("No boss came.");
    }

    private Task<JsonObject> Enter(int quest, int raid = 0, int owner = 0, int energy = 30) => client.Act("enter_quest",
        ("questID", quest), ("charUID0", 1), ("friendPlayerUID", 0), ("friendCharID", 0),
        ("ownerUID", owner), ("raidUID", raid), ("energyUse", raid > 0 ? energy : 0));

    private Task<JsonObject> End(string verb, JsonObject quest, int damage, int timeout = 0) => client.Act(verb,
    [
        ("questID", $"{quest["id"]}"), ("timestamp", $"{quest["timestamp"]}"), ("success", 1), ("timeout", timeout),
        ("moneyDrop", 0), ("soulDrop", 0), ("bossDamage", damage),
        .. Enumerable.Range(0, 5).SelectMany(static i => new (string, object)[] { ($"usedItemID{i}", 0), ($"usedItemCount{i}", 0) }),
        ("overkillSuccessList", Array.Empty<int>()), ("deadDropSuccessList", Array.Empty<int>()),
    ]);
}
