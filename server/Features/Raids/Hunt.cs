namespace Lanterns.Server;

/// <summary>A player's progress in a hunt.</summary>
internal sealed class Hunt
{
    public Season Season { get; set; } = new();

    /// <summary>The hunt's id; 0 for none. Samples and older accounts have only this instead of the season.</summary>
    public int Event { get => Season.Event; init => Season = Season with { Event = value }; }

    public int Points { get; set; }

    public int Kills { get; set; }

    /// <summary>The level of the next boss.</summary>
    public int Level { get; set; } = 1;

    public int LastUid { get; set; }

    /// <summary>The stamina that was spent since the player last met a boss.</summary>
    public int Quiet { get; set; }

    public List<RaidBoss> Bosses { get; init; } = [];

    /// <summary>Bosses of others that the player was called to.</summary>
    public List<RaidCall> Calls { get; init; } = [];

    public RaidBoss? Find(int uid) => Bosses.Find(boss => boss.Uid == uid);
}

/// <summary>A call for help with somebody's boss.</summary>
internal sealed record RaidCall(int Owner, int Boss);
