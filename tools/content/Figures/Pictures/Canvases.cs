/*
 * Creates a transparent picture and lets the caller paint it in unscaled units. Width and height
 * times scale must each round to at least one pixel, and the caller has to dispose of the returned
 * image.
 */
namespace Lanterns.Content.Figures;

/// <summary>Paints into a new picture.</summary>
public static class Canvases
{
    public static SKImage Draw(float width, float height, Action<SKCanvas> paint, float scale = 1)
    {
        var size = new SKImageInfo(
            (int)MathF.Round(width * scale), (int)MathF.Round(height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        using SKSurface surface = SKSurface.Create(size);
        surface.Canvas.Clear(SKColors.Transparent);
        surface.Canvas.Scale(scale);
        paint(surface.Canvas);
        return surface.Snapshot();
    }
}
