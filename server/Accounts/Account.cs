namespace Lanterns.Server;

/// <summary>
/// All that the server keeps of one player, stored as one JSON text. Each feature adds its own part of this class in
/// its own file; an account from before that feature then starts with the defaults written there.
/// </summary>
internal sealed partial class Account
{
    public int Uid { get; set; }

    /// <summary>The client's proof that the account is its own: whoever doesn't know it is refused.</summary>
    public uint Checksum { get; set; }

    /// <summary>Seconds since 1970, as all times here.</summary>
    public long Created { get; set; }

    public string Name { get; set; } = "";
}
