namespace Lanterns.Platform;

/// <summary>Where one part of a figure is at a moment.</summary>
/// <param name="Part">its number in <see cref="FigureSheet.Parts"/></param>
/// <param name="Picture">its number in <see cref="FigurePart.Pictures"/></param>
/// <param name="ToFigure">
/// converts a point in its picture, in pixels from the upper left corner, to its place in the figure
/// </param>
public readonly record struct PlacedPart(int Part, int Picture, Matrix3x2 ToFigure, float Alpha);
