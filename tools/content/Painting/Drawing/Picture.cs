namespace Lanterns.Content.Painting;

/// <summary>Turns a drawing into pixels.</summary>
internal static class Picture
{
    /// <param name="scale">pixels a unit</param>
    public static SKImage Draw(float width, float height, Action<Painter> draw, float scale = 1,
        Language language = Language.English)
    {
        using SKSurface surface = SKSurface.Create(Pixels(width * scale, height * scale));
        surface.Canvas.Scale(scale);
        draw(new Painter(surface.Canvas, language));
        return surface.Snapshot();
    }

    /// <summary>The smallest rectangle that holds all that can be seen.</summary>
    public static SKRectI Used(SKImage picture)
    {
        const uint faintest = 4u << 24; // alpha lies in the highest byte
        using SKPixmap pixels = picture.PeekPixels();
        ReadOnlySpan<uint> colours = pixels.GetPixelSpan<uint>();
        int left = picture.Width, top = picture.Height, right = 0, bottom = 0;
        for (int y = 0; y < picture.Height; y++)
        {
            ReadOnlySpan<uint> row = colours.Slice(y * picture.Width, picture.Width);
            int first = row.IndexOfAnyExceptInRange(0u, faintest);
            if (first >= 0)
            {
                (left, right) = (Math.Min(left, first), Math.Max(right, row.LastIndexOfAnyExceptInRange(0u, faintest) + 1));
                (top, bottom) = (Math.Min(top, y), y + 1);
            }
        }
        return right == 0 ? SKRectI.Empty : new(left, top, right, bottom);
    }

    private static SKImageInfo Pixels(float width, float height) =>
        new((int)MathF.Round(width), (int)MathF.Round(height), SKColorType.Rgba8888, SKAlphaType.Premul);
}
