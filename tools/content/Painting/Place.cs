using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

/// <summary>One sheet of a place. It wraps: what leaves on the right comes in on the left.</summary>
/// <param name="Drift">Units a second that it moves by itself.</param>
/// <param name="Depth">Its share of the camera's way when the party walks on: 0 the sky, 1 the ground.</param>
/// <param name="Bob">Rises and falls by this many units.</param>
/// <param name="InFront">Lies before the figures, not behind them.</param>
/// <param name="Still">Rooms and decks are one screen wide and never move; all others wrap.</param>
/// <param name="Stay">
/// How much of its distance from the upper edge it keeps on a lower screen: 1 for the moon, 0 for what stands on the ground.
/// </param>
internal sealed record Layer(string Name, float Drift, float Depth, Action<Painter> Draw, float Bob = 0, bool InFront = false,
    bool Still = false, float Stay = 0)
{
    /// <summary>Two screens: nobody sees the same cloud twice at once.</summary>
    public const float FullWidth = 2160;
    public const float ScreenWidth = 1080;

    public float Width => Still ? ScreenWidth : FullWidth;

    /// <summary>What wraps is drawn again on both sides, so that what crosses an edge is whole.</summary>
    public void DrawWrapped(Painter p, float height)
    {
        using var recorder = new SKPictureRecorder();
        Draw(new Painter(recorder.BeginRecording(new SKRect(-FullWidth, -height, FullWidth * 2, height * 2)), p.Language));
        using var picture = recorder.EndRecording();
        using var inside = p.Inside(Block(0, 0, Width, height));
        foreach (float shift in Still ? [0] : new[] { -Width, 0, Width })
        {
            using (p.At(shift, 0))
            {
                p.Canvas.DrawPicture(picture);
            }
        }
    }
}

/// <summary>A background in layers, from the back to the front.</summary>
internal sealed record Place(float Height, params Layer[] Layers)
{
    /// <summary>What is marked on it: the stops of a map, in their order.</summary>
    public IReadOnlyList<SKPoint> Points { get; init; } = [];

    public void DrawBehind(Painter p) => Draw(p, inFront: false);

    public void DrawInFront(Painter p) => Draw(p, inFront: true);

    public void Draw(Painter p)
    {
        DrawBehind(p);
        DrawInFront(p);
    }

    private void Draw(Painter p, bool inFront)
    {
        foreach (var layer in Layers.Where(layer => layer.InFront == inFront))
        {
            layer.DrawWrapped(p, Height);
        }
    }
}
