using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Ships;

/// <summary>The evening sky where the ship lies at night.</summary>
internal static class Mooring
{
    /// <summary>The colours between dusk and night.</summary>
    public static readonly SkyColours Gloaming = new(
        [(0, Rgb(0x151A48)), (.26f, Rgb(0x27307A)), (.5f, Rgb(0x4E4598)), (.7f, Rgb(0x8A5CA4)), (.86f, Rgb(0xC87CA0)), (1, Rgb(0xE8A08E))],
        Rgb(0xF0C6D0), Rgb(0xB88ABC), Rgb(0x7A62AE), Rgb(0x43408E), Rgb(0x7A5AA0), Stars: 1.3f);

    /// <summary>A sky with clouds for the ship to rest on.</summary>
    public static Place Make(float height) => new(height,
        new("sky", 0, 0, p =>
        {
            p.SkyGround(height * .9f, Gloaming, 23, Layer.Beyond);
            p.Moon(880, 668, 104);
        }, Stay: .3f),
        new("far-bank", 4, .1f, p => p.CloudBank(height * .66f, 220, 11, Gloaming, .5f, 1.1f)),
        new("far-islands", 6, .15f, p =>
        {
            p.Island(150, height * .385f, 170, Growth.Village, .42f, Rgb(0x6A5AA8));
            p.Island(1480, height * .42f, 220, Growth.Castle, .42f, Rgb(0x6A5AA8));
            p.Island(-420, height * .4f, 220, Growth.Lake, .42f, Rgb(0x6A5AA8));
        }, Bob: 6),
        new("cloud-towers", 10, .2f, p =>
        {
            p.Cloud(960, height * .79f, 760, 400, 21, Gloaming, .2f);
            p.Cloud(60, height * .81f, 700, 380, 8, Gloaming, .2f);
            p.Cloud(1560, height * .8f, 720, 400, 3, Gloaming, .2f);
            p.Cloud(-560, height * .8f, 700, 420, 13, Gloaming, .2f);
        }),
        new("lanterns", 0, .4f, p =>
        {
            (float X, float Y, float Size, float Tilt)[] lanterns =
            [
                (330, .135f, 30, 6), (1010, .27f, 44, 5), (60, .3f, 52, -6), (1260, .3f, 60, 5), (1620, .2f, 44, -5), (2040, .36f, 70, 4),
                (-200, .3f, 60, 6), (-520, .2f, 42, -5), (-860, .42f, 66, 4),
            ];
            foreach ((float x, float y, float size, float tilt) in lanterns)
            {
                p.HangingLantern(x, height * y, size, tilt);
            }
            p.Sparks(height * .3f, height * .85f, 50, LampLight);
        }, Bob: 14),
        new("near-bank", 16, .4f, p =>
        {
            p.CloudBank(height * .89f, 250, 5, Gloaming, 0, .9f);
            p.Haze(height * .7f, height, Rgb(0x3A3078), .92f, below: Layer.Beyond);
        }));
}
