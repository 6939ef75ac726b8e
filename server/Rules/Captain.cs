using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A player whom the house plays. Their UIDs lie below those of real players.</summary>
/// <param name="Char">who leads their crew</param>
/// <param name="Second">who else they lend for a quest</param>
/// <param name="Ahead">how many levels further than the player's best character theirs are: a help, but no walk-over</param>
internal sealed record Captain(int Uid, string Name, int Rank, int Char, int Second, int Ahead)
{
    /// <summary>As clients are told of any other player.</summary>
    public JsonObject ToJson(Call call)
    {
        return new()
        {
            ["playerUID"] = Uid,
            ["name"] = Name,
            ["rank"] = Rank,
            ["favor"] = 0,
            ["isFavourite"] = false,
            ["onlineTimeDiff"] = Uid * 600,
            ["leader"] = Lend(call, 1, Char),
        };
    }

    /// <summary>The same, with both whom they lend.</summary>
    public JsonObject ToHelperJson(Call call)
    {
        JsonObject helper = ToJson(call);
        if (call.Tables.Characters.ContainsKey(Second))
        {
            helper["leader2"] = Lend(call, 2, Second);
        }
        return helper;
    }

    public bool Lends(int character) => character == Char || character == Second;

    private JsonObject Lend(Call call, int uid, int character)
    {
        int best = call.Player.Characters.Max(static one => one.Level);
        int level = Math.Min(best + Ahead, call.Tables.Characters.GetValueOrDefault(character)?.MaxLevel ?? 1);
        return new Character { Uid = uid, Id = character, Level = level }.ToJson();
    }
}
