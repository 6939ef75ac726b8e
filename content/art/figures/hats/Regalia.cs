/*
 * Draws two ornaments for high rarities: a wheel of rays and signs in the head frame, and a ribbon
 * with creased borders in the chest frame. Worn tells whether they are due; Wheel and Streamer do
 * not test it themselves, so the caller has to ask first.
 */
namespace Lanterns.Content.Figures;

/// <summary>From rarity 5 on: a gold wheel behind the head and a floating ribbon. Only in pictures.</summary>
public sealed class Regalia(Subject subject) : Painter(subject)
{
    private static readonly SKColor Cream = SKColor.Parse("#FFFAF0");

    public bool Worn => Rarity >= 5;

    /// <summary>Head frame.</summary>
    public void Wheel()
    {
        const float radius = 158;
        // Both counts are even, so rays and signs still alternate where the circle closes.
        int spokes = Rarity == 6 ? 12 : 8;
        Ink.At(6, -30, () =>
        {
            for (int i = 0; i < spokes; i++)
            {
                // Eight spokes stand 45 degrees apart, twelve stand 30. Adding 90 again below
                // gives the first spoke no turn, and the rest turn along with the circle.
                float angle = i * 360f / spokes - 90;
                Vector2 at = Angle.Towards(angle) * radius;
                Ink.At(at.X, at.Y, angle + 90, i % 2 == 0 ? Ray : () => Sign(0, -8, 15, Metal));
            }
            Ink.Solid(Shape.Ring(0, 0, radius, 9), Metal);
            if (Rarity == 6)
            {
                Ink.Solid(Shape.Ring(0, 0, radius - 20, 5), Metal);
            }
        });
    }

    /// <summary>Chest frame.</summary>
    public void Streamer()
    {
        Curve line = Curve.Through("-176,122 -118,40 -150,-70 -140,-190 0,-250 138,-190 176,-70 134,40 206,132");
        float[] widths = [.4f, 15, 11, 14, 10, 14, 12, 16, .4f];
        Tones silk = Element.Mix(Cream, .74f);
        Ink.Band(line, silk, widths);
        foreach (int side in new[] { -1, 1 })
        {
            // Places run from 2/30 to 28/30, so the creases stop before the thin ends. Max keeps a
            // width under 4.6 from pushing a crease across the middle line.
            Vector2[] border = [.. Enumerable.Range(2, 27).Select(i => i / 30f)
                .Select(place => line.At(place) + line.Across(place) * (side * MathF.Max(0, Widths.At(widths, place) - 4.6f)))];
            Ink.Crease(new Curve(border), 2.6f, Metal.Base);
        }
    }

    private void Ray()
    {
        Ink.Solid("-9,6! 0,-46! 9,6!", Metal);
        Gem(0, 2, 8);
    }
}
