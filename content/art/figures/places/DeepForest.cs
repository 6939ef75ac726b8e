/*
 * Paints a forest in layers, from pale thin trunks to a dark front floor, with fireflies over
 * everything. Depth is told by tone: a higher value passed to Air.At mixes in more of the deep
 * colour, so shapes painted later are mostly darker. The helpers place each trunk, vine and
 * mushroom.
 */
namespace Lanterns.Content.Figures;

/// <summary>Among old trunks: hanging vines, glowing mushrooms, fireflies.</summary>
public sealed class DeepForest(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    private static readonly SKColor Firefly = SKColor.Parse("#FBFFC0");

    public override void Paint()
    {
        Trunk(250, 46, .2f);
        Trunk(530, 40, .2f);
        Trunk(120, 74, .45f);
        Trunk(664, 84, .45f);
        Ink.Flat(
            "-60,-60! 830,-60! 830,120 720,96 640,170 540,84 420,110 330,60 220,140 120,90 40,170 -60,130",
            Air.At(.5f).Fade(.75f));
        foreach (float x in new[] { 60f, 196, 604, 716 })
        {
            // The remainder varies the lengths without dice: x 60 gives 150 + 60 = 210, and x 196
            // gives 150 + 22 = 172.
            Vine(x, 150 + x * 7 % 90);
        }
        Ground([new(-60, 850), new(130, 820), new(380, 880), new(620, 830), new(830, 850)], Air.At(.62f).Fade(.85f));
        Mushroom(70, 850, 1);
        Mushroom(116, 870, .64f);
        Mushroom(690, 850, .85f);
        Ground([new(-60, 940), new(200, 910), new(420, 950), new(640, 915), new(830, 940)], Air.At(.95f).Fade(.9f));
        Scatter(20, 860, 3, 7, (_, at, size) =>
        {
            Ink.Glow(at.X, at.Y, size * 4, Firefly, .6f);
            Ink.Spot(at.X, at.Y, size, size, Firefly);
        });
    }

    /// <summary>
    /// Only the width is scaled, so trunks differ in thickness but keep their height. A half of 84
    /// stretches the outline by 1.68.
    /// </summary>
    private void Trunk(float x, float half, float depth) => Ink.At(x, 0, 0, half / 50, 1, () =>
        Ink.Flat("-40,-60! 40,-60! 46,300 42,700 64,860 110,960! -110,960! -62,860 -44,700 -48,300", Air.At(depth).Fade(.75f)));

    private void Vine(float x, float length)
    {
        var line = new Curve(new(x, 60), new(x + 12, 60 + length * .5f), new(x - 6, 60 + length));
        Ink.Cord(line, 5, Air.At(.72f).Fade(.8f));
        // Five pairs of leaves hang at .2, .4, .6, .8 and 1, the last at the vine's tip.
        for (float place = .2f; place <= 1; place += .2f)
        {
            Vector2 at = line.At(place);
            Ink.Print(Motif.Leaf, at.X + 12, at.Y, 14, Air.At(.6f).Fade(.85f), 70);
            Ink.Print(Motif.Leaf, at.X - 12, at.Y + 10, 13, Air.At(.45f).Fade(.85f), -70);
        }
    }

    private void Mushroom(float x, float y, float size) => Ink.At(x, y, 0, size, size, () =>
    {
        // Glow, stem, cap and spots go in this order, so the cap covers the top of the stem.
        Ink.Glow(0, -60, 110, Firefly, .55f);
        Ink.Flat("-11,20! 11,20! 8,-50 -8,-50", Air.Glow.Mix(White, .3f));
        Ink.Flat("-52,-46! -38,-90 0,-108 38,-90 52,-46! 0,-34", Air.Glow.Mix(Firefly, .6f));
        Ink.Spot(-14, -74, 9, 7, White.Fade(.8f));
        Ink.Spot(20, -66, 7, 5, White.Fade(.8f));
    });
}
