using System.Text.Json;

namespace Lanterns.Server;

/// <summary>
/// What may wait in a quest. Each time somebody enters the quest, its enemies are drawn from the candidates listed here.
/// </summary>
internal sealed record BattlePlan
{
    public int Id { get; init; }

    /// <summary>The value of each coin, soul and spark that enemies lose when they are hit.</summary>
    public QuestPay Drop { get; init; } = new();

    public IReadOnlyList<SectionPlan> Section { get; init; } = [];

    /// <summary>Sections that stand in for those marked as random.</summary>
    public IReadOnlyList<SectionPlan> SectionPool { get; init; } = [];

    public IReadOnlyList<EnemyPlan> EnemyPool { get; init; } = [];

    /// <summary>
    /// Everything else goes to the client as it stands: background, music, time limit, rule switches.
    /// </summary>
    [System.Text.Json.Serialization.JsonExtensionData]
    public Dictionary<string, JsonElement> Rest { get; init; } = [];
}

internal sealed record SectionPlan : Drawn
{
    /// <summary>Not 0: drawn from the quest's pool.</summary>
    public double Random { get; init; }

    /// <summary>The fewest and the most enemies. Without a most, all candidates come, once each.</summary>
    public int Min { get; init; }

    public int Max { get; init; }

    public IReadOnlyList<EnemyPlan> Enemy { get; init; } = [];

    public JsonElement? TerrainState { get; init; }
}

internal sealed record EnemyPlan : Drawn
{
    public int Id { get; init; }

    public int Level { get; init; }

    /// <summary>From 1 to 9; at 0 the client finds a place.</summary>
    public int Pos { get; init; }

    public int MotherCharId { get; init; }

    public DropPlan? DeadDrop { get; init; }

    public DropPlan? OverkillDrop { get; init; }
}

/// <summary>What an enemy may leave behind: one thing at most, by rates in percent.</summary>
internal sealed record DropPlan
{
    public double ItemRate { get; init; }

    public double EggRate { get; init; }

    public int ItemId { get; init; }

    public int ItemCount { get; init; } = 1;

    /// <summary>The character that hatches.</summary>
    public int EggId { get; init; }

    public int EggLevel { get; init; } = 1;
}

/// <summary>One of several that may come.</summary>
internal abstract record Drawn
{
    /// <summary>Weight in percent.</summary>
    public double Rate { get; init; }

    /// <summary>How often it may be drawn; 0 is without end.</summary>
    public int Count { get; init; }
}
