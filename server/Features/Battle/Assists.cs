using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Who may lend a character for the next quest. Captains of the house fill the list while players are few.
/// </summary>
internal sealed class Assists : Feature
{
    public const int StrangerPoints = 5;

    private const int Shown = 12;

    public override void AddTo(Verbs verbs) => verbs.Ask("get_quest_assist", Get, isSealed: true);

    private static void Get(Call call)
    {
        Captain[] captains = [.. Rules.Captains.Where(captain => call.Tables.Characters.ContainsKey(captain.Char))];
        int first = (int)(call.Chance() * captains.Length);
        call.Reply["serverTS"] = call.Seconds;
        call.Reply["assist"] = new JsonArray(
            [.. captains[first..].Concat(captains[..first]).Take(Shown).Select(captain => ToJson(call, captain))]);
    }

    private static JsonObject ToJson(Call call, Captain captain)
    {
        int best = call.Player.Characters.Max(static one => one.Level);
        int level = Math.Min(best + captain.Ahead, call.Tables.Characters[captain.Char].MaxLevel);
        return new()
        {
            ["isFriend"] = 0,
            ["pointAdd"] = StrangerPoints,
            ["playerUID"] = captain.Uid,
            ["name"] = captain.Name,
            ["rank"] = captain.Rank,
            ["favor"] = 0,
            ["isFavourite"] = false,
            ["onlineTimeDiff"] = captain.Uid * 600,
            ["leader"] = new Character { Uid = 1, Id = captain.Char, Level = level }.ToJson(),
        };
    }
}
