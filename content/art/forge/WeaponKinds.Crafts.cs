using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

// tools of various trades
internal static partial class WeaponKinds
{
    private static void Brush(Painter p, Finish f)
    {
        f.Shaft(-44, 84, 14);
        f.Wings(-26);
        SKColor ink = f.Rank == 0 ? Rgb(0x4A3F6E) : f.Cloth;
        SKPath hair = Shape("M-19 -46 C-34 -74 -18 -94 -2 -126 C4 -104 34 -84 20 -46 Z");
        p.Solid(hair, Rgb(0xFBEFD8), 6.5f, 0);
        using (p.Inside(hair))
        {
            p.Fill("M-36 -82 Q-18 -70 -6 -84 Q8 -96 32 -78 V-130 H-36 Z", ink);
            p.Stroke("M-10 -50 Q-16 -70 -6 -96 M6 -50 Q12 -72 2 -100", ink.Shade(.5f).Fade(.5f), 3.5f);
            p.Stroke("M-12 -82 Q-10 -94 -4 -104", SKColors.White.Fade(.6f), 4);
        }
        p.Solid(Shape("M-21 -50 H21 L14 -24 H-14 Z").Softened(3), f.Trim, 5.5f, 3);
        f.Jewel(0, -37, 7);
        if (f.Rank >= 1)
        {
            p.Solid(Emblems.Drop.Placed(34, -104, .27f), ink, 4.5f, 1);
            p.Solid(Emblems.Drop.Placed(-36, -92, .2f), ink, 4.5f, 1);
        }
    }

    private static void Oar(Painter p, Finish f)
    {
        f.Shaft(-40, 84);
        f.Wings(-16, .9f);
        SKPath leaf = Shape("M0 -124 C26 -122 34 -100 30 -70 C28 -44 18 -30 8 -20 H-8 C-18 -30 -28 -44 -30 -70 C-34 -100 -26 -122 0 -124 Z");
        p.Solid(leaf, f.Rank == 0 ? f.Wood.Light(.2f) : f.Cloth, 6.5f, 5);
        using (p.Inside(leaf))
        {
            SKColor pale = Rgb(0xFFF3D6);
            p.Stroke("M-34 -96 q9 -11 17 0 t17 0 t17 0 t17 0", pale, 7);
            p.Stroke("M-34 -52 q9 -11 17 0 t17 0 t17 0 t17 0", pale, 7);
            if (f.Rank >= 2)
            {
                p.Stroke(leaf, f.Trim, 12);
            }
        }
        f.Jewel(0, -74, 12);
        f.Ring(-18, 22);
    }

    private static void Key(Painter p, Finish f)
    {
        f.Wings(30, 1.05f);
        SKColor brass = f.Rank == 0 ? f.Metal : f.Rank == 1 ? Rgb(0xC9D6EC) : f.Trim;
        SKPath bow = f.Dice.Below(2) == 0 ? Emblems.Heart.Placed(0, 74, 1.12f)
            : Circle(0, 54, 18).Plus(Circle(-20, 84, 18), Circle(20, 84, 18), Circle(0, 74, 14));
        p.Solid(bow.Minus(Circle(0, 74, 13)), brass, 6.5f, 4);
        p.Rod("M0 46 V-118", brass, 13, 6.5f);
        p.Solid(Shape("M6 -118 H46 V-98 H34 V-88 H46 V-62 H24 V-74 H6 Z").Softened(3), brass, 6.5f, 3);
        p.Stroke("M-2.5 40 V-114", brass.Light(.8f).Fade(.8f), 3.5f);
        foreach (int y in new[] { 34, 16, -50 })
        {
            f.Ring(y, 22);
        }
        f.Jewel(0, 74, f.Rank < 2 ? 0 : 9);
        f.Jewel(0, -116, 7);
        f.Tassel(0, 108);
    }

    private static void Shears(Painter p, Finish f)
    {
        f.Wings(-6);
        foreach (float side in new[] { 1f, -1 })
        {
            using SKAutoCanvasRestore half = p.At(0, 0, 1, side * 13, mirrored: side < 0);
            p.Solid(Oval(-26, 82, 23, 30).Minus(Oval(-26, 82, 11, 18)), f.Cloth, 6.5f, 3);
            p.Rod("M0 4 L-14 54", f.Metal, 12, 5.5f);
            f.Blade(Shape("M-9 12 L-8 -100 Q2 -122 8 -126 Q18 -70 12 12 Z").Softened(3), Shape("M4 12 V-130 H22 V12 Z"));
        }
        f.Jewel(0, 4, 10);
        if (f.Rank >= 1)
        {
            f.Tassel(-42, 108);
        }
    }

    private static void Pinwheel(Painter p, Finish f)
    {
        f.Shaft(-60, 84, 9);
        f.Wings(8, .9f);
        int sails = f.Rank >= 2 ? 6 : 4;
        SKColor other = f.Dice.Pick(Rgb(0xFFF1CE), Rgb(0xFFDF8E), f.Cloth.Light(.5f));
        for (int i = 0; i < sails; i++)
        {
            using SKAutoCanvasRestore sail = p.At(0, -66, 1, i * 360f / sails + 12);
            p.Solid(Shape("M0 0 L-6 -58 Q26 -52 34 -24 Z").Softened(3), i % 2 == 0 ? f.Cloth : other, 6, 3);
            p.Fill("M0 0 L34 -24 Q22 -34 10 -32 Z", (i % 2 == 0 ? other : f.Cloth).Shade(.12f));
            if (f.Rank >= 1)
            {
                p.Solid(Circle(-5, -57, 5), f.Trim, 4, 1);
            }
        }
        f.Jewel(0, -66, 10);
    }

    private static void Mallet(Painter p, Finish f)
    {
        f.Shaft(-50, 84, 13);
        f.Wings(-24, 1.05f);
        SKColor head = f.Rank < 2 ? f.Wood.Light(.18f) : f.Cloth;
        if (f.Dice.Below(2) == 0 || f.Rank == 3)
        {
            // the ears of the rabbit in the moon, who is said to make rice cakes with it
            foreach (int side in new[] { -1, 1 })
            {
                SKPath ear = Oval(0, 0, 10, 25).Turned(side * 14, 0, 0).Moved(side * 18, -118);
                p.Solid(ear, Rgb(0xFFFAEE), 6, 3);
                p.Fill(ear.Placed(side * 9, -60, .5f), Rgb(0xF5A6B4));
            }
        }
        p.Solid(Block(-56, -106, 112, 60, 14), head, 6.5f, 6);
        foreach (int x in new[] { -48, 32 })
        {
            p.Solid(Block(x, -110, 16, 68, 6), f.Trim, 5, 3);
        }
        p.Solid(Circle(0, -76, 20), Rgb(0xFFFAEE), 4.5f, 2);
        if (f.Rank == 0)
        {
            p.Stroke("M-9 -80 v2 M9 -80 v2 M-5 -70 q5 5 10 0", Rgb(0x5E3F38), 5);
        }
        else
        {
            p.Fill(Emblems.Moon.Placed(0, -76, .36f), f.Cloth.Shade(.2f));
        }
    }

    private static void Vane(Painter p, Finish f)
    {
        f.Shaft(-60, 84, 9);
        f.Wings(14, .9f);
        p.Rod("M-46 -18 H46", f.Trim, 6, 5);
        p.Solid(Circle(-48, -18, 8), f.Cloth, 5, 2);
        p.Solid(Circle(48, -18, 8), f.Cloth, 5, 2);
        f.Blade(Shape("M0 -128 L22 -86 L7 -92 V-66 H-7 V-92 L-22 -86 Z").Softened(3), Shape("M0 -130 H30 V-60 H0 Z"));
        SKColor gilt = f.Rank == 0 ? Rgb(0xD09468) : f.Rank == 1 ? Rgb(0xC9D6EC) : f.Trim;
        // a fish as a weathervane
        p.Solid("M-40 -52 C-26 -76 14 -76 30 -52 L48 -68 V-34 L30 -48 C14 -28 -26 -28 -40 -52 Z", gilt, 6, 5);
        p.Stroke("M2 -64 q8 12 0 24 M14 -60 q6 8 0 16", gilt.Shade(.6f).Fade(.8f), 3.5f);
        p.Fill(Circle(-24, -56, 4.5f), Rgb(0x3A2A4A));
        f.Jewel(0, -18, 8);
    }

    private static void Needle(Painter p, Finish f)
    {
        SKPath line = Shape("M0 72 C54 60 64 10 24 -6 C-20 -22 -64 0 -52 38 C-42 66 -12 60 -2 46");
        f.Wings(26, .85f);
        p.Rod(line, f.Cloth, 7, 4.5f);
        SKPath needle = Shape("M0 -128 C8 -60 12 20 12 84 A12 16 0 0 1 -12 84 C-12 20 -8 -60 0 -128 Z").Minus(Oval(0, 78, 4.5f, 14));
        f.Blade(needle, Shape("M1 -130 H20 V110 H1 Z"));
        p.Stroke("M-6 62 C-40 76 -30 104 -56 104", f.Cloth.Line(), 16);
        p.Stroke("M-4 70 C-40 76 -30 104 -56 104", f.Cloth, 7);
        f.Ring(34, 24);
        f.Jewel(0, 20, 8);
        if (f.Rank >= 1)
        {
            p.Solid(Circle(-58, 104, 8), f.Trim, 5, 2);
        }
    }
}
