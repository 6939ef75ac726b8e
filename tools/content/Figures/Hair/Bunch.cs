namespace Lanterns.Content.Figures;

/// <summary>A hanging mass with a ragged end: long hair, tails of hair and fur, beards.</summary>
/// <param name="Spine">from the root to the longest tip</param>
/// <param name="Widths">half widths along it</param>
/// <param name="Tips">how many ends it splits into</param>
/// <param name="Ragged">the share of its length that is split</param>
public sealed record Bunch(string Spine, float[] Widths, int Tips, float Ragged = .16f)
{
    private Curve Line => Curve.Through(Spine);

    /// <param name="end">the colour towards the ends</param>
    public void Paint(Ink ink, Dice dice, Tones tones, SKColor end)
    {
        SKPath shape = Outline(dice);
        SKRect area = shape.Bounds;
        area.Inflate(8, 8);
        ink.Layer(area, 1, () =>
        {
            ink.Solid(shape, tones);
            using (SKShader colour = Gradient.Linear(Line.At(.45f), end.Fade(0), Line.End, end.Fade(.7f)))
            {
                ink.Atop(colour);
            }
            for (int gap = 0; gap < Tips - 1; gap++)
            {
                Strand(ink, dice, tones, gap);
            }
        });
    }

    private float Split => 1 - Ragged;

    /// <summary>Where a gap between two tips lies across the mass, from -1 to 1.</summary>
    private float Gap(int gap) => Across(gap) - 1.02f / (Tips - 1);

    private float Across(int tip) => Tips == 1 ? 0 : 1.02f - 2.04f * tip / (Tips - 1);

    private Vector2 Inside(float along, float across)
    {
        float place = Math.Min(along, 1);
        Vector2 beyond = Line.Along(place) * (Math.Max(0, along - 1) * Line.Length);
        return Line.At(place) + beyond + Line.Across(place) * (across * Figures.Widths.At(Widths, place));
    }

    private SKPath Outline(Dice dice)
    {
        const int steps = 7;
        var knots = new List<Knot>();
        for (int i = 0; i <= steps; i++)
        {
            knots.Add(new(Inside(Split * i / steps, 1), i == 0));
        }
        for (int tip = 0; tip < Tips; tip++)
        {
            float across = Across(tip), off = MathF.Abs(across);
            float uneven = dice.Between($"{Spine} {tip}", -.35f, .5f) * (1 - off * .4f) - off * .5f;
            knots.Add(new(Inside(1 + Ragged * uneven, across * .8f), true, .05f));
            if (tip < Tips - 1)
            {
                knots.Add(new(Inside(Split, Gap(tip) * .86f), true, -.05f));
            }
        }
        for (int i = steps; i >= 0; i--)
        {
            knots.Add(new(Inside(Split * i / steps, -1), i == 0));
        }
        return Shape.Closed(knots);
    }

    /// <summary>From each gap a dark line goes up, with soft shade on one side and sometimes a highlight on the other.</summary>
    private void Strand(Ink ink, Dice dice, Tones tones, int gap)
    {
        float across = Gap(gap), top = dice.Between($"{Spine} line {gap}", .12f, .42f);
        Curve From(float side, float height) => new(
            Inside(Split, across * .86f + side),
            Inside(float.Lerp(Split, top, height / 2), across * .8f + side),
            Inside(float.Lerp(Split, top, height), across * .62f + side));
        ink.Flat(From(.09f, .8f).Band([.3f, 5.4f, .2f]), tones.Shade.Fade(.5f));
        ink.Flat(From(0, 1).Band([2, 1.9f, .2f]), tones.Deep.Fade(.75f));
        if (gap % 2 == 0)
        {
            ink.Flat(From(-.14f, .9f).Band([.2f, 2.6f, .2f]), tones.Light.Fade(.6f));
        }
    }
}
