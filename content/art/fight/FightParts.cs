using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Fight;

/// <summary>Short effects of blows, fire and healing, and the marks of a target.</summary>
internal static class FightParts
{
    private static readonly SKColor White = SKColors.White;
    private static readonly SKColor AimLine = Rgb(0x5A2030);

    /// <summary>A flash: a star with irregular points.</summary>
    public static void Burst(this Painter p, Box box, int points, float waist, int seed)
    {
        var dice = new Dice(seed);
        p.Fill(Polygon(points * 2, i =>
        {
            float turn = -90 + i * 180f / points + dice.Between(-4, 4);
            return Around(box.MidX, box.MidY, 118 * (i % 2 == 0 ? dice.Between(.72f, 1) : waist * dice.Between(.9f, 1.1f)), turn);
        }), White);
    }

    /// <summary>A ring that spreads outwards: sharp in front, soft behind.</summary>
    public static void Wave(this Painter p, float x, float y, float radius) =>
        p.Fill(Circle(x, y, radius).Minus(Circle(x, y + 1, radius - 16)), Gradient.Round(x, y, radius,
            (0, White.Fade(0)), (.86f, White.Fade(.2f)), (.96f, White), (1, White)));

    /// <summary>The arc that a blade leaves in the air.</summary>
    /// <param name="width">in the middle</param>
    /// <param name="tail">where its thin end gets visible, and how strong it is there</param>
    public static void Sweep(this Painter p, Box box, float radius, float width, (float At, float Alpha) tail) =>
        p.Fill(Circle(box.MidX, box.MidY, radius).Minus(Circle(box.MidX - width, box.MidY + width * .72f, radius)),
            Gradient.Along(box.X, box.Y, box.Right, box.Bottom,
                (0, White.Fade(0)), (tail.At, White.Fade(tail.Alpha)), (.7f, White), (1, White)));

    public static void Puff(this Painter p, float x, float y)
    {
        SKPath cloud = Circle(x - 18, y + 8, 26).Plus(Circle(x + 16, y + 10, 24), Circle(x, y - 10, 29), Block(x - 30, y + 10, 60, 23, 11));
        p.Fill(cloud, White);
        p.Fill(cloud.Minus(cloud.Moved(-5, -8)), Rgb(0xC9B8C8));
    }

    /// <summary>A beam of light that stands on the ground and fades upwards.</summary>
    public static void Beam(this Painter p, Box box)
    {
        const int Step = 4;
        for (float y = box.Y; y < box.Bottom; y += Step)
        {
            float up = (box.Bottom - y) / box.Height, full = Math.Min(1, Math.Min((1 - up) * 1.7f, up * 12));
            p.Fill(Block(box.X, y, box.Width, Step), Gradient.Along(box.X, 0, box.Right, 0, (0, White.Fade(0)),
                (.3f, White.Fade(.28f * full)), (.5f, White.Fade(.95f * full)), (.7f, White.Fade(.28f * full)), (1, White.Fade(0))));
        }
    }

    /// <summary>A particle of an element that glows from inside.</summary>
    public static void Spray(this Painter p, Box box, SKPath shape, uint deep, uint middle, uint light)
    {
        p.Fill(shape.Placed(box.MidX, box.MidY, 1.32f), Rgb(deep));
        p.Fill(shape.Placed(box.MidX, box.MidY + 9, .98f), Rgb(middle));
        p.Fill(shape.Placed(box.MidX, box.MidY + 18, .6f), Rgb(light));
    }

    /// <summary>Ground that burns from below.</summary>
    public static void GlowingCrack(this Painter p, float x, float y)
    {
        SKPath crack = Shape("M-88 8 L-40 -10 L-14 14 L24 -8 L60 12 L94 -2 M-14 14 L-28 42 M24 -8 L34 -40 M-40 -10 L-52 -34 M60 12 L70 34")
            .Moved(x, y);
        p.Blurred(Oval(x, y, 84, 40), Rgb(0xFF6A28).Fade(.75f), 14);
        p.Stroke(crack, Rgb(0x5A1E20), 13);
        p.Stroke(crack, Rgb(0xFFB03A), 6);
    }

    /// <summary>Surrounds the chosen target and turns in the opposite direction of the tips inside it.</summary>
    public static void AimArcs(this Painter p, Box box)
    {
        foreach (SKPath arc in FourTimes(box, Shape("M-83 -67 A107 107 0 0 1 83 -67 L72 -57 A92 92 0 0 0 -72 -57 Z")))
        {
            p.Stroke(arc, AimLine, 9);
            p.Fill(arc, Gradient.Down(box.Y, box.Bottom, Rgb(0xFFF3B8), Rgb(0xFFC23A)));
        }
    }

    public static void AimTips(this Painter p, Box box)
    {
        foreach (SKPath tip in FourTimes(box, Shape("M-17 -96 H17 L0 -58 Z").Softened(4)))
        {
            p.Stroke(tip, AimLine, 9);
            p.Fill(tip, Rgb(0xFF6A4A));
        }
    }

    /// <summary>A speech bubble for shouting; its tail points down to the right.</summary>
    public static void ShoutPaper(this Painter p, Box box)
    {
        var dice = new Dice(4);
        SKPath paper = Polygon(34, i =>
        {
            (float sin, float cos) = MathF.SinCos((-90 + i * 180f / 17) * MathF.PI / 180);
            float far = i % 2 == 0 ? dice.Between(1.02f, 1.12f) : .88f;
            // Squarer than an oval, to fit lines of text.
            return new(box.MidX + Squarer(cos) * 240 * far, box.MidY + Squarer(sin) * 98 * far);
        }).Softened(10).Plus(Shape("M-40 -20 Q20 40 86 96 Q40 30 44 -20 Z").Moved(box.MidX + 90, box.Bottom - 60));
        p.Shadow(paper, 8, 8, .35f);
        p.Stroke(paper, PaperOutline, 10);
        p.Fill(paper, PaperRim);

        static float Squarer(float part) => MathF.CopySign(MathF.Pow(MathF.Abs(part), .6f), part);
    }

    /// <summary>A piece of a longer strip.</summary>
    public static void WarningStripes(this Painter p, Box box)
    {
        p.Fill(box.Rounded(), Rgb(0x3A1024));
        using SKAutoCanvasRestore inside = p.Inside(box.Rounded());
        for (int i = -1; i < 3; i++)
        {
            p.Fill(Shape("M0 40 L24 0 H48 L24 40 Z").Moved(box.X + i * 48, box.Y), Rgb(0xF0B43D));
        }
    }

    /// <summary>Lines of speed.</summary>
    public static void Streaks(this Painter p, Box box)
    {
        using SKAutoCanvasRestore inside = p.Inside(box.Rounded());
        var dice = new Dice(5);
        for (int i = 0; i < 46; i++)
        {
            float y = box.Y + dice.Between(4, 296), x = box.X + dice.Between(-100, 1000), length = dice.Between(120, 520),
                width = dice.Between(1.5f, 7);
            p.Fill($"""
                M{x} {y} Q{x + length * .8f} {y - width} {x + length} {y} Q{x + length * .8f} {y + width} {x} {y} Z
                """, White.Fade(dice.Between(.12f, .5f)));
        }
    }

    private static IEnumerable<SKPath> FourTimes(Box box, SKPath shape) =>
        Enumerable.Range(0, 4).Select(i => shape.Turned(i * 90, 0, 0).Moved(box.MidX, box.MidY));
}
