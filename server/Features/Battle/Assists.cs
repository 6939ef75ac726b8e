using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Who may lend a character for the next quest: friends first, then others who were here lately. Captains of the house fill the
/// list while players are few.
/// </summary>
internal sealed class Assists : Feature
{
    private const int Shown = 12, Strangers = 4;

    public override void AddTo(Verbs verbs) => verbs.Ask("get_quest_assist", Get, isSealed: true);

    /// <summary>The friend points for a quest together.</summary>
    public static int PointsFor(Account player, int captain) => player.Friends.Contains(captain) ? 10 : 5;

    /// <summary>Another player may lead another character by now: whoever was offered may still come.</summary>
    public static bool Offers(Call call, int captain, int character) =>
        Captains.Find(call, captain)?.Lends(character) == true
        || call.Player.Offered.GetValueOrDefault(captain, []).Contains(character);

    private static void Get(Call call)
    {
        int[] others = [.. Captains.Around(call, 50).Select(static captain => captain.Uid).Except(call.Player.Friends)];
        Captain[] offered = [.. Captains.Find(call, Mix(call, [.. call.Player.Friends])
            .Concat(Mix(call, others).Take(Strangers))
            .Concat(Mix(call, [.. House.Known.Select(static captain => captain.Uid).Except(call.Player.Friends)])))
            .Where(captain => call.Tables.Characters.ContainsKey(captain.Crew[0].Id)).Take(Shown)];
        call.Player.Offered = new(offered.ToDictionary(
            static captain => captain.Uid, static captain => captain.Crew.Select(static one => one.Id).ToArray()));
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["assist"] = new JsonArray([.. offered.Select(captain => ToJson(call, captain))]);
    }

    /// <summary>From any of them on, so that each comes first at times.</summary>
    private static IEnumerable<int> Mix(Call call, int[] uids)
    {
        int first = (int)(call.Chance() * uids.Length);
        return uids[first..].Concat(uids[..first]);
    }

    private static JsonObject ToJson(Call call, Captain captain)
    {
        JsonObject assist = captain.ToHelperJson(call);
        assist["isFriend"] = call.Player.Friends.Contains(captain.Uid) ? 1 : 0;
        assist["pointAdd"] = PointsFor(call.Player, captain.Uid);
        return assist;
    }
}

internal sealed partial class Account
{
    /// <summary>Whom others offered to lend for the next quest.</summary>
    public SortedDictionary<int, int[]> Offered { get; set; } = [];
}
