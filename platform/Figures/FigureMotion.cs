using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Lanterns.Platform;

/// <summary>
/// Computes where the parts of a figure are. It runs for every fighter in every frame: so it allocates nothing, and
/// computes eight parts at once.
/// </summary>
public static class FigureMotion
{
    /// <summary>Fills in the visible parts, from back to front.</summary>
    /// <param name="seconds">since the clip's start; may run on beyond its end</param>
    /// <param name="placed">has room for all parts</param>
    /// <returns>how many were filled in</returns>
    public static int Place(this FigureSheet figure, FigureClip clip, float seconds, Span<PlacedPart> placed)
    {
        float time = clip.Loops ? seconds - MathF.Floor(seconds / clip.Seconds) * clip.Seconds : seconds;
        time = Math.Clamp(time, 0, clip.Seconds);
        float frame = time * figure.FrameRate;
        int mood = clip.Moods[Math.Min((int)frame, clip.Moods.Length - 1)], whole = (int)frame, count = 0;
        ReadOnlySpan<Vector256<float>> from = clip.At(whole), to = clip.At(whole + 1);
        Span<Vector256<float>> edges = stackalloc Vector256<float>[FigureClip.Numbers];
        ReadOnlySpan<float> numbers = MemoryMarshal.Cast<Vector256<float>, float>(edges);
        for (int first = 0; first < figure.Parts.Length; first += FigureClip.Together)
        {
            Lay(from, to, frame - whole, figure.Scale, edges);
            for (int i = 0, last = Math.Min(FigureClip.Together, figure.Parts.Length - first); i < last; i++)
            {
                ReadOnlySpan<float> own = numbers[i..];
                float alpha = own[6 * FigureClip.Together];
                if (alpha > 0)
                {
                    FigurePart part = figure.Parts[first + i];
                    Vector2 pivot = new(own[0], own[FigureClip.Together]);
                    Vector2 x = new(own[2 * FigureClip.Together], own[3 * FigureClip.Together]);
                    Vector2 y = new(own[4 * FigureClip.Together], own[5 * FigureClip.Together]);
                    Vector2 start = pivot - x * part.PivotX - y * part.PivotY;
                    placed[count++] = new(
                        first + i, mood < part.Pictures.Length ? mood : 0, new(x.X, x.Y, y.X, y.Y, start.X, start.Y), alpha);
                }
            }
            from = from[FigureClip.Numbers..];
            to = to[FigureClip.Numbers..];
        }
        if (clip.Front != null && time >= clip.FrontFrom && time < clip.FrontTo)
        {
            BringToFront(clip.Front, placed[..count]);
        }
        return count;
    }

    /// <summary>Places eight parts between two frames.</summary>
    /// <param name="edges">
    /// gets for each part: its pivot's place, the steps in the figure for one pixel to the right and for one pixel
    /// down, and its alpha
    /// </param>
    private static void Lay(
        ReadOnlySpan<Vector256<float>> from, ReadOnlySpan<Vector256<float>> to, float share, float scale, Span<Vector256<float>> edges)
    {
        const float radian = MathF.PI / 180;
        for (int i = 0; i < FigureClip.Numbers; i++)
        {
            // A number that doesn't change is copied, as interpolating would change its last digit.
            edges[i] = Vector256.ConditionalSelect(
                Vector256.Equals(from[i], to[i]), from[i], Vector256.Lerp(from[i], to[i], Vector256.Create(share)));
        }
        (Vector256<float> sin, Vector256<float> cos) = Vector256.SinCos(edges[2] * radian);
        Vector256<float> lean = edges[3], wide = edges[4] / scale, high = edges[5] / scale;
        if (lean != Vector256<float>.Zero)
        {
            (Vector256<float> across, Vector256<float> up) = Vector256.SinCos(lean * radian);
            lean = across / up;
        }
        // The parts are first stretched, then slanted, then turned.
        (edges[2], edges[3]) = (cos * wide, sin * wide);
        (edges[4], edges[5]) = ((lean * cos - sin) * high, (lean * sin + cos) * high);
    }

    private static void BringToFront(int[] parts, Span<PlacedPart> placed)
    {
        foreach (int part in parts)
        {
            for (int i = 0; i < placed.Length; i++)
            {
                if (placed[i].Part == part)
                {
                    PlacedPart found = placed[i];
                    placed[(i + 1)..].CopyTo(placed[i..]);
                    placed[^1] = found;
                    break;
                }
            }
        }
    }
}
