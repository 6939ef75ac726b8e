namespace Lanterns.Platform;

/// <summary>Converts what visuals draw from their own units to pixels, and adds it to the draw list.</summary>
public sealed class Painter(DrawList list)
{
    private Matrix4x4 view;

    /// <summary>
    /// The visual's axes and its place, converted to the window: x and y in pixels, and last the distance.
    /// </summary>
    private Vector4 alongX, alongY, start;
    private float depth;
    private Color color;
    private uint packed;
    private int clip;

    /// <summary>Whether distant things are smaller.</summary>
    public bool IsDeep { get; private set; }

    /// <summary>The quads that were painted last can be used again in the next frame.</summary>
    internal bool IsKept { get; private set; }

    /// <summary>How many pixels one unit of the visual has, for letters, which are drawn for their size.</summary>
    public float PixelsPerUnit => alongY.AsVector2().Length() / (IsDeep ? depth : 1);

    /// <summary>The visual's place in the window.</summary>
    public Vector2 Origin => ToPixels(0, 0);

    /// <summary>Whether the visual is neither turned nor mirrored nor stretched.</summary>
    public bool IsUpright => !IsDeep && alongX.Y == 0 && alongY.X == 0 && alongX.X > 0 &&
        MathF.Abs(alongX.X + alongY.Y) < 1e-4f;

    /// <summary>
    /// To be called by visuals that look the same until one of their properties changes or their object moves. All
    /// others are painted in every frame.
    /// </summary>
    public void Keep() => IsKept = true;

    /// <summary>
    /// Draws what follows around another place in the world than the visual's own: for visuals that consist of many
    /// things.
    /// </summary>
    public void MoveTo(Vector3 place) => start = Vector4.Transform(place, view);

    /// <summary>Draws a piece of a picture in the visual's colour.</summary>
    /// <param name="box">left, bottom, right, top in the visual's units</param>
    /// <param name="piece">left, top, right, bottom in the picture, each from 0 to 1</param>
    public ref Quad Add(Texture? texture, Vector4 box, Vector4 piece)
    {
        ref Quad quad = ref AddUnplaced(texture, piece, packed);
        Lay(ref quad, box);
        return ref quad;
    }

    /// <summary>Adds a quad without a place: the caller sets its corners, in pixels.</summary>
    internal ref Quad AddUnplaced(Texture? texture, Vector4 piece, uint color)
    {
        ref Quad quad = ref list.Add();
        // Usually it is the same as in the last frame, and comparing references is cheaper than writing them.
        if (quad.Texture != texture)
        {
            quad.Texture = texture;
        }
        quad.Piece = piece;
        quad.Top = quad.Bottom = color;
        quad.Glows = false;
        quad.Clip = clip;
        return ref quad;
    }

    /// <summary>Adds light to the last quads.</summary>
    /// <param name="count">how many of them</param>
    /// <param name="strength">from 0 to 1</param>
    internal void Light(int count, float strength)
    {
        uint light = DrawList.Pack(new(strength, strength, strength, 0));
        for (int i = list.Count - count, end = list.Count; i < end; i++)
        {
            Quad quad = list[i];
            quad.Top = quad.Bottom = quad.Top & 0xFF000000 | light;
            quad.Glows = true;
            list.Add() = quad;
        }
    }

    /// <summary>Adds a part of the window to which quads can be clipped.</summary>
    /// <returns>its number</returns>
    internal int Clip(Vector4 part)
    {
        list.Clips.Add(part);
        return list.Clips.Count - 1;
    }

    /// <summary>Places a quad upright on the visual's plane.</summary>
    /// <param name="box">left, bottom, right, top in the visual's units</param>
    internal void Lay(ref Quad quad, Vector4 box)
    {
        Vector4 left = start + alongX * box.X, right = start + alongX * box.Z, low = alongY * box.Y, high = alongY * box.W;
        Set(ref quad, left + high, right + high, right + low, left + low);
    }

    /// <summary>Places a quad anywhere on the visual's plane.</summary>
    /// <param name="corner">the upper left one, in the visual's units; the edges lead from there</param>
    internal void Lay(ref Quad quad, Vector2 corner, Vector2 right, Vector2 down)
    {
        Vector4 a = alongX * corner.X + alongY * corner.Y + start;
        Vector4 toRight = alongX * right.X + alongY * right.Y, toBottom = alongX * down.X + alongY * down.Y;
        Set(ref quad, a, a + toRight, a + toRight + toBottom, a + toBottom);
    }

    private void Set(ref Quad quad, Vector4 a, Vector4 b, Vector4 c, Vector4 d)
    {
        if (!IsDeep)
        {
            (quad.A, quad.B, quad.C, quad.D) = (a.AsVector2(), b.AsVector2(), c.AsVector2(), d.AsVector2());
            return;
        }
        // What is straight stays straight: only the corners are divided by their distances, all four at once.
        Vector4 far = Vector4.One / Vector4.Max(new(a.W, b.W, c.W, d.W), new(1e-4f));
        quad.A = a.AsVector2() * far.X;
        quad.B = b.AsVector2() * far.Y;
        quad.C = c.AsVector2() * far.Z;
        quad.D = d.AsVector2() * far.W;
    }

    /// <summary>From the visual's units to the window.</summary>
    internal Vector2 ToPixels(Vector2 place) => ToPixels(place.X, place.Y);

    /// <inheritdoc cref="ToPixels(Vector2)"/>
    internal Vector2 ToPixels(float x, float y)
    {
        Vector4 point = alongX * x + alongY * y + start;
        return point.AsVector2() / (IsDeep ? MathF.Max(point.W, 1e-4f) : 1);
    }

    /// <param name="view">from the world to pixels</param>
    /// <param name="isDeep">whether distant things are smaller</param>
    internal void Begin(in Matrix4x4 view, bool isDeep = false) => (this.view, IsDeep) = (view, isDeep);

    internal void Paint(Visual visual, float depth, int clip)
    {
        IsKept = false;
        if (IsDeep && depth <= 0)
        {
            return;
        }
        this.depth = depth;
        this.clip = clip;
        if (color != visual.Color || packed == 0)
        {
            color = visual.Color;
            packed = DrawList.Pack(color);
        }
        ref readonly Matrix4x4 matrix = ref visual.Node.Matrix;
        alongX = Vector4.Transform(matrix.X, view);
        alongY = Vector4.Transform(matrix.Y, view);
        start = Vector4.Transform(matrix.W, view);
        visual.Paint(this);
    }
}
