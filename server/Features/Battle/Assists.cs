using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Who may lend a character for the next quest: friends first. Captains of the house fill the list while players are few.
/// </summary>
internal sealed class Assists : Feature
{
    private const int Shown = 12;

    public override void AddTo(Verbs verbs) => verbs.Ask("get_quest_assist", Get, isSealed: true);

    /// <summary>The friend points for a quest together.</summary>
    public static int PointsFor(Account player, Captain captain) => player.IsFriendOf(captain) ? 10 : 5;

    private static void Get(Call call)
    {
        Captain[] captains = [.. Rules.Captains.Where(captain => call.Tables.Characters.ContainsKey(captain.Char))];
        int first = (int)(call.Chance() * captains.Length);
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["assist"] = new JsonArray([.. captains[first..].Concat(captains[..first])
            .OrderByDescending(call.Player.IsFriendOf).Take(Shown).Select(captain => ToJson(call, captain))]);
    }

    private static JsonObject ToJson(Call call, Captain captain)
    {
        JsonObject assist = captain.ToHelperJson(call);
        assist["isFriend"] = call.Player.IsFriendOf(captain) ? 1 : 0;
        assist["pointAdd"] = PointsFor(call.Player, captain);
        return assist;
    }
}
