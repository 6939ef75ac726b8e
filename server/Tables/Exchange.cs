namespace Lanterns.Server;

/// <summary>The older exchange shop.</summary>
internal sealed record Exchange
{
    /// <summary>The exchange points that characters are worth, by their ids.</summary>
    public IReadOnlyDictionary<string, int> RecyclePoint { get; init; } = new Dictionary<string, int>();

    /// <summary>How much soul light is worth one exchange point; 0 if it can't be exchanged.</summary>
    public int SoulsPerPoint { get; init; }

    public IReadOnlyList<GoodsRow> GiftExchange { get; init; } = [];
}

internal sealed record GoodsRow
{
    public int Id { get; init; }

    /// <summary>Its price: the one that is above 0.</summary>
    public int Money { get; init; }

    public int ExchangePoint { get; init; }

    public int MagicStone { get; init; }

    public string? StartTime { get; init; }

    public string? EndTime { get; init; }

    /// <summary>The achievement that must be completed before; 0 for none.</summary>
    public int Achievement { get; init; }

    public Reward Gift { get; init; } = new();

    /// <summary>Without times it is always sold.</summary>
    public bool IsSoldAt(DateTimeOffset now) =>
        TableTime.IsBetween(StartTime, EndTime, now.UtcDateTime);
}
