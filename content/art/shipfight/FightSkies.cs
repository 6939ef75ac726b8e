/*
 * Builds three layered backdrops for ship fights: a clear evening, rain and snow. Clear, Wet and
 * Cold pass Make a colour set, an air colour for the islands and a callback, and Make turns them
 * into the same five layers, from the sky to the near cloud bank. Make itself paints nothing; it
 * hands over closures that paint when a layer is drawn. Heights in the picture are fractions of
 * the given height, while x positions and cloud sizes are fixed.
 */
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.ShipFight;

/// <summary>
/// The skies behind ship fights, with clouds rushing past. The middle is calm and neither dark nor bright, so that every ship is
/// easy to see.
/// </summary>
internal static class FightSkies
{
    private static readonly SkyColours Afterglow = new(
        [(0, Rgb(0x26306E)), (.2f, Rgb(0x4A4F9E)), (.4f, Rgb(0x8A6FB4)), (.58f, Rgb(0xD08CAC)), (.74f, Rgb(0xF2AC98)), (1, Rgb(0xFFD3A0))],
        Rgb(0xFFE9D4), Rgb(0xF5BDB0), Rgb(0xB58ABC), Rgb(0x6A5CA8), Rgb(0xEBA0A4), Stars: .8f);

    private static readonly SkyColours Rain = new(
        [(0, Rgb(0x232E5C)), (.24f, Rgb(0x3A4C84)), (.5f, Rgb(0x5C7AA8)), (.74f, Rgb(0x86A8C4)), (1, Rgb(0xB4CCD4))],
        Rgb(0xC4D4EA), Rgb(0x8698C4), Rgb(0x586A9E), Rgb(0x38447C), Rgb(0x6E88B0));

    private static readonly SkyColours Snow = new(
        [(0, Rgb(0x1E2A66)), (.26f, Rgb(0x3D56A0)), (.52f, Rgb(0x7A90CC)), (.76f, Rgb(0xB8C4E8)), (1, Rgb(0xE8E4F4))],
        Rgb(0xFFFFFF), Rgb(0xDDE6FA), Rgb(0xA8B4E0), Rgb(0x6E7CC0), Rgb(0xC0CAEC), Stars: .9f);

    public static Place Clear(float height) => Make(height, Afterglow, Rgb(0xB08AC0), (p, high) =>
    {
        p.Moon(196, high * .3f, 92);
        p.Sparks(high * .2f, high * .7f, 40, LampLight);
    });

    /// <summary>A rainy sky. The game adds the rain and lightning.</summary>
    public static Place Wet(float height) => Make(height, Rain, Rgb(0x6A80AC), (p, high) =>
    {
        // The with expression makes a copy with three other colours for this bank, so Rain, which
        // Make uses for the other layers, stays unchanged.
        p.CloudBank(high * .17f, 300, 31, Rain with { Light = Rgb(0x8A9CC8), Mid = Rgb(0x5E70A4), Haze = Rgb(0x4A5A90) }, .1f, .7f);
    });

    /// <summary>A snowy sky with northern lights. The game adds the flakes.</summary>
    public static Place Cold(float height) => Make(height, Snow, Rgb(0x9AA8DC), (p, high) =>
    {
        for (int i = 0; i < 3; i++)
        {
            for (float x = 0; x < Layer.FullWidth; x += 9)
            {
                // The sines run 3, 8 and 12 whole waves over the full width, so a curtain ends at
                // the height and strength it began with. At a height of 1000 the first curtain's
                // top stays between 72 and 228. The strength stays between .06 and .26, so no
                // strip vanishes.
                float turn = x / Layer.FullWidth * MathF.Tau, top = high * (.15f + i * .045f) + 56 * MathF.Sin(turn * 3 + i * 1.7f) + 22 * MathF.Sin(turn * 8 + i),
                    strength = .16f + .1f * MathF.Sin(turn * 12 + i * 2);
                p.Fill(Shapes.Block(x, top - 150, 10, 330), Gradient.Down(top - 150, top + 180, (0, Rgb(0x9AF0D8).Fade(0)), (.6f, Rgb(0x9AF0D8).Fade(strength)), (.78f, Rgb(0xC8A8FF).Fade(strength)), (1, Rgb(0xC8A8FF).Fade(0))),
                    SKBlendMode.Screen);
            }
        }
    });

    private static Place Make(float height, SkyColours colours, SKColor air, Action<Painter, float> above) => new(height,
        new("sky", 0, 0, p =>
        {
            p.SkyGround(height * .86f, colours, 9, Layer.Beyond * 2);
            // The callback runs after the sky's ground is painted, so the moon or the northern
            // lights lie on it and belong to the sky layer.
            above(p, height);
        }, Stay: .6f),
        new("far-bank", 12, .1f, p => p.CloudBank(height * .56f, 190, 11, colours, .62f, 1.1f)),
        new("far-islands", 16, .15f, p =>
        {
            p.Island(860, height * .5f, 150, Growth.Village, .5f, air);
            p.Island(1500, height * .46f, 170, Growth.Castle, .5f, air);
            p.Island(-380, height * .48f, 160, Growth.Forest, .5f, air);
        }, Bob: 6),
        new("cloud-towers", 34, .2f, p =>
        {
            foreach ((float x, float foot, float width, float high, int seed) in new[]
            {
                (60f, .71f, 700f, 330f, 21), (780, .73f, 760, 300, 8), (1500, .7f, 740, 360, 3), (2160, .72f, 700, 320, 17), (2800, .73f, 720, 340, 6),
            })
            {
                p.Cloud(x, height * foot, width, high, seed, colours, .3f);
            }
            // The mist comes after the towers because it has to veil their feet, which stand at .7
            // to .73 of the height.
            p.Mist(height * .72f, 420, colours.Haze, .7f);
        }),
        new("near-bank", 90, .5f, p =>
        {
            p.CloudBank(height * .8f, 240, 5, colours, .05f, .9f);
            // The .14 is what remains of the height under .86, so change both together.
            p.Haze(height * .74f, height * .86f, colours.Haze, .9f, below: Layer.Beyond + height * .14f);
        }));
}
