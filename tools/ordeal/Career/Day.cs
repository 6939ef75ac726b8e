namespace Lanterns.Ordeal.Career;

/// <summary>What happened on one day.</summary>
internal sealed class Day
{
    public int Won { get; set; }

    public int Lost { get; set; }

    public int Fights => Won + Lost;

    /// <summary>What was new to the player: characters, islands, events.</summary>
    public List<string> News { get; } = [];

    /// <summary>
    /// Requests that the server refused. This should never happen to a player who only does what the game suggests.
    /// </summary>
    public List<string> Refusals { get; } = [];
}
