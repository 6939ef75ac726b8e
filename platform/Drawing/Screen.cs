namespace Lanterns.Platform;

/// <summary>
/// The window. The interface is 1080 units wide and from 1440 to 2400 high; a window wider than that shows the sky at its
/// sides, a narrower one has room above and below.
/// </summary>
public sealed class Screen(int width, int height)
{
    /// <summary>
    /// Layouts are written for the usual height. Higher windows have more room between the things at their edges.
    /// </summary>
    public const float UnitsWide = 1080, LowestHeight = 1440, UsualHeight = 1920, HighestHeight = 2400;

    public int Width { get; private set; } = width;

    public int Height { get; private set; } = height;

    /// <summary>
    /// How high the interface becomes at most. A scene that can use all of a narrow window asks for more.
    /// </summary>
    public HeldValue<float> Highest { get; } = new(HighestHeight);

    /// <summary>How many units the interface is high.</summary>
    public float UnitsHigh => Math.Clamp(UnitsWide * Height / Width, LowestHeight, Highest.Value);

    /// <summary>Pixels a unit.</summary>
    public float Scale => Math.Min(Width / UnitsWide, Height / UnitsHigh);

    public void Resize(int width, int height) => (Width, Height) = (Math.Max(1, width), Math.Max(1, height));

    /// <summary>From units around the middle, y upwards, to pixels from the upper left corner.</summary>
    public Vector2 ToPixels(Vector2 units) => new(Width / 2f + units.X * Scale, Height / 2f - units.Y * Scale);

    public Vector2 ToUnits(Vector2 pixels) => new((pixels.X - Width / 2f) / Scale, (Height / 2f - pixels.Y) / Scale);
}
