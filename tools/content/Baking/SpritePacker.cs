using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Lays sprites into one picture, in rows, the tallest first.</summary>
internal static class SpritePacker
{
    /// <summary>Keeps a neighbour's colour from showing at a sprite's edge when it is drawn smaller.</summary>
    private const int Gap = 2;

    public static (SKImage Picture, SpriteSheet Sheet) Pack(IEnumerable<Sprite> sprites, float scale)
    {
        List<Sprite> order = [.. sprites.OrderByDescending(s => s.Picture.Height).ThenBy(s => s.Name, StringComparer.Ordinal)];
        long area = order.Sum(s => (long)(s.Picture.Width + Gap) * (s.Picture.Height + Gap));
        int widest = order.Count == 0 ? 1 : order.Max(s => s.Picture.Width) + Gap;
        int width = Math.Max(widest, (int)Math.Sqrt(area * 1.1));

        var cuts = new SortedDictionary<string, SpriteCut>(StringComparer.Ordinal);
        int x = 0, y = 0, row = 0;
        foreach (Sprite sprite in order)
        {
            if (x + sprite.Picture.Width + Gap > width)
            {
                (x, y, row) = (0, y + row, 0);
            }
            cuts.Add(sprite.Name, new(x, y, sprite.Picture.Width, sprite.Picture.Height, sprite.Border, sprite.Margin));
            x += sprite.Picture.Width + Gap;
            row = Math.Max(row, sprite.Picture.Height + Gap);
        }

        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, Math.Max(1, y + row)));
        surface.Canvas.Clear(SKColors.Transparent);
        foreach (Sprite sprite in order)
        {
            SpriteCut cut = cuts[sprite.Name];
            surface.Canvas.DrawImage(sprite.Picture, cut.X, cut.Y, SKSamplingOptions.Default);
        }
        return (surface.Snapshot(), new(scale, cuts));
    }
}
