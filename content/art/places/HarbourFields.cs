/*
 * Composes three backdrops of one harbour: a street, a pier and a ship's deck. Each method takes
 * the horizon as the height minus the fixed ground height, so extra height goes to the sky, and
 * then lists its layers from the sky forward to the land. Land callbacks paint in coordinates
 * whose y is 0 at the horizon and GroundHeight at the bottom. Pier and Aboard share Planks, which
 * also draws posts and a rope; Aboard hangs lanterns on that rope afterwards, so both must agree
 * on RopeSpan and Far.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Battlefields in the home harbour, on the evening when its lanterns have disappeared.</summary>
internal static class HarbourFields
{
    /// <summary>Posts per screen's width, with a rope between them, and the far edge of the planks.</summary>
    private const int Posts = 3;

    /// <summary>
    /// Posts stand half a span from the origin and then one span apart, which gives Posts of them
    /// per screen's width. Far is a y measured down from the horizon.
    /// </summary>
    private const float RopeSpan = Layer.ScreenWidth / Posts, Far = 104;

    /// <summary>The lantern street: the cords between the houses are empty.</summary>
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
                    // The remainder makes the row of houses uneven without random numbers: i * 37
                    // % 24 gives 0, 13, 2, 15, 4 for the first five, so their y runs 20, 33, 22,
                    // 35, 24.
                    p.House(60 + i * 120, 20 + i * 37 % 24, 1.9f, i % 2 == 0 ? Coral : Teal);
                    // True for i = 1 and 5, so towers rise at x = 240 and 720.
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
                // Leave the middle open, and put houses close together where one screen's width ends.
                foreach (var (i, x) in new[] { 0f, 165, 750, 915 }.Index())
                {
                    // At half size a front 330 wide takes 165, so the pairs at 0 and 165 and at
                    // 750 and 915 touch without a gap, and the last one ends at 1080.
                    using var placed = p.At(x, 130, .5f);
                    // The box's bottom is always local 0, so the extra 50 of the odd houses goes
                    // upwards and the feet stay level. Adding the bay shifts the colours, so
                    // neighbouring bays don't repeat; the % 3 must match the length of both
                    // arrays.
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
                    // The darker oval is a little larger and 2 lower, so it shows as a rim under
                    // the paler stone painted over it.
                    p.Fill(Oval(x, y + 2, 20 * size, 7 * size), Rgb(0x5A4A86).Fade(.4f));
                    p.Fill(Oval(x, y, 19 * size, 6 * size), Rgb(0xD8B8C0).Fade(.5f));
                }
            }));
    }

    /// <summary>The pier above the clouds, at night. Only the lighthouse is still lit.</summary>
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
                // The lighthouse stands at y 110 and its window is 84 higher, at 26, so this glow
                // lies over the window. Move both together.
                p.Glow(700, 28, 150, LampLight, .8f);
            }),
            BattleGround.Land(horizon, p => Planks(p, Rgb(0x4A3050), Rgb(0xD8B8C0), Rgb(0xC09A90), Rgb(0x9E7676), Rgb(0x6E506A))));
    }

    /// <summary>The deck of the player's ship at dusk, still in the harbour.</summary>
    public static Place Aboard(float height)
    {
        float horizon = height - BattleGround.GroundHeight;
        var dusk = SkyColours.Dusk;
        return new(height,
            new("sky", 0, 0, p =>
            {
                p.SkyGround(horizon + 160, dusk, 11);
                p.Moon(780, horizon - 150, 74);
            }),
            new("islands", 0, .15f, p =>
            {
                p.Island(250, horizon - 60, 210, Growth.Village, .3f, Rgb(0x9A78B8));
                p.Island(1180, horizon - 110, 190, Growth.Castle, .3f, Rgb(0x9A78B8));
                p.Island(-420, horizon - 110, 180, Growth.Forest, .32f, Rgb(0x9A78B8));
            }, Bob: 6),
            new("clouds", 10, .3f, p => p.CloudBank(horizon + 110, 190, 21, dusk, .2f, 1)),
            BattleGround.Land(horizon, p =>
            {
                // The first two colours are the gaps and the sheen; the rest become the wood from
                // far to near. The planks come first because the lanterns must hang in front of
                // the rope.
                Planks(p, Rgb(0x5A3428), Rgb(0xFFD9A0), Rgb(0xD29A6A), Rgb(0xB07850), Rgb(0x8A5A40));
                for (int i = 0; i < Posts * 3; i++)
                {
                    // Lanterns hang midway between two posts: the first at 1 span, between the
                    // posts at .5 and 1.5. The rope's curve sinks by half of its control point's
                    // 44, from Far - 30 to Far - 8, so Far - 4 is just below its lowest point.
                    p.HangingLantern((i + 1) * RopeSpan, Far - 4, 54, paper: i % 2 == 0 ? Rgb(0xF2B24A) : Rgb(0xF0764E));
                }
            }));
    }

    /// <summary>Planks along the party's way, which get wider as they get closer.</summary>
    /// <param name="wood">from the far edge to the near one</param>
    private static void Planks(Painter p, SKColor gap, SKColor sheen, params SKColor[] wood)
    {
        // The fill goes 1 past both sides and 40 past the ground's bottom, so no edge shows; the
        // gradient itself ends at GroundHeight.
        p.Fill(Block(-1, Far, Layer.FullWidth + 2, BattleGround.GroundHeight + 40 - Far),
            Gradient.Down(Far, BattleGround.GroundHeight, wood));
        int row = 0;
        // Each row is 1.2 times as deep as the one before, which gives the perspective: rows start
        // at 104, 120 and 139.2, with depths of 16, 19.2 and 23.04.
        for (float y = Far, wide = 16; y < BattleGround.GroundHeight + 40; y += wide, wide *= 1.2f, row++)
        {
            p.Stroke($"M0 {y} H{Layer.FullWidth}", gap.Fade(.7f), 2 + wide / 30);
            p.Stroke($"M0 {y + 3} H{Layer.FullWidth}", sheen.Fade(.3f), 2);
            // The board ends are staggered from row to row: the first joint is at 0, 311, 622 and
            // then 933 - 810 = 123. The remainder stays below 810, the length of a board, so no
            // row starts with a joint missing.
            for (float x = row * 311 % 810; x < Layer.FullWidth; x += 810)
            {
                p.Stroke($"M{x} {y} v{wide}", gap.Fade(.6f), 3);
                p.Stroke($"M{x + 120} {y + wide * .4f} h{wide * 5} M{x + 420} {y + wide * .7f} h{wide * 4}", gap.Fade(.25f), 2.5f);
            }
        }
        for (float x = RopeSpan / 2; x < Layer.FullWidth; x += RopeSpan)
        {
            // The rope is drawn before the post at its start, and the next post covers its far
            // end, so both knots are hidden.
            p.Rod($"M{x} {Far - 30} q{RopeSpan / 2} 44 {RopeSpan} 0", Parchment, 5);
            p.Solid(Block(x - 11, Far - 52, 22, 64, 6), Timber, 4, 4);
        }
    }
}
