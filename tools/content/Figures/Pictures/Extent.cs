namespace Lanterns.Content.Figures;

/// <summary>Measures how much room something takes, by painting it small and looking at the pixels.</summary>
public static class Extent
{
    private const int Pixels = 260, GroundRow = 230;
    private const float Scale = .15f;

    /// <summary>Limits for transparency: glows and soft shadows are seen, but not solid.</summary>
    public const byte Solid = 150, Seen = 8;

    /// <param name="paint">paints with the given ink, standing on 0,0</param>
    public static SKRect Of(Action<Ink> paint, byte limit = Solid)
    {
        using var bitmap = new SKBitmap(Pixels, Pixels, SKColorType.Bgra8888, SKAlphaType.Premul);
        using (var canvas = new SKCanvas(bitmap))
        {
            canvas.Clear(SKColors.Transparent);
            canvas.Translate(Pixels / 2f, GroundRow);
            canvas.Scale(Scale);
            paint(new Ink(canvas));
        }
        using SKPixmap pixels = bitmap.PeekPixels();
        SKRectI box = PixelBox.Of(pixels, limit);
        const float middle = Pixels / 2f;
        return new(
            (box.Left - middle) / Scale, (box.Top - GroundRow) / Scale, (box.Right - middle) / Scale,
            (box.Bottom - GroundRow) / Scale);
    }
}
