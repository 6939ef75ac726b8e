using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>
/// Outdoor backgrounds of story scenes. Figures stand in the middle and text covers the lowest quarter, so the landmarks are
/// above and at the sides.
/// </summary>
internal static class StoryPlaces
{
    private static readonly SkyColours dusk = SkyColours.Dusk;
    private static readonly SKColor RedRoof = Rgb(0xE0604A);

    private static float GroundLine(float height) => height * .62f;

    /// <summary>A street in the evening, before the lantern feast.</summary>
    public static Place Street(float height) => Street(height, dusk, hasLanterns: true);

    /// <summary>The same street, after its lanterns have been taken.</summary>
    public static Place DarkStreet(float height) => Street(height, SkyColours.Night, hasLanterns: false);

    /// <summary>A pier above the clouds.</summary>
    public static Place Harbour(float height)
    {
        float ground = GroundLine(height);
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(height, SkyColours.Morning)),
            new("far-bank", 4, .1f, p => p.CloudBank(ground - 180, 200, 15, SkyColours.Morning, .4f, 1)),
            new("islands", 0, .2f, p =>
            {
                p.Island(900, ground - 620, 240, Growth.Village, .3f, Rgb(0xD8CCF0));
                p.Island(1640, ground - 520, 260, Growth.Castle, .3f, Rgb(0xD8CCF0));
                p.Island(-380, ground - 560, 230, Growth.Forest, .34f, Rgb(0xD8CCF0));
            }, Bob: 8),
            new("ship", 0, .4f, p => p.Ship(480, ground - 330, 820, -2), Bob: 10),
            new("near-bank", 16, .5f, p => p.CloudBank(ground + 60, 260, 23, SkyColours.Morning, 0, .9f)),
            new("pier", 0, 1, p => Pier(p, ground, height)));
    }

    /// <summary>An old gate in the woods at night, with fireflies.</summary>
    public static Place Shrine(float height)
    {
        float ground = GroundLine(height);
        var deep = SkyColours.Forest with { Sky = [(0, Rgb(0x10263E)), (.5f, Rgb(0x1F5A64)), (1, Rgb(0x6FB890))], Stars = .8f };
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(ground + 60, deep, 9);
                p.Moon(780, 330, 120);
            }),
            new("far-trees", 0, .3f, p =>
            {
                for (int i = 0; i < 21; i++)
                {
                    p.GreatTrunk(40 + i * 154 + i * 29 % 50, ground - 20, 44 + i * 17 % 50, height, Rgb(0x2F6A6C));
                }
                p.Canopy(0, Layer.FullWidth, 4, Rgb(0x1C4A52), Rgb(0x2A6260));
                p.Haze(ground - 500, ground, Rgb(0x7CC4A0), .7f);
            }),
            new("gate", 0, .7f, p => MoonGate(p, 540, ground + 30)),
            new("ground", 0, 1, p =>
            {
                p.Ground(ground, height, Rgb(0x4F9A6E), Rgb(0x2A6456), Rgb(0x163E48));
                using (p.At(-108, ground - 92, 1.2f))
                {
                    p.Road(Rgb(0xA8C8A0), Rgb(0xC8DCB8));
                }
                foreach (var (x, foot, width) in new[]
                {
                    (-1010f, 110, 190), (-560, 96, 170), (-330, 160, 240), (40, 130, 210), (1050, 150, 230), (1480, 100, 180),
                    (1740, 170, 250),
                })
                {
                    p.GreatTrunk(x, ground + foot, width, height, Rgb(0x5A4A58));
                }
                var dice = new Dice(5);
                for (int i = 0; i < 180; i++)
                {
                    p.Grass(dice.Between(0, Layer.FullWidth), ground + dice.Between(20, 300), 2, Rgb(0x123A3A));
                }
            }),
            new("fireflies", 0, 1, p => p.Sparks(ground - 600, height, 90, Rgb(0xD8FF8A), 6), Bob: 22, InFront: true));
    }

    private static Place Street(float height, SkyColours sky, bool hasLanterns)
    {
        float ground = GroundLine(height);
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(ground, sky, 8)),
            new("bank", 4, .1f, p => p.CloudBank(ground - 420, 200, 3, sky, .4f, 1)),
            new("far-town", 0, .4f, p =>
            {
                using (p.Veiled(new(-80, ground - 700, Layer.FullWidth + 160, 760), Rgb(0x7A62A8), .4f))
                {
                    for (int row = 0; row < 4; row++)
                    {
                        for (int i = 0; i < 21; i++)
                        {
                            float x = i * 155 + row % 2 * 78, y = ground - 330 + row * 110 + i * 37 % 30;
                            if ((i + row) % 4 == 1)
                            {
                                p.Tower(x, y, 2.3f, Indigo);
                            }
                            else
                            {
                                p.House(x, y, 2.5f, (i + row) % 2 == 0 ? RedRoof : Teal);
                            }
                        }
                    }
                }
            }),
            new("houses", 0, .7f, p =>
            {
                var walls = new[] { Rgb(0xF6E2BC), Rgb(0xF4CFB4), Rgb(0xDDE4D8), Rgb(0xF3D8A0) };
                var roofs = new[] { RedRoof, Teal, Indigo, Rgb(0xC8743A) };
                foreach (var (i, x) in new[] { -30f, 750, 1110, 1500, 1790, -350, -760, -1070 }.Index())
                {
                    float tall = 560 + i % 2 * 60;
                    p.HouseFront(new(x, ground - tall, i > 1 ? 300 : 360, tall), walls[i % 4], roofs[i % 4], hasLanterns);
                }
            }),
            new("ground", 0, 1, p => Cobbles(p, ground, height)),
            new("lanterns", 0, 1, p =>
            {
                foreach (float left in BattleGround.Bays)
                {
                    if (hasLanterns)
                    {
                        LanternString(p, left, ground - 640, 1080);
                    }
                    else
                    {
                        BareCord(p, left, ground - 640, 1080);
                    }
                }
            }, Bob: 4));
    }

    private static void Cobbles(Painter p, float ground, float height)
    {
        p.Ground(ground, height, Rgb(0xC89AA0), Rgb(0x8A6A9A), Rgb(0x5A4A86));
        var dice = new Dice(3);
        for (float y = ground + 14, size = 14; y < height + Layer.Beyond; y += size * 1.15f, size *= 1.14f)
        {
            var stone = Rgb(0xB890A4).Mix(Rgb(0x6A5490), Math.Min(1, (y - ground) / (height - ground)));
            int count = (int)(Layer.FullWidth / (size * 3.1f));
            float first = dice.Between(-size, size);
            for (int i = 0; i < count; i++)
            {
                float x = first + i * Layer.FullWidth / count;
                p.Solid(Oval(x, y, size * 1.35f, size * .46f), stone, 2.5f, 2, .3f);
            }
        }
    }

    private static void LanternString(Painter p, float x, float y, float length)
    {
        Cord(p, x, y, length);
        foreach (var (i, (hookX, hookY)) in Hooks(x, y, length).Index())
        {
            p.HangingLantern(hookX, hookY + 42, 82, (i + 1) % 3 * 4 - 4, i % 2 == 1 ? Rgb(0xF0764E) : Rgb(0xF2B24A));
        }
    }

    /// <summary>A cord for lanterns, with empty hooks.</summary>
    internal static void BareCord(Painter p, float x, float y, float length)
    {
        Cord(p, x, y, length);
        foreach (var (hookX, hookY) in Hooks(x, y, length))
        {
            p.Stroke($"M{hookX} {hookY} v14 a9 9 0 1 0 9 9", Rgb(0x3A2A4A), 6);
        }
    }

    private static void Cord(Painter p, float x, float y, float length) =>
        p.Stroke(Shape($"M{x} {y} Q{x + length / 2} {y + 170} {x + length} {y}"), Rgb(0x3A2A4A), 7);

    private static IEnumerable<(float X, float Y)> Hooks(float x, float y, float length) =>
        from i in Enumerable.Range(1, 8) let t = i / 9f select (x + length * t, y + 170 * 2 * t * (1 - t));

    private static void Pier(Painter p, float ground, float height)
    {
        const float step = 960;
        p.DeckFloor(ground + 20, height);
        for (float x = 60 - step; x < 1080 + step; x += step)
        {
            p.Solid(Block(x - 26, ground - 130, 52, 190, 14), Timber, 5, 6);
            p.Rod($"M{x - 30} {ground - 84} h60 M{x - 30} {ground - 66} h60", Parchment, 9);
            p.Rod($"M{x} {ground - 76} Q{x + step / 2} {ground + 40} {x + step} {ground - 76}", Parchment, 9);
        }
        foreach (var (x, y, size) in new[]
        {
            (820f, 0f, 190f), (930, 30, 150), (846, -170, 150), (1610, 0, 200), (-500, 6, 170), (-330, 24, 140),
        })
        {
            Crate(p, new(x, ground + 40 + y - size, size, size));
        }
    }

    private static void Crate(Painter p, Box box)
    {
        p.Solid(box.Rounded(8), Rgb(0xC98F5A), 5, 6);
        p.Stroke($"M{box.X + 20} {box.Y + 20} L{box.Right - 20} {box.Bottom - 20}", Rgb(0x8A5A40), 14);
        p.Stroke(box.Inset(12).Rounded(4), Rgb(0x9A6A44), 14);
        p.Fill(Emblems.GuidingStar.Placed(box.MidX, box.MidY, box.Width / 210), Cream);
    }

    /// <summary>A ring of stones, which looks like a halo around whoever stands in front of it.</summary>
    private static void MoonGate(Painter p, float x, float ground)
    {
        const float radius = 300;
        float middle = ground - radius * .82f;
        p.Glow(x, middle, radius * 1.5f, Rgb(0xBFF0C0), .8f);
        for (int i = 0; i < 20; i++)
        {
            using (p.At(x, middle, turn: i * 18))
            {
                p.Solid(Shape($"M-46 {-radius - 34} H46 L38 {-radius + 34} H-38 Z").Softened(8),
                    Rgb(0x9AB0B0).Shade(i % 3 * .08f), 5, 6, .35f);
            }
        }
        p.Solid(Emblems.GuidingStar.Placed(x, middle - radius, 1.5f), Rgb(0xE8FFC0), 5, 0);
        foreach (float side in new[] { -150f, 150 })
        {
            p.HangingLantern(x + side, middle - 150, 76, 0, Rgb(0x8AD0A0));
        }
    }
}
