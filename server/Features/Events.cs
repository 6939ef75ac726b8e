using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Quests for a time only, and what belongs to them.</summary>
internal sealed class Events : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_event_info", GetQuests);
        verbs.Ask("get_raid_boss_count", static call => call.Reply["raidBossCount"] = 0);
    }

    private static void GetQuests(Call call)
    {
        call.Reply["event"] = new JsonArray(
            [.. call.Tables.EventQuests.Select(static quest => JsonNode.Parse(quest.GetRawText()))]);
        Login.AddStamps(call);
    }
}
