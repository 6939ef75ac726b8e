namespace Lanterns.Server;

/// <summary>A stall of the market. It has one currency: the first of these that is set.</summary>
internal sealed record StallRow
{
    public int Id { get; init; }

    public int Money { get; init; }

    public int MagicStone { get; init; }

    public int FriendPoint { get; init; }

    public int ExchangePoint { get; init; }

    /// <summary>The id of a special ticket.</summary>
    public int ExTicketID { get; init; }

    public string? StartTime { get; init; }

    public string? EndTime { get; init; }

    /// <summary>After how many hours its goods change; 0 for never.</summary>
    public int ResetTime { get; init; }

    /// <summary>Not 0: the player can pay to change them earlier.</summary>
    public int CanReset { get; init; }

    /// <summary>
    /// The price of that for the first time, the second and so on. The last one is for all further times.
    /// </summary>
    public IReadOnlyList<int> ResetPrice { get; init; } = [];

    /// <summary>How many of the random goods are there at a time.</summary>
    public int Random { get; init; }

    public IReadOnlyDictionary<string, StallGoods> GiftList { get; init; } = new Dictionary<string, StallGoods>();

    /// <summary>The price in the stall's currency; 0 if it isn't sold for that.</summary>
    public int PriceOf(StallGoods goods) =>
        Money > 0 ? goods.Money
        : MagicStone > 0 ? goods.MagicStone
        : FriendPoint > 0 ? goods.FriendPoint
        : ExchangePoint > 0 ? goods.ExchangePoint
        : goods.ExTicketCount;

    public bool IsOpenAt(DateTimeOffset now) =>
        TableTime.IsBetween(StartTime, EndTime, now.UtcDateTime);
}

internal sealed record StallGoods
{
    public int Id { get; init; }

    public int Money { get; init; }

    public int MagicStone { get; init; }

    public int FriendPoint { get; init; }

    public int ExchangePoint { get; init; }

    public int ExTicketCount { get; init; }

    /// <summary>How often a player can buy it before the goods change; 0 for no limit.</summary>
    public int MaxCount { get; init; }

    /// <summary>1: paying for new goods doesn't renew its limit.</summary>
    public int Rare { get; init; }

    /// <summary>1: it isn't always there.</summary>
    public int Random { get; init; }

    public Reward Gift { get; init; } = new();
}
