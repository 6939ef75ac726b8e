using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

internal partial class Painter
{
    private static readonly SKColor InnerLight = Rgb(0xFFFAE4);

    /// <summary>
    /// Draws something solid: everything that can be touched or picked up looks like this. The outline lies outside the shape, so
    /// that it keeps its size, and the light comes from the upper left.
    /// </summary>
    /// <param name="relief">How far the inner light and shade reach in; 0 leaves the shape flat.</param>
    public void Solid(SKPath shape, SKColor colour, float outline = 4.5f, float relief = 4, float gloss = .5f,
        SKColor? line = null)
    {
        var bounds = shape.TightBounds;
        if (outline > 0)
        {
            Stroke(shape, line ?? colour.Line(), outline * 2);
        }
        Fill(shape, Gradient.Along(
            bounds.Left + bounds.Width * .2f, bounds.Top, bounds.Right - bounds.Width * .2f, bounds.Bottom,
            colour.Light(.22f), colour, colour.Shade(.16f)));
        if (relief <= 0)
        {
            return;
        }
        using (Inside(shape))
        {
            Fill(shape.Minus(shape.Moved(-relief, -relief * 1.3f)), colour.Shade(.5f).Fade(.45f));
            Fill(shape.Minus(shape.Moved(relief * .8f, relief)), InnerLight.Fade(gloss));
        }
    }

    public void Solid(string svg, SKColor colour, float outline = 4.5f, float relief = 4, float gloss = .5f) =>
        Solid(Shape(svg), colour, outline, relief, gloss);

    /// <summary>A bar, cord or pole with an outline: too thin for light and shade.</summary>
    public void Rod(SKPath line, SKColor colour, float width, float outline = 3.5f)
    {
        Stroke(line, colour.Line(), width + outline * 2);
        Stroke(line, colour, width);
    }

    public void Rod(string svg, SKColor colour, float width, float outline = 3.5f) => Rod(Shape(svg), colour, width, outline);
}
