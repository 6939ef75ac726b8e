namespace Lanterns.Content.Painting;

/// <summary>One layer of a place. It wraps around: what leaves on the right comes back on the left.</summary>
/// <param name="Drift">How fast it moves by itself, in units per second.</param>
/// <param name="Depth">How much it follows the camera when the party walks on: 0 for the sky, 1 for the ground.</param>
/// <param name="Bob">Rises and falls by this many units.</param>
/// <param name="InFront">Whether it is in front of the figures.</param>
/// <param name="Stay">
/// How much of its distance from the upper edge it keeps on a lower screen: 1 for the moon, 0 for things on the ground.
/// </param>
internal sealed record Layer(string Name, float Drift, float Depth, Action<Painter> Draw, float Bob = 0, bool InFront = false,
    float Stay = 0)
{
    public const float ScreenWidth = 1080;

    /// <summary>
    /// Three screens: the first, starting at 0, is what a phone shows; the others are at its sides in wide windows. What lies
    /// between -1080 and 0 may also be drawn between 2160 and 3240.
    /// </summary>
    public const float FullWidth = 3240;

    /// <summary>How far a place extends above and below its screen, for very tall windows.</summary>
    public const float Beyond = 480;

    /// <summary>Records the whole layer, for cutting pieces out of it.</summary>
    public SKPicture Record(float height, Language language = Language.English)
    {
        using var recorder = new SKPictureRecorder();
        Draw(new Painter(recorder.BeginRecording(new SKRect(-FullWidth, -height, FullWidth * 2, height * 2)), language));
        return recorder.EndRecording();
    }

    /// <summary>
    /// A part of the layer as a picture. The layer is drawn three times side by side, stroke by stroke: so whatever crosses an
    /// edge is whole, and haze also covers the neighbours.
    /// </summary>
    /// <param name="scale">pixels per unit</param>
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
