using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

/// <summary>
/// Draws fills, lines, light and shadow on a canvas. Units are those of the screen (1080 wide), or, inside an icon, of its grid
/// of 100. What <c>At</c>, <c>Inside</c> and <c>Layer</c> change ends with their using block.
/// </summary>
internal sealed partial class Painter(SKCanvas canvas, Language language)
{
    public SKCanvas Canvas { get; } = canvas;
    public Language Language { get; } = language;

    public void Fill(SKPath shape, SKColor colour)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true };
        Canvas.DrawPath(shape, paint);
    }

    public void Fill(string svg, SKColor colour) => Fill(Shape(svg), colour);

    public void Fill(SKPath shape, SKShader colours, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = new SKPaint { Shader = colours, IsAntialias = true, BlendMode = mode };
        Canvas.DrawPath(shape, paint);
        colours.Dispose();
    }

    public void Fill(SKPath shape, SKColor colour, SKBlendMode mode)
    {
        using var paint = new SKPaint { Color = colour, IsAntialias = true, BlendMode = mode };
        Canvas.DrawPath(shape, paint);
    }

    /// <summary>Fills a rectangle with a gradient from top to bottom.</summary>
    public void Wash(Box area, params SKColor[] colours) => Fill(area.Rounded(), Gradient.Down(area.Y, area.Bottom, colours));

    public void Stroke(SKPath line, SKColor colour, float width)
    {
        using var paint = Pen(width);
        paint.Color = colour;
        Canvas.DrawPath(line, paint);
    }

    public void Stroke(string svg, SKColor colour, float width) => Stroke(Shape(svg), colour, width);

    public void Stroke(SKPath line, SKShader colours, float width, SKBlendMode mode = SKBlendMode.SrcOver)
    {
        using var paint = Pen(width);
        paint.Shader = colours;
        paint.BlendMode = mode;
        Canvas.DrawPath(line, paint);
        colours.Dispose();
    }

    /// <summary>A dashed line; with very short dashes it is dotted.</summary>
    public void Dashes(SKPath line, SKColor colour, float width, float dash, float gap)
    {
        using var paint = Pen(width);
        using var effect = SKPathEffect.CreateDash([dash, gap], 0);
        paint.Color = colour;
        paint.PathEffect = effect;
        Canvas.DrawPath(line, paint);
    }

    /// <summary>A shape, or its outline, with a soft edge: for shadows and dark rims.</summary>
    public void Blurred(SKPath shape, SKColor colour, float blur, float lineWidth = 0)
    {
        using var paint = lineWidth > 0 ? Pen(lineWidth) : new SKPaint { IsAntialias = true };
        using var filter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
        paint.Color = colour;
        paint.MaskFilter = filter;
        Canvas.DrawPath(shape, paint);
    }

    /// <summary>A violet shadow straight below a thing.</summary>
    public void Shadow(SKPath shape, float drop, float blur, float strength) =>
        Blurred(shape.Moved(0, drop), ShadowColour.Fade(strength), blur);

    /// <summary>Light in the air. Blend mode "screen" brightens what is behind it without burning out to white.</summary>
    public void Glow(float x, float y, float radius, SKColor colour, float strength, float core = .4f) =>
        Fill(Circle(x, y, radius),
            Gradient.Round(x, y, radius,
                (0, colour.Fade(strength)), (core, colour.Fade(strength * .35f)), (1, colour.Fade(0))),
            SKBlendMode.Screen);

    /// <summary>Draws around a new origin, with its own scale, turn and mirror.</summary>
    public SKAutoCanvasRestore At(float x, float y, float scale = 1, float turn = 0, bool mirrored = false)
    {
        var restore = new SKAutoCanvasRestore(Canvas);
        Canvas.Translate(x, y);
        Canvas.RotateDegrees(turn);
        Canvas.Scale(mirrored ? -scale : scale, scale);
        return restore;
    }

    /// <summary>Draws only where the shape is.</summary>
    public SKAutoCanvasRestore Inside(SKPath shape)
    {
        var restore = new SKAutoCanvasRestore(Canvas);
        Canvas.ClipPath(shape, SKClipOperation.Intersect, antialias: true);
        return restore;
    }

    /// <summary>Draws everywhere except inside the shape.</summary>
    public void Hollow(SKPath hole, Action draw)
    {
        using var restore = new SKAutoCanvasRestore(Canvas);
        Canvas.ClipPath(hole, SKClipOperation.Difference, antialias: true);
        draw();
    }

    /// <summary>Draws on a separate layer, which is laid over the picture at the end.</summary>
    /// <param name="room">The area the layer has to cover; a small one is much faster.</param>
    public SKAutoCanvasRestore Layer(Box room)
    {
        var restore = new SKAutoCanvasRestore(Canvas, doSave: false);
        Canvas.SaveLayer(room, null);
        return restore;
    }

    public static SKPaint Pen(float width) => new()
    {
        IsAntialias = true,
        Style = SKPaintStyle.Stroke,
        StrokeWidth = width,
        StrokeJoin = SKStrokeJoin.Round,
        StrokeCap = SKStrokeCap.Round,
    };
}
