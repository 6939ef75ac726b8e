/*
 * Paints three hills from far to near, each darker than the last, with trees on the first two and
 * leaves drifting over all. Every tree is painted right after its own hill, so the next hill lies
 * over it.
 */
namespace Lanterns.Content.Figures;

public sealed class Hills(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    private static readonly SKColor PaleLeaf = SKColor.Parse("#F7F3C0");

    public override void Paint()
    {
        for (int layer = 0; layer < 3; layer++)
        {
            float y = 780 + layer * 76;
            Ground(
                [
                    new(-60, y + 20), new(120, y - 40 + layer * 20), new(330, y + 16), new(560, y - 46 - layer * 8),
                    new(830, y + 10)],
                Air.At(.2f + layer * .34f).Fade(.8f));
            // The layer test in the loop's condition leaves the nearest hill bare. Trees stand at
            // 60, 350 and 640 on the first hill and 90 further right on the second.
            for (int i = 0; layer < 2 && i < 3; i++)
            {
                Tree(60 + 290 * i + layer * 90, y, layer);
            }
        }
        Scatter(18, 880, 8, 20, (i, at, size) =>
            Ink.Print(Motif.Leaf, at.X, at.Y, size, (i % 3 == 0 ? PaleLeaf : Air.At(.35f)).Fade(.8f), i * 71));
    }

    private void Tree(float x, float y, int layer) => Ink.At(x, y, () =>
    {
        Ink.Flat(Curve.Through("0,30 4,-80").Band([10, 6]), Air.At(.5f + layer * .2f).Fade(.7f));
        SKPath crown = Shape.Oval(-34, -90, 44, 40).And(Shape.Oval(36, -96, 42, 38)).And(Shape.Oval(2, -134, 52, 47));
        Ink.Flat(crown, Air.At(.28f + layer * .3f).Fade(.75f));
    });
}
