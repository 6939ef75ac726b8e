namespace Lanterns.Server;

/// <summary>A player's progress in a hunt.</summary>
internal sealed class Hunt
{
    /// <summary>How many bosses and calls are kept. They aren't dropped by their age, as the server's clock may be wrong for a moment.</summary>
    private const int MostKept = 100;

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

    /// <summary>The player's own, and those of the house's captains. The newest is the last.</summary>
    public List<RaidBoss> Bosses { get; init; } = [];

    /// <summary>Bosses of others that the player was called to.</summary>
    public List<RaidCall> Calls { get; set; } = [];

    public RaidBoss? Find(int uid) => Bosses.Find(boss => boss.Uid == uid);

    public void Add(RaidBoss boss) => Keep(Bosses, boss);

    public void Add(RaidCall call) => Keep(Calls, call);

    /// <summary>Takes over what doesn't end with a season: calls, and the numbers of bosses, by which friends know them.</summary>
    public void Continue(Hunt before)
    {
        LastUid = Math.Max(LastUid, before.LastUid);
        (before.Calls, Calls) = ([], before.Calls);
    }

    private static void Keep<T>(List<T> list, T one)
    {
        list.Add(one);
        list.RemoveRange(0, Math.Max(0, list.Count - MostKept));
    }
}

/// <summary>A call for help with somebody's boss.</summary>
/// <param name="Owner">whose list it is on</param>
/// <param name="End">when it leaves</param>
internal sealed record RaidCall(int Owner, int Boss, long End = long.MaxValue);
