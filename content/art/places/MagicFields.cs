/*
 * Composes four battlefields from a similar stack: a sky, clouds or smoke, distant shapes repeated
 * for each bay, the land, and sparks in front of all but the ruin. Within a land callback the
 * order of calls is the depth: floor, tiles, road, then the things that stand there, later ones
 * over earlier ones. The positions are set by hand in land coordinates, where y grows from the
 * horizon towards the viewer, so things further down tend to be larger. LavaPool, Basalt and
 * BareTree draw around a local origin set by At, while Tiles covers the full width of the ground.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Battlefields of fire, light and dark, and a ruin.</summary>
internal static class MagicFields
{
    /// <summary>A valley of cooled lava, with glowing cracks.</summary>
    public static Place Fire(float height)
    {
        // The ground has a fixed height, so a taller screen only gets more sky. The layers behind
        // the land are placed from this line.
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 160, SkyColours.Ember)),
            new("smoke", 8, .1f, p => p.CloudBank(horizon + 30, 190, 17, SkyColours.Ember, .1f, 1)),
            new("mountains", 0, .3f, p => p.EachBay(horizon, bay =>
            {
                // The bay picks the positions, so it must stay within 0 to 2, or the arrays throw.
                // The large volcano is placed first, the small one stands in front of it, and the
                // hills cover the feet of both.
                p.Volcano(new[] { 300, 700, 480 }[bay], 100, bay == 2 ? 1 : 1.25f);
                p.Volcano(new[] { 860, 180, 940 }[bay], 100, .8f);
                p.Hills(110, 50, Rgb(0x6A3048), bay + 5);
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0x2E1830), Rgb(0xB86A5C), Rgb(0x8A4A52), Rgb(0x653848), Rgb(0x452A40));
                p.Road(Rgb(0xD89A78), Rgb(0xE8B890), 5);
                foreach (var (x, y) in new[]
                {
                    (270, 236), (820, 210), (110, 420), (960, 380), (300, 580), (880, 600), (1290, 300), (1500, 190), (1620, 470), (1380, 610),
                    (1960, 260), (2080, 560), (-220, 300), (-420, 520), (-560, 200), (-760, 400), (-960, 590),
                })
                {
                    // Pools grow towards the viewer: y = 300 gives .9 and y = 600 gives 1.4. These
                    // positions are whole numbers, so the f matters: y / 600 without it would be 0
                    // for all but the nearest ones.
                    LavaPool(p, x, y, .4f + y / 600f);
                }
                foreach (var (x, size) in new[]
                {
                    (30f, 1.5f), (250, .8f), (842, .9f), (1052, 1.6f), (1220, .9f), (1730, 1.7f), (1840, 1), (-330, .9f), (-620, 1.5f), (-880, .8f),
                })
                {
                    // The pillars share one foot line at the back of the field and differ only in
                    // size. They come after the pools and so cover any that they meet.
                    Basalt(p, x, 150, size);
                }
            }),
            new("embers", 0, 1, p => p.Sparks(horizon - 200, height, 90, Rgb(0xFF8A3A), 8), Bob: 30, InFront: true));
    }

    /// <summary>A marble terrace with bells above the clouds, in the morning.</summary>
    public static Place Light(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(horizon + 160, SkyColours.Morning);
                // The glow is centred 20 below the horizon, so the terrace painted later hides its
                // lower part and it looks like a sun just rising.
                p.Glow(540, horizon + 20, 420, Rgb(0xFFF0A0), .9f);
            }),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 90, 230, 6, SkyColours.Morning, .05f, .9f)),
            new("arches", 0, .4f, p => p.EachBay(horizon, _ =>
            {
                foreach (float x in new[] { 200f, 880 })
                {
                    p.Arch(x, 96, 1.3f, Rgb(0xF0DDE4));
                    // The bell belongs in the arch's opening. At 1.3 that opening is about 99
                    // wide, its round part begins at 96 - 62 * 1.3 = 15.4, and it peaks at -34.
                    // Change the arch and the bell together.
                    p.Icon("bell-gold", x, 14, 66);
                }
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0xC49A72), Rgb(0xFFFBEE), Rgb(0xFBF0DC), Rgb(0xF0DCC8), Rgb(0xDCC0B8));
                // The tiles come between the floor and the road, so the road covers their joints.
                Tiles(p, Rgb(0xC8A48C));
                p.Road(Rgb(0xFFE6A0), Rgb(0xFFF6D4), 9);
                foreach (var (x, y, size) in new[]
                {
                    (268f, 118f, .8f), (812, 118, .8f), (1360, 118, .8f), (-280, 118, .8f), (26, 168, 1.9f), (1054, 168, 1.9f), (1660, 168, 1.9f),
                    (-580, 168, 1.9f),
                })
                {
                    // The small columns stand at the far edge, at y 118, and the large ones at
                    // 168. The large ones come later in the list so that they overlap the small
                    // ones.
                    p.Column(x, y, size, Rgb(0xFBF2E4), whole: true);
                }
            }),
            new("sparks", 0, 1, p => p.Sparks(horizon - 260, height - 200, 60, Rgb(0xFFE08A), 3), Bob: 20, InFront: true));
    }

    /// <summary>A moor with crystals under a large moon.</summary>
    public static Place Dark(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(horizon + 160, SkyColours.Gloom);
                p.Moon(300, horizon - 170, 120, horizon + 40);
            }),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 50, 160, 9, SkyColours.Gloom, .2f, 1.1f)),
            new("towers", 0, .3f, p => p.EachBay(horizon, bay =>
            {
                p.Hills(70, 70, Rgb(0x5A4290), bay + 4);
                // The veil's box must hold the towers: they stand at y 40 and are 138 high at size
                // 1, so the largest, 1.5, reaches -167, inside the box's top at -220. A size above
                // about 1.88 would stick out. The block ends the veil before the nearer hills are
                // drawn, so those stay clear.
                using (p.Veiled(new(600, -220, 320, 300), Rgb(0x5A4290), .5f))
                {
                    foreach (var (x, size) in new[] { (690f, 1.1f), (760, 1.5f), (830, .9f) })
                    {
                        p.Tower(x, 40, size, Rgb(0x3A2A6C));
                    }
                }
                // A second, darker row of hills goes in front of the towers, which gives them
                // depth.
                p.Hills(104, 50, Rgb(0x463478), bay + 8);
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0x1E1440), Rgb(0x8A74C0), Rgb(0x66529E), Rgb(0x4A3A80), Rgb(0x332A62));
                p.Road(Rgb(0xA894D0), Rgb(0xC4B4E4), 6);
                foreach (var (x, y, size) in BattleGround.Beside(80, 22))
                {
                    p.Grass(x, y, size, Rgb(0x241A4C));
                }
                foreach (var (x, y, size) in new[]
                {
                    (256f, 136f, .8f), (826, 140, 1), (96, 420, 1.2f), (996, 330, 1), (1330, 138, .9f), (1500, 460, 1.3f), (1880, 240, 1),
                    (-260, 134, .8f), (-460, 380, 1.1f), (-820, 150, 1),
                })
                {
                    p.Crystals(x, y, size);
                }
                foreach (var (x, y, size, mirrored) in new[]
                {
                    (60f, 180f, 1.5f, false), (1024, 186, 1.6f, true), (1620, 170, 1.3f, false), (-560, 188, 1.7f, true), (-960, 160, 1.2f, false),
                })
                {
                    // The trees come last, so they stand before the grass and the crystals.
                    // Mirroring turns their branches, and the lantern on them, the other way.
                    BareTree(p, x, y, size, mirrored);
                }
            }),
            new("wisps", 0, 1, p => p.Sparks(horizon - 100, height, 60, Rgb(0xC08AFF), 12), Bob: 24, InFront: true));
    }

    /// <summary>An old ruin, overgrown with grass.</summary>
    public static Place Ruin(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        var stone = Rgb(0xE4CCA4);
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 160, SkyColours.Sand)),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 60, 180, 12, SkyColours.Sand, .2f, 1.1f)),
            new("aqueduct", 0, .3f, p => p.EachBay(horizon, bay =>
            {
                p.Hills(90, 50, Rgb(0xD0B08C), bay + 6);
                // The aqueduct crumbles from bay to bay: 3, 2 and then 1 arch, with the first
                // always at x = 640.
                for (int i = 0; i < 3 - bay; i++)
                {
                    // A step of 150 leaves just 3 between the top slabs, which are 140 * 1.05 =
                    // 147 wide, so the arches read as one bridge. Another size needs another step.
                    p.Arch(640 + i * 150, 90, 1.05f, Rgb(0xE6C8A8));
                }
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0xA07A54), Rgb(0xF6E0B0), Rgb(0xE8C890), Rgb(0xCEA878), Rgb(0xA88468));
                Tiles(p, Rgb(0x9A7450));
                p.Road(Rgb(0xF8E8C0), Rgb(0xF2D8A8), 8);
                foreach (var (x, y, size) in BattleGround.Beside(60, 31))
                {
                    p.Grass(x, y, size * 1.2f, Rgb(0x5A7A34));
                }
                foreach (var (x, y, size, whole) in new[]
                {
                    (262f, 122f, .8f, true), (806, 120, .75f, false), (1400, 122, .8f, false), (-300, 120, .8f, true), (40, 176, 1.8f, false),
                    (1046, 180, 1.9f, true), (1680, 176, 1.8f, true), (-600, 180, 1.9f, false), (-900, 150, 1.3f, true),
                })
                {
                    // Whole and broken columns use the same foot, so the flag can be changed
                    // without moving a column.
                    p.Column(x, y, size, stone, whole);
                }
                foreach (var (x, y, size) in new[] { (180f, 170f, 1f), (936, 176, 1.2f), (1540, 172, 1.1f), (1800, 330, 1.3f), (-440, 174, 1) })
                {
                    p.Rock(x, y, size, stone, Leaf);
                }
            }));
    }

    /// <summary>A flat pool of lava, and the crack that feeds it.</summary>
    private static void LavaPool(Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Glow(0, 0, 80, Rgb(0xFF8A3A), .5f, .5f);
        const string crack = "M-96 -8 L-66 4 L-44 -4 L0 2 L52 6 L70 -4 L104 2";
        // The crack is stroked twice, a dark edge and then a glowing core. The pool comes after it
        // and hides its middle, so the crack seems to run into the pool.
        p.Stroke(crack, Rgb(0x2E1830), 8);
        p.Stroke(crack, Rgb(0xFF8A2E), 3.5f);
        p.Fill(Oval(0, 2, 46, 14), Rgb(0x2E1830));
        // This oval is smaller than the dark one below it, which stays visible as a crust around
        // the lava. The gradient's -7 to 14 matches the oval's own top and bottom.
        p.Fill(Oval(0, 4, 40, 10.5f), Gradient.Down(-7, 14, Rgb(0xFF6A2A), Rgb(0xFFC04A)));
        p.Fill(Oval(-10, 5, 16, 3), Rgb(0xFFF0A0));
    }

    /// <summary>Hexagonal pillars of cooled lava.</summary>
    private static void Basalt(Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        // Each pair is a pillar's middle and the height of its top. The order is the depth: the
        // three tall ones come first, and the four short ones are then drawn in front of their
        // feet.
        foreach (var (dx, top) in new[] { (-24f, -66f), (24, -52), (0, -96), (-40, -34), (40, -28), (14, -40), (-12, -46) })
        {
            p.Solid($"M{dx - 14} 4 V{top} L{dx - 7} {top - 6} H{dx + 7} L{dx + 14} {top} V4 Z", Rgb(0x6A4866), 3.5f, 3, .3f);
            // The hexagon is the pillar's upper face, 2 narrower than the shaft on each side so
            // that the shaft's outline stays visible. Its front edge lies 5 below top, over the
            // shaft.
            p.Fill($"""
                M{dx - 12} {top} L{dx - 6} {top - 5} H{dx + 6} L{dx + 12} {top} L{dx + 6} {top + 5} H{dx - 6} Z
                """, Rgb(0xA07A92));
        }
    }

    /// <summary>Large tiles that get bigger as they get closer.</summary>
    private static void Tiles(Painter p, SKColor joint)
    {
        // The clip holds the joints below y = 90, so none of them can run up into the far edge of
        // the land.
        using var inside = p.Inside(Block(0, 90, Layer.FullWidth, BattleGround.GroundHeight));
        // Rows start at 110, 124 and about 141.8, since each step is 1.27 times the one before:
        // 14, 17.78 and about 22.6.
        for (float y = 110, step = 14; y < 660; y += step, step *= 1.27f)
        {
            p.Stroke($"M0 {y} H{Layer.FullWidth}", joint.Fade(.4f), 3);
            // A tile is at least 4.4 times as wide as its row is deep. The cast drops the
            // fraction, so a whole number of tiles fills the width, and the nearer rows get fewer
            // and larger ones.
            int count = (int)(Layer.FullWidth / (step * 4.4f));
            for (int i = 0; i < count; i++)
            {
                // The fraction of y shifts the row's joints by that part of a tile, which breaks
                // up the lines: y = 141.78 shifts them by .78 of a tile. The first two rows start
                // at whole numbers, so they are not shifted.
                p.Stroke($"M{(i + y % 1) * Layer.FullWidth / count} {y} v{step}", joint.Fade(.4f), 3);
            }
        }
    }

    private static void BareTree(Painter p, float x, float y, float size, bool mirrored)
    {
        using var placed = p.At(x, y, size, mirrored: mirrored);
        // Five open lines: the bent trunk, two branches from it, and a twig from each branch. They
        // have no width until they are drawn 13 thick below.
        var tree = Shape("""
            M0 0 C6 -40 -10 -60 4 -96 C10 -120 4 -140 14 -160 M4 -92 C-10 -110 -30 -112 -40 -136 M8 -110 C30 -120 44
            -124 52 -150 M-22 -114 C-34 -112 -46 -114 -56 -108 M34 -122 C48 -120 58 -126 70 -122
            """);
        // The branches and the flared foot are joined into one shape before painting, so a single
        // outline runs around the tree.
        p.Solid(tree.Drawn(13).Plus(Shape("M-26 4 Q-8 -8 -6 -50 H12 Q12 -10 30 4 Z")), Rgb(0x4A3460), 3.5f, 4, .3f);
        // The left branch ends at -40, -136, so the lantern is 24 below its tip. It is drawn
        // inside the tree's transform, so it follows the branch when the tree is scaled or
        // mirrored.
        p.HangingLantern(-40, -112, 30, paper: Rgb(0xB07AE8));
    }
}
