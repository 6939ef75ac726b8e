/*
 * Builds Skia gradient shaders whose end colours carry on past both ends, because the tiling is
 * clamped.
 */
namespace Lanterns.Content.Figures;

public static class Gradient
{
    public static SKShader Vertical(float fromY, SKColor from, float toY, SKColor to) =>
        Linear(new(0, fromY), from, new(0, toY), to);

    /// <summary>
    /// Makes a new shader at each call; the caller disposes it, as Drape.Paint does.
    /// </summary>
    public static SKShader Linear(Vector2 start, SKColor from, Vector2 end, SKColor to) =>
        SKShader.CreateLinearGradient(start, end, [from, to], SKShaderTileMode.Clamp);

    /// <summary>Colours at even steps from the middle outwards.</summary>
    public static SKShader Radial(Vector2 middle, float radius, params SKColor[] colours) =>
        SKShader.CreateRadialGradient(middle, radius, colours, SKShaderTileMode.Clamp);
}
