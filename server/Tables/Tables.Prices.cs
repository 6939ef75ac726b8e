using System.Text.Json;

namespace Lanterns.Server;

/// <content>Prices, shops and packs.</content>
internal sealed partial class Tables
{
    private static readonly string[] StallNames =
        ["Normal", "Time", "VIP", "PVP", "Maze", "Guild", "Other", "Event1", "Event2", "Event3", "Event4", "Event5"];

    /// <summary>The parameters of the price formulas.</summary>
    private Formula Formula => Whole<Formula>("KZ_FormulaParameter");

    private Exchange Exchange => Whole<Exchange>("KZ_GiftExchangeDefine");

    /// <summary>
    /// The price of a character. Clients show it in advance, so both must compute it in the same order, in single
    /// precision.
    /// </summary>
    public int SellPrice(Character character)
    {
        CharacterRow row = Characters.GetValueOrDefault(character.Id) ?? new();
        SellFormula figures = Formula.Selling;
        return row.FixedPrice > 0
            ? row.FixedPrice
            : (int)(figures.A3 * ((figures.A1 + figures.A2 * (row.Curve + 1)) * row.Rare * character.Level));
    }

    /// <summary>The exchange points for selling a character.</summary>
    public int ExchangePoints(Character character) => Exchange.RecyclePoint.GetValueOrDefault($"{character.Id}");

    /// <summary>How much soul light is worth one exchange point; 0 if it can't be exchanged.</summary>
    public int SoulsPerPoint => Exchange.SoulsPerPoint;

    /// <summary>The market's stalls that have a file.</summary>
    public IEnumerable<StallRow> Stalls => StallNames.Select(name => Whole<StallFile>("KZ_GiftExchange" + name).GiftExchange)
        .Where(static stall => stall.Id > 0);

    /// <summary>Everything that is sold for real money.</summary>
    public IReadOnlyList<PackRow> Packs => List<PackRow>("KZ_ShopDefine", "ShopGoods");

    /// <summary>The price in magic stones for one more expedition at a time.</summary>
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
