namespace Lanterns.Content.Figures;

/// <summary>Limits ink to a shape, moves it elsewhere, or puts it on a layer of its own.</summary>
public static class InkLayers
{
    public static void At(this Ink ink, float x, float y, Action draw) => ink.At(x, y, 0, 1, 1, draw);

    public static void At(this Ink ink, float x, float y, float turn, Action draw) => ink.At(x, y, turn, 1, 1, draw);

    public static void At(this Ink ink, float x, float y, float turn, float scaleX, float scaleY, Action draw) =>
        ink.Within(Shape.Placing(x, y, turn, scaleX, scaleY), draw);

    public static void Within(this Ink ink, SKMatrix frame, Action draw)
    {
        ink.Canvas.Save();
        ink.Canvas.Concat(in frame);
        draw();
        ink.Canvas.Restore();
    }

    public static void Inside(this Ink ink, SKPath shape, Action draw)
    {
        ink.Canvas.Save();
        ink.Canvas.ClipPath(shape, antialias: true);
        draw();
        ink.Canvas.Restore();
    }

    /// <summary>A solid with a pattern, which ends at its edge and lies under its outline.</summary>
    public static void Patterned(this Ink ink, string shape, Tones tones, Action pattern) =>
        ink.Patterned(Shape.Closed(shape), tones, pattern);

    public static void Patterned(this Ink ink, SKPath shape, Tones tones, Action pattern)
    {
        ink.Soft(shape, tones);
        ink.Inside(shape, pattern);
        ink.Outline(shape, tones.Line);
    }

    public static void Layer(this Ink ink, SKRect area, float alpha, Action draw)
    {
        using SKPaint paint = Ink.Paint(SKColors.White.Fade(alpha));
        ink.Canvas.SaveLayer(area, paint);
        draw();
        ink.Canvas.Restore();
    }

    /// <summary>Draws something that fades in between two heights: invisible at the first, fully visible at the second.</summary>
    public static void Faded(this Ink ink, SKRect area, float clearY, float fullY, Action draw)
    {
        ink.Canvas.SaveLayer(area, null);
        draw();
        using SKShader gradient = Gradient.Vertical(clearY, SKColors.White.Fade(0), fullY, SKColors.White);
        using var mask = new SKPaint { Shader = gradient, BlendMode = SKBlendMode.DstIn };
        ink.Canvas.DrawPaint(mask);
        ink.Canvas.Restore();
    }

    /// <summary>Colours only what the current layer already holds.</summary>
    public static void Atop(this Ink ink, SKPath shape, SKColor colour)
    {
        using SKPaint paint = Ink.Paint(colour);
        paint.BlendMode = SKBlendMode.SrcATop;
        ink.Canvas.DrawPath(shape, paint);
    }

    public static void Atop(this Ink ink, SKShader colours)
    {
        using var paint = new SKPaint { Shader = colours, BlendMode = SKBlendMode.SrcATop };
        ink.Canvas.DrawPaint(paint);
    }
}
