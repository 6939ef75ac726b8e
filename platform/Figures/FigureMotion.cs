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
        int whole = (int)frame, count = 0;
        float share = frame - whole;
        ReadOnlySpan<Vector256<float>> from = clip.At(whole), to = clip.At(whole + 1);
        for (int i = 0; i < figure.Parts.Length; i++)
        {
            if (!front.AsSpan().Contains(i))
            {
                Add(figure, i, mood, from[i], to[i], share, placed, ref count);
            }
        }
        foreach (int i in front)
        {
            Add(figure, i, mood, from[i], to[i], share, placed, ref count);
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
        FigureSheet figure, int part, int mood, in Vector256<float> from, in Vector256<float> to, float share,
        Span<PlacedPart> placed, ref int count)
    {
        // What rests keeps its number to the last digit.
        Vector256<float> now = Vector256.ConditionalSelect(
            Vector256.Equals(from, to), from, Vector256.Lerp(from, to, Vector256.Create(share)));
        if (now[6] > 0)
        {
            int picture = mood < figure.Parts[part].Pictures.Length ? mood : 0;
            placed[count++] = new(part, picture, now[0], now[1], now[2], now[3], now[4], now[5], now[6]);
        }
    }
}
