using System.Text.Json.Nodes;
using Lanterns.Server;

namespace Lanterns.Tests.Server;

public sealed class FeatureTests : IDisposable
{
    private readonly Place place = new() { More = new Lighthouse() };

    public FeatureTests()
    {
        place.Write("content/data/KZ_CharacterDefine.json", """{ "character": [{ "id": 3 }, { "id": 501 }] }""");
        place.Write("content/data/KZ_QuestInfo.json", """{ "quest": [{ "id": 10101 }] }""");
        place.Write("content/data/KZ_QuestContent.json",
            """{ "quest": [{ "id": 10101, "section": [{ "enemy": [{ "id": 501, "level": 1, "pos": 5 }] }] }] }""");
    }

    public void Dispose() => place.Dispose();

    [Fact]
    public async Task A_new_feature_has_its_share_wherever_several_have_one()
    {
        using Client client = place.NewClient();
        Assert.Equal(7, (int)(await client.Join())["player"]!["lamps"]!);
        JsonObject login = await client.Enter();
        Assert.Equal((7, 1), ((int)login["player"]!["lamps"]!, (int)login["lampsLit"]!));

        JsonObject entered = await Enter(client);
        Assert.Equal("calm", (string?)entered["sea"]);
        Assert.Equal("1 over, 0 won", (string?)(await End(client, "quest_fail", entered))["lampLog"]);
        JsonObject won = await End(client, "complete_quest", await Enter(client));
        Assert.Equal(("2 over, 1 won", 50), ((string?)won["lampLog"], (int)won["lampMoney"]!));
    }

    [Fact]
    public async Task A_room_opens_for_whoever_has_earned_it()
    {
        using Client client = place.NewClient();
        using Client other = place.NewClient();
        other.SeqNo = 50; // Otherwise it would look like the same device repeating its request.
        await client.Join();
        await other.Join();
        Assert.Equal((0, 0), Rooms(await client.Enter()));

        JsonObject quest = await Enter(client);
        JsonObject won = await End(client, "complete_quest", quest);
        Assert.Equal("""["lighthouseEnabled"]""", won["opened"]!.ToJsonString());
        // A restarted game that never received the answer reports the same victory again.
        Assert.Equal("""["lighthouseEnabled"]""", (await End(client, "complete_quest", quest))["opened"]!.ToJsonString());
        Assert.Null((await End(client, "complete_quest", await Enter(client)))["opened"]);

        place.Now = place.Now.AddDays(1);
        Assert.Equal((1, 1), Rooms(await client.Enter()));
        Assert.Equal((0, 0), Rooms(await other.Enter()));
        // An account that is older than the feature.
        place.Change(other.Uid, static player => player.QuestClear.Add(10101));
        using Client old = place.NewClient();
        (old.Uid, old.Checksum) = (other.Uid, other.Checksum);
        Assert.Equal((1, 0), Rooms(await old.Enter()));

        static (int, int) Rooms(JsonObject login) => ((int)login["lighthouseEnabled"]!, (int)login["airshipEnabled"]!);
    }

    private static Task<JsonObject> Enter(Client client) => client.Act("enter_quest",
        ("questID", 10101), ("charUID0", 1), ("friendPlayerUID", 0), ("friendCharID", 0));

    private static Task<JsonObject> End(Client client, string verb, JsonObject quest) => client.Act(verb,
    [
        ("questID", $"{quest["id"]}"), ("timestamp", $"{quest["timestamp"]}"), ("success", 1), ("timeout", 0),
        ("moneyDrop", 0), ("soulDrop", 0), ("bossDamage", 0),
        .. Enumerable.Range(0, 5).SelectMany(static i => new (string, object)[] { ($"usedItemID{i}", 0), ($"usedItemCount{i}", 0) }),
        ("overkillSuccessList", Array.Empty<int>()), ("deadDropSuccessList", Array.Empty<int>()),
    ]);

    private sealed class Lighthouse : Feature
    {
        private int greeted, over, won;

        public override IEnumerable<Unlock> Unlocks => [Unlock.AfterQuest(10101, "lighthouseEnabled"), Unlock.FromLogin(2, "airshipEnabled")];

        public override void Greet(Call call) => greeted++;

        public override void TellLogin(Call call) => call.Reply["lampsLit"] = greeted;

        public override void Describe(Call call, Account player, JsonObject profile) => profile["lamps"] = 7;

        public override void EnterQuest(Call call, QuestRow quest) => call.Reply["sea"] = "calm";

        public override void EndQuest(Call call) => over++;

        public override void WinQuest(Call call, QuestRow quest, Spoils spoils) => won++;

        public override void TellEnd(Call call) => call.Reply["lampLog"] = $"{over} over, {won} won";

        public override void TellSpoils(Call call, Spoils spoils) => call.Reply["lampMoney"] = won * 50;
    }
}
