using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>Something that the store sells for real money.</summary>
internal sealed record PackRow
{
    /// <summary>Its product id in the platform's store.</summary>
    public string Id { get; init; } = "";

    /// <summary>How many magic stones it contains.</summary>
    public int Count { get; init; }

    /// <summary>What else it contains: tickets, and one kind of item at most.</summary>
    public IReadOnlyList<Reward> Gifts { get; init; } = [];

    /// <summary>The number of days on which the daily present comes twice.</summary>
    public int CircleDays { get; init; }

    public double Price { get; init; }

    [JsonPropertyName("priceEN")]
    public double? PriceInEnglish { get; init; }

    [JsonPropertyName("priceJP")]
    public double? PriceInJapanese { get; init; }

    [JsonPropertyName("priceSC")]
    public double? PriceInSimplifiedChinese { get; init; }

    public bool ResetCounterWeekly { get; init; }

    public bool ResetCounterDoubleWeekly { get; init; }

    /// <summary>The name under which players' purchases are counted.</summary>
    public string Key => Id[(Id.LastIndexOf('.') + 1)..];

    /// <summary>After how many weeks it can be bought again; 0 for never.</summary>
    public int Weeks => ResetCounterWeekly ? 1 : ResetCounterDoubleWeekly ? 2 : 0;

    /// <summary>The price in the currency that goes with this language.</summary>
    public double PriceIn(int language) => language switch
    {
        1 => PriceInJapanese,
        2 => PriceInSimplifiedChinese,
        3 => PriceInEnglish,
        _ => Price,
    } ?? Price;
}
