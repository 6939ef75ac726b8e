namespace Lanterns.Server;

/// <summary>A stall of the market, a file each. It takes one currency, the first that is set.</summary>
internal sealed record StallRow
{
    public int Id { get; init; }

    public int Money { get; init; }

    public int MagicStone { get; init; }

    public int FriendPoint { get; init; }

    public int ExchangePoint { get; init; }

    /// <summary>A kind of special tickets.</summary>
    public int ExTicketID { get; init; }

    public string? StartTime { get; init; }

    public string? EndTime { get; init; }

    /// <summary>After this many hours it has other goods; 0: never.</summary>
    public int ResetTime { get; init; }

    /// <summary>The player may ask for other goods before that.</summary>
    public int CanReset { get; init; }

    /// <summary>What that costs the first time, the second and so on; the last price stays.</summary>
    public IReadOnlyList<int> ResetPrice { get; init; } = [];

    /// <summary>This many of the goods that come at random are there at a time.</summary>
    public int Random { get; init; }

    public IReadOnlyDictionary<string, StallGoods> GiftList { get; init; } = new Dictionary<string, StallGoods>();

    /// <summary>In the stall's currency; 0 for what can't be had for it.</summary>
    public int PriceOf(StallGoods goods) =>
        Money > 0 ? goods.Money
        : MagicStone > 0 ? goods.MagicStone
        : FriendPoint > 0 ? goods.FriendPoint
        : ExchangePoint > 0 ? goods.ExchangePoint
        : goods.ExTicketCount;

    public bool IsOpenAt(DateTimeOffset now) =>
        (string.IsNullOrEmpty(StartTime) || TableTime.Read(StartTime) <= now.UtcDateTime)
        && (string.IsNullOrEmpty(EndTime) || now.UtcDateTime <= TableTime.Read(EndTime));
}

internal sealed record StallGoods
{
    public int Id { get; init; }

    public int Money { get; init; }

    public int MagicStone { get; init; }

    public int FriendPoint { get; init; }

    public int ExchangePoint { get; init; }

    public int ExTicketCount { get; init; }

    /// <summary>How often a player may have it until the stall has other goods; 0: without end.</summary>
    public int MaxCount { get; init; }

    /// <summary>1: whoever pays for other goods doesn't get this again.</summary>
    public int Rare { get; init; }

    /// <summary>1: it comes at random.</summary>
    public int Random { get; init; }

    public Reward Gift { get; init; } = new();
}
