/*
 * Paints the icon from back to front: a background in the colour of the element, the figure, and a
 * darkening towards the bottom that also covers the figure. The background depends on the rarity:
 * one large faint sign below 3, rays from 3 upwards.
 */
namespace Lanterns.Content.Figures;

/// <summary>
/// The face shown in lists, 192 x 192. The game draws frames over its edges, and stars and level over its lower third.
/// </summary>
public static class FaceIcon
{
    public const int Size = 192;
    private static readonly SKColor Warm = SKColor.Parse("#FFF7DA");

    public static void Paint(SKCanvas canvas, Figure figure)
    {
        var ink = new Ink(canvas);
        Tones element = figure.Element.Tones();
        Behind(ink, figure);
        figure.PaintIcon(canvas);
        using SKShader dusk = Gradient.Vertical(146, element.Line.Fade(0), 184, element.Line.Fade(.6f));
        using SKPaint paint = Ink.Paint(element.Line);
        paint.Shader = dusk;
        canvas.DrawRect(0, 140, Size, Size - 140, paint);
    }

    private static void Behind(Ink ink, Figure figure)
    {
        SKColor colour = figure.Element.Tones().Base;
        using SKShader light = Gradient.Linear(new(40, 10), colour.Mix(Warm, .8f), new(130, 184), colour.Mix(Warm, .34f));
        using SKPaint paint = Ink.Paint(colour);
        paint.Shader = light;
        // Fills whatever the canvas allows, so the caller must provide one of the icon's size or
        // clip it.
        ink.Canvas.DrawPaint(paint);
        if (figure.Rarity < 3)
        {
            ink.Print(figure.Motif, 128, 70, 70, SKColors.White.Fade(.25f));
            return;
        }
        var middle = new Vector2(92, 84);
        for (int ray = 0; ray < 12; ray++)
        {
            // Twelve rays, each 13 degrees wide with a gap of 17. The farthest corner is about 147
            // from their middle, so a length of 200 carries them beyond all edges.
            Vector2 from = Angle.Towards(ray * 30) * 200, to = Angle.Towards(ray * 30 + 13) * 200;
            ink.Flat(Shape.Polygon([middle, middle + from, middle + to]), SKColors.White.Fade(.3f));
        }
    }
}
