namespace Lanterns.Platform;

/// <summary>Takes what the visuals show, in their own units, and puts it on the draw list, in pixels.</summary>
public sealed class Painter(DrawList list)
{
    private Camera camera = null!;
    private Matrix4x4 matrix;
    private float depth;
    private int clip;
    private int order;
    private Color color;

    /// <summary>Pixels that one unit of the visual takes up: for letters, which are made for their size.</summary>
    public float PixelsPerUnit { get; private set; }

    /// <summary>The visual's place in the window, without turns: where letters can be put on whole pixels.</summary>
    public Vector2 Origin => new(matrix.M41 / matrix.M44, matrix.M42 / matrix.M44);

    /// <summary>It stands upright and unturned.</summary>
    public bool IsStraight => matrix.M12 == 0 && matrix.M21 == 0 && !camera.IsDeep;

    /// <summary>Draws a piece of a picture.</summary>
    /// <param name="box">left, bottom, right, top in the visual's units</param>
    /// <param name="piece">left, top, right, bottom in the picture, each from 0 to 1</param>
    public ref Quad Add(Texture? texture, Vector4 box, Vector4 piece, Color tint) =>
        ref Add(texture, box, piece, tint, tint);

    /// <summary>The same with another colour at its lower edge.</summary>
    public ref Quad Add(Texture? texture, Vector4 box, Vector4 piece, Color upper, Color lower)
    {
        ref Quad quad = ref list.Add(order, depth);
        quad.Texture = texture;
        quad.Piece = piece;
        quad.Top = DrawList.Pack(upper * color);
        quad.Bottom = upper == lower ? quad.Top : DrawList.Pack(lower * color);
        quad.Glows = false;
        quad.Clip = clip;
        if (camera.IsDeep)
        {
            quad.A = Project(box.X, box.W);
            quad.B = Project(box.Z, box.W);
            quad.C = Project(box.Z, box.Y);
            quad.D = Project(box.X, box.Y);
            return ref quad;
        }
        var x = new Vector2(matrix.M11, matrix.M12);
        var y = new Vector2(matrix.M21, matrix.M22);
        var start = new Vector2(matrix.M41, matrix.M42);
        quad.A = start + x * box.X + y * box.W;
        quad.B = start + x * box.Z + y * box.W;
        quad.C = start + x * box.Z + y * box.Y;
        quad.D = start + x * box.X + y * box.Y;
        return ref quad;
    }

    internal void Begin(Camera camera, int order) => (this.camera, this.order) = (camera, order);

    internal void Paint(Visual visual, int clip)
    {
        this.clip = clip;
        color = visual.Color;
        matrix = visual.Node.Matrix * camera.Matrix;
        depth = camera.DepthOf(visual.Node.Matrix.Translation);
        if (camera.IsDeep && depth <= 0)
        {
            return;
        }
        PixelsPerUnit = new Vector2(matrix.M21, matrix.M22).Length() / (camera.IsDeep ? depth : 1);
        visual.Paint(this);
    }

    private Vector2 Project(float x, float y)
    {
        float w = x * matrix.M14 + y * matrix.M24 + matrix.M44;
        return new Vector2(
            x * matrix.M11 + y * matrix.M21 + matrix.M41, x * matrix.M12 + y * matrix.M22 + matrix.M42) / MathF.Max(w, 1e-4f);
    }
}
