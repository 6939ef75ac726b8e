using System.Text.Json;

namespace Lanterns.Server;

/// <summary>
/// The enemies that can be met in a quest. They are drawn from these candidates each time somebody enters it.
/// </summary>
internal sealed record BattlePlan
{
    public int Id { get; init; }

    /// <summary>The value of each coin, soul and spark that enemies lose when they are hit.</summary>
    public QuestPay Drop { get; init; } = new();

    public IReadOnlyList<SectionPlan> Section { get; init; } = [];

    /// <summary>Sections that replace those that are marked as random.</summary>
    public IReadOnlyList<SectionPlan> SectionPool { get; init; } = [];

    public IReadOnlyList<EnemyPlan> EnemyPool { get; init; } = [];

    /// <summary>
    /// All other members are sent to the client unchanged: background, music, time limit, rule switches.
    /// </summary>
    [System.Text.Json.Serialization.JsonExtensionData]
    public Dictionary<string, JsonElement> Rest { get; init; } = [];
}

internal sealed record SectionPlan : Drawn
{
    /// <summary>Not 0: a section from the quest's pool takes its place.</summary>
    public double Random { get; init; }

    /// <summary>
    /// The smallest and largest number of enemies. If the largest is 0, all candidates come, once each.
    /// </summary>
    public int Min { get; init; }

    public int Max { get; init; }

    public IReadOnlyList<EnemyPlan> Enemy { get; init; } = [];

    public JsonElement? TerrainState { get; init; }
}

internal sealed record EnemyPlan : Drawn
{
    public int Id { get; init; }

    public int Level { get; init; }

    /// <summary>The place from 1 to 9; at 0 the client chooses one.</summary>
    public int Pos { get; init; }

    public int MotherCharId { get; init; }

    public DropPlan? DeadDrop { get; init; }

    public DropPlan? OverkillDrop { get; init; }
}

/// <summary>What an enemy may drop: one thing at most. The rates are percentages.</summary>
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

/// <summary>A candidate that can be drawn.</summary>
internal abstract record Drawn
{
    /// <summary>Weight in percent.</summary>
    public double Rate { get; init; }

    /// <summary>How often it can be drawn; 0 for no limit.</summary>
    public int Count { get; init; }
}
