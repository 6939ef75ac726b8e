using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Lanterns.Platform;

/// <summary>Tells where the parts of a figure are. It makes no garbage: it runs for every fighter in every frame.</summary>
public static class FigureMotion
{
    /// <summary>Fills in what can be seen, from back to front.</summary>
    /// <param name="seconds">since the clip's start; may run on beyond its end</param>
    /// <param name="placed">has room for all parts</param>
    /// <returns>how many were filled in</returns>
    public static int Place(this FigureSheet figure, FigureClip clip, float seconds, Span<PlacedPart> placed)
    {
        float time = clip.Loops ? seconds - MathF.Floor(seconds / clip.Seconds) * clip.Seconds : seconds;
        time = Math.Clamp(time, 0, clip.Seconds);
        float frame = time * figure.FrameRate;
        int mood = clip.Moods[Math.Min((int)frame, clip.Moods.Length - 1)];
        int[] front = clip.Front != null && time >= clip.FrontFrom && time < clip.FrontTo ? clip.Front : [];
        int count = 0;
        for (int i = 0; i < figure.Parts.Length; i++)
        {
            if (!front.AsSpan().Contains(i))
            {
                Add(figure, clip, i, mood, frame, placed, ref count);
            }
        }
        foreach (int i in front)
        {
            Add(figure, clip, i, mood, frame, placed, ref count);
        }
        return count;
    }

    /// <summary>Takes a point of a part's picture, in pixels from its upper left corner, to its place in the figure.</summary>
    public static Matrix3x2 ToFigure(this FigureSheet figure, in PlacedPart placed)
    {
        // From the pivot out: stretched, leant over, turned, put in its place. Written out, for it runs hundreds of times a frame.
        FigurePart part = figure.Parts[placed.Part];
        const float radian = MathF.PI / 180;
        (float sin, float cos) = placed.Turn == 0 ? (0, 1) : MathF.SinCos(placed.Turn * radian);
        float lean = placed.Lean == 0 ? 0 : MathF.Tan(placed.Lean * radian);
        float wide = placed.Width / figure.Scale, high = placed.Height / figure.Scale;
        Vector2 x = new Vector2(cos, sin) * wide, y = new Vector2(lean * cos - sin, lean * sin + cos) * high;
        Vector2 start = new Vector2(placed.X, placed.Y) - x * part.PivotX - y * part.PivotY;
        return new(x.X, x.Y, y.X, y.Y, start.X, start.Y);
    }

    private static void Add(
        FigureSheet figure, FigureClip clip, int part, int mood, float frame, Span<PlacedPart> placed, ref int count)
    {
        (Vector256<float> now, int changing) = clip.Rests[part];
        if (changing != 0)
        {
            Change(ref now, changing, clip.Tracks[part], frame);
        }
        if (now[6] > 0)
        {
            int picture = mood < figure.Parts[part].Pictures.Length ? mood : 0;
            placed[count++] = new(part, picture, now[0], now[1], now[2], now[3], now[4], now[5], now[6]);
        }
    }

    private static void Change(ref Vector256<float> now, int changing, float[][] track, float frame)
    {
        Span<float> numbers = MemoryMarshal.CreateSpan(ref Unsafe.As<Vector256<float>, float>(ref now), Vector256<float>.Count);
        int whole = (int)frame;
        for (; changing != 0; changing &= changing - 1)
        {
            int i = BitOperations.TrailingZeroCount(changing);
            float[] values = track[i];
            int last = values.Length - 1, from = Math.Min(whole, last);
            numbers[i] = from == last ? values[from] : float.Lerp(values[from], values[from + 1], frame - whole);
        }
    }
}
