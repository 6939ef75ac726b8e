using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The landmarks of the story's islands; they stand at x, y.</summary>
internal static class Sights
{
    /// <summary>The harbour's lighthouse, which is a candle.</summary>
    public static void CandleTower(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Solid(Shape("M-30 4 L-26 -14 H26 L30 4 Z").Softened(4), Copper, 3.5f, 3);
        var wax = Shape("M-19 -12 L-17 -104 C-10 -112 10 -112 17 -104 L19 -12 Z");
        p.Solid(wax, Cream, 3.5f, 5);
        p.Solid("""
            M-18 -106 C-8 -114 8 -114 18 -106 V-84 Q14 -74 10 -84 Q6 -98 1 -84 V-66 Q-4 -56 -8 -66 V-88 Q-13 -80 -18 -88 Z
            """, Rgb(0xFFFBF0), 3, 2);
        p.LitWindow(0, -40, 5, 7);
        p.Stroke("M0 -110 V-120", Rgb(0x5A3A38), 4);
        p.Glow(0, -134, 74, LampLight, 1, .45f);
        p.Solid(Shape("M0 -164 C16 -144 16 -134 12 -126 C8 -116 -8 -116 -12 -126 C-16 -136 -10 -146 0 -164 Z"), Rgb(0xFF9A3A), 3, 0);
        p.Fill("M0 -146 C8 -134 7 -122 0 -121 C-7 -122 -8 -134 0 -146 Z", Rgb(0xFFF0A8));
    }

    /// <summary>A giant kettle that feeds the hot springs.</summary>
    public static void Kettle(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Fill(Shape("M-118 -6 C-150 6 -160 40 -162 92 H-142 C-140 50 -130 24 -104 8 Z"),
            Gradient.Down(-6, 92, Rgb(0xE8FBFF), Rgb(0x8AD8E4)));
        p.Stroke(Shape("M-44 -52 C-40 -104 40 -104 44 -52"), Copper.Line(), 17);
        p.Stroke(Shape("M-44 -52 C-40 -104 40 -104 44 -52"), Copper.Light(.2f), 9);
        p.Solid(Shape("M-58 18 C-90 14 -92 -18 -120 -22 L-112 4 C-96 6 -92 40 -56 46 Z").Softened(4), Copper, 4, 4);
        p.Solid("M-70 44 C-78 -26 -46 -56 0 -56 C46 -56 78 -26 70 44 Q40 62 0 62 Q-40 62 -70 44 Z", Copper, 4, 8);
        p.Solid(Block(-36, -64, 72, 15, 7), Copper.Light(.15f), 4, 3);
        p.Solid(Circle(0, -70, 9), Gold, 3.5f, 3);
        p.Stroke("M-48 -6 C-46 -28 -30 -40 -14 -42", SKColors.White.Fade(.7f), 7);
        p.Steam(-126, -34, .7f);
    }

    /// <summary>A pool of hot water with a stone rim.</summary>
    public static void Spring(this Painter p, float x, float y, float width, float height)
    {
        float rim = 3 + width * .05f;
        p.Fill(Oval(x, y + rim * .5f, width + rim * 1.3f, height + rim), Rgb(0x8A7468));
        p.Fill(Oval(x, y, width + rim, height + rim * .8f), Rgb(0xE8D8C0));
        p.Fill(Oval(x, y + rim * .2f, width, height), Gradient.Down(y - height, y + height, Rgb(0xBDF3EE), Rgb(0x5AC4C8), Rgb(0x3C9CB4)));
    }

    /// <param name="waves">whether it stands in a sea of tea</param>
    public static void Teacup(this Painter p, float x, float y, float size, SKColor band, bool waves = true)
    {
        using var placed = p.At(x, y, size);
        p.Rod(Shape("M66 -42 C112 -52 110 8 54 8"), Cream, 12, 4);
        var cup = Shape("M-76 -58 H76 C74 0 52 34 30 40 H-30 C-52 34 -74 0 -76 -58 Z").Softened(6);
        p.Solid(cup, Cream, 4.5f, 7);
        using (p.Inside(cup))
        {
            p.Stroke("M-90 -26 Q0 -4 90 -26", band, 11);
            p.Stroke("M-90 -10 Q0 12 90 -10", band.Fade(.5f), 4);
        }
        p.Solid(Oval(0, -58, 76, 16), Rgb(0x7CB85E), 4.5f, 3);
        if (waves)
        {
            p.Stroke("M-110 34 q28 -12 56 0 q28 12 56 0 q28 -12 56 0 q26 10 52 2", Rgb(0xFFE9BC).Fade(.9f), 7);
        }
    }

    public static void Steam(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        foreach (var (dx, turn) in new[] { (-26f, 0f), (4f, 1f), (32f, 0f) })
        {
            p.Blurred(Shape($"M{dx} 0 q-16 -20 0 -38 q16 -18 0 -40"), SKColors.White.Fade(.75f), 3, 11 - turn * 2);
        }
    }

    /// <summary>A washing line, 150 long.</summary>
    public static void WashingLine(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Rod("M-75 0 V-56 M75 0 V-56", Timber, 4.5f, 2.5f);
        p.Stroke("M-75 -52 Q0 -38 75 -52", Cream, 2.4f);
        foreach (var (i, (colour, kind)) in new[] { (Coral, 0), (Cream, 1), (Sea, 0), (Gold, 2) }.Index())
        {
            float along = -48 + i * 32;
            using (p.At(along, -45 + MathF.Abs(along) * -.06f, .45f))
            {
                p.Garment(colour, kind, 5);
            }
        }
    }

    /// <param name="kind">0 a shirt, 1 a sheet, 2 trousers</param>
    public static void Garment(this Painter p, SKColor colour, int kind, float outline = 3.5f) => p.Solid(Shape(kind switch
    {
        0 => "M-30 0 H30 L36 22 L20 26 V62 H-20 V26 L-36 22 Z",
        1 => "M-28 0 H28 V66 H-28 Z",
        _ => "M-18 0 H18 L22 62 H4 L0 26 L-4 62 H-22 Z",
    }).Softened(5), colour, outline, 3);

    public static void Mushroom(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Solid(Shape("M-14 0 C-10 -30 -10 -40 -12 -52 H12 C10 -40 10 -30 14 0 Z"), Cream, 4, 4);
        p.Solid("M-48 -46 C-44 -92 44 -92 48 -46 Q0 -34 -48 -46 Z", Coral, 4, 5);
        p.Fill(Oval(-18, -64, 9, 6), Cream);
        p.Fill(Oval(12, -72, 8, 5), Cream);
    }

    /// <summary>A sunshade of the Noon Isles.</summary>
    public static void Parasol(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Rod("M0 0 L10 -70", Timber, 5, 3);
        p.Solid("M-50 -54 C-42 -96 56 -104 72 -50 Q54 -60 40 -51 Q24 -62 8 -52 Q-8 -62 -24 -52 Q-38 -61 -50 -54 Z", Coral, 3.2f, 4);
        p.Stroke("M-22 -54 Q-12 -82 10 -87 Q34 -82 39 -53", Cream, 6);
    }

    /// <summary>The last lamp of the route.</summary>
    public static void LampPost(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size, mirrored: true);
        p.Solid(Shape("M-13 3 L-8 -10 H8 L13 3 Z").Softened(3), Rgb(0x5A5A90), 3, 2);
        p.Rod("M0 -8 V-112 Q0 -132 18 -132 Q34 -132 34 -118", Rgb(0x5A5A90), 6, 3);
        p.Fill(Circle(0, -60, 5), Gold);
        p.HangingLantern(34, -96, 44, shine: 1.6f);
    }

    /// <summary>The star whale with her lighthouse, looking left. She is 300 long; x, y is the middle of her back.</summary>
    /// <param name="isAwake">opens her eyes and lights the lamp</param>
    public static void StarWhale(this Painter p, float x, float y, float size, bool isAwake)
    {
        using var placed = p.At(x, y, size);
        SKColor night = Rgb(0x5660BC);
        p.Solid(Shape("""
            M92 28 C124 20 138 -2 142 -26 C122 -34 112 -50 112 -66 C132 -66 146 -56 152 -44 C160 -58 176 -66 194 -62
            C192 -42 178 -28 160 -24 C158 14 140 46 104 60 Z
            """).Softened(5), night, 3.5f, 5);
        LighthouseOn(p, isAwake);
        var body = Shape("M-150 26 C-152 -16 -98 -40 -30 -40 C40 -40 92 -6 128 20 C118 62 50 88 -32 86 C-104 84 -148 66 -150 26 Z");
        p.Solid(body, night, 3.5f, 7);
        using (p.Inside(body))
        {
            p.Fill("M-160 38 C-90 62 30 66 110 34 L120 100 H-160 Z", Rgb(0xCFC8F4));
            p.Stroke("M-140 56 C-80 72 10 76 70 62 M-126 68 C-80 84 0 86 50 76", Rgb(0x8E86CC), 2.6f);
            foreach (var (i, (sx, sy)) in new[]
            {
                (-44f, -22f), (-12f, -10f), (20f, -20f), (38f, 6f), (66f, 2f), (86f, 22f), (4f, 18f),
            }.Index())
            {
                p.Fill(Spark(sx, sy, 6 + i * 5 % 4, .3f), Rgb(0xFFF3C4));
            }
        }
        p.Solid(Shape("M-30 46 C0 44 14 66 12 106 C-8 98 -34 76 -30 46 Z").Softened(4), night, 3.5f, 4);
        if (isAwake)
        {
            foreach (var (eye, wide) in new[] { (-126f, .84f), (-78f, 1f) })
            {
                p.Fill(Oval(eye, 13, 9 * wide, 12 * wide), Rgb(0x2A2348));
                p.Fill(Oval(eye, 16, 6 * wide, 7.4f * wide), Rgb(0xF2C533));
                p.Fill(Oval(eye, 14, 3.6f * wide, 6 * wide), Rgb(0x3A2438));
                p.Fill(Circle(eye - 3, 8, 3.2f * wide), SKColors.White);
            }
        }
        else
        {
            p.Stroke("M-130 14 q8 7 16 0 M-86 14 q10 8 20 0", Rgb(0x2A2348), 3.6f);
        }
        p.Stroke("M-146 36 C-124 48 -96 50 -72 42", Rgb(0x2A2348), 3.2f);
        p.Fill(Oval(-56, 30, 10, 6), Pink.Fade(.5f));
    }

    private static void LighthouseOn(Painter p, bool isLit)
    {
        p.Solid(Shape("M-44 -30 C-40 -52 -10 -54 10 -52 C40 -54 66 -36 76 -8 L60 10 H-40 Z").Softened(8), Rgb(0x7DBB56), 3.5f, 4);
        p.Tree(-34, -36, .62f, Rgb(0x74B850));
        p.House(68, -18, .5f, Teal);
        p.House(38, -36, .68f, Coral);
        p.Pine(88, -4, .4f, Rgb(0x4A9C70));
        p.Solid("M-14 -46 L-9 -120 H9 L14 -46 Z", Cream, 3.2f, 3);
        p.Fill("M-12.6 -64 H12.6 L11.4 -82 H-11.4 Z M-10.6 -98 H10.6 L9.6 -112 H-9.6 Z", Coral);
        if (isLit)
        {
            p.Glow(0, -130, 90, LampLight, 1, .45f);
            p.LitWindow(0, -130, 8, 8);
        }
        else
        {
            p.Solid(Block(-9, -138, 18, 17, 3), Rgb(0x5A5690), 3, 1);
        }
        p.Solid(Block(-16, -124, 32, 7, 3), Rgb(0x8A7FA8), 3, 1);
        p.Solid(Shape("M-16 -138 L0 -164 L16 -138 Z").Softened(3), Coral, 3.2f, 2);
    }
}
