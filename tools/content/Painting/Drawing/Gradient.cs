namespace Lanterns.Content.Painting;

/// <summary>Gradients. <see cref="Painter.Fill(SKPath, SKShader, SKBlendMode)"/> disposes the one it is given.</summary>
internal static class Gradient
{
    public static SKShader Down(float top, float bottom, params SKColor[] colours) => Along(0, top, 0, bottom, colours);

    public static SKShader Down(float top, float bottom, params (float At, SKColor Colour)[] stops) =>
        Along(0, top, 0, bottom, stops);

    public static SKShader Along(float x0, float y0, float x1, float y1, params SKColor[] colours) =>
        SKShader.CreateLinearGradient(new(x0, y0), new(x1, y1), colours, SKShaderTileMode.Clamp);

    public static SKShader Along(float x0, float y0, float x1, float y1, params (float At, SKColor Colour)[] stops) =>
        SKShader.CreateLinearGradient(new(x0, y0), new(x1, y1), Colours(stops), Places(stops), SKShaderTileMode.Clamp);

    public static SKShader Round(float x, float y, float radius, params SKColor[] colours) =>
        SKShader.CreateRadialGradient(new(x, y), radius, colours, SKShaderTileMode.Clamp);

    public static SKShader Round(float x, float y, float radius, params (float At, SKColor Colour)[] stops) =>
        SKShader.CreateRadialGradient(new(x, y), radius, Colours(stops), Places(stops), SKShaderTileMode.Clamp);

    private static SKColor[] Colours((float, SKColor Colour)[] stops) => Array.ConvertAll(stops, s => s.Colour);

    private static float[] Places((float At, SKColor)[] stops) => Array.ConvertAll(stops, s => s.At);
}
