namespace Lanterns.Platform;

/// <summary>
/// Shows a part of the world on the screen. A flat one measures in the interface's units; a deep one shows distant
/// things smaller. It looks along its object's z axis.
/// </summary>
public sealed class Camera : Component
{
    private Matrix4x4 matrix;
    private int preparedFor = -1;

    /// <summary>The layers that it sees, one bit for each.</summary>
    public int Layers { get; set; } = 1;

    /// <summary>Cameras with a higher number draw over those with a lower one.</summary>
    public int Order { get; set; }

    /// <summary>A deep camera's vertical field of view, in degrees; 0 for a flat one.</summary>
    public float Angle { get; set; }

    /// <summary>How much larger a flat camera shows everything.</summary>
    public float Zoom { get; set; } = 1;

    /// <summary>The part of the window that it fills: left, bottom, width, height, from 0 to 1.</summary>
    public Vector4 Viewport { get; set; } = new(0, 0, 1, 1);

    /// <summary>Nothing is cut off at the upper edge of that part.</summary>
    public bool IsOpenAbove { get; set; }

    public bool IsDeep => Angle > 0;

    /// <summary>What it sees; null until it is first asked for.</summary>
    internal DrawOrder? Sight { get; set; }

    /// <summary>From the world to pixels from the window's upper left corner.</summary>
    public Vector2 ToPixels(Vector3 world)
    {
        Prepare();
        var point = Vector4.Transform(world, matrix);
        return point.W <= 0 ? new(float.MinValue) : new(point.X / point.W, point.Y / point.W);
    }

    /// <summary>The line of sight through a pixel: where it starts, and its direction.</summary>
    public (Vector3 Start, Vector3 Direction) Ray(Vector2 pixels)
    {
        Screen screen = Game.Screen;
        float high = Viewport.W * screen.Height, wide = Viewport.Z * screen.Width;
        float right = pixels.X - Viewport.X * screen.Width - wide / 2, up = (1 - Viewport.Y) * screen.Height - high / 2 - pixels.Y;
        Quaternion turn = Node.WorldRotation;
        if (!IsDeep)
        {
            var start = new Vector3(right, up, 0) / (screen.Scale * Zoom);
            return (Node.WorldPosition + Vector3.Transform(start, turn), Vector3.Transform(Vector3.UnitZ, turn));
        }
        float unit = MathF.Tan(Angle * MathF.PI / 360) / (high / 2);
        return (Node.WorldPosition, Vector3.Normalize(Vector3.Transform(new(right * unit, up * unit, 1), turn)));
    }

    public bool Sees(Node node) => (Layers >> node.Layer & 1) != 0;

    /// <summary>
    /// The factors that turn a place into its distance from the camera. A deep camera has them in the fourth column of
    /// its matrix.
    /// </summary>
    internal Vector4 Ahead => IsDeep ? new(Matrix.M14, Matrix.M24, Matrix.M34, Matrix.M44) : Vector4.UnitZ;

    /// <summary>How far an object is in front of the camera.</summary>
    internal float DepthOf(Node node) => DepthOf(node, Ahead);

    /// <param name="ahead">the camera's <see cref="Ahead"/>, which is read only once for many objects</param>
    internal static float DepthOf(Node node, Vector4 ahead)
    {
        ref readonly Matrix4x4 matrix = ref node.Matrix;
        return matrix.M41 * ahead.X + matrix.M42 * ahead.Y + matrix.M43 * ahead.Z + ahead.W;
    }

    internal ref readonly Matrix4x4 Matrix
    {
        get
        {
            Prepare();
            return ref matrix;
        }
    }

    /// <summary>Makes it compute its matrix again. Called before each frame is drawn.</summary>
    internal void Reset() => preparedFor = -1;

    private void Prepare()
    {
        if (preparedFor == Game.Clock.Frame)
        {
            return;
        }
        preparedFor = Game.Clock.Frame;
        Screen screen = Game.Screen;
        Vector3 place = Node.WorldPosition;
        Matrix4x4 view = Matrix4x4.CreateTranslation(-place) *
            Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Node.WorldRotation));
        float wide = Viewport.Z * screen.Width, high = Viewport.W * screen.Height;
        float left = Viewport.X * screen.Width, top = (1 - Viewport.Y - Viewport.W) * screen.Height;
        float scale = IsDeep ? high / 2 / MathF.Tan(Angle * MathF.PI / 360) : screen.Scale * Zoom;
        // A deep camera divides by the distance, which the fourth column takes from z.
        matrix = view * (IsDeep
            ? new Matrix4x4(scale, 0, 0, 0, 0, -scale, 0, 0, left + wide / 2, top + high / 2, 0, 1, 0, 0, 0, 0)
            : new Matrix4x4(scale, 0, 0, 0, 0, -scale, 0, 0, 0, 0, 0, 0, left + wide / 2, top + high / 2, 0, 1));
    }
}
