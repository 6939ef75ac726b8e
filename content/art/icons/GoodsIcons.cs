using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>What the player owns and counts.</summary>
internal static class GoodsIcons
{
    public static readonly IconSet Set = new("goods", "What is counted",
        new("money", Money), new("stone", Stone, "magic stone"), new("stamina", Stamina), new("energy", Energy),
        new("key", Key), new("heart", Heart), new("star", p => FullStar(p, Gold)), new("lock", Lock),
        new("token", Token, "exchange point"));

    private static void Money(Painter p)
    {
        p.Solid(Circle(50, 50, 42), Gold, relief: 6);
        p.Fill(Circle(50, 50, 31), Rgb(0xD98F2A));
        p.Fill(Circle(51, 51.5f, 29), Rgb(0xF7C858));
        p.Solid(Spark(50, 50, 25, .46f), Rgb(0xFFF0BE), 3.5f, 0, line: Rgb(0xA8641E));
    }

    /// <summary>A cut gem whose facets are light at the upper left and dark at the lower right.</summary>
    private static void Stone(Painter p)
    {
        p.Solid("M50 4 L80 34 L72 74 L50 96 L28 74 L20 34 Z", Rgb(0x7C6BF0), relief: 0);
        p.Fill("M50 4 L20 34 L42 40 Z", Rgb(0xD8CCFF));
        p.Fill("M50 4 L80 34 L58 40 Z", Rgb(0x9E90FF));
        p.Fill("M50 4 L42 40 L58 40 Z", Rgb(0xF3EEFF));
        p.Fill("M20 34 L42 40 L40 72 L28 74 Z", Rgb(0xA99BFF));
        p.Fill("M42 40 H58 L60 72 L50 96 L40 72 Z", Rgb(0x8474F5));
        p.Fill("M80 34 L58 40 L60 72 L72 74 Z", Rgb(0x5A49C8));
        p.Fill("M60 72 L72 74 L50 96 Z", Rgb(0x4334A0));
        p.Fill("M28 74 L40 72 L50 96 Z", Rgb(0x6A5AE0));
        p.Fill(Spark(36, 27, 9), SKColors.White);
    }

    /// <summary>A token that lamplighters give for old lamps: teal, with a paper lantern on it.</summary>
    private static void Token(Painter p)
    {
        SKPath[] rim = [.. Enumerable.Range(0, 10).Select(i => Around(50, 50, 34, i * 36)).Select(at => Circle(at.X, at.Y, 12))];
        p.Solid(Circle(50, 50, 37).Plus(rim), Rgb(0x35B39C), relief: 6);
        p.Fill(Circle(50, 50, 29), Rgb(0x17685E));
        p.Fill(Circle(51, 51.5f, 27), Rgb(0x2A9484));
        p.Solid(Oval(50, 51, 17, 15).Plus(Block(41, 31.5f, 18, 7, 2.5f), Block(41, 64, 18, 7, 2.5f)), Rgb(0xFFE9A8), 3.2f, 2,
            line: Rgb(0x14564E));
        p.Stroke(Oval(50, 51, 7, 14), Rgb(0xD98F2A), 3);
    }

    private static void Stamina(Painter p)
    {
        p.Solid("""
            M50 28 C40 18 12 18 10 48 C10 72 26 94 40 92 Q50 88 60 92 C74 94 90 72 90 48 C88 18 60 18 50 28 Z
            """, Rgb(0x8CCB4A), relief: 6);
        p.Rod("M50 28 Q50 14 56 8", Timber, 4.5f, 3);
        p.Solid("M58 20 C62 6 78 4 88 8 C86 20 74 28 58 20 Z", Rgb(0x4FA64A), 3.6f, 3);
        p.Fill(Oval(27, 42, 6, 9), SKColors.White.Fade(.7f));
    }

    private static void Energy(Painter p) => p.Solid(Shape("M60 4 L18 56 H44 L36 96 L82 40 H55 Z").Softened(5), Rgb(0xFFC83A));

    private static void Key(Painter p)
    {
        using var turned = p.At(50, 50, turn: 38);
        p.Solid(Block(-5.5f, -10, 11, 56, 4).Plus(Block(0, 20, 19, 9.5f, 3), Block(0, 35, 15, 9.5f, 3)), Gold, relief: 3);
        p.Solid(Circle(0, -24, 13).Plus(Circle(-13, -32, 11), Circle(13, -32, 11), Circle(0, -40, 11)), Gold);
        p.Fill(Circle(0, -30, 8), Gold.Line());
        p.Fill(Circle(.6f, -29, 5.5f), Rgb(0xFF9A7A));
    }

    private static void Heart(Painter p)
    {
        p.Solid(Emblems.Heart.Placed(50, 53, 1.15f), Pink, relief: 5);
        p.Fill(Oval(27, 32, 8, 5.5f), SKColors.White.Fade(.75f));
    }

    public static void FullStar(Painter p, SKColor metal) => p.Solid(Star(50, 54, 47).Softened(9), metal, relief: 5);

    private static void Lock(Painter p)
    {
        p.Rod("M30 48 V32 Q30 12 50 12 Q70 12 70 32 V48", Steel, 11, 4.5f);
        p.Solid(Block(16, 42, 68, 50, 12), Gold, relief: 5);
        p.Fill(Circle(50, 62, 7.5f).Plus(Shape("M46.5 64 H53.5 L56 79 H44 Z")), Gold.Line());
    }
}
