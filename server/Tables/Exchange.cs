namespace Lanterns.Server;

/// <summary>The older exchange shop.</summary>
internal sealed record Exchange
{
    /// <summary>What characters are worth there, by their ids.</summary>
    public IReadOnlyDictionary<string, int> RecyclePoint { get; init; } = new Dictionary<string, int>();

    /// <summary>So much soul light from fights weighs as much as one exchange point; 0: it can't be weighed.</summary>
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

    /// <summary>What must have been achieved before; 0: nothing.</summary>
    public int Achievement { get; init; }

    public Reward Gift { get; init; } = new();

    /// <summary>Without a time, it always is.</summary>
    public bool IsSoldAt(DateTimeOffset now) =>
        (string.IsNullOrEmpty(StartTime) || TableTime.Read(StartTime) <= now.UtcDateTime)
        && (string.IsNullOrEmpty(EndTime) || now.UtcDateTime <= TableTime.Read(EndTime));
}
