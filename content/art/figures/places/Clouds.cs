/*
 * Paints a sea of clouds from back to front: a tinted row, a larger and whiter row lower down, two
 * small clouds high up, then scattered suns and sparks. Cloud is static and takes its own ink, so
 * SunTemple draws with it too.
 */
namespace Lanterns.Content.Figures;

public sealed class Clouds(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    public override void Paint()
    {
        for (int i = 0; i < 5; i++)
        {
            Cloud(Ink, 60 + i * 170, 800 + i % 2 * 40, 1.25f, Air.Glow.Mix(Air.Middle, .55f).Fade(.9f));
        }
        for (int i = 0; i < 5; i++)
        {
            Cloud(Ink, i * 190 - 10, 910 + i % 2 * 30, 1.5f, White.Fade(.85f));
        }
        Cloud(Ink, 110, 210, .6f, White.Fade(.7f));
        Cloud(Ink, 668, 130, .7f, White.Fade(.7f));
        Scatter(
            18, 760, 7, 17, (i, at, size) => Ink.Print(i % 3 == 0 ? Motif.Sun : Motif.Spark, at.X, at.Y, size, White.Fade(.9f)));
    }

    public static void Cloud(Ink ink, float x, float y, float size, SKColor colour)
    {
        // The four ovals become one path filled once, so a faded colour does not thicken where
        // they overlap.
        SKPath cloud = Shape.Oval(0, 0, 90, 34)
            .And(Shape.Oval(-50, -18, 44, 44))
            .And(Shape.Oval(4, -38, 56, 56))
            .And(Shape.Oval(56, -14, 42, 42));
        ink.Flat(cloud.At(x, y, 0, size), colour);
    }
}
