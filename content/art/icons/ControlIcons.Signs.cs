using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// story controls, device and notices
internal partial class ControlIcons
{
    private static void Sound(Painter p)
    {
        p.Solid("M8 38 Q8 34 12 34 H26 L48 14 Q54 10 54 18 V82 Q54 90 48 86 L26 66 H12 Q8 66 8 62 Z", Teal);
        p.Rod("M66 36 Q76 50 66 64 M78 24 Q96 50 78 76", Gold, 6.5f, 4.2f);
    }

    private static void Languages(Painter p)
    {
        p.Solid("M44 34 H84 Q94 34 94 44 V72 Q94 82 84 82 L84 94 L68 82 H44 Q34 82 34 72 V44 Q34 34 44 34 Z", Sea);
        p.Solid("M16 8 H54 Q64 8 64 18 V44 Q64 54 54 54 H32 L18 66 V54 H16 Q6 54 6 44 V18 Q6 8 16 8 Z", Parchment);
        p.Text("文", 35, 31, new(40, Rgb(0x8A4A3A)));
        p.Text("A", 79, 59, new(32, SKColors.White));
    }

    /// <summary>A page of text: what was said before.</summary>
    private static void Log(Painter p)
    {
        p.Solid("M18 10 H82 Q92 10 92 20 V62 Q92 72 82 72 H50 L30 92 V72 H18 Q8 72 8 62 V20 Q8 10 18 10 Z", Parchment, relief: 5);
        p.Stroke("M24 28 H76 M24 41 H76 M24 54 H56", Rgb(0xB5764A), 6);
    }

    /// <summary>A ring-shaped arrow around the play sign.</summary>
    private static void Auto(Painter p)
    {
        p.Rod("M84 50 A34 34 0 1 1 68 21", Teal, 12, 4.5f);
        p.Solid(Shape("M62 2 L88 20 L60 36 Z").Softened(4), Teal, relief: 3);
        p.Solid(Shape("M40 33 L66 50 L40 67 Z").Softened(4), Gold, relief: 3);
    }

    private static SKPath Arrowhead(float x) => Shape($"M{x} 18 L{x + 42} 50 L{x} 82 Z").Softened(6);

    private static void Fast(Painter p)
    {
        p.Solid(Arrowhead(8), Gold);
        p.Solid(Arrowhead(48), Gold);
    }

    private static void Skip(Painter p)
    {
        p.Solid(Arrowhead(6), Coral);
        p.Solid(Arrowhead(38), Coral);
        p.Solid(Block(80, 18, 14, 64, 5), Coral, relief: 3);
    }

    /// <summary>A letter folded into a paper plane.</summary>
    private static void Share(Painter p)
    {
        p.Solid(Shape("M94 8 L60 92 L44 62 L8 48 Z").Softened(3), Rgb(0xFFF6E0), relief: 0);
        p.Fill("M91 12 L44 62 L12 48 Z", Rgb(0xFFFFFF));
        p.Fill("M91 12 L58 86 L46 62 Z", Rgb(0xBFD4F0));
        p.Stroke("M90 13 L44 62", Parchment.Line(), 3.5f);
        p.Solid("M44 62 L58 88 L40 78 Z", Sea, 3.5f, 0);
    }

    private static void Download(Painter p)
    {
        p.Solid("M8 58 H24 V76 H76 V58 H92 V84 Q92 92 84 92 H16 Q8 92 8 84 Z", Timber);
        p.Solid(Shape("M39 8 H61 V36 H80 L50 68 L20 36 H39 Z").Softened(4), Teal);
    }

    private static void Cloud(Painter p)
    {
        var cloud = Circle(34, 54, 21).Plus(Circle(58, 40, 25), Circle(76, 58, 17), Block(14, 50, 78, 28, 14));
        p.Solid(cloud, Rgb(0xEEF4FF), relief: 6, gloss: .9f);
    }

    private static void Clock(Painter p)
    {
        p.Stroke("M28 82 L20 92 M72 82 L80 92", Coral.Line(), 10);
        p.Solid(Circle(22, 22, 13), Gold, relief: 3);
        p.Solid(Circle(78, 22, 13), Gold, relief: 3);
        p.Solid(Circle(50, 54, 37), Coral, relief: 5);
        p.Solid(Circle(50, 54, 26), Rgb(0xFFF6E0), 3, 3, 0);
        p.Stroke("M50 38 V54 L62 61", Ink, 6);
    }

    private static void Warning(Painter p)
    {
        p.Solid(Shape("M50 4 L98 90 H2 Z").Softened(16), Gold, relief: 5);
        p.Fill(Shape("M43 34 H57 L54 62 H46 Z").Softened(3).Plus(Circle(50, 73, 6)), Rgb(0x6A3420));
    }

    /// <summary>A glove whose finger shows what to touch. Its tip is at 40, 6.</summary>
    private static void Finger(Painter p)
    {
        p.Solid(Block(36, 76, 48, 20, 7), Coral, relief: 4);
        p.Solid("M30 54 V17 C30 2 50 2 50 17 V40 C56 33 67 36 68 43 C74 37 83 41 83 48 C89 45 95 49 94 57 C94 72 88 82 78 84 H44 " +
            "C34 80 22 68 10 55 C4 45 16 38 23 45 Z", Rgb(0xFFF6E0), relief: 5);
        p.Stroke("M50 42 V56 M68 45 V57 M83 51 V60", Parchment.Line(), 3.5f);
    }

    private static void Crown(Painter p) => Crown(p, Gold);

    internal static void Crown(Painter p, SKColor metal)
    {
        p.Solid(Shape("M6 30 L28 48 L50 12 L72 48 L94 30 L84 84 H16 Z").Softened(4), metal, relief: 5);
        p.Solid(Block(15, 70, 70, 17, 6), metal.Light(.3f), 4, 3);
        foreach (var (x, y) in new[] { (8f, 28f), (50f, 12f), (92f, 28f) })
        {
            p.Solid(Circle(x, y, 6.5f), metal.Light(.45f), 4, 2);
        }
        p.Solid(Circle(50, 78, 6), Coral, 2.5f, 2);
        p.Solid(Circle(31, 78, 4.5f), Sea, 2.5f, 1);
        p.Solid(Circle(69, 78, 4.5f), Sea, 2.5f, 1);
    }
}
