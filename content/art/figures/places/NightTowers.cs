/*
 * Paints the moon, then three rows of roofs from far to near, each with its lit windows, and
 * sparks on top. Roofs yields the outline from left to right, and Ground fills it.
 */
namespace Lanterns.Content.Figures;

/// <summary>Roofs and towers with lit windows, under a full moon.</summary>
public sealed class NightTowers(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    private static readonly SKColor Moon = SKColor.Parse("#FFF1DC"), Crater = SKColor.Parse("#F0D6C8");
    private static readonly SKColor Window = SKColor.Parse("#FFD98A");

    public override void Paint()
    {
        Ink.Glow(560, 210, 260, Moon, .6f);
        Ink.Spot(570, 200, 104, 104, Moon.Fade(.92f));
        Ink.Spot(540, 176, 18, 16, Crater.Fade(.7f));
        Ink.Spot(604, 226, 26, 22, Crater.Fade(.7f));
        Ink.Spot(570, 250, 11, 10, Crater.Fade(.7f));
        for (int layer = 0; layer < 3; layer++)
        {
            Ground(Roofs(layer), Air.At(.4f + layer * .3f).Fade(.85f));
            for (int i = 0; i < 9; i++)
            {
                // Windows have fixed places, not tied to a tower. They stay inside the row because
                // they begin below its lowest roof edge: 870 against 800, 910 against 862, 950
                // against 924.
                Ink.At(
                    30 + i * 88 + layer * 31, 870 + layer * 40,
                    () => Ink.Flat("0,10! 8,0 16,10! 16,26! 0,26!", Window.Fade(.7f)));
            }
        }
        Scatter(26, 700, 4, 12, (_, at, size) => Ink.Print(Motif.Spark, at.X, at.Y, size, White.Fade(.85f)));
    }

    private IEnumerable<Knot> Roofs(int layer)
    {
        float x = -30;
        for (int i = 0; x < Width + 50; i++)
        {
            // Towers rise at most 150, 110 and 70 above their base line from the back row to the
            // front.
            float width = Dice.Between($"tower{layer}{i}", 34, 90),
            y = 800 + layer * 62 - Dice.Between($"roof{layer}{i}", 0, 150 - layer * 40);
            yield return new(x, y, true);
            if (i % 2 == 0)
            {
                // Every other tower gets a gable; one 60 wide peaks 46 + 24 = 70 above its wall.
                yield return new(x + width / 2, y - 46 - width * .4f, true);
            }
            yield return new(x + width, y, true);
            x += width;
        }
    }
}
