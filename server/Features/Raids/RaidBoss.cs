using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// A boss that somebody has met. It doesn't heal between fights: it can be fought again and again, until it falls or
/// leaves.
/// </summary>
internal sealed class RaidBoss
{
    public int Uid { get; init; }

    public int Quest { get; init; }

    public int Level { get; init; } = 1;

    public int Hp { get; set; }

    public int MaxHp { get; init; }

    /// <summary>When it leaves, in seconds since 1970.</summary>
    public long End { get; set; }

    /// <summary>Friends were called to it.</summary>
    public bool IsShared { get; set; }

    /// <summary>The captain of the house who has met it and called the player; 0 if it is the player's own.</summary>
    public int Finder { get; init; }

    /// <summary>In the order of their first fight.</summary>
    public List<RaidFighter> Fighters { get; init; } = [];

    /// <summary>Captains of the house who were called and haven't arrived yet.</summary>
    public List<RaidHelper> Coming { get; init; } = [];

    public int Battles => Fighters.Sum(static fighter => fighter.Battles);

    public bool IsThere(Call call) => Hp > 0 && End > call.Seconds;

    /// <summary>Adds the damage of helpers who have arrived by now. They never defeat it.</summary>
    public void Follow(Call call)
    {
        foreach (RaidHelper helper in Coming.Where(one => one.At <= Math.Min(call.Seconds, End)))
        {
            Strike(helper.Name, Math.Min(Hp - 1, MaxHp / 25));
        }
        Coming.RemoveAll(one => one.At <= call.Seconds);
    }

    public void Strike(string name, long damage)
    {
        int done = (int)Math.Clamp(damage, 0, Hp);
        Hp -= done;
        RaidFighter? fighter = Fighters.Find(one => one.Name == name);
        if (fighter == null)
        {
            Fighters.Add(fighter = new() { Name = name });
        }
        fighter.Damage = Account.Sum(fighter.Damage, done);
        fighter.Battles++;
    }

    /// <param name="owner">the player in whose account it is stored</param>
    public JsonObject ToJson(Call call, Account owner) => new()
    {
        ["ownerUID"] = Finder > 0 ? Finder : owner.Uid,
        ["raidUID"] = Uid,
        ["level"] = Level,
        ["questID"] = Quest,
        ["state"] = Hp == 0 ? 1 : IsThere(call) ? 0 : 2,
        ["bossHP"] = Hp,
        ["bossMaxHP"] = MaxHp,
        ["shared"] = IsShared ? 1 : 0,
        ["battleCount"] = Battles,
        ["ownerName"] = Finder > 0 ? House.Find(Finder)?.Name ?? "" : owner.Name,
        ["ownerCharID"] = 0,
        ["timeLeft"] = Math.Max(0, End - call.Seconds),
        ["damageList"] = new JsonObject(Fighters.Select(static (fighter, i) => KeyValuePair.Create($"{i}", (JsonNode?)new JsonObject
        {
            ["name"] = fighter.Name,
            ["damage"] = fighter.Damage,
            ["battleCount"] = fighter.Battles,
        }))),
    };
}

/// <summary>Somebody who was called to a boss.</summary>
internal sealed record RaidHelper(string Name, long At);

/// <summary>What one player did to a boss.</summary>
internal sealed class RaidFighter
{
    public string Name { get; init; } = "";

    public int Damage { get; set; }

    public int Battles { get; set; }
}
