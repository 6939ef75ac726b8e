using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Offers characters of others for the next quest: first those of favourites and other friends, then of players who were active
/// lately. Captains of the house fill up the list.
/// </summary>
internal sealed class Assists : Feature
{
    private const int Shown = 12, Strangers = 4;

    public override void AddTo(Verbs verbs) => verbs.Ask("get_quest_assist", Get, isSealed: true);

    /// <summary>The friend points for a quest together.</summary>
    public static int PointsFor(Account player, int captain) => player.Friends.Contains(captain) ? 15 : 5;

    /// <summary>
    /// Whether a captain lends this character. One who was offered can still come, even if their captain has another
    /// leader by now.
    /// </summary>
    public static bool Offers(Call call, int captain, int character) =>
        Captains.Find(call, captain)?.Lends(character) == true
        || call.Player.Offered.GetValueOrDefault(captain, []).Contains(character);

    private static void Get(Call call)
    {
        int[] others = [.. Captains.RecentlyActive(call, 50).Select(static captain => captain.Uid).Except(call.Player.Friends)];
        Captain[] offered = [.. Captains.Find(call, Mix(call, [.. call.Player.Favourites])
            .Concat(Mix(call, [.. call.Player.Friends.Except(call.Player.Favourites)]))
            .Concat(Mix(call, others).Take(Strangers))
            .Concat(Mix(call, [.. House.Known.Select(static captain => captain.Uid).Except(call.Player.Friends)])))
            .Where(captain => call.Tables.Characters.ContainsKey(captain.Crew[0].Id)).Take(Shown)];
        call.Player.Offered = new(offered.ToDictionary(
            static captain => captain.Uid, static captain => captain.Crew.Select(static one => one.Id).ToArray()));
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["assist"] = new JsonArray([.. offered.Select(captain => ToJson(call, captain))]);
    }

    /// <summary>Starts the list at a random place, so that each comes first sometimes.</summary>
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
    /// <summary>The characters who were offered for the next quest, by the UIDs of their captains.</summary>
    public SortedDictionary<int, int[]> Offered { get; set; } = [];
}
