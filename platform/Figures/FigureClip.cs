using System.Runtime.Intrinsics;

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
    Trigger[]? Triggers = null)
{
    /// <summary>For each part its seven numbers at the start, and a bit for each one that changes: most never do.</summary>
    internal (Vector256<float> Start, int Changing)[] Rests { get; } = [.. Tracks.Select(RestOf)];

    private static (Vector256<float> Start, int Changing) RestOf(float[][] track)
    {
        (Vector256<float> start, int changing) = (default, 0);
        for (int i = 0; i < track.Length; i++)
        {
            start = start.WithElement(i, track[i][0]);
            changing |= track[i].Length > 1 ? 1 << i : 0;
        }
        return (start, changing);
    }
}
