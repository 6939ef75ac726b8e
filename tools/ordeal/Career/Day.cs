namespace Lanterns.Ordeal.Career;

/// <summary>What happened on one day.</summary>
internal sealed class Day
{
    public int Won { get; set; }

    public int Lost { get; set; }

    public int Fights => Won + Lost;

    /// <summary>What the player has never met before: people, islands, feasts.</summary>
    public List<string> News { get; } = [];

    /// <summary>What the server didn't allow. A player who follows the signs should never read such a thing.</summary>
    public List<string> Refusals { get; } = [];
}
