using System.Text.Json;

namespace Lanterns.Server;

/// <content>What things are worth.</content>
internal sealed partial class Tables
{
    private static readonly string[] StallNames =
        ["Normal", "Time", "VIP", "PVP", "Maze", "Guild", "Other", "Event1", "Event2", "Event3", "Event4", "Event5"];

    /// <summary>The figures in the formulas of prices.</summary>
    private Formula Formula => Whole<Formula>("KZ_FormulaParameter");

    private Exchange Exchange => Whole<Exchange>("KZ_GiftExchangeDefine");

    /// <summary>Clients tell the price before they ask: both reckon in single precision, in this order.</summary>
    public int SellPrice(Character character)
    {
        CharacterRow row = Characters.GetValueOrDefault(character.Id) ?? new();
        SellFormula figures = Formula.Selling;
        return row.FixedPrice > 0
            ? row.FixedPrice
            : (int)(figures.A3 * ((figures.A1 + figures.A2 * (row.Curve + 1)) * row.Rare * character.Level));
    }

    /// <summary>The exchange points that selling a character brings besides.</summary>
    public int ExchangePoints(Character character) => Exchange.RecyclePoint.GetValueOrDefault($"{character.Id}");

    /// <summary>The soul light that makes one exchange point; 0 when it makes none.</summary>
    public int SoulsPerPoint => Exchange.SoulsPerPoint;

    /// <summary>The market's stalls, those whose files are there.</summary>
    public IEnumerable<StallRow> Stalls => StallNames.Select(name => Whole<StallFile>("KZ_GiftExchange" + name).GiftExchange)
        .Where(static stall => stall.Id > 0);

    /// <summary>What the stone store sells.</summary>
    public IReadOnlyList<PackRow> Packs => List<PackRow>("KZ_ShopDefine", "ShopGoods");

    /// <summary>In stones, for one more expedition at a time.</summary>
    public int ExpeditionPrice => ShoreFile.TeamLimitPrice;

    /// <summary>The goods of the older exchange shop.</summary>
    public GoodsRow? Goods(int id) => Exchange.GiftExchange.FirstOrDefault(row => row.Id == id);

    private T Whole<T>(string file)
        where T : new() => (T)loaded.GetOrAdd(file, _ =>
        {
            using JsonDocument? document = Read(file);
            return document == null ? new T() : document.Deserialize<T>(Json.Tables)!;
        });

    private sealed record StallFile
    {
        public StallRow GiftExchange { get; init; } = new();
    }
}
