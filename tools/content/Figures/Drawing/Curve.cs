/*
 * Turns a few knots into a smooth line, resamples it at equal distances, and lets callers read
 * places and directions from it, cut a piece out or widen it into a closed outline. The
 * constructor runs Smooth and then Even; the other members only read the resulting points, so a
 * curve cached by Through can be shared. At least two knots are needed, and knots two apart
 * mustn't coincide, because the direction between them would be undefined.
 */
using System.Collections.Concurrent;

namespace Lanterns.Content.Figures;

/// <summary>
/// A smooth open line with evenly spaced points: the spine of limbs, locks, straps and tails. Places on it run from 0 to 1.
/// </summary>
public sealed class Curve
{
    private const int FewestSteps = 28;
    private const int StepsForKnot = 6;
    private const int StepsBetweenKnots = 14;
    private const int CutKnots = 8;
    private static readonly ConcurrentDictionary<string, Curve> Known = new();
    private readonly Vector2[] points;

    /// <summary>
    /// Up to four knots give 28 steps and so 29 points; five knots give 30 steps.
    /// </summary>
    public Curve(params IReadOnlyList<Vector2> through) =>
        points = Even(Smooth(through), Math.Max(FewestSteps, through.Count * StepsForKnot));

    /// <summary>
    /// The text itself is the key, so later calls with the same text get the same object without
    /// parsing and smoothing again.
    /// </summary>
    public static Curve Through(string points) =>
        Known.GetOrAdd(points, text => new(Knot.Parse(text).Select(knot => knot.At).ToArray()));

    public Vector2 Start => points[0];

    public Vector2 End => points[^1];

    public float Length => Enumerable.Range(1, points.Length - 1).Sum(i => Vector2.Distance(points[i - 1], points[i]));

    public Vector2 At(float place)
    {
        float x = Math.Clamp(place, 0, 1) * (points.Length - 1);
        // Stops one short of the last point, so that place 1 still has a pair to blend: the last
        // two points with a share of 1.
        int i = Math.Min((int)x, points.Length - 2);
        return Vector2.Lerp(points[i], points[i + 1], x - i);
    }

    public Vector2 Along(float place)
    {
        // Takes the point nearest to the place and the way from its neighbour before to its
        // neighbour after; at the ends the point itself stands in for the missing one. Coinciding
        // neighbours give zero, where normalizing would give NaN.
        int i = (int)MathF.Round(Math.Clamp(place, 0, 1) * (points.Length - 1));
        Vector2 way = points[Math.Min(i + 1, points.Length - 1)] - points[Math.Max(i - 1, 0)];
        return way == Vector2.Zero ? way : Vector2.Normalize(way);
    }

    /// <summary>Sideways, to the left of someone walking along the line.</summary>
    public Vector2 Across(float place)
    {
        Vector2 along = Along(place);
        return new(along.Y, -along.X);
    }

    /// <summary>
    /// Places read off this line become the knots of a new one, so the piece follows it closely but
    /// not exactly. With from above to, it runs backwards.
    /// </summary>
    public Curve Cut(float from, float to) =>
        new([.. Enumerable.Range(0, CutKnots).Select(i => At(float.Lerp(from, to, i / (CutKnots - 1f))))]);

    /// <summary>A band along the line. The half widths are spread evenly from start to end.</summary>
    public SKPath Band(float[] widths, bool roundStart = true, bool roundEnd = true)
    {
        Vector2[] left = new Vector2[points.Length], right = new Vector2[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            float place = i / (float)(points.Length - 1);
            Vector2 side = Across(place) * Widths.At(widths, place);
            left[i] = points[i] + side;
            right[i] = points[i] - side;
        }
        // The outline goes along the left side, around the end, back along the right side and
        // around the start. Each cap begins where the side before it stopped, so this order
        // matters.
        using var pen = new SKPathBuilder();
        pen.MoveTo(left[0]);
        foreach (Vector2 point in left)
        {
            pen.LineTo(point);
        }
        Cap(pen, left[^1], right[^1], Along(1) * (roundEnd ? widths[^1] : 0));
        foreach (Vector2 point in right.Reverse())
        {
            pen.LineTo(point);
        }
        Cap(pen, right[0], left[0], Along(0) * (roundStart ? -widths[0] : 0));
        pen.Close();
        return pen.Detach();
    }

    private static void Cap(SKPathBuilder pen, Vector2 from, Vector2 to, Vector2 outwards)
    {
        // The middle of a cubic takes 3/4 of its handles, so handles of 4/3 make the cap bulge by
        // just the length of outwards. Shorter than .6, the cap is left out and the next line
        // makes a flat end.
        if (outwards.Length() > .6f)
        {
            pen.CubicTo(from + outwards * 4 / 3, to + outwards * 4 / 3, to);
        }
    }

    private static List<Vector2> Smooth(IReadOnlyList<Vector2> knots)
    {
        var line = new List<Vector2>();
        for (int i = 0; i < knots.Count - 1; i++)
        {
            Vector2 from = knots[i], to = knots[i + 1];
            // An outer knot lacks a neighbour, so one is mirrored across it. The line then starts
            // and ends straight along its segment, and two knots alone give a straight line.
            Vector2 before = i > 0 ? knots[i - 1] : from * 2 - to;
            Vector2 after = i + 2 < knots.Count ? knots[i + 2] : to * 2 - from;
            float length = Vector2.Distance(from, to);
            // The next segment leaves a knot in the same direction in which this one arrives,
            // which avoids a corner there.
            Vector2 leaving = Vector2.Normalize(to - before) * length, arriving = Vector2.Normalize(after - from) * length;
            for (int step = 0; step < StepsBetweenKnots; step++)
            {
                line.Add(Hermite(from, leaving, to, arriving, step / (float)StepsBetweenKnots));
            }
        }
        // Each segment stops at 13/14 of its way, as the next one begins with the shared knot;
        // only the last knot has to be added.
        line.Add(knots[^1]);
        return line;
    }

    private static Vector2 Hermite(Vector2 from, Vector2 leaving, Vector2 to, Vector2 arriving, float t)
    {
        float t2 = t * t, t3 = t2 * t;
        return from * (2 * t3 - 3 * t2 + 1) + leaving * (t3 - 2 * t2 + t) + to * (3 * t2 - 2 * t3) + arriving * (t3 - t2);
    }

    private static Vector2[] Even(List<Vector2> line, int steps)
    {
        var walked = new float[line.Count];
        for (int i = 1; i < line.Count; i++)
        {
            walked[i] = walked[i - 1] + Vector2.Distance(line[i - 1], line[i]);
        }
        var even = new Vector2[steps + 1];
        int next = 1;
        for (int i = 0; i <= steps; i++)
        {
            float want = walked[^1] * i / steps;
            // The wanted distance only grows, so next never has to go back and one pass is enough.
            while (next < line.Count - 1 && walked[next] < want)
            {
                next++;
            }
            // The tiny addend prevents a division by zero where two points coincide.
            float share = (want - walked[next - 1]) / (walked[next] - walked[next - 1] + 1e-5f);
            even[i] = Vector2.Lerp(line[next - 1], line[next], Math.Clamp(share, 0, 1));
        }
        return even;
    }
}
