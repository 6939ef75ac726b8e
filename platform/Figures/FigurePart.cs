namespace Lanterns.Platform;

/// <param name="PivotX">the point that the part turns around, in pixels from its picture's upper left corner</param>
/// <param name="Pictures">one for each mood; parts other than the face have only one for all moods</param>
public sealed record FigurePart(string Name, float PivotX, float PivotY, FigurePicture[] Pictures);

/// <summary>A piece of the figure's picture, in pixels.</summary>
public readonly record struct FigurePicture(int X, int Y, int W, int H);
