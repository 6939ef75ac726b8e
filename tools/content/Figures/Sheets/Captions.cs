using Lanterns.Content.Painting;

namespace Lanterns.Content.Figures;

/// <summary>Background panels and captions of the sheets.</summary>
public static class Captions
{
    public static readonly SKColor Paper = SKColor.Parse("#F4E9D2"), Words = SKColor.Parse("#72554D");
    private static readonly SKColor Cream = SKColor.Parse("#FBF4E4"), Edge = SKColor.Parse("#D9C39A");

    public static void Panel(this Ink ink, float x, float y, float width, float height)
    {
        SKPath panel = Shape.Box(x, y, x + width, y + height, 18);
        ink.Flat(panel, Cream);
        ink.Stroke(panel, 3, Edge);
    }

    /// <param name="edge">an outline, for words on pictures</param>
    public static void Write(this Ink ink, string text, float x, float y, float size, SKColor colour, SKColor? edge = null)
    {
        using var font = new SKFont(Fonts.Find(Language.English, bold: true, serif: false), size);
        if (edge is { } dark)
        {
            using SKPaint outline = Ink.Paint(dark);
            outline.Style = SKPaintStyle.Stroke;
            outline.StrokeWidth = size * .22f;
            outline.StrokeJoin = SKStrokeJoin.Round;
            ink.Canvas.DrawText(text, x, y, SKTextAlign.Center, font, outline);
        }
        using SKPaint fill = Ink.Paint(colour);
        ink.Canvas.DrawText(text, x, y, SKTextAlign.Center, font, fill);
    }
}
