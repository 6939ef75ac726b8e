using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

// things from the galley and the house
internal static partial class WeaponKinds
{
    private static void Pan(Painter p, Finish f)
    {
        f.Shaft(-14, 84, 13);
        f.Wings(-6, .9f);
        SKColor iron = f.Rank == 0 ? Rgb(0x6A6486) : f.Rank == 1 ? Rgb(0x8A8FB4) : f.Cloth.Shade(.25f);
        p.Solid(Circle(0, -68, 53), iron, 6.5f, 5);
        p.Fill(Circle(0, -68, 43), iron.Shade(.45f));
        p.Stroke(Circle(0, -68, 48), f.Rank >= 2 ? f.Trim : iron.Light(.5f), 4);
        p.Fill("M-32 -66 C-36 -88 -18 -96 -4 -92 C10 -104 32 -92 30 -76 C40 -62 26 -44 10 -48 C-4 -36 -30 -44 -32 -66 Z", SKColors.White);
        if (f.Rank >= 2)
        {
            p.Glow(0, -70, 48, Rgb(0xFFE88A), .8f);
            p.Solid(Star(0, -70, 20).Softened(4), Rgb(0xFFC63A), 3.5f, 3);
        }
        else
        {
            p.Solid(Circle(0, -70, 15), Rgb(0xFFC63A), 0, 4);
        }
        f.Ring(-12, 22, 12);
    }

    private static void Clock(Painter p, Finish f)
    {
        f.Shaft(30, 104, 12);
        f.Wings(26, 1.1f);
        f.Blade(Shape("M0 -128 C12 -108 30 -98 30 -80 C30 -66 16 -62 9 -68 L14 20 H-14 L-9 -68 C-16 -62 -30 -66 -30 -80 C-30 -98 -12 -108 0 -128 Z"),
            Shape("M0 -130 H36 V30 H0 Z"));
        p.Fill(Oval(0, -82, 7, 10), f.Rank >= 2 ? f.Stone : f.Metal.Shade(.6f));
        p.Solid(Circle(0, 24, 31), f.Trim, 6.5f, 4);
        p.Solid(Circle(0, 24, 22), Rgb(0xFFFAEE), 3.5f, 2);
        for (int i = 0; i < 12; i++)
        {
            SKPoint mark = Around(0, 24, 17, i * 30);
            p.Fill(Circle(mark.X, mark.Y, i % 3 == 0 ? 2.6f : 1.5f), Rgb(0x7A5244));
        }
        p.Stroke($"M0 24 L{f.Dice.Between(-9, 9)} 12 M0 24 L{f.Dice.Between(6, 12)} {f.Dice.Between(22, 32)}", f.Cloth.Shade(.4f), 4.5f);
    }

    private static void Chime(Painter p, Finish f)
    {
        f.Shaft(-46, 84, 10);
        f.Wings(-20, .9f);
        SKPath ring = Circle(0, -78, 42).Minus(Circle(0, -78, 31));
        p.Solid(ring, f.Rank == 0 ? f.Wood : f.Trim, 6.5f, 3);
        // the pipes hang straight down, although the staff is slanted
        using (p.At(0, -78, 1, -42))
        {
            int count = f.Rank >= 2 ? 4 : 3;
            for (int i = 0; i < count; i++)
            {
                float x = (i - (count - 1) / 2f) * 17, end = 10 + i * 53 % 19;
                p.Stroke($"M{x} {-MathF.Sqrt(32 * 32 - x * x)} V{end - 24}", Rgb(0x6A4A58), 3);
                p.Solid(Block(x - 6, end - 26, 12, 46, 5), i % 2 == 0 ? f.Metal : f.Cloth, 5, 2);
            }
        }
        f.Jewel(0, -122, 9);
        f.Ring(-34, 20);
    }

    private static void Rod(Painter p, Finish f)
    {
        p.Stroke("M-2 -122 C40 -126 62 -90 56 -40", Rgb(0x6A5A80), 6);
        p.Stroke("M-2 -122 C40 -126 62 -90 56 -40", Rgb(0xF6F0FF), 2.6f);
        p.Rod("M0 110 C4 40 -14 -40 -2 -122", f.Wood, 9, 6);
        if (f.Rank >= 2)
        {
            p.Stroke("M0 20 C-1 -30 -10 -70 -3 -116", f.Trim, 3.5f);
        }
        f.Wings(38, .9f);
        p.Solid(Block(-9, 58, 18, 46, 6), f.Cloth, 6, 3);
        p.Solid(Circle(15, 44, 15), f.Trim, 5.5f, 3);
        p.Solid(Circle(15, 44, 5), f.Metal, 3.5f, 0);
        f.Ring(56, 22);
        f.Jewel(0, 108, 8);
        // the catch: a boot or a star
        using (p.At(56, -14, 1, -42))
        {
            p.Glow(0, 0, 46, Rgb(0xFFE88A), .8f);
            SKColor catchOf = f.Rank == 0 ? Rgb(0xD09468) : f.Rank == 1 ? Rgb(0xFFD24A) : f.Stone.Light(.3f);
            p.Solid(f.Rank == 0 ? Emblems.Boot.Placed(0, 0, .62f) : Star(0, 0, f.Rank == 3 ? 34 : 27).Softened(5), catchOf, 6, 4);
            if (f.Rank >= 1)
            {
                p.Stroke("M-8 -3 v2 M8 -3 v2 M-4 6 q4 4 8 0", Rgb(0x5E3F38), 4.5f);
            }
        }
    }

    private static void Candles(Painter p, Finish f)
    {
        f.Shaft(-20, 84);
        f.Wings(0, .95f);
        p.Rod("M-38 -58 C-38 -26 -14 -22 0 -22 C14 -22 38 -26 38 -58", f.Rank == 0 ? f.Metal : f.Trim, 9, 6);
        p.Rod("M0 -20 V-66", f.Rank == 0 ? f.Metal : f.Trim, 9, 6);
        SKColor flame = f.Rank < 2 ? Rgb(0xFF9A3A) : f.Stone;
        foreach ((int x, int y) in new[] { (-38, -62), (38, -62), (0, -74) })
        {
            p.Solid(Block(x - 13, y - 4, 26, 10, 4), f.Trim, 5, 2);
            p.Solid(Shape($"M{x - 8} {y - 4} V{y - 26} q8 6 16 -2 V{y - 4} Z"), f.Rank == 3 ? f.Cloth.Light(.5f) : Rgb(0xFFF6E0), 5, 3);
            p.Glow(x, y - 42, 30, flame.Light(.4f), .9f);
            p.Solid(Emblems.Flame.Placed(x, y - 42, .44f), flame, 4, 0);
            p.Fill(Emblems.Flame.Placed(x, y - 38, .22f), Rgb(0xFFF6C8));
        }
        f.Jewel(0, -24, 10);
    }
}
