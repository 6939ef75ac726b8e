namespace Lanterns.Server;

/// <summary>The figures in the formulas of prices, as far as the server needs them.</summary>
internal sealed record Formula
{
    public SellFormula Selling { get; init; } = new(0, 0, 0);
}

internal sealed record SellFormula(float A1, float A2, float A3);
