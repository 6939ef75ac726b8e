namespace Lanterns.Server;

/// <summary>What a won quest gave.</summary>
internal sealed record Spoils
{
    public int Money { get; init; }

    public int Soul { get; init; }

    /// <summary>The exchange points that the player's soul light has become.</summary>
    public int Points { get; set; }

    public int Exp { get; init; }

    public int Item { get; init; }

    public int ItemCount { get; init; }

    /// <summary>A boss that was met on the way back; 0: none.</summary>
    public int Met { get; init; }

    /// <summary>Event points: for the quest, and for what was struck harder than needed.</summary>
    public int EventPoints { get; init; }

    public int OverkillPoints { get; init; }

    public QuestPay? First { get; init; }

    /// <summary>The UIDs of new characters.</summary>
    public List<int> Chars { get; init; } = [];
}
