namespace Lanterns.Server;

/// <summary>The parameters of the price formulas, as far as the server needs them.</summary>
internal sealed record Formula
{
    public SellFormula Selling { get; init; } = new(0, 0, 0);

    public CostFormula CompositeCost { get; init; } = new(0, 0, 0, 0);

    public ExpFormula CompositeExp { get; init; } = new(0, 0, 0, 0);
}

internal sealed record SellFormula(float A1, float A2, float A3);

internal sealed record CostFormula(float B1, float B2, float B3, float B4);

internal sealed record ExpFormula(float C1, float C2, float C3, float C4);
