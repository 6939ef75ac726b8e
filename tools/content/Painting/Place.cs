namespace Lanterns.Content.Painting;

/// <summary>A background in layers, from the back to the front.</summary>
internal sealed record Place(float Height, params Layer[] Layers)
{
    /// <summary>Marked points: the stops of a map, in order.</summary>
    public IReadOnlyList<SKPoint> Points { get; init; } = [];

    /// <summary>
    /// The pieces into which it is cut: its screen, the screens beside it, and what is above and below. A phone shows only the
    /// first.
    /// </summary>
    public IEnumerable<Box> Pieces =>
        from row in new (float Top, float High)[] { (0, Height), (-Layer.Beyond, Layer.Beyond), (Height, Layer.Beyond) }
        from screen in new[] { 0, 1, 2 }
        select new Box(screen * Layer.ScreenWidth, row.Top, Layer.ScreenWidth, row.High);

    /// <summary>Draws the place as a screen shows it.</summary>
    public void Draw(Painter p) => Draw(p, Layer.ScreenWidth, Height);

    /// <summary>Draws the place as a window of this size shows it.</summary>
    /// <param name="scale">pixels per unit: less for a small picture of the place</param>
    public void Draw(Painter p, float width, float high, float scale = 1)
    {
        foreach (Layer layer in Layers.OrderBy(layer => layer.InFront))
        {
            using SKPicture whole = layer.Record(Height, p.Language);
            float top = high < Height ? (Height - high) * (1 - layer.Stay) : (Height - high) / 2;
            using SKImage picture = Layer.Cut(whole, new((Layer.ScreenWidth - width) / 2, top, width, high), scale);
            p.Canvas.DrawImage(picture, new SKRect(0, 0, width, high), new SKSamplingOptions(SKFilterMode.Linear));
        }
    }
}
