using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Painting;

/// <summary>A rectangle.</summary>
internal readonly record struct Box(float X, float Y, float Width, float Height)
{
    public float Right => X + Width;
    public float Bottom => Y + Height;
    public float MidX => X + Width / 2;
    public float MidY => Y + Height / 2;

    public static Box Around(float x, float y, float width, float height) => new(x - width / 2, y - height / 2, width, height);

    public Box Inset(float by) => Inset(by, by, by, by);

    public Box Inset(float left, float top, float right, float bottom) =>
        new(X + left, Y + top, Width - left - right, Height - top - bottom);

    public SKPath Rounded(float radius = 0) => Block(X, Y, Width, Height, radius);

    public static implicit operator SKRect(Box box) => SKRect.Create(box.X, box.Y, box.Width, box.Height);
}
