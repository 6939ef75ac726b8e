using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// The islands of the story, as shown on its maps. A sign covers the middle of each, so its landmarks are tall and stand behind
/// it.
/// </summary>
internal static class StoryIslands
{
    public static readonly Land[] BorrowedLights =
        [Harbour(isFull: false), Springs(isBoiling: false), Shoals(isHigh: false), Chestnuts, Sunday, Nap, Keep(isLit: true)];

    public static readonly Land[] BeyondTheLastLamp = [Mosswing(isAwake: false), Noon(isNight: false), Deep(isLit: false)];

    /// <summary>The same islands in reverse order, later in the story.</summary>
    public static readonly Land[] WayHome =
    [
        Deep(isLit: true), Noon(isNight: true), Mosswing(isAwake: true), Keep(isLit: false), Shoals(isHigh: true),
        Springs(isBoiling: true), Harbour(isFull: true),
    ];

    /// <summary>The picture of each chapter in the list. The first steps begin in a harbour whose lamps still burn.</summary>
    public static Land FirstSteps => BorrowedLights[0];

    /// <summary>The keep, with all the lights it has borrowed.</summary>
    public static Land FirstChapter => BorrowedLights[^1];

    /// <summary>The last lamp of the route, and the forest behind it.</summary>
    public static Land SecondChapter => new(Rgb(0x5FAE6A), p =>
    {
        Pines(p, Rgb(0x3E8A66), Rgb(0x4E9C70), (-118, -6, 1), (-84, -24, 1.5f), (-36, -32, 1.8f), (12, -30, 1.25f));
        Pines(p, Rgb(0x5FB07A), Rgb(0x5FB07A), (-112, 8, .8f), (-60, -8, 1.05f));
        p.Mushroom(-84, 14, .36f);
        p.Mushroom(-22, -10, .3f);
        p.Mushroom(-6, -6, .2f);
        // the pier ends in the air
        p.Rod("M142 32 V2 M160 28 V0", Rgb(0x8A5A40), 5, 2.6f);
        p.Solid(Shape("M50 -14 H168 L174 2 H44 Z").Softened(2), Timber, 2.6f, 2);
        p.Stroke("M74 -13 L72 1 M98 -13 V1 M122 -13 L124 1 M146 -13 L149 1", Rgb(0x7A4E3C).Fade(.7f), 2);
        p.LampPost(138, -8, 1.12f);
        p.Rod("M58 -8 V-32 M96 -8 V-32", Timber, 4, 2.4f);
        p.Stroke("M58 -28 Q77 -16 96 -28 Q114 -16 134 -32", Cream, 2.4f);
    });

    /// <summary>In the third chapter it is the whale, who knows the way.</summary>
    public static void WhaleBoundForHome(Painter p)
    {
        using SKAutoCanvasRestore placed = p.At(300, 476, 1.68f);
        p.StarWhale(0, 0, 1, isAwake: true);
        foreach (var (i, (x, y, size)) in new[]
        {
            (-130f, -92f, 30f), (-96f, -142f, 24f), (104f, -120f, 30f), (150f, -150f, 20f),
            (-60f, -86f, 20f), (150f, 66f, 26f), (-120f, 122f, 26f), (76f, 128f, 22f),
        }.Index())
        {
            p.HangingLantern(x, y, size, i * 7 % 13 - 6, i % 3 == 0 ? Gold : null);
        }
    }

    private static void Pines(Painter p, SKColor odd, SKColor even, params (float X, float Y, float Size)[] trees)
    {
        foreach (var (i, (x, y, size)) in trees.Index())
        {
            p.Pine(x, y, size, i % 2 == 0 ? odd : even);
        }
    }

    /// <summary>A hill on the meadow, without an outline at its foot.</summary>
    private static void Rise(this Painter p, string ridge, SKColor ground)
    {
        p.Stroke(ridge, ground.Line(), 6.4f);
        p.Fill(Shape(ridge + " Z"), Gradient.Down(-60, 6, ground.Light(.35f), ground));
    }

    private static Land Chestnuts => new(Rgb(0xE0B05A), p =>
    {
        p.Rise("M-116 4 C-80 -52 -30 -58 6 -54 C50 -56 92 -34 118 6", Rgb(0xE8B460));
        p.Tree(-92, 2, .9f, Rgb(0xE0705A));
        p.Tree(-38, -42, 1.15f, Rgb(0xF0A85A));
        p.Tree(26, -42, 1.9f, Rgb(0xF0904A));
        p.Tree(98, 4, 1.1f, Rgb(0xE0684A));
        foreach (var (x, y) in new[] { (-74f, 12f), (-60f, 18f), (64f, 14f), (78f, 20f), (50f, -12f), (-16f, -22f), (62f, -4f) })
        {
            p.Solid(Circle(x, y, 4.6f), Rgb(0x8A4A2E), 2, 1);
        }
    });

    private static Land Sunday => new(Rgb(0x9AD070), p =>
    {
        p.House(-92, -12, 1, Teal);
        p.House(96, -12, 1, Indigo);
        p.Tower(-40, -30, .85f, Indigo);
        p.House(10, -30, 1.25f, Coral);
        p.Tree(58, -24, .9f, Rgb(0x6DB552));
        p.WashingLine(0, 10, 1.15f);
    });

    private static Land Nap => new(Rgb(0x6FB8A0), p =>
    {
        Pines(p, Rgb(0x4A8C90), Rgb(0x3F7E88),
            (-118, -4, .9f), (-84, -20, 1.2f), (-46, -30, 1.35f), (-4, -34, 1.15f), (34, -32, 1.35f), (72, -24, 1.1f));
        p.Fill(Oval(-18, -4, 92, 20), Rgb(0x4A6AA8));
        p.Fill(Oval(-18, -3, 88, 17), Gradient.Down(-20, 14, Rgb(0xC4D4FF), Rgb(0x7A98E0), Rgb(0x5A74C8)));
        p.Rod("M64 8 L58 -74 M124 2 L128 -70", Rgb(0x8A6048), 7, 3);
        p.Solid(Shape("M59 -54 Q92 0 127 -52 Q92 -22 59 -54 Z").Softened(2), Coral, 3, 3);
        p.HangingLantern(60, -88, 26);
    }, HasPath: false, Fall: Islands.Water);

    private static Land Harbour(bool isFull) => new(Rgb(0x7DBB56), p =>
    {
        if (isFull)
        {
            p.Ship(-104, -120, 120, -4);
        }
        // the pier, out into the air
        p.Rod("M146 30 V2 M170 26 V0", Rgb(0x8A5A40), 6, 3);
        p.Solid(Shape("M84 -16 H182 L188 2 H88 Z").Softened(3), Timber, 3.2f, 3);
        p.Stroke("M116 -14 L118 0 M140 -14 L143 0 M162 -14 L166 0", Rgb(0x7A4E3C).Fade(.7f), 2.4f);
        p.CandleTower(84, -14, 1.06f);
        p.House(-112, -8, .95f, Teal);
        p.House(-58, -24, 1.3f, Coral);
        p.House(14, -20, 1.12f, Indigo);
        p.Stroke("M-108 -62 Q-52 -40 8 -76 Q40 -66 70 -92", Rgb(0x6A4638), 2.6f);
        foreach (var (x, y) in new[] { (-84f, -46f), (-30f, -50f), (38f, -68f) })
        {
            p.HangingLantern(x, y, 25, paper: x is > -40 and < 0 ? Gold : null);
        }
        p.HangingLantern(160, -28, 26);
        if (isFull)
        {
            p.HangingLantern(-132, -34, 25, paper: Gold);
            p.HangingLantern(132, -60, 28, 5, Gold);
            p.HangingLantern(26, -150, 24, -6);
        }
    });

    private static Land Springs(bool isBoiling) => new(isBoiling ? Rgb(0xC89A5A) : Rgb(0x9CC88A), p =>
    {
        p.Rise("M-42 -8 C-20 -62 62 -74 136 0", Rgb(0xB7A0C4));
        if (isBoiling)
        {
            p.Glow(54, -80, 120, Rgb(0xFF8A3A), .9f);
        }
        p.Spring(-70, 2, 56, 13);
        p.Kettle(50, -84, .86f);
        p.House(-104, -18, .95f, Coral);
        p.Spring(104, 8, 26, 8);
        p.Steam(-74, -6, .62f);
        p.Steam(106, 0, .5f);
        if (isBoiling)
        {
            p.Steam(50, -150, .9f);
            p.Steam(-36, -8, .75f);
            p.Steam(-112, -64, .5f);
        }
    }, HasPath: false, Fall: Rgb(0x7AD4D8));

    private static Land Shoals(bool isHigh) => new(isHigh ? Rgb(0xC98A54) : Rgb(0xF0C684), p =>
    {
        if (!isHigh)
        {
            // a biscuit's holes
            foreach (var (x, y) in new[]
            {
                (-116f, 2f), (-92f, 14f), (-66f, -2f), (-58f, 18f), (62f, 18f), (84f, 2f), (100f, 16f), (120f, 2f),
            })
            {
                p.Fill(Oval(x, y, 4.6f, 2.6f), Rgb(0xB87A42));
            }
        }
        p.Teacup(-96, -24, .5f, Coral, waves: false);
        p.Steam(-98, -62, .5f);
        p.Teacup(16, -44, 1.02f, Teal, isHigh);
        p.House(0, -106, .98f, Coral);
        p.Tree(50, -102, .85f, Rgb(0x6DB552));
        p.Teacup(118, -4, .34f, Indigo, waves: false);
    }, HasPath: false, Fall: isHigh ? Rgb(0xD89A5A) : null);

    private static Land Keep(bool isLit) => new(isLit ? Rgb(0x9A82C8) : Rgb(0x6E68A0), p =>
    {
        if (isLit)
        {
            p.Glow(0, -70, 160, LampLight, .8f);
        }
        using (p.Veiled(new(-160, -240, 320, 260), Rgb(0x3A3270), isLit ? 0 : .5f))
        {
            p.Castle(0, -12, 1.12f);
        }
        if (!isLit)
        {
            // Instead of lanterns there are letters: its lord answers ten thousand of them.
            foreach (var (x, y, size, turn) in new[]
            {
                (-112f, -40f, 36f, -12f), (-96f, -100f, 30f, 10f), (104f, -60f, 36f, 8f), (116f, -122f, 28f, -8f),
                (-52f, -176f, 26f, 14f),
            })
            {
                using (p.At(x, y, turn: turn))
                {
                    p.Icon("mail", 0, 0, size);
                }
            }
            return;
        }
        foreach (var (i, (x, y, size)) in new[]
        {
            (-122f, -22f, 38f), (-106f, -84f, 30f), (-94f, -138f, 26f), (118f, -28f, 38f),
            (104f, -96f, 32f), (94f, -146f, 26f), (-36f, -36f, 26f), (36f, -36f, 26f),
        }.Index())
        {
            p.HangingLantern(x, y, size, i * 7 % 13 - 6, i % 3 == 0 ? Gold : null);
        }
    });

    private static Land Mosswing(bool isAwake) => new(isAwake ? Rgb(0x8CCB6A) : Rgb(0x62A85A), p =>
    {
        SKColor far = isAwake ? Rgb(0x5FAE78) : Rgb(0x3E8A66), near = isAwake ? Rgb(0x7CC060) : Rgb(0x4E9C5A);
        Pines(p, far, far, (-112, -2, 1), (-70, -22, 1.45f), (66, -22, 1.45f), (112, -2, 1));
        // the oldest tree, which spreads its wings
        p.Solid(Shape("M-26 -8 C-14 -30 -14 -60 -12 -92 H12 C14 -60 14 -30 26 -8 Z"), Rgb(0x8A6048), 3.2f, 5);
        p.Solid(Circle(-50, -106, 27).Plus(Circle(-22, -120, 30), Circle(14, -128, 32), Circle(44, -108, 29),
            Circle(0, -98, 26), Circle(-78, -92, 17), Circle(74, -92, 18)),
            near, 3.4f, 6, .35f);
        p.Stroke("M-60 -80 v18 M-36 -78 v12 M40 -78 v16 M62 -76 v24 M-80 -76 v14", near.Shade(.25f), 6);
        p.Mushroom(-112, 14, .5f);
        p.Mushroom(-86, 18, .34f);
        p.Mushroom(96, 16, .56f);
    });

    private static Land Noon(bool isNight) => new(isNight ? Rgb(0xB8A880) : Rgb(0xF2D27A), p =>
    {
        if (isNight)
        {
            p.Moon(24, -132, 26);
        }
        else
        {
            p.Glow(24, -128, 110, Rgb(0xFFE27A), 1);
            p.Rays(24, -128, 92, 14, Rgb(0xFFE9A0), .8f);
            p.Solid(Circle(24, -128, 31), Rgb(0xFFD23C), 3.4f, 5);
        }
        p.Column(-30, -14, .62f, Parchment, whole: true);
        p.Column(92, -10, .78f, Parchment, whole: true);
        p.Column(48, -20, .6f, Parchment, whole: false);
        p.Parasol(-102, 6, 1.02f);
        p.Solid(Shape("M-82 4 H-46 L-24 -18 L-18 -13 L-40 12 H-82 Z").Softened(3), Teal, 3, 2);
        if (isNight)
        {
            p.HangingLantern(124, -24, 32);
            p.HangingLantern(-58, -66, 28, paper: Gold);
        }
    });

    private static Land Deep(bool isLit) => new(isLit ? Rgb(0x6A78C0) : Rgb(0x545CA8), p =>
    {
        p.StarWhale(-12, -96, .94f, isLit);
        p.Crystals(-112, 4, .9f);
        p.Crystals(106, 6, 1.05f);
        if (isLit)
        {
            p.HangingLantern(-138, -44, 28);
            p.HangingLantern(134, -54, 30, 6, Gold);
        }
    }, HasPath: false);
}
