using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Crowns for the three best players of an event. Better ones are warmer and taller, and have more details.</summary>
internal static class RankCrowns
{
    public static void First(Painter p)
    {
        foreach (float turn in new[] { -62f, -31, 0, 31, 62 })
        {
            SKPoint tip = Around(50, 56, 49, turn - 90);
            p.Stroke($"M50 56 L{tip.X} {tip.Y}", Rgb(0xFFD978).Fade(.55f), 3);
        }
        p.Solid(Shape("M18 70 C14 44 30 32 50 34 C70 32 86 44 82 70 Z"), Rgb(0xD8364A), 4, 4);
        p.Solid(Shape("M8 36 L26 54 L33 26 L50 50 L67 26 L74 54 L92 36 L85 82 H15 Z").Softened(4), Gold, relief: 5);
        Band(p, Gold, Rgb(0xE8455A), Sea);
        Pearls(p, Gold, (8, 34), (92, 34));
        p.Solid(Star(50, 22, 18).Softened(2), Rgb(0xFFE48C), 4, 3);
        p.Fill(Spark(86, 14, 9), SKColors.White);
    }

    public static void Second(Painter p)
    {
        p.Solid(Shape("M20 72 C18 52 32 42 50 43 C68 42 82 52 80 72 Z"), Rgb(0x4A64C8), 4, 4);
        p.Solid(Shape("M10 40 L30 57 L50 28 L70 57 L90 40 L83 82 H17 Z").Softened(4), Silver, relief: 5);
        Band(p, Silver, Sea, Violet);
        Pearls(p, Silver, (10, 38), (90, 38));
        p.Solid(Circle(50, 26, 9), Rgb(0xF4F8FF), 4, 3);
    }

    public static void Third(Painter p)
    {
        p.Solid(Shape("M12 46 L32 60 L50 38 L68 60 L88 46 L82 82 H18 Z").Softened(5), Copper, relief: 5);
        Band(p, Copper, Leaf, Leaf);
        Pearls(p, Copper, (12, 44), (50, 36), (88, 44));
    }

    private static void Band(Painter p, SKColor metal, SKColor middle, SKColor side)
    {
        p.Solid(Block(14, 70, 72, 18, 7), metal.Light(.32f), 4, 3);
        p.Solid(Circle(50, 79, 6.5f), middle, 2.5f, 2);
        p.Solid(Circle(31, 79, 4.5f), side, 2.5f, 1);
        p.Solid(Circle(69, 79, 4.5f), side, 2.5f, 1);
    }

    private static void Pearls(Painter p, SKColor metal, params (float X, float Y)[] places)
    {
        foreach ((float x, float y) in places)
        {
            p.Solid(Circle(x, y, 6.5f), metal.Light(.5f), 4, 2);
        }
    }
}
