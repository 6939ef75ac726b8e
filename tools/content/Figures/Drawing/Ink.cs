namespace Lanterns.Content.Figures;

/// <summary>
/// Paints all shapes in the same style: a soft gradient, crisp shade away from the sun, and an outline of the same hue. The depth
/// of the shade and the width of the line depend on the size of the shape.
/// </summary>
public sealed class Ink(SKCanvas canvas, float pen = Ink.PicturePen)
{
    public const float PicturePen = 3.2f;

    /// <summary>For small figures: in battle, on icons.</summary>
    public const float StrongPen = 4.2f;

    /// <summary>The pen draws this share of the outline's width; the rest is added where it swells.</summary>
    private const float LineShare = .8f;

    private static readonly float[] GradientStops = [0, .5f, 1];
    private static readonly float[] GlowStops = [0, .4f, 1];

    public SKCanvas Canvas { get; set; } = canvas;

    public Sun Sun { get; } = new();

    /// <summary>Light from behind, in the colour of the element: only rare figures have it.</summary>
    public SKColor? Rim { get; init; }

    /// <summary>-1 where the drawing is mirrored. Highlights in eyes and gems use it to stay at the upper left.</summary>
    public float Facing => Sun.Facing(Canvas.TotalMatrix);

    public void Solid(string shape, Tones tones, float? shade = null) => Solid(Shape.Closed(shape), tones, shade);

    public void Solid(SKPath shape, Tones tones, float? shade = null) => Solid(shape, tones, shade ?? Shade(shape), Size(shape));

    /// <summary>A solid without an outline, for painting something on it first.</summary>
    public void Soft(SKPath shape, Tones tones, float? shade = null) => Fill(shape, tones, shade ?? Shade(shape), 0);

    public void Band(string spine, Tones tones, params float[] widths) => Band(Curve.Through(spine), tones, widths);

    /// <summary>A band with round ends: straps, tails, horns, rods.</summary>
    public void Band(Curve spine, Tones tones, params float[] widths) => Band(spine, tones, widths, true);

    public void Strip(string spine, Tones tones, params float[] widths) => Strip(Curve.Through(spine), tones, widths);

    /// <summary>A band that ends flat: cut cloth.</summary>
    public void Strip(Curve spine, Tones tones, params float[] widths) => Band(spine, tones, widths, false);

    public void Flat(string shape, SKColor colour) => Flat(Shape.Closed(shape), colour);

    public void Flat(SKPath shape, SKColor colour)
    {
        using SKPaint paint = Paint(colour);
        Canvas.DrawPath(shape, paint);
    }

    public void Spot(float x, float y, float radiusX, float radiusY, SKColor colour)
    {
        using SKPaint paint = Paint(colour);
        Canvas.DrawOval(x, y, radiusX, radiusY, paint);
    }

    public void Crease(string line, float width, SKColor colour, bool fromEdge = false) =>
        Crease(Curve.Through(line), width, colour, fromEdge);

    /// <summary>A brush line inside a shape. It swells in the middle and runs out, or starts strong at an edge.</summary>
    public void Crease(Curve line, float width, SKColor colour, bool fromEdge = false) =>
        Flat(line.Band([width * (fromEdge ? .45f : .12f), width * .5f, width * .42f, 0]), colour);

    public void Cord(string line, float width, SKColor colour) => Cord(Curve.Through(line), width, colour);

    /// <summary>An even line with round ends.</summary>
    public void Cord(Curve line, float width, SKColor colour) => Flat(line.Band([width / 2]), colour);

    public void Stroke(SKPath shape, float width, SKColor colour)
    {
        using SKPaint paint = Paint(colour);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = width;
        paint.StrokeCap = SKStrokeCap.Round;
        paint.StrokeJoin = SKStrokeJoin.Round;
        Canvas.DrawPath(shape, paint);
    }

    public void Glow(float x, float y, float radius, SKColor colour, float alpha)
    {
        SKColor[] colours = [colour.Fade(alpha), colour.Fade(alpha * .45f), colour.Fade(0)];
        using SKShader light = SKShader.CreateRadialGradient(new(x, y), radius, colours, GlowStops, SKShaderTileMode.Clamp);
        using SKPaint paint = Paint(SKColors.White);
        paint.Shader = light;
        Canvas.DrawCircle(x, y, radius, paint);
    }

    /// <summary>Draws an outline that is thicker at the lower right, away from the sun.</summary>
    public void Outline(SKPath shape, SKColor colour)
    {
        float width = LineWidth(Size(shape));
        Stroke(shape, width * LineShare, colour);
        Canvas.Save();
        Canvas.ClipPath(shape, antialias: true);
        Swell(shape, width, colour);
        Canvas.Restore();
    }

    public static SKPaint Paint(SKColor colour) => new() { Color = colour, IsAntialias = true };

    private void Band(Curve spine, Tones tones, float[] widths, bool round)
    {
        float widest = widths.Max();
        Solid(spine.Band(widths, round, round), tones, 1.75f * MathF.Sqrt(widest), widest * 4);
    }

    private void Solid(SKPath shape, Tones tones, float shade, float size)
    {
        float width = LineWidth(size);
        Fill(shape, tones, shade, width);
        Stroke(shape, width * LineShare, tones.Line);
    }

    private static float Size(SKPath shape) => MathF.Sqrt(shape.Bounds.Width * shape.Bounds.Height);

    private static float Shade(SKPath shape) => MathF.Max(.9f * MathF.Sqrt(Size(shape)), .09f * Size(shape));

    private float LineWidth(float size) => pen * Math.Clamp(.42f + .075f * MathF.Sqrt(size), .5f, 1);

    private void Fill(SKPath shape, Tones tones, float shade, float line)
    {
        Vector2 sun = Sun.Direction(Canvas.TotalMatrix);
        SKRect box = shape.Bounds;
        var middle = new Vector2(box.MidX, box.MidY);
        Vector2 reach = sun * MathF.Max(8, (box.Width + box.Height) * .32f);
        SKColor[] colours = [tones.Base.Mix(tones.Light, .75f), tones.Base, tones.Base.Mix(tones.Shade, .55f)];
        using SKShader gradient = SKShader.CreateLinearGradient(
            middle + reach, middle - reach, colours, GradientStops, SKShaderTileMode.Clamp);
        using SKPaint paint = Paint(tones.Base);
        paint.Shader = gradient;

        Canvas.Save();
        Canvas.ClipPath(shape, antialias: true);
        Canvas.DrawPaint(paint);
        if (shade > 0)
        {
            Uncovered(shape, sun * (shade * 1.9f), tones.Shade.Fade(.38f));
            Uncovered(shape, sun * shade, tones.Shade.Fade(.9f));
        }
        if (Rim is { } rim)
        {
            Uncovered(shape, new Vector2(sun.X, sun.Y * .35f) * (pen * 1.1f + 1.2f), rim.Fade(.55f));
        }
        if (line > 0)
        {
            Swell(shape, line, tones.Line);
        }
        Canvas.Restore();
    }

    private void Swell(SKPath shape, float width, SKColor colour) =>
        Uncovered(shape, Sun.Direction(Canvas.TotalMatrix) * (width * .62f), colour);

    /// <summary>Paints the area that the shape no longer covers after being moved by a step.</summary>
    private void Uncovered(SKPath shape, Vector2 step, SKColor colour)
    {
        using var outside = new SKPath(shape) { FillType = SKPathFillType.InverseWinding };
        Canvas.Save();
        Canvas.Translate(step);
        Flat(outside, colour);
        Canvas.Restore();
    }
}
