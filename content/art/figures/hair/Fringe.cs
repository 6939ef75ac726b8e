namespace Lanterns.Content.Figures;

/// <summary>The front hair: a cap, and the locks that come out of it. Head frame.</summary>
public sealed class Fringe(Subject subject) : Painter(subject)
{
    private const string Cap =
        "-100,30! -110,-10 -106,-56 -78,-102 -30,-126 26,-130 80,-110 114,-66 121,-10 110,44! 96,20 80,-26 44,-52 0,-60 " +
        "-46,-52 -80,-24";

    private static readonly SKRect Area = new(-220, -220, 220, 260);

    /// <summary>Where the hair parts, then the locks in painting order.</summary>
    private static readonly (float Parting, Lock[] Locks)[] Styles =
    [
        (10, [new(-102, 78, 17, 10), new(104, 88, 19, -12), new(78, 20, 24, -10), new(-82, 20, 21, 8), // swept forward
            new(48, 4, 25, -14), new(-54, 10, 22, -8), new(12, 6, 26, -16), new(-24, 20, 22, -12)]),
        (24, [new(-100, 92, 17, 8), new(105, 100, 18, -8), new(86, 36, 22, -6), new(-88, 40, 24, -4), // side parting
            new(-64, 22, 28, -14), new(62, 4, 24, 12), new(-30, 6, 30, -20)]),
        (-6, [new(-100, 96, 18, 6), new(104, 110, 19, -6), new(-72, 4, 22, 0), new(72, 5, 25, 0), // straight
            new(-44, 4, 23, 0), new(44, 5, 25, 0), new(-14, 5, 24, 0), new(14, 6, 22, 0)]),
        (0, [new(-104, 60, 18, -14), new(108, 62, 20, 18), new(86, 8, 22, 18), new(-88, 8, 22, -14), // wild
            new(54, -8, 25, 20), new(-60, -2, 24, -16), new(24, 0, 24, 18), new(-20, 16, 25, 10)]),
        (-16, [new(-102, 74, 18, 12), new(105, 94, 20, -14), new(-86, 28, 24, 10), new(86, 30, 30, -10), // open brow
            new(-66, -14, 26, -14), new(56, -12, 34, 20)]),
        (30, [new(105, 84, 19, -10), new(-99, 108, 19, 10), new(84, 14, 24, 6), new(-82, 80, 26, 6), // over one eye
            new(-60, 60, 28, 4), new(58, -10, 26, 14), new(-28, 14, 30, -18)]),
        (18, [new(-101, 58, 16, 10), new(106, 62, 18, -8), new(84, -6, 24, 8), new(-84, -2, 22, -6), // short crop
            new(50, -30, 28, 10), new(-56, -16, 26, -10), new(-10, -24, 28, -22)]),
        (-10, [new(-102, 84, 18, 14), new(105, 96, 20, -18), new(84, 26, 24, -18), new(-84, 26, 22, 16), // one between the eyes
            new(54, 12, 22, -22), new(-56, 12, 20, 18), new(-12, 24, 17, 6)]),
    ];

    private static readonly string[] Flicks =
    [
        "70,-60 112,-36 142,14", "-70,-50 -104,-26 -128,22", "60,-90 108,-84 146,-52",
        "-60,-84 -96,-76 -126,-40", "20,-100 60,-132 112,-130", "0,-100 -34,-134 -78,-138",
    ];

    public void Paint()
    {
        (float parting, Lock[] locks) = Styles[Look.Fringe];
        Ink.Layer(Area, 1, () =>
        {
            foreach (string flick in Flicks.Take(FlickCount()))
            {
                Ink.Band(flick, Hair, 20, 17, .3f);
            }
            Ink.Solid(Cap, Hair);
            foreach (Lock one in locks)
            {
                Paint(one.Spine(parting), one.Width);
            }
            using (SKShader ends = Gradient.Vertical(0, Look.Colours.HairTip.Fade(0), 120, Look.Colours.HairTip.Fade(.6f)))
            {
                Ink.Atop(ends);
            }
            Shine();
        });
        if (!Look.HasHat && Dice.Chance("loose strand", .3f))
        {
            LooseStrand();
        }
    }

    /// <summary>Flicks of hair keep the outline from looking like a helmet.</summary>
    private int FlickCount() => Look.Fringe switch
    {
        _ when Look.HasHat || !Look.HeadFree => 2,
        HairStyles.Wild or HairStyles.ShortCrop => 6,
        0 or HairStyles.OverOneEye or 7 => 4,
        HairStyles.Straight => 0,
        _ => 2,
    };

    /// <summary>A lock's colour and outline only appear on its way down.</summary>
    private void Paint(Curve spine, float width)
    {
        SKPath shape = spine.Band([width * .6f, width * .9f, width, width * .86f, width * .5f, .2f]);
        SKRect area = shape.Bounds;
        area.Inflate(6, 6);
        Ink.Faded(area, -88, -52, () => Ink.Soft(shape, Hair, 7));
        Ink.Faded(area, -66, -8, () => Ink.Stroke(shape, Ink.PicturePen * .95f, Hair.Line.Mix(Hair.Deep, .45f)));
    }

    private void LooseStrand()
    {
        switch (Dice.Roll("strand shape", 3))
        {
            case 0:
                Ink.Band("10,-116 2,-146 -22,-158 -44,-146", Hair, 5, 8, 6, .2f);
                break;
            case 1:
                Ink.Band("14,-116 30,-142 54,-146", Hair, 5, 7, .2f);
                Ink.Band("8,-116 -6,-144 -28,-150", Hair, 5, 7, .2f);
                break;
            default:
                Ink.Band("12,-114 -8,-140 6,-164 34,-160 32,-146", Hair, 5, 7, 6, 4, .2f);
                break;
        }
        Ink.Spot(12, -112, 14, 6, Hair.Base.Mix(Hair.Light, .55f));
    }

    /// <summary>A ring of light round the crown: smooth above, toothed below, open at the back.</summary>
    private void Shine()
    {
        ShinePiece(-62, 8, .62f, 7);
        ShinePiece(14, 24, .5f, 1);
        ShinePiece(46, 66, .28f, 2);
    }

    private void ShinePiece(float from, float to, float alpha, int teeth)
    {
        const int steps = 6;
        var knots = new List<Knot>();
        for (int i = 0; i <= steps; i++)
        {
            knots.Add(new(OnCrown(float.Lerp(from, to, i / (float)steps), -3), i is 0 or steps));
        }
        for (int i = teeth * 2 - 1; i >= 1; i--)
        {
            float depth = i % 2 == 1 ? Dice.Between($"shine {from} {i}", 12, 24) : 5;
            knots.Add(new(OnCrown(float.Lerp(from, to, i / (teeth * 2f)), depth), true, .04f));
        }
        Ink.Atop(Shape.Closed(knots), Hair.Light.Mix(SKColors.White, .5f).Fade(alpha));
    }

    private static Vector2 OnCrown(float angle, float depth) =>
        new(4 + (101 - depth * .1f) * Angle.Sin(angle), -24 - (56 - depth) * Angle.Cos(angle));
}
