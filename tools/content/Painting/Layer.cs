namespace Lanterns.Content.Painting;

/// <summary>One sheet of a place. It wraps: what leaves on the right comes in on the left.</summary>
/// <param name="Drift">Units a second that it moves by itself.</param>
/// <param name="Depth">Its share of the camera's way when the party walks on: 0 the sky, 1 the ground.</param>
/// <param name="Bob">Rises and falls by this many units.</param>
/// <param name="InFront">Lies before the figures, not behind them.</param>
/// <param name="Stay">
/// How much of its distance from the upper edge it keeps on a lower screen: 1 for the moon, 0 for what stands on the ground.
/// </param>
internal sealed record Layer(string Name, float Drift, float Depth, Action<Painter> Draw, float Bob = 0, bool InFront = false,
    float Stay = 0)
{
    public const float ScreenWidth = 1080;

    /// <summary>
    /// Three screens: the one from 0 that a phone shows, and one at each side for wide windows. What lies between -1080 and 0 may
    /// also be drawn between 2160 and 3240.
    /// </summary>
    public const float FullWidth = 3240;

    /// <summary>So far a place goes on above and below its screen, for windows that are higher than any.</summary>
    public const float Beyond = 480;

    /// <summary>The whole layer, to be shown piece by piece.</summary>
    public SKPicture Record(float height, Language language = Language.English)
    {
        using var recorder = new SKPictureRecorder();
        Draw(new Painter(recorder.BeginRecording(new SKRect(-FullWidth, -height, FullWidth * 2, height * 2)), language));
        return recorder.EndRecording();
    }

    /// <summary>
    /// A part of it as a picture. The layer lies there three times, side by side, and grows stroke by stroke: what crosses an edge
    /// is whole, and haze that is laid over all lies over the others, too.
    /// </summary>
    /// <param name="scale">pixels a unit</param>
    public static SKImage Cut(SKPicture layer, Box part, float scale = 1)
    {
        using var bitmap = new SKBitmap(
            (int)MathF.Ceiling(part.Width * scale), (int)MathF.Ceiling(part.Height * scale), SKColorType.Rgba8888, SKAlphaType.Premul);
        bitmap.Erase(SKColors.Transparent);
        using var all = new SKNWayCanvas(bitmap.Width, bitmap.Height);
        SKCanvas[] copies = [.. new[] { -FullWidth, 0, FullWidth }.Select(turn =>
        {
            var canvas = new SKCanvas(bitmap);
            canvas.Scale(scale);
            canvas.Translate(turn - part.X, -part.Y);
            all.AddCanvas(canvas);
            return canvas;
        })];
        layer.Playback(all);
        all.RemoveAll();
        Array.ForEach(copies, static canvas => canvas.Dispose());
        return SKImage.FromBitmap(bitmap);
    }
}
