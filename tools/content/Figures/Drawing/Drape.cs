/*
 * Builds a closed cloth outline from four corners in the constructor and paints it on request. The
 * constructor places the hem points, bends the sides round belly or knee, and keeps the outline
 * for later calls. Paint hands that outline to Ink.Patterned, which fills it, clips to it while
 * glow, trim and fold shading are drawn, and outlines it last. Those details may therefore run
 * past the cloth's edge. HemAt and HemLine derive their positions from the stored hem, so the trim
 * follows its waves.
 */
namespace Lanterns.Content.Figures;

/// <summary>Hanging cloth: skirt, cape, coat tail, veil. It falls from an upper edge to a hem that sags and waves.</summary>
public sealed class Drape
{
    private readonly Vector2 topLeft, topRight;
    /// <summary>
    /// Runs left to right with 2 * folds + 1 points: odd indexes hang low, even ones between the
    /// ends are the raised inner folds.
    /// </summary>
    private readonly Vector2[] hem;
    private readonly int folds;
    private readonly SKPath shape;

    /// <param name="corners">top left, top right, bottom right, bottom left</param>
    /// <param name="folds">waves of the hem</param>
    /// <param name="sag">how far the hem's middle hangs down</param>
    /// <param name="belly">how far the sides swell outwards</param>
    /// <param name="knees">left and right: a knee that sticks out pushes the cloth on its side</param>
    public Drape(Vector2[] corners, int folds, float sag = 9, float belly = 8, (Vector2? Left, Vector2? Right) knees = default)
    {
        (topLeft, topRight) = (corners[0], corners[1]);
        Vector2 right = corners[2], left = corners[3];
        this.folds = folds;
        float wave = folds > 1 ? 3 + sag * .25f : 0;
        int last = folds * 2;
        // Needs at least one fold, since i is divided by last. With 3 folds and sag 9, wave is
        // 5.25 and point 3 hangs 9 + 5.25 = 14.25 below the straight line.
        hem = [.. Enumerable.Range(0, last + 1).Select(i =>
            Vector2.Lerp(left, right, i / (float)last) + new Vector2(0, sag * Angle.Sin(180f * i / last) + Wave(i, last, wave)))];

        // The order goes down the left side, along the hem and up the right; the last knot makes
        // the upper edge dip by at most 7.
        var knots = new List<Knot> { new(topLeft, true), new(Side(topLeft, left, -1, belly, knees.Left)) };
        knots.AddRange(hem.Select((point, i) => new Knot(point, i == 0 || i == last)));
        knots.Add(new(Side(topRight, right, 1, belly, knees.Right)));
        knots.Add(new(topRight, true));
        knots.Add(new(Vector2.Lerp(topLeft, topRight, .5f) + new Vector2(0, MathF.Min(7, (topRight - topLeft).Length() * .07f))));
        shape = Shape.Closed(knots);
    }

    public void Paint(Ink ink, Tones tones, Hem? edge = null)
    {
        ink.Patterned(shape, tones, () =>
        {
            if (edge?.Glow is { } glow)
            {
                using SKShader rising = Gradient.Linear(HemAt(.5f, .75f), glow.Fade(0), HemAt(.5f, 0), glow.Fade(.8f));
                ink.Atop(rising);
            }
            // Trim covers the glow, and the folds come afterwards so that their shade falls across
            // the trim too.
            if (edge != null)
            {
                Trim(ink, edge);
            }
            for (int fold = 2; fold < hem.Length - 1; fold += 2)
            {
                Fold(ink, tones, hem[fold]);
            }
        });
    }

    private static float Wave(int index, int last, float wave) =>
        index == 0 || index == last ? 0 : index % 2 == 1 ? wave : -wave * .6f;

    private static Vector2 Side(Vector2 top, Vector2 bottom, int side, float belly, Vector2? knee)
    {
        Vector2 way = Vector2.Normalize(bottom - top);
        Vector2 middle = Vector2.Lerp(top, bottom, .55f) + new Vector2(way.Y, -way.X) * (side * belly);
        // A knee less than 20 below the top or more than 10 below the hem corner leaves the normal
        // belly.
        if (knee is not { } at || at.Y < top.Y + 20 || at.Y > bottom.Y + 10)
        {
            return middle;
        }
        float edge = float.Lerp(top.X, bottom.X, (at.Y - top.Y) / (bottom.Y - top.Y));
        float pushed = at.X + side * 30;
        // The cloth keeps 30 clear of the knee, but only if that beats the straight side by over
        // 4. On the right, with the side at x 60, a knee at 40 gives 70; one at 30 gives 60 and is
        // ignored.
        return (pushed - edge) * side > 4 ? new(pushed, at.Y) : middle;
    }

    /// <summary>A point above the hem; with 1 it lies on the upper edge.</summary>
    private Vector2 HemAt(float across, float up)
    {
        float x = Math.Clamp(across, 0, 1) * (hem.Length - 1);
        // Stops one short of the end so that hem[i + 1] exists when across is 1.
        int i = Math.Min((int)x, hem.Length - 2);
        return Vector2.Lerp(Vector2.Lerp(hem[i], hem[i + 1], x - i), Vector2.Lerp(topLeft, topRight, across), up);
    }

    private void Trim(Ink ink, Hem edge)
    {
        float width = edge.Width;
        Curve band = HemLine(width * 1.5f);
        // The wider, darker cord goes first and stays visible as a border around the trim.
        ink.Cord(band, width + 3.2f, edge.Trim.Line.Mix(edge.Trim.Deep, .4f));
        ink.Cord(band, width, edge.Trim.Base);
        if (edge.Second != null)
        {
            ink.Cord(HemLine(width * 2.5f + 4), 2.6f, edge.Second.Base);
        }
        for (int fold = 0; edge.Sign is { } sign && fold < folds; fold++)
        {
            // The half step lands on the odd hem points, so signs sit above the low parts of the
            // waves.
            Vector2 at = HemAt((fold + .5f) / folds, 0) - new Vector2(0, width * 2 + 17);
            ink.Print(sign, at.X, at.Y, 8, edge.Trim.Base);
        }
    }

    private Curve HemLine(float up)
    {
        // Both ends run 14 past the hem because the sides may swell beyond it; the clip cuts off
        // the excess.
        Vector2 step = new(0, up), beyond = new(14, 2);
        return new([hem[0] - step - beyond, .. hem.Select(point => point - step), hem[^1] - step + beyond with { Y = -2 }]);
    }

    /// <summary>From each inner fold a wedge of shade and a line go up.</summary>
    private void Fold(Ink ink, Tones tones, Vector2 low)
    {
        float span = hem[^1].X - hem[0].X;
        // The small addend avoids dividing by zero when both hem ends share an x.
        float across = (low.X - hem[0].X) / (span + .01f), width = span / folds * .24f;
        // Varies the folds between .5 and .8 of the cloth's height, yet repeats exactly for the
        // same hem.
        float height = .5f + .3f * MathF.Abs(MathF.Sin(across * 17));
        Vector2 tip = Vector2.Lerp(low, Vector2.Lerp(topLeft, topRight, across), height);
        // Starts the wedge below the hem, where the clip hides its blunt foot.
        Vector2 below = new(0, 12);
        ink.Flat(
            Shape.Closed([
                new(low + below - new Vector2(width * .3f, 0), true),
                new(Vector2.Lerp(low, tip, .5f)),
                new(tip, true),
                new(Vector2.Lerp(low, tip, .42f) + new Vector2(width * .75f, 0)),
                new(low + below + new Vector2(width * 1.5f, 0), true)]),
            tones.Shade.Fade(.8f));
        Vector2 foot = low + new Vector2(-width * .25f, 4);
        ink.Crease(new Curve(foot, Vector2.Lerp(low, tip, .5f), tip), 2.8f, tones.Deep.Mix(tones.Line, .35f), fromEdge: true);
    }
}
