namespace Lanterns.Logic;

/// <summary>What the server is told about a battle.</summary>
public sealed record QuestReport(int QuestID, long Timestamp)
{
    public int Success { get; init; } = 1;

    /// <summary>How often the party was called back.</summary>
    public int TotalContinue { get; init; }

    public int AssistPlayerUID { get; init; }

    public int MoneyDrop { get; init; }

    public int SoulDrop { get; init; }

    /// <summary>How many were used of each item that was carried.</summary>
    public IReadOnlyList<int> ItemUsed { get; init; } = [];

    /// <summary>Which of the drops that the quest announced were won.</summary>
    public IReadOnlyList<int> OverkillDrops { get; init; } = [];

    public IReadOnlyList<int> DeadDrops { get; init; } = [];

    public int OwnerUID { get; init; }

    public int RaidUID { get; init; }

    public int Mode { get; init; }

    /// <summary>In seconds.</summary>
    public float BattleTime { get; init; }

    public bool Timeout { get; init; }
}
