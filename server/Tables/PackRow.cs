using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>What the stone store sells for money.</summary>
internal sealed record PackRow
{
    /// <summary>The name by which the platform's store knows it.</summary>
    public string Id { get; init; } = "";

    /// <summary>Magic stones.</summary>
    public int Count { get; init; }

    /// <summary>What comes with them: tickets, and one kind of item at most.</summary>
    public IReadOnlyList<Reward> Gifts { get; init; } = [];

    /// <summary>Days on which the day's present comes twice.</summary>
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

    /// <summary>By this name players' purchases are counted.</summary>
    public string Key => Id[(Id.LastIndexOf('.') + 1)..];

    /// <summary>After this many weeks it can be bought again; 0: never.</summary>
    public int Weeks => ResetCounterWeekly ? 1 : ResetCounterDoubleWeekly ? 2 : 0;

    /// <summary>In the money of those who speak this language.</summary>
    public double PriceIn(int language) => language switch
    {
        1 => PriceInJapanese,
        2 => PriceInSimplifiedChinese,
        3 => PriceInEnglish,
        _ => Price,
    } ?? Price;
}
