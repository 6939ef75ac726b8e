using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

/// <summary>
/// All kinds of weapons: everyday things. They are drawn upright around 0,0, with the head at y -120 and the end at 110. A new
/// kind is a method here and a line in <see cref="All"/>.
/// </summary>
internal static partial class WeaponKinds
{
    public static readonly IReadOnlyDictionary<string, Action<Painter, Finish>> All = new Dictionary<string, Action<Painter, Finish>>
    {
        ["lantern"] = Lantern,
        ["ladle"] = Ladle,
        ["kite"] = Kite,
        ["parasol"] = Parasol,
        ["fan"] = Fan,
        ["broom"] = Broom,
        ["anchor"] = Anchor,
        ["brush"] = Brush,
        ["oar"] = Oar,
        ["key"] = Key,
        ["shears"] = Shears,
        ["pinwheel"] = Pinwheel,
        ["mallet"] = Mallet,
        ["vane"] = Vane,
        ["pan"] = Pan,
        ["clock"] = Clock,
        ["chime"] = Chime,
        ["rod"] = Rod,
        ["candles"] = Candles,
        ["needle"] = Needle,
    };

    private static void Lantern(Painter p, Finish f)
    {
        f.Shaft(-104, 84);
        f.Wings(-34, .9f);
        SKColor paper = f.Cloth.Mix(Rgb(0xFFD27A), .25f);
        p.Glow(0, -66, 74, Rgb(0xFFD88A), .8f, .5f);
        SKPath belly = f.Dice.Pick(Oval(0, -66, 42, 38), Oval(0, -66, 35, 43), Block(-34, -106, 68, 80, 24));
        p.Solid(belly, paper, 6.5f, 0);
        using (p.Inside(belly))
        {
            p.Fill(belly, Gradient.Round(0, -58, 44, (0, Rgb(0xFFF6C8)), (.5f, Rgb(0xFFE08A).Fade(.75f)), (1, paper.Fade(0))));
            foreach (int x in new[] { -20, 0, 20 })
            {
                p.Stroke($"M{x * .5f} -112 Q{x * 2.1f} -66 {x * .5f} -20", paper.Shade(.7f).Fade(.5f), 3);
            }
        }
        p.Solid(Block(-22, -114, 44, 12, 5), f.Trim, 5.5f, 2);
        p.Solid(Block(-22, -30, 44, 12, 5), f.Trim, 5.5f, 2);
        f.Jewel(0, -118, 7);
        if (f.Rank >= 1)
        {
            p.Fill(Emblems.GuidingStar.Placed(0, -64, .5f), f.Rank >= 2 ? f.Trim.Shade(.2f) : paper.Shade(.6f));
        }
    }

    private static void Ladle(Painter p, Finish f)
    {
        f.Shaft(-44, 84, 10);
        f.Wings(-30, .9f);
        SKPath bowl = Shape("M-44 -92 H44 C44 -56 26 -36 0 -36 C-26 -36 -44 -56 -44 -92 Z");
        p.Solid(bowl, f.Metal, 6.5f, 6);
        if (f.Rank >= 1)
        {
            p.Stroke("M-38 -72 Q0 -58 38 -72", f.Trim, 6);
        }
        p.Solid(Oval(0, -92, 46, 13), f.Metal.Light(.3f), 6, 0);
        p.Fill(Oval(0, -91, 37, 9), f.Rank >= 2 ? f.Stone.Light(.2f) : Rgb(0x9FBF5A));
        p.Fill(Oval(-12, -93, 12, 3), SKColors.White.Fade(.7f));
        foreach (int x in new[] { -14, 12 })
        {
            p.Stroke($"M{x} -106 c-9 -8 9 -12 0 -22", SKColors.White.Fade(.85f), 5);
        }
        f.Ring(-34, 20);
        f.Jewel(0, -58, 8);
    }

    private static void Kite(Painter p, Finish f)
    {
        f.Shaft(14, 100, 10);
        p.Rod("M0 60 C40 64 22 92 58 92", f.Cloth.Shade(.3f), 3.5f, 3.5f);
        foreach ((float x, float y, float turn) in new[] { (30f, 70f, 40f), (58f, 93f, -10f) })
        {
            using SKAutoCanvasRestore bow = p.At(x, y, 1, turn);
            p.Solid("M0 0 L-13 -9 V9 Z M0 0 L13 -9 V9 Z", f.Cloth.Light(.25f), 4, 1);
        }
        f.Wings(8);
        float wide = f.Dice.Between(42, 50);
        SKPath kite = Shape($"M0 -122 L{wide} -52 L0 24 L{-wide} -52 Z").Softened(6);
        p.Solid(kite, f.Cloth, 6.5f, 0);
        using (p.Inside(kite))
        {
            p.Fill($"M0 -130 L{wide + 4} -52 H0 Z M0 -52 H{-wide - 4} L0 30 Z", f.Dice.Pick(Rgb(0xFFF1CE), f.Cloth.Light(.55f), Rgb(0xFFDF8E)));
            p.Fill(kite.Minus(kite.Placed(0, -7, .86f)), f.Metal);
            p.Stroke(kite.Placed(0, -7, .86f), f.Metal.Shade(.6f).Fade(.7f), 3);
        }
        p.Stroke($"M0 -112 V14 M{-wide + 8} -52 H{wide - 8}", f.Wood.Line(), 9);
        p.Stroke($"M0 -112 V14 M{-wide + 8} -52 H{wide - 8}", f.Rank >= 2 ? f.Trim : f.Wood, 4.5f);
        f.Jewel(0, -52, 10);
    }

    private static void Parasol(Painter p, Finish f)
    {
        p.Rod("M0 10 V86 C0 112 30 112 30 90", f.Wood, 10, 6);
        f.Wings(20);
        p.Rod("M0 -124 V-90", f.Rank >= 2 ? f.Trim : f.Wood, 6, 5);
        SKPath cloth = Shape("M0 -112 C14 -70 30 -30 42 18 Q30 8 21 20 Q11 8 0 21 Q-11 8 -21 20 Q-30 8 -42 18 C-30 -30 -14 -70 0 -112 Z");
        p.Solid(cloth, f.Cloth, 6.5f, 5);
        using (p.Inside(cloth))
        {
            SKColor pale = f.Dice.Pick(Rgb(0xFFF3D6), f.Cloth.Light(.5f));
            p.Fill("M0 -112 L-21 24 L0 26 Z M0 -112 L21 24 L46 24 Z", pale);
            p.Stroke("M0 -112 L-21 22 M0 -112 V24 M0 -112 L21 22", f.Cloth.Shade(.7f).Fade(.7f), 3);
            if (f.Rank >= 1)
            {
                p.Stroke("M-40 -2 Q0 14 40 -2", f.Trim, 6);
            }
        }
        f.Ring(-86, 17);
        f.Jewel(0, -116, 6);
        f.Jewel(0, 34, 8);
        if (f.Rank >= 1)
        {
            f.Tassel(30, 88);
        }
    }

    private static void Fan(Painter p, Finish f)
    {
        const int leaves = 7;
        f.Wings(50, 1.1f);
        for (int i = 0; i < leaves; i++)
        {
            using SKAutoCanvasRestore turned = p.At(0, 84, 1, (i - 3) * 19);
            SKColor leaf = i % 2 == 0 ? f.Cloth : f.Dice.Pick(f.Cloth.Light(.35f), f.Cloth.Light(.38f));
            p.Solid(Shape("M-7 -20 L-30 -158 Q0 -180 30 -158 L7 -20 Z").Softened(4), leaf, 6, 3);
            p.Fill("M-27 -140 L-30 -158 Q0 -180 30 -158 L27 -140 Q0 -160 -27 -140 Z", f.Rank == 0 ? leaf.Shade(.25f) : f.Metal);
            p.Rod("M0 6 V-120", f.Wood, 6, 3.5f);
        }
        if (f.Rank >= 1)
        {
            p.Fill(Emblems.Moon.Placed(-2, -22, .8f), f.Rank >= 2 ? f.Trim : Rgb(0xFFF3D6));
        }
        f.Jewel(0, 84, 11);
        f.Tassel(0, 98);
    }

    private static void Broom(Painter p, Finish f)
    {
        f.Shaft(-30, 84);
        f.Wings(-22);
        SKColor straw = f.Rank < 2 ? Rgb(0xE8C070) : Rgb(0xF6D98C).Mix(f.Stone, f.Rank == 3 ? .45f : .2f);
        SKPath bush = Shape("M-13 -26 C-22 -50 -42 -70 -44 -112 L-30 -102 L-22 -120 L-11 -106 L0 -124 L11 -106 L22 -120 L30 -102 L44 -112 C42 -70 22 -50 13 -26 Z").Softened(3);
        p.Solid(bush, straw, 6.5f, 5);
        using (p.Inside(bush))
        {
            p.Stroke("M-8 -34 Q-26 -70 -30 -104 M-3 -34 Q-8 -70 -11 -108 M3 -34 Q8 -70 11 -108 M8 -34 Q26 -70 30 -104", straw.Shade(.6f).Fade(.7f), 3.5f);
        }
        p.Solid(Shape("M-24 -58 Q0 -48 24 -58 L20 -44 Q0 -35 -20 -44 Z"), f.Cloth, 5, 2);
        f.Ring(-26, 28, 12);
        f.Jewel(0, -50, 8);
    }

    private static void Anchor(Painter p, Finish f)
    {
        f.Shaft(-30, 84, 12);
        f.Wings(-8, .9f);
        SKPath arms = Shape("M-8 -20 V-98 H8 V-20 C26 -24 40 -38 44 -58 L32 -56 L54 -88 L70 -52 L58 -55 C54 -18 30 4 0 6 C-30 4 -54 -18 -58 -55 L-70 -52 L-54 -88 L-32 -56 L-44 -58 C-40 -38 -26 -24 -8 -20 Z").Softened(3);
        using (p.At(0, -6, .92f))
        {
            f.Blade(arms, Shape("M0 -100 V10 C40 4 60 -20 62 -60 L48 -60 C40 -30 20 -20 8 -20 V-100 Z"));
        }
        p.Solid(Circle(0, -110, 13).Minus(Circle(0, -110, 6)), f.Trim, 5, 2);
        p.Solid(Block(-26, -92, 52, 11, 5), f.Trim, 5, 2);
        f.Jewel(0, -26, 10);
    }
}
