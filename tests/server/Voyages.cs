/*
 * Builds the long field lists of the two quest requests, so that a test names only what matters to
 * it. EnterQuest goes out through Act under a new sequence number. CompleteQuest takes ID and
 * timestamp from the quest object it is given and goes out through Ask, which reuses that number.
 */
using System.Text.Json.Nodes;

namespace Lanterns.Tests.Server;

/// <summary>The requests with which a client starts and wins a quest.</summary>
internal static class Voyages
{
    /// <param name="members">their UIDs; the first four if left out</param>
    public static Task<JsonObject> EnterQuest(this Client client, int quest, int[]? members = null, (int Uid, int Character) friend = default)
    {
        // An empty array counts as left out, so there is at least one member and party[0] below
        // exists.
        int[] party = members is { Length: > 0 } ? members : [1, 2, 3, 4];
        // Three fields for each member, numbered by position: [7, 2] gives charUID0 = 7 and
        // charUID1 = 2, and 7 becomes the leader. Character ID and level are sent as 1, whoever
        // the member is.
        IEnumerable<(string, object)> slots = party.SelectMany(static (uid, i) =>
            new (string, object)[] { ($"charUID{i}", uid), ($"charID{i}", 1), ($"charLevel{i}", 1) });
        return client.Act("enter_quest",
        [
            ("questID", quest), Client.Pad, ("mode", 0), ("buyQuestID", 0), ("ownerUID", 0), ("raidUID", 0),
            ("energyUse", 0),
            .. slots, ("leaderIndex", 0), ("leaderUID", party[0]),
            ("friendPlayerUID", friend.Uid), ("friendCharID", friend.Character), ("friendCharLevel", 1),
        ]);
    }

    /// <summary>Repeats the last sequence number: a new report needs a new one first.</summary>
    public static Task<JsonObject> CompleteQuest(
        this Client client, JsonObject quest, int[] overkills, int[] dead, (int Money, int Soul) picked = default,
        int recorded = 0, double seconds = 12.5) => client.Ask("complete_quest",
    [
        ("questID", $"{quest["id"]}"), ("timestamp", $"{quest["timestamp"]}"), ("success", 1), ("totalContinue", 0),
        ("assistPlayerUID", 0), ("moneyDrop", picked.Money), ("soulDrop", picked.Soul), Client.Pad,
        .. Enumerable.Range(0, 5).Select(static i => ($"usedItemID{i}", (object)0)),
        .. Enumerable.Range(0, 5).Select(static i => ($"usedItemCount{i}", (object)0)),
        ("overkillSuccessList", overkills), ("deadDropSuccessList", dead), ("ownerUID", 0), ("raidUID", 0),
        ("bossDamage", 0), ("mode", 0), ("battleTime", seconds), ("recordPlayerUID", recorded), ("timeout", 0),
    ]);
}
