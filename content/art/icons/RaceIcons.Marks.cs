using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// the other six heads
internal partial class RaceIcons
{
    private static void Undead(Painter p)
    {
        Head(p, Rgb(0xD9CDE8), Rgb(0x5A4A78));
        p.Stroke("M60 88 L78 74 M64 80 L69 87 M71 75 L76 82", Rgb(0x6A4A7A), 3);
        p.Solid(Circle(20, 26, 10), Rgb(0xF4F0FF), 3.5f, 2);
        p.Fill(Circle(17, 26, 2), Rgb(0x5A4A78));
        p.Fill(Circle(23, 26, 2), Rgb(0x5A4A78));
    }

    private static void Mer(Painter p)
    {
        Pair(p, "M30 70 C18 72 8 66 3 56 L13 54 L4 42 L16 43 L12 30 C24 34 30 44 32 54 Z", Rgb(0x5FC0D8));
        Head(p, Rgb(0xBFE4EE), Rgb(0x2F6FB8));
        p.Solid(Star(72, 28, 10).Softened(2), Coral, 3, 2);
    }

    private static void Bird(Painter p)
    {
        Pair(p, "M30 66 C16 66 6 58 3 46 C9 49 14 49 17 47 C9 41 4 31 5 19 C18 22 32 34 36 52 Z", Rgb(0xF6F0E6));
        Head(p, Skin, Rgb(0xF6F0E6));
        p.Solid("M44 14 C40 6 46 3 50 3 C52 8 58 6 60 10 C58 16 52 18 48 18 Z", Rgb(0x6FB8E0), 4, 2);
    }

    private static void Giant(Painter p)
    {
        Pair(p, "M22 36 C18 24 20 12 26 4 C36 10 42 20 44 32 Z", Rgb(0xF6E3B8));
        Head(p, Rgb(0xC98A5C), Rgb(0x4A3A3A), """
            M16 60 C6 24 30 14 50 14 C70 14 94 24 84 60 C80 56 78 48 76 40 L64 34 L50 40 L36 34 L24 40 C22 48 20 56 16 60 Z
            """);
        p.Stroke("M27 70 L36 74 M73 70 L64 74", Rgb(0xF4F0E0), 4);
    }

    private static void Fairy(Painter p)
    {
        Pair(p, "M32 74 C8 92 2 74 8 62 C-2 46 10 30 34 54 Z", Rgb(0xC4F0DC));
        p.Rod("M42 24 Q38 11 28 10 M58 24 Q62 11 72 10", Rgb(0xF29AB8), 3, 3);
        Head(p, Skin, Rgb(0xF29AB8));
        p.Solid(Circle(26, 11, 5.5f), Gold, 3, 2);
        p.Solid(Circle(74, 11, 5.5f), Gold, 3, 2);
    }

    private static void Slime(Painter p)
    {
        p.Solid("M50 6 C56 24 90 34 90 64 C90 84 74 92 50 92 C26 92 10 84 10 64 C10 34 44 24 50 6 Z", Rgb(0x7CD08A), relief: 7);
        Look(p, 62, Rgb(0x245A44));
        p.Fill(Circle(70, 42, 5), SKColors.White.Fade(.5f));
        p.Fill(Circle(60, 34, 3), SKColors.White.Fade(.5f));
    }
}
