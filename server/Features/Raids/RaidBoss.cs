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

    public bool IsOwn(Call call, Account owner) => Finder == 0 && owner == call.Player;

    /// <summary>Adds the damage of helpers who have arrived by now. They never defeat it.</summary>
    public void Follow(Call call)
    {
        foreach (RaidHelper helper in Coming.Where(one => one.At <= Math.Min(call.Seconds, End)))
        {
            Strike(helper.Uid, helper.Name, Math.Min(Hp - 1, MaxHp / 25));
        }
        Coming.RemoveAll(one => one.At <= call.Seconds);
    }

    public void Strike(int uid, string name, long damage)
    {
        int done = (int)Math.Clamp(damage, 0, Hp);
        Hp -= done;
        // Samples and older accounts have only names.
        RaidFighter? fighter = Fighters.Find(one => one.Uid == 0 ? one.Name == name : one.Uid == uid);
        if (fighter == null)
        {
            Fighters.Add(fighter = new());
        }
        (fighter.Uid, fighter.Name) = (uid, name);
        fighter.Damage = Account.Sum(fighter.Damage, done);
        fighter.Battles++;
    }

    /// <summary>
    /// Who has met it, or has called the player to it. Together with the boss's UID, which is only unique for this captain, that
    /// identifies it.
    /// </summary>
    /// <param name="keeper">the player in whose account it is stored</param>
    public int OwnerFor(Call call, Account keeper) => Finder > 0 && keeper == call.Player ? Finder : keeper.Uid;

    /// <param name="owner">the player in whose account it is stored</param>
    public JsonObject ToJson(Call call, Account owner) => new()
    {
        ["ownerUID"] = OwnerFor(call, owner),
        ["raidUID"] = Uid,
        ["level"] = Level,
        ["questID"] = Quest,
        ["state"] = Hp == 0 ? 1 : IsThere(call) ? 0 : 2,
        ["bossHP"] = Hp,
        ["bossMaxHP"] = MaxHp,
        ["shared"] = IsShared ? 1 : 0,
        ["battleCount"] = Battles,
        ["ownerName"] = House.Find(OwnerFor(call, owner))?.Name ?? owner.Name,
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
internal sealed record RaidHelper(string Name, long At, int Uid = 0);

/// <summary>What one player did to a boss.</summary>
internal sealed class RaidFighter
{
    public int Uid { get; set; }

    public string Name { get; set; } = "";

    public int Damage { get; set; }

    public int Battles { get; set; }
}
