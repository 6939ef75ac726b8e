/*
 * Builds a backdrop of three layers, a sky and two banks of cloud, from one row of a colour table.
 * Make looks the row up once, and the painting callbacks keep its colours and the height, so they
 * need no second lookup. Banks and haze are placed as shares of the height, while the bright
 * middle stays at a fixed y.
 */
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The sky behind a character, in the colours of their element: pale in the middle, deep at the edges.</summary>
internal static class ElementSkies
{
    /// <summary>
    /// Make indexes this table directly, so an element without a row throws KeyNotFoundException.
    /// Each Sky needs four colours, because Make reads indexes 0 to 3.
    /// </summary>
    private static readonly Dictionary<Element, (SKColor[] Sky, SKColor Rays, SkyColours Clouds)> Looks = new()
    {
        [Element.Fire] = ([Rgb(0xFFF6DE), Rgb(0xFFB98A), Rgb(0xD9624C), Rgb(0x7E2F52)], Rgb(0xFFE6B8), SkyColours.Ember),
        [Element.Water] = ([Rgb(0xF2FCFF), Rgb(0xA2DAF6), Rgb(0x4E90DC), Rgb(0x2E4496)], Rgb(0xE4F8FF), SkyColours.Day),
        [Element.Wood] = ([Rgb(0xFBFFE4), Rgb(0xC2E692), Rgb(0x62AE72), Rgb(0x2A6660)], Rgb(0xF8FFD0), SkyColours.Forest),
        [Element.Light] = ([Rgb(0xFFFBE6), Rgb(0xFBDD86), Rgb(0xE59A55), Rgb(0xA85E6A)], Rgb(0xFFF6D0), SkyColours.Dusk),
        [Element.Dark] = ([Rgb(0xF8EEFF), Rgb(0xC0A2E6), Rgb(0x6E4CAC), Rgb(0x2C2460)], Rgb(0xF0D8FF), SkyColours.Gloom),
    };

    public static Place Make(float height, Element element)
    {
        const float middle = 760;
        var (sky, rays, clouds) = Looks[element];
        return new(height,
            new("sky", 0, 0, p =>
            {
                // The stops are shares of the radius: .42 * 1060 puts the second colour about 445
                // from the middle.
                p.Fill(Block(-Layer.ScreenWidth, -Layer.Beyond, Layer.FullWidth, height + Layer.Beyond),
                    Gradient.Round(540, middle, 1060, (0, sky[0]), (.42f, sky[1]), (.8f, sky[2]), (1, sky[3])));
                p.Rays(540, middle, 1160, 22, rays, .6f);
            }),
            new("far-bank", 4, 0, p =>
            {
                p.CloudBank(height * .73f, 230, 5, clouds, .2f);
                p.Haze(height * .66f, height * .73f, clouds.Haze);
                // The ground starts 1 above the end of the haze, so no seam shows between them.
                p.Ground(height * .73f - 1, height, clouds.Haze, clouds.Mid);
            }),
            new("near-bank", 10, 0, p =>
            {
                p.CloudBank(height * .88f, 260, 9, clouds, 0, .8f);
                p.Haze(height * .82f, height * .9f, clouds.Mid);
                p.Ground(height * .9f - 1, height, clouds.Mid, clouds.Mid.Mix(clouds.Shade, .3f));
            }));
    }
}
