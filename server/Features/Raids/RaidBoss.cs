using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A boss that somebody has met. Its wounds stay: it is fought again and again, until it falls or flies on.</summary>
internal sealed class RaidBoss
{
    public int Uid { get; init; }

    public int Quest { get; init; }

    public int Level { get; init; } = 1;

    public int Hp { get; set; }

    public int MaxHp { get; init; }

    /// <summary>When it flies on, in seconds since 1970.</summary>
    public long End { get; set; }

    /// <summary>Others know of it.</summary>
    public bool IsShared { get; set; }

    /// <summary>The captain of the house who has met it and called the player; 0: it is the player's own.</summary>
    public int Finder { get; init; }

    /// <summary>In the order in which they came.</summary>
    public List<RaidFighter> Fighters { get; init; } = [];

    /// <summary>Friends who were called and are on their way, and when each arrives.</summary>
    public List<RaidHelper> Coming { get; init; } = [];

    public int Battles => Fighters.Sum(static fighter => fighter.Battles);

    public bool IsThere(Call call) => Hp > 0 && End > call.Seconds;

    /// <summary>Those who were called have their turn when they have arrived. The last blow they leave to others.</summary>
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

    /// <param name="owner">in whose account it is kept</param>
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
