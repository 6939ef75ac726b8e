/*
 * Paints a two-part wing with veins and eye spots, and a pair of feelers with glowing ends. The
 * wing is a returned action, and its upper part is painted before the lower one, which overlaps it
 * near the root.
 */
namespace Lanterns.Content.Figures;

/// <summary>Smaller than the others, with feelers and transparent wings.</summary>
public sealed class FairyFolk(Subject subject) : Folk(subject)
{
    /// <summary>
    /// Must enclose the whole wing, whose points reach 168 across and from -136 to 86 down; a
    /// larger wing needs a larger area.
    /// </summary>
    private static readonly SKRect WingArea = new(-20, -160, 190, 110);

    /// <summary>
    /// Opacity is given once for the layer, not for each shape, so overlapping parts fade together
    /// as one wing.
    /// </summary>
    public override Action? Wing => () => Ink.Layer(WingArea, .86f, () =>
    {
        Tones wing = Tones.Of(Element.Light.Mix(SKColors.White, .35f));
        Ink.Patterned("0,0! 30,-74 92,-132 150,-136 168,-98 132,-44 70,-8", wing, () =>
        {
            Veins("4,-4 60,-80 120,-136", "4,-4 68,-60 134,-102", "4,-4 76,-40 148,-68", "4,-4 84,-20 162,-34");
            Eye(126, -104, 1);
        });
        Ink.Patterned("0,6! 50,6 108,26 124,62 98,86 52,64 16,30", wing, () =>
        {
            Veins("4,8 50,22 120,40", "4,8 56,34 108,58", "4,8 62,46 96,76");
            Eye(92, 56, .8f);
        });
    });

    public override void OnHead() => OnBothSides(-22, 32, -112, () =>
    {
        Ink.Band("0,10 4,-44 32,-74 58,-62", Materials.Leather, 2.4f);
        Ink.Glow(60, -60, 24, Element.Light, .9f);
        Ink.Solid(Shape.Oval(60, -60, 8, 8), Element);
    });

    /// <summary>
    /// The lines of one call share their first point, so the veins spread from the wing's root.
    /// </summary>
    private void Veins(params string[] lines)
    {
        foreach (string line in lines)
        {
            Ink.Crease(line, 2.8f, Element.Base.Fade(.8f), fromEdge: true);
        }
    }

    /// <summary>
    /// Both spots scale with size: at .8 the outer one measures 12.8 by 9.6 and the white one half
    /// of that.
    /// </summary>
    private void Eye(float x, float y, float size)
    {
        Ink.Spot(x, y, 16 * size, 12 * size, Element.Base.Fade(.55f));
        Ink.Spot(x, y, 8 * size, 6 * size, SKColors.White.Fade(.9f));
    }
}
