namespace Lanterns.Platform;

/// <summary>Where one part of a figure is at a moment.</summary>
/// <param name="Part">its number in <see cref="FigureSheet.Parts"/></param>
/// <param name="Picture">its number in <see cref="FigurePart.Pictures"/></param>
/// <param name="X">where its pivot lies</param>
/// <param name="Turn">degrees, clockwise</param>
/// <param name="Lean">degrees that it leans over, while its pivot's height stays</param>
/// <param name="Width">a factor, as <paramref name="Height"/></param>
public readonly record struct PlacedPart(
    int Part, int Picture, float X, float Y, float Turn, float Lean, float Width, float Height, float Alpha);
