using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Battlefields: a meadow, a forest and a beach.</summary>
internal static class BattleFields
{
    private static readonly SKColor BlueAir = Rgb(0xA8D0EC);

    public static Place Meadow(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 160, SkyColours.Day)),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 40, 150, 4, SkyColours.Day, .3f, 1)),
            new("islands", 0, .15f, p =>
            {
                p.Island(880, horizon - 140, 200, Growth.Castle, .38f, BlueAir);
                p.Island(170, horizon - 70, 150, Growth.Forest, .42f, BlueAir);
                p.Island(1560, horizon - 110, 180, Growth.Lake, .4f, BlueAir);
                p.Island(-420, horizon - 150, 190, Growth.Village, .4f, BlueAir);
            }, Bob: 6),
            new("hills", 0, .4f, p => p.EachBay(horizon, bay =>
            {
                p.Hills(80, 90, Rgb(0x94CFB4), bay + 3);
                p.Hills(100, 60, Rgb(0x82CA82), bay + 9);
                for (int i = 0; i < 15; i++)
                {
                    p.Pine(30 + i * 72, 88 + i * 17 % 14, .42f + i % 3 * .08f, i % 2 == 0 ? Rgb(0x5FAE7E) : Rgb(0x6DBB86));
                }
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0x4E9450), Rgb(0xC6E68A), Rgb(0x93CF6C), Rgb(0x6DB55E), Rgb(0x4E9A5A));
                p.Road(Rgb(0xF4DFA0), Rgb(0xFBEBBC));
                foreach (var (x, y, size) in BattleGround.Beside(90, 4))
                {
                    p.Grass(x, y, size, Rgb(0x3F8A4C), (int)x % 5 == 0 ? (int)y % 2 == 0 ? Rgb(0xFFF6E0) : Rgb(0xFFC0C4) : null);
                }
                foreach (float x in new[] { 470f, 606f })
                {
                    LampPost(p, x, 104);
                }
                foreach (var (x, y, size) in new[] { (262f, 128f, .8f), (800, 130, .75f), (1420, 134, 1), (-290, 130, .9f), (-640, 126, .7f) })
                {
                    p.Rock(x, y, size, Rgb(0xB9B4C8), Leaf);
                }
                foreach (var (x, y, size) in new[]
                {
                    (-100f, 138f, 1.5f), (34, 156, 2.1f), (1050, 160, 2.2f), (1180, 140, 1.6f), (1640, 164, 2.3f), (1760, 138, 1.5f),
                    (2080, 146, 1.8f), (-460, 158, 2.2f), (-840, 144, 1.7f),
                })
                {
                    p.Tree(x, y, size, (int)x % 4 == 2 ? Rgb(0x5FA84E) : Rgb(0x6DB552));
                }
            }));
    }

    /// <summary>A forest glade, with light falling in from above.</summary>
    public static Place Wood(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 160, SkyColours.Forest)),
            new("far-trees", 0, .3f, p => p.EachBay(horizon, bay =>
            {
                for (int i = 0; i < 9; i++)
                {
                    p.GreatTrunk(60 + i * 120, 110 + i * 7 % 20, 34 + i * 13 % 26, height, Rgb(0x8CC49A));
                }
                p.Wash(new(0, -horizon, 1080, horizon + 120), Rgb(0xE8F8C0).Fade(0), Rgb(0xE8F8C0).Fade(.7f));
            })),
            new("trees", 0, .6f, p => p.EachBay(horizon, bay =>
            {
                foreach (var (x, width) in new[] { (150f, 70f), (330f, 46f), (752f, 52f), (930f, 78f) })
                {
                    p.GreatTrunk(x, 112, width, height, Rgb(0x7A8A5C));
                }
                p.Canopy(-horizon, Layer.ScreenWidth, bay + 5, Rgb(0x3F8A5A), Rgb(0x56A468));
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0x2F6A44), Rgb(0xA8D872), Rgb(0x6FB45E), Rgb(0x46905A), Rgb(0x2F6E52));
                p.Road(Rgb(0xD9C48A), Rgb(0xE8DDB0), 7);
                foreach (var (x, y, size) in BattleGround.Beside(110, 14))
                {
                    p.Grass(x, y, size * 1.1f, Rgb(0x24603F));
                }
                foreach (var (x, y, size) in new[]
                {
                    (250f, 132f, .9f), (296, 142, .6f), (838, 138, 1), (120, 330, 1.1f), (1380, 136, 1), (1560, 380, 1.2f), (1602, 396, .8f),
                    (-180, 134, .8f), (-520, 260, 1), (-700, 130, .9f),
                })
                {
                    Toadstool(p, x, y, size);
                }
                foreach (var (x, y, width) in new[]
                {
                    (20f, 170f, 150f), (1066, 176, 160), (1470, 150, 110), (1830, 190, 180), (-330, 156, 120), (-620, 184, 170), (-960, 150, 110),
                })
                {
                    p.GreatTrunk(x, y, width, height, Rgb(0x8A6248));
                }
            }),
            new("light", 0, .8f, p => Shafts(p, horizon + 420), InFront: true));
    }

    /// <summary>A beach by a calm sea.</summary>
    public static Place Water(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 60, SkyColours.Day)),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 30, 170, 14, SkyColours.Day, .15f, 1)),
            new("sea", 0, .3f, p => p.EachBay(horizon, bay =>
            {
                p.Fill(Block(0, 0, 1080, 150), Gradient.Down(0, 130, Rgb(0x4AA4E0), Rgb(0x5CC8DC), Rgb(0xB4F0E4)));
                var dice = new Dice(bay + 2);
                for (int i = 0; i < 34; i++)
                {
                    p.Stroke($"M{dice.Between(0, 1080)} {dice.Between(8, 98)} h{dice.Between(20, 44)}", SKColors.White.Fade(.6f), 3);
                }
                if (bay == 0)
                {
                    p.Lighthouse(720, 16);
                }
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Stroke(Shape(BattleGround.FarEdge).Moved(0, -8), SKColors.White.Fade(.8f), 26);
                p.Floor(Rgb(0xD9B27C), Rgb(0xFFF3CC), Rgb(0xFBE3AE), Rgb(0xF0CE94), Rgb(0xD9AC7C));
                p.Road(Rgb(0xFFF6D8), Rgb(0xF6DCA8), 11);
                foreach (var (x, y, size) in BattleGround.Beside(26, 6))
                {
                    Washed(p, x, y, size);
                }
                foreach (var (x, y, size) in new[] { (250f, 134f, 1f), (832, 132, .8f), (1300, 130, .9f), (1350, 140, .6f), (-240, 132, .8f), (-760, 138, 1.1f) })
                {
                    p.Rock(x, y, size, Rgb(0x9AA8C4), Rgb(0x6FC0A0));
                }
                foreach (var (x, y, size, mirrored) in new[]
                {
                    (60f, 190f, 1.5f, false), (1030, 200, 1.6f, true), (1560, 176, 1.3f, false), (1900, 196, 1.6f, false), (-470, 180, 1.4f, true),
                    (-560, 200, 1.7f, true),
                })
                {
                    Palm(p, x, y, size, mirrored);
                }
            }));
    }

    private static void LampPost(Painter p, float x, float y)
    {
        p.Solid(Block(x - 4, y - 84, 8, 84, 4), Rgb(0x9A6A4A), 3, 2);
        p.HangingLantern(x, y - 96, 36);
    }

    private static void Shafts(Painter p, float bottom)
    {
        foreach (float x in new[] { 240f, 620, 900, 1400, 1860, -160, -420, -800 })
        {
            p.Fill(Shape($"M{x} 0 H{x + 90} L{x - 120} {bottom} H{x - 330} Z"),
                Gradient.Down(0, bottom, Rgb(0xFFF6B0).Fade(.34f), Rgb(0xFFF6B0).Fade(0)), SKBlendMode.Screen);
        }
    }

    private static void Toadstool(Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Solid("M-7 0 Q-9 -16 -5 -24 H5 Q9 -16 7 0 Z", Parchment, 3, 2);
        p.Solid("M-24 -20 C-24 -48 24 -48 24 -20 C12 -14 -12 -14 -24 -20 Z", Coral, 3, 3);
        foreach (var (dx, dy, radius) in new[] { (-10f, -28f, 4f), (3, -36, 4.5f), (13, -26, 3) })
        {
            p.Fill(Circle(dx, dy, radius), Cream);
        }
    }

    /// <summary>Starfish and shells.</summary>
    private static void Washed(Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size * .32f, x % 60 - 30);
        if ((int)x % 3 == 0)
        {
            p.Solid(Star(0, 0, 40).Softened(12), Coral, 7, 5);
        }
        else
        {
            p.Solid("""
            M0 30 C-40 10 -34 -28 0 -30 C34 -28 40 10 0 30 M0 28 L-16 -24 M0 28 V-28 M0 28 L16 -24
            """, Rgb(0xFAD4C8), 7, 4);
        }
    }

    private static void Palm(Painter p, float x, float y, float size, bool mirrored)
    {
        using var placed = p.At(x, y, size, mirrored: mirrored);
        p.Solid("M-10 0 C-8 -50 0 -110 26 -150 L38 -146 C18 -104 12 -50 14 0 Z", Rgb(0xB08458), 3.5f);
        p.Stroke("""
            M-8 -30 q10 6 20 0 M-5 -62 q9 6 18 0 M2 -94 q8 6 16 0 M13 -122 q7 6 14 0
            """, Rgb(0xB08458).Shade(.6f).Fade(.6f), 3);
        var frond = Shape("""
            M0 4 C14 -32 60 -48 104 -6 L90 -10 L92 6 L76 -8 L74 10 L58 -7 L54 11 L40 -3 L36 12 L22 2 Z
            """).Softened(2);
        foreach (var (turn, flipped) in new[] { (34f, true), (34f, false), (-34f, true), (-30f, false), (4f, true), (2f, false) })
        {
            using (p.At(32, -148, .92f, flipped ? -turn : turn, flipped))
            {
                p.Solid(frond, turn > 20 ? Rgb(0x3F9A60) : Rgb(0x5CB870), 3.5f, 3);
            }
        }
        p.Solid(Circle(27, -138, 8), Timber, 3, 2);
        p.Solid(Circle(41, -137, 8), Timber, 3, 2);
    }
}
