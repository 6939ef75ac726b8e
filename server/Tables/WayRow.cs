using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>A way to quests that aren't on now, as the quest shop sells it.</summary>
internal sealed record WayRow
{
    public int Id { get; init; }

    public int Name { get; init; }

    public int Icon { get; init; }

    /// <summary>The quests it leads to.</summary>
    public IReadOnlyList<int> Quests { get; init; } = [];

    /// <summary>0: stones can't pay, or tickets can't.</summary>
    public int StonePrice { get; init; }

    public int TicketPrice { get; init; }

    /// <summary>It is open for this long; 0: for one voyage.</summary>
    public int Hours { get; init; }

    /// <summary>How often a player can buy it in a week.</summary>
    public int CountMax { get; init; }

    public int Group { get; init; }

    public Text GroupName { get; init; } = Text.None;

    [JsonPropertyName("des")]
    public Text Description { get; init; } = Text.None;
}
