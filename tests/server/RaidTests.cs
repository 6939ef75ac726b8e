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
        await Join(hunt: 1);
        (int Uid, string Checksum) first = (client.Uid, client.Checksum);
        using Client other = place.NewClient();
        await other.Join("Bob");
        (int Uid, string Checksum) second = (other.Uid, other.Checksum);
        place.Change(first.Uid, player => player.Friends.Add(second.Uid));
        place.Change(second.Uid, player => Prepare(player, 1));
        client.Dispose();
        using Client ann = place.NewClient(), bob = place.NewClient();
        ((ann.Uid, ann.Checksum), (bob.Uid, bob.Checksum)) = (first, second);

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

    private static void AssertBoss(JsonObject reply, int hp, int state, int battles)
    {
        JsonObject boss = reply["raidQuest"]!.AsObject();
        Assert.Equal((hp, state, battles), ((int)boss["bossHP"]!, (int)boss["state"]!, (int)boss["battleCount"]!));
        Assert.Equal(1, (int)reply["raidQuestComplete"]!);
    }

    private async Task Join(int hunt) => client = await place.Admit(player => Prepare(player, hunt));

    private void Prepare(Account player, int hunt)
    {
        player.Hunt = new() { Season = new(hunt, 0, 4_000_000_000) };
        player.Energy.Set(Account.MaxEnergy, place.Now);
    }

    /// <summary>Wins the same quest again and again until the boss appears.</summary>
    private async Task<JsonObject> Meet()
    {
        JsonObject won;
        do
        {
            won = await End("complete_quest", await Enter(10101), 0);
            Assert.Equal(1, (int)won["result"]!);
        }
        while (won["newRaidQuestUID"] == null);
        return won;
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
