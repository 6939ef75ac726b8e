using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Battlefields of the harbour where every voyage begins, on the evening when its lanterns are gone.</summary>
internal static class HarbourFields
{
    /// <summary>The lantern street: cords from house to house, and nothing on them.</summary>
    public static Place Street(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(horizon + 160, SkyColours.Dusk, 8)),
            new("clouds", 6, .1f, p => p.CloudBank(horizon + 30, 130, 3, SkyColours.Dusk, .4f, 1)),
            new("town", 0, .3f, p => p.EachBay(horizon, _ =>
            {
                using var air = p.Veiled(new(-60, -260, 1200, 400), Rgb(0x7A62A8), .4f);
                for (int i = 0; i < 9; i++)
                {
                    p.House(60 + i * 120, 20 + i * 37 % 24, 1.9f, i % 2 == 0 ? Coral : Teal);
                    if (i % 4 == 1)
                    {
                        p.Tower(120 + i * 120, 60, 1.8f, Indigo);
                    }
                }
            })),
            new("houses", 0, .7f, p => p.EachBay(horizon, bay =>
            {
                var walls = new[] { Rgb(0xE4CCB8), Rgb(0xE0BCB0), Rgb(0xC8CCD4) };
                var roofs = new[] { Rgb(0xC8584C), Teal, Indigo };
                // They leave the middle open, and stand close where one screen's width ends and the next begins.
                foreach (var (i, x) in new[] { 0f, 165, 750, 915 }.Index())
                {
                    using var placed = p.At(x, 130, .5f);
                    p.HouseFront(new(0, -540 - i % 2 * 50, 330, 540 + i % 2 * 50), walls[(i + bay) % 3], roofs[(i + bay) % 3], hasLantern: false);
                }
                using (p.At(0, -150, .5f))
                {
                    StoryPlaces.BareCord(p, 600, 0, 960);
                }
            })),
            BattleGround.Land(horizon, p =>
            {
                p.Floor(Rgb(0x4A3A70), Rgb(0xC8A0B0), Rgb(0xA888AC), Rgb(0x84709E), Rgb(0x645890));
                p.Road(Rgb(0xE4C0B4), Rgb(0xE8CCC0), 9);
                foreach (var (x, y, size) in BattleGround.Beside(170, 19))
                {
                    p.Fill(Oval(x, y + 2, 20 * size, 7 * size), Rgb(0x5A4A86).Fade(.4f));
                    p.Fill(Oval(x, y, 19 * size, 6 * size), Rgb(0xD8B8C0).Fade(.5f));
                }
            }));
    }

    /// <summary>The pier above the clouds, at night; only the lighthouse is still lit.</summary>
    public static Place Pier(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        var night = SkyColours.Night;
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(horizon + 160, night, 5);
                p.Moon(300, horizon - 130, 70);
            }),
            new("islands", 0, .15f, p =>
            {
                p.Island(900, horizon - 120, 200, Growth.Village, .4f, Rgb(0x5A62B0));
                p.Island(1620, horizon - 150, 190, Growth.Castle, .4f, Rgb(0x5A62B0));
                p.Island(-420, horizon - 110, 180, Growth.Forest, .42f, Rgb(0x5A62B0));
            }, Bob: 6),
            new("clouds", 10, .3f, p => p.CloudBank(horizon + 130, 210, 15, night, .1f, .9f)),
            new("lighthouse", 0, .5f, p =>
            {
                using var placed = p.At(0, horizon);
                p.Lighthouse(700, 110);
                p.Glow(700, 28, 150, LampLight, .8f);
            }),
            BattleGround.Land(horizon, Planks));
    }

    /// <summary>They lie along the way that the party walks, wider the nearer they are.</summary>
    private static void Planks(Painter p)
    {
        const float far = 104;
        p.Fill(Block(-1, far, Layer.FullWidth + 2, BattleGround.GroundHeight + 40 - far),
            Gradient.Down(far, BattleGround.GroundHeight, Rgb(0xC09A90), Rgb(0x9E7676), Rgb(0x6E506A)));
        var gap = Rgb(0x4A3050);
        int row = 0;
        for (float y = far, wide = 16; y < BattleGround.GroundHeight + 40; y += wide, wide *= 1.2f, row++)
        {
            p.Stroke($"M0 {y} H{Layer.FullWidth}", gap.Fade(.7f), 2 + wide / 30);
            p.Stroke($"M0 {y + 3} H{Layer.FullWidth}", Rgb(0xD8B8C0).Fade(.3f), 2);
            for (float x = row * 311 % 810; x < Layer.FullWidth; x += 810)
            {
                p.Stroke($"M{x} {y} v{wide}", gap.Fade(.6f), 3);
                p.Stroke($"M{x + 120} {y + wide * .4f} h{wide * 5} M{x + 420} {y + wide * .7f} h{wide * 4}", gap.Fade(.25f), 2.5f);
            }
        }
        const float span = Layer.ScreenWidth / 3;
        for (float x = span / 2; x < Layer.FullWidth; x += span)
        {
            p.Rod($"M{x} {far - 30} q{span / 2} 44 {span} 0", Parchment, 5);
            p.Solid(Block(x - 11, far - 52, 22, 64, 6), Timber, 4, 4);
        }
    }
}
