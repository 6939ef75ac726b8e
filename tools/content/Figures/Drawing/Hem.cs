namespace Lanterns.Content.Figures;

/// <summary>What runs along the lower edge of hanging cloth.</summary>
/// <param name="Trim">the band above the edge</param>
/// <param name="Second">a thin line above the band</param>
/// <param name="Sign">printed above the band, one for each fold</param>
/// <param name="Glow">colour that rises from the edge</param>
public sealed record Hem(Tones Trim, Tones? Second = null, Motif? Sign = null, SKColor? Glow = null)
{
    /// <summary>Half the width of the band. As much cloth is left below it.</summary>
    public float Width { get; init; } = 6;
}
