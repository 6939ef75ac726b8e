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
    /// <summary>How many numbers each part has, and how many parts are reckoned at once.</summary>
    internal const int Numbers = 7, Together = 8;

    private Vector256<float>[]? places;

    /// <summary>
    /// All parts at this frame, eight after eight: first where along x those eight are, then their next number. After the last
    /// frame it stays there.
    /// </summary>
    internal ReadOnlySpan<Vector256<float>> At(int frame)
    {
        places ??= Flatten();
        int all = Numbers * Groups, last = places.Length - all;
        return places.AsSpan(Math.Min(frame * all, last), all);
    }

    private int Groups => (Tracks.Length + Together - 1) / Together;

    private Vector256<float>[] Flatten()
    {
        int frames = Tracks.Max(static track => track.Max(static values => values.Length));
        var all = new Vector256<float>[frames * Numbers * Groups];
        Span<float> numbers = MemoryMarshal.Cast<Vector256<float>, float>(all.AsSpan());
        for (int part = 0; part < Tracks.Length; part++)
        {
            for (int i = 0; i < Numbers; i++)
            {
                float[] values = Tracks[part][i];
                for (int frame = 0; frame < frames; frame++)
                {
                    int row = (((frame * Groups) + (part / Together)) * Numbers) + i;
                    numbers[(row * Together) + (part % Together)] = values[Math.Min(frame, values.Length - 1)];
                }
            }
        }
        return all;
    }
}
