/*
 * Paints a great sun, birds and clouds, then two columns and the balcony in front of them. The
 * clouds come from Clouds.Cloud and must go before the stone, or they would drift across it.
 * Column draws a whole pillar around its middle line.
 */
namespace Lanterns.Content.Figures;

/// <summary>A balcony high above the clouds: columns, a great sun disc, birds.</summary>
public sealed class SunTemple(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    public override void Paint()
    {
        Ink.Print(Motif.Sun, 384, 330, 330, White.Fade(.5f), 11);
        foreach (string bird in new[] { "210,190", "262,168", "566,222", "604,196", "640,232" })
        {
            Vector2 at = Knot.Parse(bird)[0].At;
            Ink.At(at.X, at.Y, () => Ink.Flat("-24,-8! -8,-10 0,2! 8,-10 24,-8! 8,-4 0,10! -8,-4", White.Fade(.9f)));
        }
        Clouds.Cloud(Ink, 90, 800, 1.2f, White.Fade(.8f));
        Clouds.Cloud(Ink, 640, 790, 1.3f, White.Fade(.8f));
        Clouds.Cloud(Ink, 370, 850, 1.5f, White.Fade(.7f));
        // The columns stand 288 to either side of 384, the middle of the sun.
        Column(96);
        Column(672);
        SKColor stone = Air.Glow.Mix(Air.Middle, .35f);
        // The floor starts at 900 and covers the last 4 of the column bases, so it has to follow
        // them.
        Ink.Flat("-60,900! 830,900! 830,1100! -60,1100!", stone);
        Ink.Flat("-60,900! 830,900! 830,916! -60,916!", White.Fade(.8f));
        Ink.Flat("-60,944! 830,944! 830,950! -60,950!", Air.At(.4f).Fade(.5f));
        for (int i = 0; i < 11; i++)
        {
            Ink.Print(Motif.Sun, 14 + i * 74, 930, 11, Air.At(.45f).Fade(.8f));
        }
        Scatter(12, 700, 5, 11, (_, at, size) => Ink.Print(Motif.Spark, at.X, at.Y, size, White.Fade(.9f)));
    }

    /// <summary>
    /// Only x is moved, so heights here are those of the picture. The half-clear shade lies over
    /// the light stone on the right, and the last groove ends at 11, just before the shade begins
    /// at 14.
    /// </summary>
    private void Column(float x) => Ink.At(x, 0, () =>
    {
        SKColor light = White.Mix(Air.Glow, .5f).Fade(.95f), shade = Air.At(.25f).Fade(.55f);
        Ink.Flat("-46,60! 46,60! 42,900! -42,900!", light);
        Ink.Flat("14,60! 46,60! 42,900! 16,900!", shade);
        foreach (float groove in new[] { -28f, -10, 8 })
        {
            Ink.Flat(Shape.Box(groove - 3, 110, groove + 3, 850, 3), shade);
        }
        Ink.Flat("-70,-20! 70,-20! 70,24! 50,64! -50,64! -70,24!", light);
        Ink.Flat("-70,18! 70,18! 64,34! -64,34!", shade);
        Ink.Flat("-62,860! 62,860! 62,904! -62,904!", light);
        Ink.Flat("20,860! 62,860! 62,904! 20,904!", shade);
    });
}
