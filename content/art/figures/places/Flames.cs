/*
 * Paints three rows of flames, each lower, darker and with one tongue more than the row behind,
 * then scatters pale drops over them. Tongues supplies the outline that Ground fills.
 */
namespace Lanterns.Content.Figures;

public sealed class Flames(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    public override void Paint()
    {
        for (int layer = 0; layer < 3; layer++)
        {
            Ground(Tongues(layer), Air.At(.25f + layer * .34f).Fade(.75f));
        }
        SKColor spark = Air.Glow.Mix(White, .4f).Fade(.85f);
        Scatter(22, 900, 3, 9, (i, at, size) => Ink.Print(Motif.Drop, at.X, at.Y, size, spark, i * 9 % 50 - 20));
    }

    private IEnumerable<Knot> Tongues(int layer)
    {
        float y = 760 + layer * 90, reach = 62 / (1 + layer * .3f);
        int last = 5 + layer;
        for (int i = 0; i <= last; i++)
        {
            // Feet run from -40 to 810. In the first row a tongue rises 90 to 180 above y, and its
            // three knots keep going rightwards because the next foot is 170 away.
            float x = 850f * i / last - 40, height = 120 - layer * 16 + Dice.Between($"flame{layer}{i}", -30, 60);
            yield return new(x, y + 40);
            yield return new(x + reach, y - height, true, .1f);
            yield return new(x + 70, y + 10, true, -.1f);
        }
    }
}
