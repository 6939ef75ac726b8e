using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Packs sprites into one picture, the tallest first. A picture with two names is stored once.</summary>
internal static class SpritePacker
{
    /// <summary>Keeps a neighbour's colours from showing at a sprite's edge when it is drawn smaller.</summary>
    private const int Gap = 8;

    /// <summary>
    /// A sprite's outermost pixels are repeated this far around it. Otherwise a stretched sprite would fade at its edges.
    /// </summary>
    private const int Edge = 2;

    /// <summary>This many widths are tried, each a sixteenth wider than the last. The smallest picture wins.</summary>
    private const int Widths = 6;

    public static (SKImage Picture, SpriteSheet Sheet) Pack(IEnumerable<Sprite> sprites, float scale)
    {
        List<Sprite> all = [.. sprites.OrderByDescending(s => s.Picture.Height).ThenBy(s => s.Name, StringComparer.Ordinal)];
        List<Sprite> order = [.. all.DistinctBy(s => s.Picture)];
        long area = order.Sum(s => (long)(s.Picture.Width + Gap) * (s.Picture.Height + Gap));
        int widest = order.Count == 0 ? 1 : order.Max(s => s.Picture.Width) + Gap;
        int width = Math.Max(widest, (int)Math.Sqrt(area * 1.1));

        (Skyline ground, (int X, int Y)[] corners) = Enumerable.Range(16, Widths)
            .Select(sixteenths => Lay(order, width * sixteenths / 16))
            .MinBy(static laid => (long)laid.Ground.Width * laid.Ground.Height);
        Dictionary<SKImage, (int X, int Y)> places = order.Zip(corners).ToDictionary(pair => pair.First.Picture, pair => pair.Second);
        var cuts = new SortedDictionary<string, SpriteCut>(StringComparer.Ordinal);
        foreach (Sprite sprite in all)
        {
            (int x, int y) = places[sprite.Picture];
            cuts.Add(sprite.Name, new(x, y, sprite.Picture.Width, sprite.Picture.Height, sprite.Border, sprite.Margin));
        }

        using SKSurface surface = SKSurface.Create(new SKImageInfo(ground.Width, Math.Max(1, ground.Height)));
        surface.Canvas.Clear(SKColors.Transparent);
        foreach ((SKImage picture, (int x, int y)) in places)
        {
            DrawWithEdge(surface.Canvas, picture, x, y);
        }
        return (surface.Snapshot(), new(scale, cuts));
    }

    private static (Skyline Ground, (int X, int Y)[] Corners) Lay(List<Sprite> sprites, int width)
    {
        var ground = new Skyline(width);
        return (ground, [.. sprites.Select(sprite => ground.Place(sprite.Picture.Width + Gap, sprite.Picture.Height + Gap))]);
    }

    private static void DrawWithEdge(SKCanvas canvas, SKImage picture, int x, int y)
    {
        using var paint = new SKPaint { BlendMode = SKBlendMode.Src };
        for (int far = Edge; far > 0; far--)
        {
            foreach ((int dx, int dy) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1), (0, -1), (0, 1), (-1, 0), (1, 0) })
            {
                canvas.DrawImage(picture, x + dx * far, y + dy * far, SKSamplingOptions.Default, paint);
            }
        }
        canvas.DrawImage(picture, x, y, SKSamplingOptions.Default, paint);
    }
}
