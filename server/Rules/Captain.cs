using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A player whom the house plays. Their UIDs lie below those of real players.</summary>
/// <param name="Ahead">how many levels further than the player's best character theirs is: a help, but no walk-over</param>
internal sealed record Captain(int Uid, string Name, int Rank, int Char, int Ahead)
{
    /// <summary>As clients are told of any other player.</summary>
    public JsonObject ToJson(Call call)
    {
        int best = call.Player.Characters.Max(static one => one.Level);
        int level = Math.Min(best + Ahead, call.Tables.Characters.GetValueOrDefault(Char)?.MaxLevel ?? 1);
        return new()
        {
            ["playerUID"] = Uid,
            ["name"] = Name,
            ["rank"] = Rank,
            ["favor"] = 0,
            ["isFavourite"] = false,
            ["onlineTimeDiff"] = Uid * 600,
            ["leader"] = new Character { Uid = 1, Id = Char, Level = level }.ToJson(),
        };
    }
}
