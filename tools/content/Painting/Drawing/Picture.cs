namespace Lanterns.Content.Painting;

/// <summary>Turns drawings into pixels.</summary>
internal static class Picture
{
    /// <param name="scale">pixels per unit</param>
    public static SKImage Draw(float width, float height, Action<Painter> draw, float scale = 1,
        Language language = Language.English)
    {
        using SKSurface surface = SKSurface.Create(Pixels(width * scale, height * scale));
        surface.Canvas.Scale(scale);
        draw(new Painter(surface.Canvas, language));
        return surface.Snapshot();
    }

    /// <summary>The smallest rectangle around everything visible.</summary>
    public static SKRectI Used(SKImage picture)
    {
        using SKPixmap pixels = picture.PeekPixels();
        return PixelBox.Of(pixels, 3);
    }

    private static SKImageInfo Pixels(float width, float height) =>
        new((int)MathF.Round(width), (int)MathF.Round(height), SKColorType.Rgba8888, SKAlphaType.Premul);
}
