namespace Lanterns.Server;

/// <summary>
/// Everything that the server stores about one player, as one JSON text. Each feature adds its own part of this class
/// in its own file; accounts that are older than the feature start with the defaults written there.
/// </summary>
internal sealed partial class Account
{
    public int Uid { get; set; }

    /// <summary>A secret that only the player's own client knows. Requests without it are refused.</summary>
    public uint Checksum { get; set; }

    /// <summary>Seconds since 1970, as all times here.</summary>
    public long Created { get; set; }

    public string Name { get; set; } = "";
}
