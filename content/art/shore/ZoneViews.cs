using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Shore;

/// <summary>
/// The fronts of postcards: islands as a visitor sees them. The visitor stands to the right of the middle, with their feet at
/// <see cref="Feet"/>. The upper left is sky, for the greeting.
/// </summary>
internal static class ZoneViews
{
    public const float Width = 940, Height = 430, Feet = 392;

    public static IEnumerable<FlatPicture> All =>
    [
        View(10110, p => Harbour(p, SkyColours.Dusk)), View(10120, p => Springs(p, SkyColours.Morning)),
        View(10130, p => Shoals(p, SkyColours.Day)), View(10140, Hill), View(10150, Village), View(10160, Lake),
        View(10170, p => Keep(p, isLit: true)),
        View(10210, p => Forest(p, SkyColours.Forest)), View(10220, p => Noon(p, SkyColours.Day)), View(10230, p => Deep(p, isLit: false)),

        // the same places, later
        View(10310, p => Deep(p, isLit: true)), View(10320, p => Noon(p, SkyColours.Night)), View(10330, p => Forest(p, SkyColours.Morning)),
        View(10340, p => Keep(p, isLit: false)), View(10350, p => Shoals(p, SkyColours.Dusk)), View(10360, p => Springs(p, SkyColours.Ember)),
        View(10370, p => Harbour(p, SkyColours.Night)),
    ];

    private static FlatPicture View(int zone, Action<Painter> draw) => new($"Explore/View{zone}", Width, Height, p =>
    {
        using (p.Inside(Block(0, 0, Width, Height)))
        {
            draw(p);
            // like old postcards, it is slightly paler towards the edges
            p.Fill(Block(0, 0, Width, Height), Gradient.Round(Width / 2, Height * .45f, Width * .62f,
                (0, Rgb(0xFFF3D8).Fade(0)), (.7f, Rgb(0xFFF3D8).Fade(0)), (1, Rgb(0xFFE6C0).Fade(.28f))));
        }
    }, 1.5f);

    private static void Harbour(Painter p, SkyColours sky)
    {
        p.SkyGround(330, sky with { Stars = .7f }, 8);
        p.Moon(250, 250, 84, 300);
        p.Island(90, 214, 130, Growth.Forest, .4f, Rgb(0xC893B4));
        p.CloudBank(330, 120, 5, sky, .1f, .9f);
        p.Ship(640, 178, 330, -2);
        p.Cloud(900, 350, 420, 110, 3, sky);
        p.Cloud(420, 352, 460, 96, 9, sky);
        Planks(p, 322);
        foreach (float x in new[] { 120f, 400, 880 })
        {
            p.Solid(Block(x - 13, 286, 26, 66, 7), Timber, 4, 4);
            p.Solid(Block(x - 17, 280, 34, 13, 5), Gold, 3.5f, 3);
        }
        p.Rod("M120 300 Q260 352 400 300 M400 300 Q640 362 880 300", Parchment, 5);
        p.Solid(Block(226, 330, 74, 62, 8), Rgb(0xC08A58), 4, 4);
        p.Stroke("M234 338 L292 384 M292 338 L234 384", Rgb(0x8A5A3C), 5);
        p.Icon("mail", 263, 318, 46);
    }

    private static void Springs(Painter p, SkyColours sky)
    {
        p.SkyGround(320, sky, 8);
        p.CloudBank(270, 110, 12, sky, .3f, 1);
        Hill(p, "M-10 250 C120 190 240 214 340 236 C470 190 640 150 800 190 C880 210 920 220 960 226", Rgb(0xB7A0C4), 440);
        p.Kettle(806, 160, 1.2f);
        Hill(p, "M-10 292 C150 250 330 276 470 290 C640 262 800 250 960 286", Rgb(0x9CC88A), 440);
        p.House(96, 292, 1.9f, Coral);
        p.House(226, 300, 1.5f, Teal);
        p.Tree(300, 304, 1.1f, Rgb(0x74B850));
        foreach (var (x, y, r, w) in new[] { (500f, 336f, 170f, 34f), (250f, 388f, 220f, 40f), (820f, 398f, 190f, 36f) })
        {
            p.Spring(x, y, r, w);
            p.Stroke($"M{x - r * .5f} {y - 6} q20 -8 44 0 M{x + r * .1f} {y + 10} q24 -8 50 0", SKColors.White.Fade(.7f), 4);
        }
        foreach (var (x, y, s) in new[] { (180f, 360f, 1f), (470f, 306f, .8f), (560f, 300f, .7f), (860f, 360f, .9f), (330f, 366f, .7f) })
        {
            p.Steam(x, y, s);
        }
        p.Solid(Circle(206, 376, 17), Rgb(0xFFD45A), 3.5f, 3);
        p.Solid("M188 384 q-10 -2 -12 -12 q14 -6 22 -2 q6 12 20 12 q12 0 18 8 q-6 16 -26 14 q-20 0 -22 -20 Z", Rgb(0xFFD45A), 3.5f, 3);
        p.Fill("M222 376 l14 4 l-12 6 Z", Coral);
        p.Fill(Circle(210, 372, 2.8f), Rgb(0x3A2438));
    }

    private static void Shoals(Painter p, SkyColours sky)
    {
        p.SkyGround(300, sky, 8);
        p.Cloud(180, 250, 360, 90, 4, sky);
        p.Cloud(620, 246, 420, 110, 8, sky);
        p.Fill(Block(0, 232, Width, 240), Gradient.Down(232, 430, Rgb(0xE9B878), Rgb(0xC98A54), Rgb(0xA8663C)));
        foreach (var (x, y, w) in new[] { (80f, 262f, 60f), (360f, 254f, 44f), (520f, 300f, 90f), (150f, 330f, 110f), (720f, 290f, 60f), (860f, 340f, 90f) })
        {
            p.Stroke($"M{x} {y} q{w / 4} -7 {w / 2} 0 q{w / 4} 7 {w / 2} 0", Rgb(0xFFE9BC).Fade(.75f), 4);
        }
        p.Teacup(800, 262, 1.35f, Teal);
        p.House(796, 176, 1.25f, Coral);
        p.Tree(850, 180, .9f, Rgb(0x74B850));
        p.Teacup(300, 250, .62f, Coral);
        p.Teacup(486, 244, .42f, Indigo);
        p.Steam(300, 214, .7f);
        p.Solid(Shape("M96 322 L190 322 L172 350 H114 Z").Softened(3), Cream, 4, 3);
        p.Solid(Shape("M143 280 L170 322 H116 Z").Softened(3), Cream, 4, 3);
        Biscuit(p, 590, 404);
    }

    /// <summary>The landing place, a giant biscuit.</summary>
    private static void Biscuit(Painter p, float x, float y)
    {
        var edge = Shape(b =>
        {
            for (int i = 0; i < 40; i++)
            {
                SKPoint at = Around(0, 0, 1, i * 9);
                b.AddOval(SKRect.Create(x + at.X * 226 - 22, y + at.Y * 46 - 12, 44, 24), SKPathDirection.Clockwise);
            }
        }).Plus(Oval(x, y, 232, 48));
        p.Solid(edge.Moved(0, 12), Rgb(0xB87A42), 4.5f, 0);
        p.Solid(edge, Rgb(0xF0C684), 0, 4);
        for (int i = 0; i < 15; i++)
        {
            p.Fill(Oval(x - 150 + i % 5 * 75 + i / 5 % 2 * 30, y - 22 + i / 5 * 22, 8, 4), Rgb(0xC08A4C));
        }
    }

    private static void Hill(Painter p)
    {
        p.SkyGround(330, SkyColours.Sand, 8);
        p.CloudBank(270, 100, 3, SkyColours.Sand, .2f, 1);
        Hill(p, "M-10 270 C160 200 330 230 480 250 C640 190 820 200 960 250", Rgb(0xE0A874), 440);
        foreach (var (x, y, s, c) in new[]
        {
            (60f, 262f, 1.2f, 0xE88A5A), (150f, 240f, 1.4f, 0xF0A85A), (250f, 250f, 1.1f, 0xE0705A), (560f, 236f, 1.2f, 0xF0A85A),
            (660f, 222f, 1.5f, 0xE88A5A), (880f, 236f, 1.3f, 0xE0705A),
        })
        {
            p.Tree(x, y, s, Rgb((uint)c));
        }
        Hill(p, "M-10 330 C200 280 420 312 560 322 C720 296 860 300 960 320", Rgb(0xE8C070), 440);
        p.Tree(830, 352, 3.3f, Rgb(0xF0904A));
        p.Tree(90, 366, 2.7f, Rgb(0xE0684A));
        var dice = new Dice(4);
        for (int i = 0; i < 26; i++)
        {
            float x = dice.Between(0, Width), y = dice.Between(344, 424);
            p.Solid(Circle(x, y, 8), Rgb(0x8A4A2E), 2.5f, 2);
            p.Fill(Oval(x, y - 4, 5, 2.6f), Rgb(0xE8C8A0));
        }
        p.Solid(Shape("M266 356 H356 L346 404 H276 Z").Softened(6), Rgb(0xC98F54), 4, 4);
        for (int i = 0; i < 6; i++)
        {
            p.Solid(Circle(280 + i * 13, 352 - i % 2 * 8, 10), Rgb(0x8A4A2E), 2.5f, 2);
        }
    }

    private static void Village(Painter p)
    {
        p.SkyGround(330, SkyColours.Day, 8);
        p.Cloud(160, 210, 320, 84, 6, SkyColours.Day);
        p.Cloud(700, 180, 360, 90, 2, SkyColours.Day);
        Hill(p, "M-10 268 C200 220 420 250 560 246 C720 226 860 236 960 262", Rgb(0x8CCB7C), 440);
        p.House(70, 272, 2, Teal);
        p.Tower(430, 262, 1.4f, Indigo);
        p.House(282, 268, 1.7f, Coral);
        p.House(560, 258, 1.8f, Indigo);
        p.House(690, 262, 2.2f, Coral);
        p.Tree(800, 262, 1.6f, Rgb(0x6DB552));
        p.House(900, 270, 2, Teal);
        Hill(p, "M-10 322 C240 300 520 318 960 304", Rgb(0xA4D880), 440);
        // the week's washing
        p.Rod("M60 392 V262 M470 392 V266", Timber, 8);
        p.Stroke("M60 272 Q265 312 470 276", Cream, 4);
        foreach (var (x, c, kind) in new[] { (110f, 0xE8614A, 0), (178f, 0xFFF8E6, 1), (250f, 0x4A8FE0, 0), (322f, 0xF0B43D, 2), (392f, 0x2FA093, 0) })
        {
            using (p.At(x, 284 + 14 * MathF.Sin((x - 60) / 410 * MathF.PI), turn: (x - 265) * -.03f))
            {
                p.Garment(Rgb((uint)c), kind);
            }
        }
        foreach (var (x, y) in new[] { (540f, 400f), (600f, 350f), (860f, 396f), (24f, 410f), (760f, 340f) })
        {
            p.Grass(x, y, 1.7f, Rgb(0x4A9C50), x % 3 < 1 ? Pink : Cream);
        }
    }

    private static void Lake(Painter p)
    {
        p.SkyGround(300, SkyColours.Night with { Stars = 1 }, 8);
        p.Moon(744, 96, 54);
        p.CloudBank(260, 100, 3, SkyColours.Night, .2f, 1);
        for (int i = 0; i < 22; i++)
        {
            p.Pine(i * 46 - 10, 262 + i * 7 % 9, 1 + i * 5 % 4 * .2f, i % 2 == 0 ? Rgb(0x35608A) : Rgb(0x3F6E96));
        }
        p.Fill(Block(0, 260, Width, 200), Gradient.Down(260, 430, Rgb(0x9AA4E8), Rgb(0x5A66B8), Rgb(0x3A448C)));
        p.Fill(Oval(744, 278, 40, 7), Rgb(0xFFF0C8).Fade(.8f));
        p.Stroke("M120 300 h70 M620 290 h90 M300 350 h60 M40 340 h50", Rgb(0xDCE2FF).Fade(.6f), 4);
        Hill(p, "M380 400 C520 350 760 340 960 352", Rgb(0x4E7C90), 460);
        p.GreatTrunk(560, 420, 52, 560, Rgb(0x6A4A68));
        p.GreatTrunk(926, 426, 60, 560, Rgb(0x6A4A68));
        p.Solid(Shape("M574 290 Q740 420 908 286 Q740 372 574 290 Z").Softened(4), Coral, 4, 4);
        p.Stroke("M640 328 L652 346 M700 350 L704 374 M766 350 L764 376 M828 330 L818 350", Cream, 6);
        p.HangingLantern(600, 210, 52, -4);
        // a sleeping duck
        p.Solid(Shape("M180 356 q30 -22 74 -6 q20 -16 30 -2 q-2 34 -40 36 q-54 4 -64 -28 Z").Softened(6), Cream, 4, 4);
        p.Solid(Circle(196, 340, 18), Cream, 4, 3);
        p.Stroke("M188 342 q5 4 10 0", Rgb(0x3A2438), 3);
        p.Solid("M178 344 l-16 4 l14 6 Z", Gold, 3, 1);
        p.Stroke("M226 312 h14 l-14 14 h14 M250 290 h18 l-18 18 h18", Rgb(0xDCE2FF), 4.5f);
    }

    private static void Keep(Painter p, bool isLit)
    {
        p.SkyGround(340, SkyColours.Gloom, 8);
        p.CloudBank(320, 130, 3, SkyColours.Gloom, .1f, 1);
        if (isLit)
        {
            p.Glow(690, 200, 330, Rgb(0xFFB95A), .6f);
        }
        p.Castle(700, 330, 1.62f);
        Hill(p, "M-10 350 C240 300 460 330 690 314 C820 306 900 320 960 330", Rgb(0x6A5A9C), 440);
        if (!isLit)
        {
            return;
        }
        foreach (var (i, (x, y, s)) in new[]
        {
            (90f, 300f, 54f), (180f, 340f, 44f), (270f, 290f, 40f), (370f, 336f, 58f), (470f, 280f, 46f), (880f, 270f, 62f),
            (560f, 150f, 40f), (830f, 130f, 46f), (440f, 190f, 34f), (900f, 60f, 34f), (620f, 50f, 30f), (30f, 250f, 34f),
        }.Index())
        {
            p.HangingLantern(x, y, s, i * 7 % 13 - 6, i % 3 == 0 ? Rgb(0xF2B24A) : null);
        }
        p.Sparks(60, 400, 40, LampLight, 6);
    }

    private static void Forest(Painter p, SkyColours sky)
    {
        p.SkyGround(330, sky, 8);
        p.CloudBank(260, 90, 5, sky, .3f, 1);
        for (int i = 0; i < 20; i++)
        {
            p.Pine(i * 52 - 20, 270 + i * 7 % 11, 1.5f + i * 5 % 4 * .25f, i % 2 == 0 ? Rgb(0x3E8A66) : Rgb(0x4E9C70));
        }
        Hill(p, "M-10 300 C180 262 400 290 560 284 C720 262 860 268 960 290", Rgb(0x6DB868), 440);
        p.GreatTrunk(62, 420, 74, 560, Rgb(0x8A6048));
        p.GreatTrunk(884, 426, 66, 560, Rgb(0x8A6048));
        foreach (var (x, y, s) in new[] { (150f, 356f, 1f), (206f, 384f, .7f), (800f, 378f, .9f), (470f, 330f, .6f) })
        {
            p.Mushroom(x, y, s);
        }
        // A stump as a tea table.
        p.Solid(Shape("M260 342 H396 L410 408 H246 Z").Softened(8), Timber, 4, 5);
        p.Solid(Oval(328, 342, 72, 18), Rgb(0xE8C79A), 4, 3);
        p.Stroke(Oval(328, 342, 44, 10), Rgb(0xB98A5C), 3);
        p.Teacup(352, 320, .3f, Teal);
        p.Teacup(300, 322, .3f, Coral);
        foreach (var (x, y) in new[] { (440f, 402f), (560f, 366f), (720f, 402f), (40f, 410f) })
        {
            p.Grass(x, y, 1.7f, Rgb(0x3F8A4C), x % 3 < 1 ? Pink : Cream);
        }
    }

    private static void Noon(Painter p, SkyColours sky)
    {
        bool isNight = sky == SkyColours.Night;
        p.SkyGround(330, sky, 8);
        if (isNight)
        {
            p.Moon(560, 92, 54);
        }
        else
        {
            p.Glow(560, 90, 220, Rgb(0xFFE27A), .9f);
            p.Solid(Circle(560, 90, 52), Rgb(0xFFD23C), 4, 5);
        }
        p.Cloud(760, 200, 320, 84, 6, sky);
        p.Island(820, 226, 150, Growth.Ruin, .25f, Rgb(0xC8D8F0), Rgb(0xF2D27A));
        p.Island(90, 236, 130, Growth.Ruin, .35f, Rgb(0xC8D8F0), Rgb(0xF2D27A));
        p.CloudBank(330, 110, 5, sky, .1f, 1);
        Hill(p, "M-10 330 C180 296 420 312 560 306 C720 290 860 300 960 318", Rgb(0xF0D488), 440);
        p.Column(700, 340, 1.5f, Cream, true);
        p.Column(884, 360, 1.7f, Cream, false);
        // A deck chair, even at night.
        p.Rod("M190 392 L214 226", Timber, 8);
        p.Solid("M84 262 C104 196 312 190 350 268 Q314 250 284 266 Q250 244 216 264 Q182 242 150 262 Q116 246 84 262 Z", Coral, 4, 5);
        p.Stroke("M150 260 Q170 214 214 208 Q262 214 284 264", Cream, 9);
        p.Solid(Shape("M226 372 L330 372 L388 318 L402 330 L342 392 H226 Z").Softened(6), Teal, 4, 4);
        p.Rod("M250 392 V412 M334 392 V412", Timber, 8);
    }

    private static void Deep(Painter p, bool isLit)
    {
        p.SkyGround(460, SkyColours.Night with { Stars = 1 }, 8);
        p.CloudBank(330, 100, 7, SkyColours.Night, .1f, 1);
        p.StarWhale(226, 312, 1, isLit);
        Hill(p, "M420 400 C540 340 740 330 960 346", Rgb(0x5A5AA0), 460);
        p.Crystals(880, 356, 1.1f);
        foreach (var (i, (x, y, s)) in new[] { (660f, 90f, 40f), (760f, 180f, 52f), (880f, 110f, 44f), (40f, 90f, 34f), (470f, 250f, 40f), (430f, 388f, 34f) }.Index())
        {
            if (isLit || i == 1)
            {
                p.HangingLantern(x, y, s, i * 7 % 13 - 6);
            }
        }
    }

    /// <param name="ridge">the upper edge of the land, from left to right</param>
    private static void Hill(Painter p, string ridge, SKColor grass, float foot)
    {
        p.Stroke(ridge, grass.Shade(.4f), 8);
        p.Fill(Shape($"{ridge} V{foot} H-10 Z"), Gradient.Down(200, foot, grass.Light(.35f), grass, grass.Shade(.12f)));
    }

    private static void Planks(Painter p, float top)
    {
        p.Fill(Block(0, top, Width, Height), Gradient.Down(top, Height, Rgb(0xD9A880), Rgb(0xA87458)));
        for (float y = top, wide = 18; y < Height; y += wide, wide *= 1.3f)
        {
            p.Stroke($"M0 {y} H{Width}", Rgb(0x6A3E38).Fade(.7f), 3.5f);
            p.Stroke($"M0 {y + 3} H{Width}", Rgb(0xFFE0B8).Fade(.4f), 2);
        }
    }
}
