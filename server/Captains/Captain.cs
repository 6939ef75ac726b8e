using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Another captain as everybody may know them: a real player, or one whom the house plays.</summary>
/// <param name="Title">the number of the title that they wear; 0: none</param>
/// <param name="Seen">when they last did something, in seconds since 1970</param>
/// <param name="Crew">whom they lend for a quest. The first stands for them before others</param>
internal sealed record Captain(int Uid, string Name, int Rank, int Title, long Seen, IReadOnlyList<Character> Crew)
{
    public bool Lends(int character) => Crew.Any(one => one.Id == character);

    public JsonObject ToJson(Call call) => new()
    {
        ["playerUID"] = Uid,
        ["name"] = Name,
        ["rank"] = Rank,
        ["favor"] = 0,
        ["isFavourite"] = false,
        ["onlineTimeDiff"] = Math.Max(0, call.Seconds - Seen),
        ["playerTitle"] = Title,
        ["leader"] = ToJson(Crew[0]),
    };

    /// <summary>The same, with both whom they lend.</summary>
    public JsonObject ToHelperJson(Call call)
    {
        JsonObject helper = ToJson(call);
        if (Crew.Count > 1 && call.Tables.Characters.ContainsKey(Crew[1].Id))
        {
            helper["leader2"] = ToJson(Crew[1]);
        }
        return helper;
    }

    /// <summary>Weapons stay at home: whoever borrows somebody has others under the same numbers.</summary>
    private static JsonObject ToJson(Character lent)
    {
        JsonObject json = lent.ToJson();
        json["weaponSlot"] = new JsonArray(0, 0);
        return json;
    }
}

internal sealed partial class Account
{
    /// <summary>How often it is written down that a player is there.</summary>
    private const int SeenSeconds = 300;

    /// <summary>When the player last asked for anything, a few minutes more or less.</summary>
    public long Seen { get; set; }

    public void WasSeen(long now) => Seen = Math.Abs(now - Seen) < SeenSeconds ? Seen : now;

    /// <summary>What others may know. It lends who stands for the player, and the strongest who flies beside them.</summary>
    /// <returns>nothing while nobody is on board</returns>
    public Captain? ToCaptain()
    {
        if ((Leader ?? Characters.MaxBy(static one => one.Level)) is not { } first)
        {
            return null;
        }
        Character? second = Parties[0].CharUid.Select(FindChar).OfType<Character>()
            .Where(one => one.Id != first.Id).MaxBy(static one => one.Level);
        return new(Uid, Name, Rank, WornTitle, Seen, second == null ? [first] : [first, second]);
    }
}
