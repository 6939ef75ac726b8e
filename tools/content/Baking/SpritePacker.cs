using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Lays sprites into one picture, the tallest first. A picture with two names is laid once.</summary>
internal static class SpritePacker
{
    /// <summary>Keeps a neighbour's colour from showing at a sprite's edge when it is drawn smaller.</summary>
    private const int Gap = 4;

    public static (SKImage Picture, SpriteSheet Sheet) Pack(IEnumerable<Sprite> sprites, float scale)
    {
        List<Sprite> all = [.. sprites.OrderByDescending(s => s.Picture.Height).ThenBy(s => s.Name, StringComparer.Ordinal)];
        List<Sprite> order = [.. all.DistinctBy(s => s.Picture)];
        long area = order.Sum(s => (long)(s.Picture.Width + Gap) * (s.Picture.Height + Gap));
        int widest = order.Count == 0 ? 1 : order.Max(s => s.Picture.Width) + Gap;
        int width = Math.Max(widest, (int)Math.Sqrt(area * 1.1));

        var ground = new Skyline(width);
        Dictionary<SKImage, (int X, int Y)> places = order.ToDictionary(sprite => sprite.Picture,
            sprite => ground.Place(sprite.Picture.Width + Gap, sprite.Picture.Height + Gap));
        var cuts = new SortedDictionary<string, SpriteCut>(StringComparer.Ordinal);
        foreach (Sprite sprite in all)
        {
            (int x, int y) = places[sprite.Picture];
            cuts.Add(sprite.Name, new(x, y, sprite.Picture.Width, sprite.Picture.Height, sprite.Border, sprite.Margin));
        }

        using SKSurface surface = SKSurface.Create(new SKImageInfo(width, Math.Max(1, ground.Height)));
        surface.Canvas.Clear(SKColors.Transparent);
        foreach ((SKImage picture, (int x, int y)) in places)
        {
            surface.Canvas.DrawImage(picture, x, y, SKSamplingOptions.Default);
        }
        return (surface.Snapshot(), new(scale, cuts));
    }
}
