/*
 * Paints both eyes of a face from an Expression. Paint sets up one Eye frame per side, which turns
 * eye units into head coordinates, and the eye state then leads either to simple dark lines or to
 * Open. Open takes the lid points for the person's eye shape, lowers them, and draws white, iris,
 * lid shadow and highlights in that order before the lashes. The lowered points are handed on to
 * Lashes, so the lash line follows the lid.
 */
namespace Lanterns.Content.Figures;

/// <summary>Draws the eyes, in units of the eye: x runs from -1 (towards the nose) to 1, y from -1 (up) to 1.</summary>
public sealed class Eyes(Subject subject) : Painter(subject)
{
    /// <summary>
    /// Points 0 to 4 of a row in Lids are the upper lid and 5 to 7 the lower one; the loops and
    /// fixed indexes below rely on this split.
    /// </summary>
    private const int UpperKnots = 5;
    private static readonly SKColor White = SKColor.Parse("#FFFDFA"), LidShadow = SKColor.Parse("#6A4A8C");
    private static readonly SKColor PupilInk = SKColor.Parse("#24122E");
    /// <summary>
    /// Thickness in eye units, indexed like the upper lid points from the inner corner outwards.
    /// </summary>
    private static readonly float[] LashThickness = [.05f, .17f, .22f, .27f, .20f];

    /// <summary>Five points from the inner to the outer corner, then three of the lower lid.</summary>
    private static readonly Vector2[][] Lids =
    [
        Points("-1,.12 -.66,-.52 .02,-.90 .66,-.66 1,.10 .80,.62 .12,.94 -.58,.76"),       // round
        Points("-1,.22 -.62,-.40 .04,-.80 .70,-.74 1.04,-.14 .84,.48 .16,.90 -.56,.80"),   // keen, rising
        Points("-1,-.02 -.62,-.62 0,-.88 .62,-.54 1,.26 .84,.72 .14,.96 -.60,.72"),        // gentle, falling
        Points("-1,.10 -.64,-.34 .04,-.56 .68,-.46 1.02,.08 .82,.60 .12,.90 -.58,.74"),    // half shut
        Points("-1,.16 -.70,-.60 -.04,-.94 .64,-.78 1.04,-.04 .82,.60 .12,.97 -.62,.78"),  // wide
    ];

    /// <summary>
    /// Row numbers in Lids that are compared with Look.EyeShape; reordering the rows means changing
    /// these too.
    /// </summary>
    private const int Gentle = 2, Wide = 4;

    public void Paint(Expression face)
    {
        float height = Look.Woman ? 1 : .93f;
        // The eye on the left is narrower because the face is turned that way. Side -1 mirrors x,
        // so unit x -1 lies at -53 + 22.5 = -30.5 here and at 35 - 27.5 = 7.5 for the other eye:
        // both towards the nose.
        Paint(new Eye(new(-53, 25), 45, 63 * height, -1), face);
        Paint(new Eye(new(35, 25), 55, 66 * height, 1), face);
    }

    /// <summary>
    /// Keeps just the positions; Open decides by index which points are corners.
    /// </summary>
    private static Vector2[] Points(string text) => [.. Knot.Parse(text).Select(knot => knot.At)];

    private void Paint(Eye eye, Expression face)
    {
        switch (face.Eyes)
        {
            case EyeState.Open:
                Open(eye, face.Open);
                break;
            case EyeState.Arched:
                ClosedLid(eye, "-1,.42 -.5,-.12 .1,-.26 .65,-.04 1.08,.5");
                break;
            case EyeState.Shut:
                ClosedLid(eye, "-1,.12 -.5,.46 .1,.56 .7,.4 1.12,.02");
                Ink.Cord(eye.Line(".5,.5 .72,.82"), 3.4f, Look.Colours.Lash);
                Ink.Cord(eye.Line(".85,.32 1.15,.58"), 3.4f, Look.Colours.Lash);
                break;
            // Squeezed arrives here: two cords that meet near the nose at -.7,.22 and spread
            // outwards.
            default:
                Ink.Cord(eye.Line("1,-.36 .2,-.02 -.7,.22"), 7, Look.Colours.Lash);
                Ink.Cord(eye.Line("-.7,.22 .1,.36 .95,.66"), 7, Look.Colours.Lash);
                break;
        }
    }

    private void ClosedLid(Eye eye, string line) => Ink.Flat(eye.Line(line).Band([1.2f, 4, 4.8f, 4.2f, .6f]), Look.Colours.Lash);

    private void Open(Eye eye, float open)
    {
        // The spread makes a copy. The loop below writes into it, and writing into the shared row
        // instead would lower the lids further with each painted eye.
        Vector2[] lids = [.. Lids[Look.EyeShape]];
        for (int i = 0; i < UpperKnots; i++)
        {
            bool corner = i is 0 or UpperKnots - 1;
            // Upper points move towards y .8 as open falls, while the corners follow by just 30
            // percent so that the eye keeps its place. With open .86 in the round shape, the
            // middle goes from -.90 to about -.66 and the inner corner from .12 to about .15.
            lids[i].Y = float.Lerp(.8f, lids[i].Y, corner ? float.Lerp(1, open, .3f) : open);
        }
        SKPath white = Shape.Closed([.. lids.Select((lid, i) => new Knot(eye.At(lid), i is 0 or UpperKnots - 1))]);
        Ink.Flat(white, White);
        // Order matters: the shadow has to fall on the iris, and the highlights come last so that
        // it does not dim them.
        Ink.Inside(white, () =>
        {
            Iris(eye);
            // The lid's shadow: the upper lid line moved down by 15 percent of the eye's height
            // and closed far above the eye. Within the white, a strip below the lid remains of it.
            Ink.Flat(
                Shape.Closed([
                    .. lids.Take(UpperKnots).Select(lid => new Knot(eye.At(lid) + new Vector2(0, eye.Height * .15f))),
                    new(eye.At(new(1.6f, -1.6f)), true),
                    new(eye.At(new(-1.6f, -1.6f)), true)]),
                LidShadow.Fade(.34f));
            Lights(eye);
        });
        // Drawn after the white is finished and outside it, because the lashes reach beyond its
        // edge.
        Lashes(eye, lids);
    }

    /// <summary>A big iris, a little right of the middle: it looks at the player.</summary>
    private void Iris(Eye eye)
    {
        (Vector2 middle, float x, float y) = IrisOf(eye);
        Tones tones = Look.Colours.Iris;
        SKColor lash = Look.Colours.Lash;
        SKPath iris = Shape.Oval(middle.X, middle.Y, x, y);
        // The gradient spans exactly the height of the iris, dark under the lid and light at the
        // bottom. The paint is the inner using, so it is disposed before the shader it refers to.
        using (SKShader down = SKShader.CreateLinearGradient(
            new(0, middle.Y - y), new(0, middle.Y + y),
            [tones.Deep.Mix(lash, .45f), tones.Shade, tones.Base, tones.Light], [0, .36f, .62f, 1], SKShaderTileMode.Clamp))
        using (SKPaint paint = Ink.Paint(tones.Base))
        {
            paint.Shader = down;
            Ink.Canvas.DrawPath(iris, paint);
        }
        Ink.Inside(iris, () =>
        {
            Ink.Spot(middle.X, middle.Y + y * .86f, x * .78f, y * .52f, tones.Light.Mix(SKColors.White, .25f).Fade(.75f));
            // The pupil sits slightly above the middle of the iris and leaves room for the glow
            // below.
            Pupil(middle - new Vector2(0, y * .06f), x, y, tones.Deep.Mix(PupilInk, .72f));
        });
        Ink.Stroke(iris, 3, tones.Line.Mix(lash, .5f));
    }

    /// <summary>
    /// Shared by Iris and Lights so that the highlights stay on the iris. The size comes from the
    /// full eye height and not from the opening, so a lowered lid covers the iris instead of
    /// shrinking it. Wide eyes get a 10 percent smaller one, which shows more white.
    /// </summary>
    private (Vector2 Middle, float X, float Y) IrisOf(Eye eye)
    {
        float size = Look.EyeShape == Wide ? .9f : 1;
        return (eye.Middle + new Vector2(1.2f, eye.Height * .035f), (eye.Side < 0 ? 20 : 22) * size, eye.Height * .465f * size);
    }

    private void Pupil(Vector2 at, float x, float y, SKColor colour)
    {
        // The && binds before the ||: dragons get the slit without a throw, and the dice are asked
        // only for beasts.
        if (Look.Is(Race.Dragon) || Look.Is(Race.Beast) && Dice.Chance("slit", .5f))
        {
            Ink.Flat(Motif.Leaf.Cut(y * .62f).Mapped(Shape.Placing(at.X, at.Y, 0, .5f, 1)), colour);
        }
        else if (Look.Is(Race.Machine))
        {
            Ink.Stroke(Shape.Oval(at.X, at.Y, x * .44f, y * .44f), x * .16f, colour);
            Ink.Spot(at.X, at.Y, x * .17f, y * .17f, colour);
        }
        else
        {
            Ink.Spot(at.X, at.Y, x * .42f, y * .46f, colour);
        }
    }

    /// <summary>Two highlights; the big one is always on the side of the sun.</summary>
    private void Lights(Eye eye)
    {
        (Vector2 middle, float x, float y) = IrisOf(eye);
        // Facing multiplies the x offsets, so a change of its sign swaps the sides of both
        // highlights.
        float side = Ink.Facing;
        Ink.Spot(middle.X - side * x * .34f, middle.Y - y * .40f, x * .36f, y * .30f, SKColors.White);
        Ink.Spot(middle.X + side * x * .40f, middle.Y + y * .44f, x * .19f, y * .15f, SKColors.White.Fade(.92f));
    }

    /// <summary>
    /// A thick line on the upper lid that ends in a flick, a thin fold above it and a thin line on the lower lid.
    /// </summary>
    private void Lashes(Eye eye, Vector2[] lids)
    {
        Vector2 outer = lids[UpperKnots - 1];
        float strength = Look.Woman ? 1.1f : .95f;
        // The outline starts along the lower edge of the lash, slightly below the lid so that no
        // gap shows between the two.
        List<Knot> lash = [.. lids.Take(UpperKnots).Select((lid, i) => new Knot(eye.At(lid + new Vector2(0, .035f)), i == 0))];
        // The flick rises beyond the outer corner, except for gentle eyes, where it runs out
        // almost level.
        lash.Add(new(eye.At(outer + new Vector2(.3f, Look.EyeShape == Gentle ? .02f : -.2f)), true));
        if (Look.Woman)
        {
            lash.Add(new(eye.At(outer + new Vector2(.03f, -.3f)), true));
            lash.Add(new(eye.At(outer + new Vector2(.24f, -.52f)), true));
        }
        // Back to the inner corner along the upper edge. It starts one point before the outer
        // corner, whose place the flick has taken. At the middle point a woman's lash is .22 * 1.1
        // = .242 units thick, about 8 in head units for the eye of height 66.
        for (int i = UpperKnots - 2; i >= 0; i--)
        {
            lash.Add(new(eye.At(lids[i] - new Vector2(0, LashThickness[i] * strength)), i == 0));
        }
        Ink.Flat(Shape.Closed(lash), Look.Colours.Lash);

        Vector2 up = new(0, -.42f);
        Ink.Crease(new Curve(eye.At(lids[1] + up), eye.At(lids[2] + up), eye.At(lids[3] + up)), 2.2f, Skin.Deep);
        SKColor lower = Look.Colours.Lash.Mix(Skin.Line, .4f);
        // Covers the outer part of the lower lid; the part towards the nose stays without a line.
        Ink.Crease(new Curve(eye.At(lids[6]), eye.At(lids[5]), eye.At(new(1, .3f))), 2.6f, lower);
    }

    /// <summary>
    /// The frame of one eye. Units run from -1 to 1 across the full width and height, hence the
    /// division by two in At.
    /// </summary>
    private readonly record struct Eye(Vector2 Middle, float Width, float Height, int Side)
    {
        public Vector2 At(Vector2 unit) => Middle + new Vector2(Side * unit.X * Width, unit.Y * Height) / 2;

        public Curve Line(string points)
        {
            // A lambda inside a struct cannot capture this, so it works on a local copy.
            Eye eye = this;
            return new(Knot.Parse(points).Select(knot => eye.At(knot.At)).ToArray());
        }
    }
}
