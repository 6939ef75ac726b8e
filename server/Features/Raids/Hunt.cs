namespace Lanterns.Server;

/// <summary>How far a player has come in a hunt.</summary>
internal sealed class Hunt
{
    public Season Season { get; set; } = new();

    /// <summary>Which one; 0: none. Samples and accounts from before say no more than this.</summary>
    public int Event { get => Season.Event; init => Season = Season with { Event = value }; }

    public int Points { get; set; }

    public int Kills { get; set; }

    /// <summary>Of the next boss.</summary>
    public int Level { get; set; } = 1;

    public int LastUid { get; set; }

    /// <summary>The stamina that was spent since the last one was met.</summary>
    public int Quiet { get; set; }

    public List<RaidBoss> Bosses { get; init; } = [];

    /// <summary>To whom the player was called, and to which of theirs.</summary>
    public List<RaidCall> Calls { get; init; } = [];

    public RaidBoss? Find(int uid) => Bosses.Find(boss => boss.Uid == uid);
}

/// <summary>Somebody has called the player to a boss of theirs.</summary>
internal sealed record RaidCall(int Owner, int Boss);
