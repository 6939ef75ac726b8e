namespace Lanterns.Platform;

/// <summary>A short movement.</summary>
/// <param name="Loops">starts again at its end; the others stay there</param>
/// <param name="Moods">the face of each frame, as a number of <see cref="FigurePart.Pictures"/></param>
/// <param name="Front">
/// parts that come to the front from second <paramref name="FrontFrom"/> to <paramref name="FrontTo"/>
/// </param>
/// <param name="Tracks">
/// for each part the seven numbers of <see cref="PlacedPart"/>, x to alpha, frame by frame; one that never changes stands
/// there once
/// </param>
/// <param name="Triggers">what is heard of it; left out, nothing</param>
public sealed record FigureClip(
    string Name, float Seconds, bool Loops, int[] Moods, int[]? Front, float FrontFrom, float FrontTo, float[][][] Tracks,
    Trigger[]? Triggers = null);
