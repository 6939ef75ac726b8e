namespace Lanterns.Ordeal.Career;

/// <summary>What happened on one day.</summary>
internal sealed class Day
{
    public int Won { get; set; }

    public int Lost { get; set; }

    /// <summary>What the player met for the first time: people, islands, feasts.</summary>
    public List<string> News { get; } = [];
}
