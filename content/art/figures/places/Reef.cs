/*
 * Paints a sea floor from back to front: beams of light, fish, the far ground, corals and weed,
 * the near ground, then bubbles borrowed from Waves. The near ground comes after the plants
 * because it hides their feet.
 */
namespace Lanterns.Content.Figures;

/// <summary>Under water: beams of light, corals, a school of fish.</summary>
public sealed class Reef(Ink ink, Air air, Dice dice) : Scene(ink, air, dice)
{
    private static readonly SKColor[] Corals = [SKColor.Parse("#F59DB4"), SKColor.Parse("#F6A45E"), SKColor.Parse("#8FE0E6")];

    /// <summary>
    /// Each string is the line of one branch, from the foot up; Coral turns all four into bands.
    /// </summary>
    private static readonly string[] Branches =
        ["0,90 -4,0 -40,-70 -34,-120", "0,60 20,-20 50,-60 46,-110", "-16,-20 0,-70 -6,-130", "30,-36 70,-50 84,-90"];

    public override void Paint()
    {
        // The shader replaces the paint's flat white and fades to nothing at 760, so the beams'
        // lower edge at 800 stays unseen. Shader and paint are released once the three beams are
        // drawn.
        using (SKShader beam = Gradient.Vertical(0, White.Fade(.42f), 760, White.Fade(0)))
        using (SKPaint light = Ink.Paint(White))
        {
            light.Shader = beam;
            Ink.Canvas.DrawPath(Shape.Closed("60,-20! 150,-20! 20,800! -160,800!"), light);
            Ink.Canvas.DrawPath(Shape.Closed("300,-20! 420,-20! 420,800! 210,800!"), light);
            Ink.Canvas.DrawPath(Shape.Closed("600,-20! 660,-20! 860,800! 700,800!"), light);
        }
        for (int i = 0; i < 9; i++)
        {
            // The school swims from x 96 to 464, its height swinging 60 around 150: fish 0 is at
            // 150, fish 1 near 205.
            Fish(new(96 + i * 46, 150 + 60 * Angle.Sin(i * 67)), i % 2 == 0 ? 1 : .74f);
        }
        Ground([new(-60, 800), new(90, 770), new(240, 850), new(420, 880), new(600, 810), new(820, 760)], Air.At(.5f).Fade(.8f));
        Coral(70, 830, 1.1f, Corals[0]);
        Coral(690, 800, 1.25f, Corals[2]);
        Coral(600, 860, .8f, Corals[1]);
        Weed(150, 900);
        Weed(560, 920);
        Weed(740, 900);
        Ground([new(-60, 930), new(160, 900), new(400, 950), new(640, 905), new(830, 930)], Air.At(.85f).Fade(.9f));
        Scatter(14, 760, 5, 16, (_, at, size) => Waves.Bubble(Ink, at, size));
    }

    private void Fish(Vector2 at, float size) => Ink.At(at.X, at.Y, 0, size, size, () =>
        Ink.Flat("-16,0 0,-8 14,-2! 24,-9! 22,0 24,9! 14,2! 0,8", Air.At(.55f).Fade(.6f)));

    private void Coral(float x, float y, float size, SKColor colour) => Ink.At(x, y, 0, size, size, () =>
    {
        SKColor tone = colour.Mix(Air.Middle, .45f).Fade(.9f);
        foreach (string branch in Branches)
        {
            Ink.Flat(Curve.Through(branch).Band([13, 12, 10, 9]), tone);
        }
    });

    private void Weed(float x, float y)
    {
        for (int i = -1; i <= 1; i++)
        {
            // Three blades fan out from one root. The outer two end 40 lower than the middle one,
            // since i * i is 1 for both.
            var blade = new Curve(
                new(x + i * 16, y + 60), new(x + i * 22 + 16, y - 20), new(x + i * 20 - 12, y - 90),
                new(x + i * 34 + 10, y - 160 + i * i * 40));
            Ink.Flat(blade.Band([8, 9, 6, .4f]), Air.At(.68f).Fade(.85f));
        }
    }
}
