using System.Runtime.InteropServices;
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
    private Vector256<float>[]? places;

    /// <summary>The seven numbers of all parts at this frame, side by side. After the last frame it stays there.</summary>
    internal ReadOnlySpan<Vector256<float>> At(int frame)
    {
        places ??= Flatten();
        int parts = Tracks.Length, last = places.Length - parts;
        return places.AsSpan(Math.Min(frame * parts, last), parts);
    }

    private Vector256<float>[] Flatten()
    {
        int frames = Tracks.Max(static track => track.Max(static values => values.Length));
        var all = new Vector256<float>[frames * Tracks.Length];
        Span<float> numbers = MemoryMarshal.Cast<Vector256<float>, float>(all.AsSpan());
        for (int part = 0; part < Tracks.Length; part++)
        {
            for (int i = 0; i < Tracks[part].Length; i++)
            {
                float[] values = Tracks[part][i];
                for (int frame = 0; frame < frames; frame++)
                {
                    numbers[((frame * Tracks.Length) + part) * Vector256<float>.Count + i] = values[Math.Min(frame, values.Length - 1)];
                }
            }
        }
        return all;
    }
}
