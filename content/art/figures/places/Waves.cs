/*
 * Paints four rows of waves from far to near, each deeper in tone and with a fainter crest line,
 * then bubbles. Crests supplies the knots; Bubble is static so that Reef can draw with it too.
 */
namespace Lanterns.Content.Figures;

public sealed class Waves(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    public override void Paint()
    {
        for (int layer = 0; layer < 4; layer++)
        {
            // The crests are kept in an array because both the fill and the line need them.
            Knot[] crests = [.. Crests(layer)];
            Ground(crests, Air.At(.15f + layer * .24f).Fade(.8f));
            // Two corners at 1200 close the outline far below the crests.
            Ink.Stroke(Shape.Closed([.. crests, new(900, 1200, true), new(-90, 1200, true)]), 4, White.Fade(.5f - layer * .09f));
        }
        Scatter(18, 880, 6, 22, (_, at, size) => Bubble(Ink, at, size));
    }

    public static void Bubble(Ink ink, Vector2 at, float size)
    {
        ink.Stroke(Shape.Oval(at.X, at.Y, size, size), 3, White.Fade(.65f));
        ink.Spot(at.X - size * .35f, at.Y - size * .4f, size * .24f, size * .18f, White.Fade(.8f));
    }

    private static IEnumerable<Knot> Crests(int layer)
    {
        float y = 740 + layer * 72;
        int last = 4 + layer % 2;
        for (int i = 0; i <= last; i++)
        {
            // Waves are 240 or 192 apart by turns and each row shifts 30, so crests do not line
            // up. A wave spans 122, so its knots end before the next begins.
            float x = 960f * i / last - 80 + layer * 30;
            yield return new(x, y + 26);
            yield return new(x + 80, y - 30);
            yield return new(x + 122, y - 8, true, .2f);
        }
    }
}
