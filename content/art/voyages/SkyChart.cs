using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Voyages;

/// <summary>
/// The chart below the ship on a voyage: night-blue paper, watercolour and gold ink. Stations and routes are drawn on it, so its
/// middle is calm; beasts, winds and distant islands are at the sides.
/// </summary>
internal sealed record SkyChart(string Name, int Seed, SKColor Sky, SKColor[] Stains, float Storm)
{
    public const float Width = 2040, Height = 3760;

    private static readonly SKColor Ink = SkyInk.Gold;

    public static readonly SkyChart[] All =
    [
        // near the harbour: teal and a little rose
        new("Airship/Chart1", 5, Rgb(0x242F78), [Rgb(0x2F86A0), Rgb(0x7A5AC0), Rgb(0xC070A8), Rgb(0x3A62C0)], 0),
        // a stormy region
        new("Airship/Chart2", 8, Rgb(0x2B2566), [Rgb(0x7A3F9C), Rgb(0x3A3F9C), Rgb(0xB8508E), Rgb(0x4A2F8C)], 1),
        // high up, cold and clear
        new("Airship/Chart3", 11, Rgb(0x1F3A78), [Rgb(0x4FA0C8), Rgb(0x7A8AE0), Rgb(0x8FC8D8), Rgb(0x3A5AA8)], 0),
    ];

    public void Draw(Painter p)
    {
        var dice = new Dice(Seed);
        Paint(p, dice);
        Rhumbs(p, dice);
        Clouds(p, dice);
        Sights(p);
        Stars(p, dice);
        Folds(p);
        Border(p);
    }

    private void Paint(Painter p, Dice dice)
    {
        p.Fill(Block(0, 0, Width, Height), Gradient.Down(0, Height, Sky.Mix(Rgb(0x10143C), .45f), Sky, Sky.Mix(Rgb(0x5A3F8C), .28f)));
        for (int i = 0; i < 26; i++)
        {
            float x = dice.Between(0, Width), y = (i + dice.Next()) / 26 * Height, size = dice.Between(260, 620);
            SKColor stain = Stains[dice.Below(Stains.Length)];
            using SKAutoCanvasRestore placed = p.At(x, y, 1, dice.Between(-40, 40));
            p.Canvas.Scale(1.5f, 1);
            // watercolour is darker at the rim than in the middle
            p.Fill(Circle(0, 0, size), Gradient.Round(0, 0, size, (0, stain.Fade(.3f)), (.6f, stain.Fade(.24f)), (.86f, stain.Fade(.1f)), (1, stain.Fade(0))));
        }
        for (int i = 0; i < 2600; i++)
        {
            p.Fill(Circle(dice.Between(0, Width), dice.Between(0, Height), dice.Between(.8f, 2.2f)),
                (i % 3 == 0 ? Rgb(0x0C1038) : Rgb(0xB8C4FF)).Fade(dice.Between(.04f, .16f)));
        }
    }

    /// <summary>The compass lines of old charts.</summary>
    private void Rhumbs(Painter p, Dice dice)
    {
        SKPoint[] roses = [new(360, 640), new(1700, 1500), new(330, 2900)];
        foreach (SKPoint rose in roses)
        {
            for (int i = 0; i < 16; i++)
            {
                SKPoint end = Around(rose.X, rose.Y, 3600, i * 22.5f + 6);
                p.Stroke($"M{rose.X} {rose.Y} L{end.X} {end.Y}", Ink.Fade(i % 2 == 0 ? .1f : .055f), i % 2 == 0 ? 2.4f : 1.8f);
            }
        }
        Rose(p, 360, 640, 170);
        Rose(p, 1700, 1500, 110);
        // surveyor's crosses
        for (int i = 0; i < 60; i++)
        {
            float x = dice.Between(130, Width - 130), y = dice.Between(130, Height - 130);
            p.Stroke($"M{x - 6} {y} h12 M{x} {y - 6} v12", Ink.Fade(.2f), 2);
        }
    }

    public static void Rose(Painter p, float x, float y, float size, float strong = .36f)
    {
        foreach ((float ring, float width) in new[] { (1f, 3f), (.94f, 1.6f), (.56f, 2f) })
        {
            p.Stroke(Circle(x, y, size * ring), Ink.Fade(strong), width);
        }
        for (int i = 0; i < 32; i++)
        {
            SKPoint from = Around(x, y, size * .94f, i * 11.25f), to = Around(x, y, size * (i % 4 == 0 ? .84f : .89f), i * 11.25f);
            p.Stroke($"M{from.X} {from.Y} L{to.X} {to.Y}", Ink.Fade(strong), 2);
        }
        foreach ((float turn, float reach, float strength) in new[] { (45f, .62f, strong * .55f), (0, 1.14f, strong * 1.1f) })
        {
            using SKAutoCanvasRestore placed = p.At(x, y, 1, turn);
            for (int i = 0; i < 4; i++)
            {
                using SKAutoCanvasRestore ray = p.At(0, 0, 1, i * 90);
                float r = size * reach, w = size * .15f;
                p.Fill($"M0 {-r} L{w} {-w} L0 0 Z", Ink.Fade(strength));
                p.Fill($"M0 {-r} L{-w} {-w} L0 0 Z", Ink.Fade(strength * .35f));
                p.Stroke($"M0 {-r} L{w} {-w} L0 0 L{-w} {-w} Z", Ink.Fade(strength), 2);
            }
        }
    }

    /// <summary>Ornamental clouds, drawn with a single line.</summary>
    private void Clouds(Painter p, Dice dice)
    {
        for (int i = 0; i < 22; i++)
        {
            bool left = i % 2 == 0;
            float x = left ? dice.Between(60, 560) : dice.Between(Width - 560, Width - 60), y = 160 + (i + dice.Next()) / 22 * (Height - 300);
            using SKAutoCanvasRestore placed = p.At(x, y, dice.Between(.7f, 1.5f), 0, dice.Below(2) == 0);
            Scroll(p, Ink.Fade(.26f + Storm * .04f));
        }
    }

    private static void Scroll(Painter p, SKColor ink)
    {
        p.Fill("M-150 20 C-170 -20 -120 -54 -84 -34 C-70 -84 6 -92 30 -46 C62 -70 112 -44 100 -6 C128 -6 150 10 170 20 Z", Rgb(0xB8C4FF).Fade(.05f));
        p.Stroke("""
            M-190 22 H178 M-150 20 C-176 -20 -122 -56 -86 -32 C-64 -16 -84 12 -104 2 C-118 -6 -108 -22 -96 -16
            M-86 -32 C-70 -88 12 -92 30 -44 C40 -12 0 4 -12 -16 C-18 -32 2 -40 8 -28
            M30 -44 C66 -72 116 -42 100 -4 C88 16 60 6 66 -10 C72 -22 86 -14 82 -6 M100 -4 C126 -8 150 8 168 20
            M-130 40 H60 M90 40 H130 M-40 56 H90
            """, ink, 3.2f);
    }

    /// <summary>Islands, whales and winds beside the routes.</summary>
    private void Sights(Painter p)
    {
        using (p.Inked(new(0, 0, Width, Height), .8f))
        {
            p.Island(250, 1180, 230, Growth.Ruin);
            p.Island(1820, 820, 260, Growth.Castle);
            p.Island(1790, 2600, 220, Growth.Forest);
            p.Island(180, 2060, 190, Growth.Volcano);
            p.Island(1300, 330, 190, Growth.Lake);
            p.Island(1480, 3200, 230, Growth.Village);
            p.Island(430, 3330, 180, Growth.Autumn);
        }
        using (p.At(1640, 1130, 1.1f, -8))
        {
            Whale(p, Ink.Fade(.4f));
        }
        using (p.At(420, 1560, .8f, 6, mirrored: true))
        {
            Whale(p, Ink.Fade(.3f));
        }
        using (p.At(1720, 2130, 1.2f))
        {
            Wind(p, Ink.Fade(.34f));
        }
        using (p.At(300, 2720, 1.1f, 0, mirrored: true))
        {
            Wind(p, Ink.Fade(.34f));
        }
    }

    private static void Whale(Painter p, SKColor ink)
    {
        p.Stroke("""
            M-210 10 C-200 -70 -90 -110 20 -92 C110 -78 160 -40 210 -30 C232 -60 262 -70 290 -64 C280 -40 262 -26 244 -20
            C262 -8 272 14 270 40 C240 34 222 14 212 -2 C150 30 70 62 -30 66 C-120 70 -196 60 -210 10 Z
            M-206 20 C-150 34 -110 30 -70 14 M-150 -30 a9 9 0 1 0 1 0 M-60 40 C-40 80 -70 104 -96 108 C-100 84 -92 60 -84 44
            M-30 48 C20 44 60 34 100 18 M-60 30 C0 26 60 14 110 -2 M-20 -96 V-140 M-20 -140 C-30 -166 -58 -166 -60 -146 M-20 -140 C-10 -170 24 -168 22 -146
            """, ink, 3.4f);
        foreach ((float x, float y, float size) in new[] { (40f, -56f, 14f), (90, -40, 9), (-20, -60, 8), (140, -26, 7) })
        {
            p.Fill(Spark(x, y, size), ink);
        }
    }

    /// <summary>A face that blows the wind.</summary>
    private static void Wind(Painter p, SKColor ink) => p.Stroke("""
        M150 -70 C90 -90 60 -40 70 -6 C50 0 52 16 68 18 C72 56 110 72 150 56 M104 -24 C112 -34 124 -32 130 -22 M74 6 h14
        M120 16 C128 30 146 28 150 14 M150 -70 C180 -96 214 -74 204 -46 C234 -40 236 0 206 8 C214 36 180 62 150 56
        M40 -6 C-30 -34 -90 -30 -150 -10 C-190 4 -190 40 -160 40 C-138 40 -140 14 -158 18
        M40 10 C-20 10 -50 14 -96 30 C-126 42 -118 70 -96 66 M42 26 C10 36 -10 46 -30 62 M40 -22 C0 -60 -60 -70 -120 -58
        """, ink, 3.4f);

    private static void Stars(Painter p, Dice dice)
    {
        for (int group = 0; group < 9; group++)
        {
            float x = dice.Between(200, Width - 200), y = 200 + (group + dice.Next()) / 9 * (Height - 400);
            SKPoint last = default;
            for (int i = 0; i < 5; i++)
            {
                SKPoint star = new(x + dice.Between(-40, 40) + i * 46, y + dice.Between(-70, 70));
                if (i > 0)
                {
                    p.Dashes(Shape($"M{last.X} {last.Y} L{star.X} {star.Y}"), Ink.Fade(.3f), 2, 3, 8);
                }
                p.Fill(Spark(star.X, star.Y, dice.Between(8, 16)), Rgb(0xFFF4D0).Fade(.75f));
                last = star;
            }
        }
        for (int i = 0; i < 420; i++)
        {
            p.Fill(Circle(dice.Between(0, Width), dice.Between(0, Height), dice.Between(.9f, 2.6f)), Rgb(0xFFF0C8).Fade(dice.Between(.2f, .7f)));
        }
    }

    /// <summary>Creases where the chart was folded.</summary>
    private static void Folds(Painter p)
    {
        foreach (float x in new[] { Width / 3, Width * 2 / 3 })
        {
            p.Fill(Block(x - 90, 0, 90, Height), Gradient.Along(x - 90, 0, x, 0, Rgb(0x0C1038).Fade(0), Rgb(0x0C1038).Fade(.07f)));
            p.Fill(Block(x - 2, 0, 2.4f, Height), Rgb(0x0C1038).Fade(.22f));
            p.Fill(Block(x + 1, 0, 2.4f, Height), Rgb(0xC8D0FF).Fade(.16f));
        }
        for (int i = 1; i < 5; i++)
        {
            float y = Height * i / 5;
            p.Fill(Block(0, y - 90, Width, 90), Gradient.Down(y - 90, y, Rgb(0x0C1038).Fade(0), Rgb(0x0C1038).Fade(.06f)));
            p.Fill(Block(0, y - 2, Width, 2.4f), Rgb(0x0C1038).Fade(.2f));
            p.Fill(Block(0, y + 1, Width, 2.4f), Rgb(0xC8D0FF).Fade(.14f));
        }
    }

    private static void Border(Painter p)
    {
        p.Stroke(Block(44, 44, Width - 88, Height - 88, 10), Ink.Fade(.7f), 5);
        p.Stroke(Block(78, 78, Width - 156, Height - 156, 4), Ink.Fade(.7f), 3);
        for (int i = 0; i * 60 < Height - 160; i++)
        {
            if (i % 2 == 0)
            {
                p.Fill(Block(52, 80 + i * 60, 18, 60), Ink.Fade(.4f));
                p.Fill(Block(Width - 70, 80 + i * 60, 18, 60), Ink.Fade(.4f));
            }
        }
        for (int i = 0; i * 60 < Width - 160; i++)
        {
            if (i % 2 == 0)
            {
                p.Fill(Block(80 + i * 60, 52, 60, 18), Ink.Fade(.4f));
                p.Fill(Block(80 + i * 60, Height - 70, 60, 18), Ink.Fade(.4f));
            }
        }
        foreach ((float x, float y) in new[] { (61f, 61f), (Width - 61, 61), (61, Height - 61), (Width - 61, Height - 61) })
        {
            p.Fill(Circle(x, y, 34), Rgb(0x1A2158));
            p.Fill(Spark(x, y, 38), Ink);
        }
    }
}
