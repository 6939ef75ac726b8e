using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>What others can see of a captain, who may be a real player or one of the <see cref="House"/>.</summary>
/// <param name="Title">the number of the title that they wear; 0 for none</param>
/// <param name="Seen">when they were last active, in seconds since 1970</param>
/// <param name="Crew">the characters that they lend for quests. The first one is shown as their leader</param>
internal sealed record Captain(int Uid, string Name, int Rank, int Title, long Seen, IReadOnlyList<Character> Crew)
{
    public bool Lends(int character) => Crew.Any(one => one.Id == character);

    public JsonObject ToJson(Call call) => new()
    {
        ["playerUID"] = Uid,
        ["name"] = Name,
        ["rank"] = Rank,
        ["favor"] = 0,
        ["isFavourite"] = call.Player.Favourites.Contains(Uid),
        ["onlineTimeDiff"] = Math.Max(0, call.Seconds - Seen),
        ["playerTitle"] = Title,
        ["leader"] = ToJson(Crew[0]),
    };

    /// <summary>The same, with both characters that they lend.</summary>
    public JsonObject ToHelperJson(Call call)
    {
        JsonObject helper = ToJson(call);
        if (Crew.Count > 1 && call.Tables.Characters.ContainsKey(Crew[1].Id))
        {
            helper["leader2"] = ToJson(Crew[1]);
        }
        return helper;
    }

    /// <summary>Without weapons: these are given by UIDs, which would mean weapons of the borrowing player.</summary>
    private static JsonObject ToJson(Character lent)
    {
        JsonObject json = lent.ToJson();
        json["weaponSlot"] = new JsonArray(0, 0);
        return json;
    }
}

internal sealed partial class Account
{
    /// <summary>How often <see cref="Seen"/> is updated.</summary>
    private const int SeenSeconds = 300;

    /// <summary>When the player last sent a request, give or take a few minutes.</summary>
    public long Seen { get; set; }

    public void WasSeen(long now) => Seen = Math.Abs(now - Seen) < SeenSeconds ? Seen : now;

    /// <summary>
    /// What others can see. The player lends their leader and the strongest other member of the first party.
    /// </summary>
    /// <returns>null while there are no characters</returns>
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
