namespace Lanterns.Server;

/// <summary>The fight against a boss of a hunt.</summary>
internal sealed record RaidRow : QuestRow
{
    /// <summary>The hunt in which it can be met.</summary>
    public int Hunt { get; init; }

    public int Hp { get; init; }

    /// <summary>The life that each level adds.</summary>
    public int HpGrowth { get; init; }

    /// <summary>How long it can be fought, in minutes.</summary>
    public int Stays { get; init; }
}
