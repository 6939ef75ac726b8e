using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>A boss that a player has met. Its wounds stay: it is fought again and again, until it falls or flies on.</summary>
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

    /// <summary>In the order in which they came.</summary>
    public List<RaidFighter> Fighters { get; init; } = [];

    public int Battles => Fighters.Sum(static fighter => fighter.Battles);

    public bool IsThere(Call call) => Hp > 0 && End > call.Seconds;

    public void Strike(string name, int damage)
    {
        damage = Math.Clamp(damage, 0, Hp);
        Hp -= damage;
        RaidFighter? fighter = Fighters.Find(one => one.Name == name);
        if (fighter == null)
        {
            Fighters.Add(fighter = new() { Name = name });
        }
        fighter.Damage = Account.Sum(fighter.Damage, damage);
        fighter.Battles++;
    }

    public JsonObject ToJson(Call call) => new()
    {
        ["ownerUID"] = call.Player.Uid,
        ["raidUID"] = Uid,
        ["level"] = Level,
        ["questID"] = Quest,
        ["state"] = Hp == 0 ? 1 : IsThere(call) ? 0 : 2,
        ["bossHP"] = Hp,
        ["bossMaxHP"] = MaxHp,
        ["shared"] = IsShared ? 1 : 0,
        ["battleCount"] = Battles,
        ["ownerName"] = call.Player.Name,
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

/// <summary>What one player did to a boss.</summary>
internal sealed class RaidFighter
{
    public string Name { get; init; } = "";

    public int Damage { get; set; }

    public int Battles { get; set; }
}
