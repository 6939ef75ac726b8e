namespace Lanterns.App;

/// <summary>Who goes the short way into the game, and where to.</summary>
/// <param name="Checksum">the account's proof, as its device knows it</param>
public sealed record Passage(int Uid, uint Checksum)
{
    /// <summary>Where home opens.</summary>
    public HomeTarget Screen { get; init; } = HomeTarget.Home;

    /// <summary>The quest that is fought instead; 0: none.</summary>
    public int Quest { get; init; }

    /// <summary>The enemy that comes as soon as home is open; 0: none.</summary>
    public int EnemyShip { get; init; }

    /// <summary>What the fight draws its chance from. Left out, each fight is another.</summary>
    public ulong? Seed { get; init; }
}
