namespace Lanterns.App;

/// <summary>Which account enters the game by <see cref="DirectStart"/>, and where it arrives.</summary>
/// <param name="Checksum">the account's proof, as its device knows it</param>
public sealed record StartPoint(int Uid, uint Checksum)
{
    /// <summary>The first screen at home.</summary>
    public HomeTarget Screen { get; init; } = HomeTarget.Home;

    /// <summary>The quest to fight instead; 0: none.</summary>
    public int Quest { get; init; }

    /// <summary>The enemy's ship to fight as soon as home is open; 0: none.</summary>
    public int EnemyShip { get; init; }

    /// <summary>The seed of the fight's random numbers. Without one, every fight differs.</summary>
    public ulong? Seed { get; init; }
}
