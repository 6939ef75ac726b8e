/*
 * Paints from far to near: sparks and moon, two cave walls with holes cut in them, a floor,
 * crystal clusters, then the front floor. Cluster and Crystal draw around their own foot, so one
 * shape serves at different sizes and also upside down.
 */
namespace Lanterns.Content.Figures;

/// <summary>A cave full of crystals that opens on the stars.</summary>
public sealed class CrystalCave(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    public override void Paint()
    {
        Scatter(24, 640, 3, 10, (i, at, size) => Ink.Print(Motif.Spark, at.X, at.Y, size, White.Fade(.8f)));
        Ink.Print(Motif.Moon, 560, 190, 74, Air.Glow.Mix(White, .5f).Fade(.9f), -20);
        SKPath cave = Shape.Closed("-90,-90! 860,-90! 860,1120! -90,1120!");
        Ink.Flat(
            cave.Without(
                Shape.Closed(
                    "90,1000 60,700 110,400 90,220 210,150 250,60 400,90 520,40 600,130 690,190 660,420 712,700 690,1000")),
            Air.At(.45f).Fade(.8f));
        // This nearer, darker wall has the wider opening, about 14 to 752 against 60 to 712, so
        // the rim of the wall behind shows inside it.
        Ink.Flat(
            cave.Without(
                Shape.Closed("40,1000 14,640 66,360 30,150 180,70 330,-10 520,-30 700,70 736,170 704,400 752,700 730,1000")),
            Air.At(.85f).Fade(.85f));
        Ground([new(-60, 860), new(200, 900), new(480, 880), new(830, 860)], Air.At(.7f).Fade(.9f));
        Cluster(80, 890, 1.15f);
        Cluster(690, 880, 1.3f);
        Cluster(566, 906, .6f);
        Cluster(208, 912, .55f);
        // A half turn makes the cluster hang from above, its points downwards.
        Ink.At(700, 60, 180, () => Cluster(0, 0, .8f));
        Ink.At(70, 40, 180, () => Cluster(0, 0, .66f));
        Ground([new(-60, 980), new(300, 950), new(600, 975), new(830, 960)], Air.Deep);
    }

    private void Cluster(float x, float y, float size) => Ink.At(x, y, 0, size, size, () =>
    {
        // The glow goes first to lie behind the crystals, and the largest crystal goes last to
        // stand in front.
        Ink.Glow(0, -70, 150, Air.Glow, .55f);
        Crystal(-34, -32, .8f);
        Crystal(38, 30, .75f);
        Crystal(18, 12, 1);
        Crystal(-10, -8, 1.25f);
    });

    private void Crystal(float x, float turn, float size) => Ink.At(x, 0, turn, size, size, () =>
    {
        Ink.Flat("-20,10! -24,-80! 0,-124! 24,-80! 20,10!", Air.Middle.Mix(Air.Glow, .35f));
        // The light and dark faces reuse the body's corners and tip; move a point in one outline
        // and the others must follow.
        Ink.Flat("-20,10! -24,-80! 0,-124! -4,-74! -2,10!", Air.Glow.Mix(White, .4f));
        Ink.Flat("10,10! 10,-76! 0,-124! 24,-80! 20,10!", Air.At(.35f));
    });
}
