using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>Access to closed quests, as the quest shop sells it.</summary>
internal sealed record PassRow
{
    public int Id { get; init; }

    public int Name { get; init; }

    public int Icon { get; init; }

    /// <summary>The quests that it opens.</summary>
    public IReadOnlyList<int> Quests { get; init; } = [];

    /// <summary>The price in magic stones; 0 if it can't be paid with them.</summary>
    public int StonePrice { get; init; }

    /// <summary>The price in tickets; 0 if it can't be paid with them.</summary>
    public int TicketPrice { get; init; }

    /// <summary>For how many hours the quests are open; 0 for a single visit.</summary>
    public int Hours { get; init; }

    /// <summary>How often a player can buy it in a week.</summary>
    public int CountMax { get; init; }

    public int Group { get; init; }

    public Text GroupName { get; init; } = Text.None;

    [JsonPropertyName("des")]
    public Text Description { get; init; } = Text.None;
}
