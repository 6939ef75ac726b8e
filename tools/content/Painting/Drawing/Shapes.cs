namespace Lanterns.Content.Painting;

/// <summary>Makes and changes outlines. Every change returns a new outline.</summary>
internal static class Shapes
{
    public static SKPath Shape(string svg) =>
        SKPath.ParseSvgPathData(svg) ?? throw new FormatException("Not an outline: " + svg);

    public static SKPath Shape(Action<SKPathBuilder> build)
    {
        using var builder = new SKPathBuilder();
        build(builder);
        return builder.Detach();
    }

    public static SKPath Block(float x, float y, float width, float height, float radius = 0) =>
        Shape(b => b.AddRoundRect(SKRect.Create(x, y, width, height), radius, radius, SKPathDirection.Clockwise));

    public static SKPath Circle(float x, float y, float radius) => Oval(x, y, radius, radius);

    public static SKPath Oval(float x, float y, float radiusX, float radiusY) =>
        Shape(b => b.AddOval(new SKRect(x - radiusX, y - radiusY, x + radiusX, y + radiusY), SKPathDirection.Clockwise));

    /// <summary>A star of straight edges; <paramref name="waist"/> is the inner radius as a part of the outer.</summary>
    public static SKPath Star(float x, float y, float radius, int points = 5, float waist = .53f, float turn = -90) =>
        Polygon(points * 2, i => Around(x, y, i % 2 == 0 ? radius : radius * waist, turn + i * 180f / points));

    /// <summary>A closed line of straight edges.</summary>
    public static SKPath Polygon(int corners, Func<int, SKPoint> corner) => Shape(b =>
    {
        b.MoveTo(corner(0));
        for (int i = 1; i < corners; i++)
        {
            b.LineTo(corner(i));
        }
        b.Close();
    });

    /// <summary>Our ornament: the four-point guiding star with hollow sides.</summary>
    public static SKPath Spark(float x, float y, float radius, float waist = .35f)
    {
        float w = radius * waist * .6f;
        return Shape(b =>
        {
            b.MoveTo(x, y - radius);
            b.QuadTo(x + w, y - w, x + radius, y);
            b.QuadTo(x + w, y + w, x, y + radius);
            b.QuadTo(x - w, y + w, x - radius, y);
            b.QuadTo(x - w, y - w, x, y - radius);
            b.Close();
        });
    }

    /// <summary>The point at an angle in degrees: 0 is right, 90 is down.</summary>
    public static SKPoint Around(float x, float y, float radius, float degrees)
    {
        var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
        return new(x + cos * radius, y + sin * radius);
    }

    public static SKPath Moved(this SKPath shape, float dx, float dy)
    {
        var moved = new SKPath(shape);
        moved.Offset(dx, dy);
        return moved;
    }

    /// <summary>Scales a shape that was drawn around 0,0, and moves it to its place.</summary>
    public static SKPath Placed(this SKPath shape, float x, float y, float scale = 1)
    {
        var placed = new SKPath(shape);
        placed.Transform(SKMatrix.CreateScaleTranslation(scale, scale, x, y));
        return placed;
    }

    public static SKPath Turned(this SKPath shape, float degrees, float x = 50, float y = 50)
    {
        var turned = new SKPath(shape);
        turned.Transform(SKMatrix.CreateRotationDegrees(degrees, x, y));
        return turned;
    }

    /// <summary>Swaps left and right, mirrored at <paramref name="x"/>.</summary>
    public static SKPath Mirrored(this SKPath shape, float x = 50)
    {
        var mirrored = new SKPath(shape);
        mirrored.Transform(SKMatrix.CreateScale(-1, 1, x, 0));
        return mirrored;
    }

    /// <summary>Rounds all corners.</summary>
    public static SKPath Softened(this SKPath shape, float radius)
    {
        using var corner = SKPathEffect.CreateCorner(radius);
        using var paint = new SKPaint { PathEffect = corner };
        using var soft = new SKPathBuilder();
        return paint.GetFillPath(shape, soft) ? soft.Detach() : shape;
    }

    /// <summary>The area that a round pen of this width would paint.</summary>
    public static SKPath Drawn(this SKPath line, float width)
    {
        using var pen = Painter.Pen(width);
        using var area = new SKPathBuilder();
        return pen.GetFillPath(line, area) ? area.Detach().Simplify() ?? line : line;
    }

    public static SKPath Plus(this SKPath shape, params SKPath[] others) =>
        others.Aggregate(shape, (sum, other) => sum.Op(other, SKPathOp.Union) ?? sum);

    public static SKPath Minus(this SKPath shape, SKPath other) => shape.Op(other, SKPathOp.Difference) ?? shape;
}
