namespace Lanterns.App;

/// <summary>Turns an object towards a camera that is found by its name.</summary>
public abstract class Billboard(string cameraName) : Component
{
    private Node? camera;

    protected Node? CameraObject => camera is { IsDestroyed: false } ? camera : camera = Game.World.Find(cameraName);

    /// <param name="direction">the way it looks, seen from the camera</param>
    protected void Face(Vector3 direction)
    {
        if (CameraObject is { } seen)
        {
            Quaternion turn = seen.WorldRotation;
            Node.LookAlong(Vector3.Transform(direction, turn), Vector3.Transform(Vector3.UnitY, turn));
        }
    }

    /// <summary>For pictures that lie in their x-z plane.</summary>
    protected void Raise() => Node.Rotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitX, MathF.PI / 2);
}

/// <summary>Keeps a flat picture turned to the main camera.</summary>
public sealed class KZ_Billboard() : Billboard("Main Camera")
{
    protected override void OnFrame()
    {
        Face(-Vector3.UnitZ);
        Raise();
    }
}

/// <summary>Keeps a flat background picture turned to the background camera.</summary>
public sealed class KZ_3DBGBillboard() : Billboard("3DBGCamera")
{
    protected override void OnFrame()
    {
        Face(-Vector3.UnitZ);
        Raise();
    }
}

/// <summary>Keeps an object turned to the camera that sees the fighters.</summary>
public sealed class EditorBillboard() : Billboard("CharCamera")
{
    protected override void OnFrame() => Face(-Vector3.UnitZ);
}

/// <summary>Lets a picture look the same way as the background camera.</summary>
public sealed class KZ_QuadBillboard() : Billboard("3DBGCamera")
{
    public float ScaleZ { get; set; } = 1;

    protected override void OnCreated() => Node.Scale = Node.Scale with { Z = ScaleZ };

    protected override void OnFrame() => Face(Vector3.UnitZ);
}

/// <summary>Turns an object to the fighters' camera once, on demand. For numbers and loot, which needn't turn afterwards.</summary>
public sealed class KZ_SpriteBillboard() : Billboard("CharCamera")
{
    private bool isOn = true;

    /// <summary>Mirrors the picture.</summary>
    public bool IsFlip { get; set; }

    public void Enable(bool state) => isOn = state;

    public void Calculate()
    {
        if (isOn)
        {
            Face(Vector3.UnitZ);
        }
    }

    protected override void OnStart()
    {
        if (IsFlip)
        {
            Node.Scale = Node.Scale with { X = -Node.Scale.X };
        }
    }
}
