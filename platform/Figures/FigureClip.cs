using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Lanterns.Platform;

/// <summary>A short movement.</summary>
/// <param name="Loops">whether it starts again at its end, or stops there</param>
/// <param name="Moods">the face in each frame, as an index of <see cref="FigurePart.Pictures"/></param>
/// <param name="Front">
/// parts that come to the front from second <paramref name="FrontFrom"/> to <paramref name="FrontTo"/>
/// </param>
/// <param name="Tracks">
/// for each part seven numbers, frame by frame: x, y, turn, lean, width, height, alpha; a number that never changes is
/// written once
/// </param>
/// <param name="Triggers">moments at which something else happens, such as a sound</param>
public sealed record FigureClip(
    string Name, float Seconds, bool Loops, int[] Moods, int[]? Front, float FrontFrom, float FrontTo, float[][][] Tracks,
    Trigger[]? Triggers = null)
{
    /// <summary>How many numbers each part has, and how many parts are computed at once.</summary>
    internal const int Numbers = 7, Together = 8;

    private Vector256<float>[]? places;

    /// <summary>
    /// All parts at this frame, in groups of eight: first the x of these eight, then their next number, and so on.
    /// After the last frame, that one again.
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
