/*
 * Turns knots, text or simple measures into closed Skia paths and combines or moves them. Text
 * goes through Knot.Parse to the knot version of Closed, where Side adds one segment per knot and
 * the last leads back to the first. Side picks a bowed, straight or smooth segment, and Tangent
 * gives the smooth ones their direction. Joining, cutting and mapping return new paths, so cached
 * ones can be used as input.
 */
using System.Collections.Concurrent;

namespace Lanterns.Content.Figures;

/// <summary>
/// Closed outlines. They are written as text, see <see cref="Knot"/>, and cached, since the same shapes are drawn again and
/// again. Temporary paths are small and left to the garbage collector.
/// </summary>
public static class Shape
{
    private const float Handle = .37f;
    /// <summary>
    /// Callers with the same text share one path object, so they must not change or dispose it. The
    /// key is the exact text: a different space makes another entry.
    /// </summary>
    private static readonly ConcurrentDictionary<string, SKPath> Known = new();

    public static SKPath Closed(string points) => Known.GetOrAdd(points, text =>
    {
        SKPath path = Closed(Knot.Parse(text));
        // Ask now: a path caches whether it is convex, and is drawn slightly differently afterwards.
        _ = path.IsConvex;
        return path;
    });

    /// <summary>
    /// Needs at least one knot, as the first is read before the loop.
    /// </summary>
    public static SKPath Closed(IReadOnlyList<Knot> knots)
    {
        using var pen = new SKPathBuilder();
        pen.MoveTo(knots[0].At);
        for (int i = 0; i < knots.Count; i++)
        {
            Side(pen, knots, i);
        }
        pen.Close();
        return pen.Detach();
    }

    public static SKPath Polygon(IEnumerable<Vector2> corners)
    {
        using var pen = new SKPathBuilder();
        pen.AddPoly([.. corners.Select(corner => (SKPoint)corner)], true);
        return pen.Detach();
    }

    public static SKPath Oval(float x, float y, float radiusX, float radiusY)
    {
        using var pen = new SKPathBuilder();
        pen.AddOval(new(x - radiusX, y - radiusY, x + radiusX, y + radiusY));
        return pen.Detach();
    }

    /// <summary>
    /// The width is taken inwards: radius 20 and width 5 leave a hole of radius 15.
    /// </summary>
    public static SKPath Ring(float x, float y, float radius, float width) =>
        Oval(x, y, radius, radius).Without(Oval(x, y, radius - width, radius - width));

    public static SKPath Box(float left, float top, float right, float bottom, float radius)
    {
        using var pen = new SKPathBuilder();
        pen.AddRoundRect(new SKRect(left, top, right, bottom), radius, radius);
        return pen.Detach();
    }

    public static SKPath And(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Union);

    public static SKPath Without(this SKPath path, SKPath other) => path.Op(other, SKPathOp.Difference);

    public static SKPath At(this SKPath path, float x, float y, float turn = 0, float scale = 1) =>
        path.Mapped(Placing(x, y, turn, scale, scale));

    public static SKPath Mapped(this SKPath path, SKMatrix matrix)
    {
        using var pen = new SKPathBuilder();
        pen.AddPath(path, in matrix);
        return pen.Detach();
    }

    /// <summary>Scales first, then turns, then moves.</summary>
    public static SKMatrix Placing(float x, float y, float turn, float scaleX, float scaleY) =>
        SKMatrix.CreateTranslation(x, y)
            .PreConcat(SKMatrix.CreateRotationDegrees(turn))
            .PreConcat(SKMatrix.CreateScale(scaleX, scaleY));

    private static void Side(SKPathBuilder pen, IReadOnlyList<Knot> knots, int index)
    {
        Knot from = knots[index], to = knots[(index + 1) % knots.Count];
        Vector2 way = to.At - from.At;
        // Tested first, so a bow wins over a straight side and over the tangent at the next knot.
        if (from.Bow != 0)
        {
            // A cubic reaches three quarters of its handles' offset at the middle, hence 4 / 3.
            // With length 100 and bow .2 the handles stand 26.7 out and the curve peaks at 20.
            Vector2 outwards = new Vector2(way.Y, -way.X) * (from.Bow * 4 / 3);
            pen.CubicTo(from.At + way * .28f + outwards, from.At + way * .72f + outwards, to.At);
        }
        else if (from.Corner && to.Corner)
        {
            pen.LineTo(to.At);
        }
        else
        {
            // Both sides of a smooth knot use the same tangent, so they meet without a kink. A
            // corner has none; its handle points halfway to the other end's handle instead.
            float reach = way.Length() * Handle;
            Vector2 leaving = from.At + Tangent(knots, index) * reach;
            Vector2 arriving = to.At - Tangent(knots, (index + 1) % knots.Count) * reach;
            pen.CubicTo(
                from.Corner ? Vector2.Lerp(from.At, arriving, .5f) : leaving,
                to.Corner ? Vector2.Lerp(to.At, leaving, .5f) : arriving,
                to.At);
        }
    }

    /// <summary>The direction through a smooth point; the nearer neighbour counts for more.</summary>
    private static Vector2 Tangent(IReadOnlyList<Knot> knots, int index)
    {
        Vector2 before = knots[(index + knots.Count - 1) % knots.Count].At;
        Vector2 here = knots[index].At, after = knots[(index + 1) % knots.Count].At;
        // The addend keeps the ratios finite when neighbouring knots coincide.
        float back = Vector2.Distance(before, here) + .001f, ahead = Vector2.Distance(here, after) + .001f;
        // With neighbours 10 behind and 30 ahead, the steps are weighted 3 and 1/3, giving lengths
        // 30 and 10: the nearer one dominates.
        Vector2 sum = (here - before) * (ahead / back) + (after - here) * (back / ahead);
        // Normalizing a zero vector would give NaN and spoil the path; a zero tangent just leaves
        // the handle on its knot.
        return sum == Vector2.Zero ? sum : Vector2.Normalize(sum);
    }
}
