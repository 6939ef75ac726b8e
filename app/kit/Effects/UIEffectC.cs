namespace Lanterns.App;

/// <summary>Turns an object without end.</summary>
public sealed class UIEffectC : Component
{
    /// <summary>Degrees a second about each axis.</summary>
    public Vector3 RotSpeed { get; set; } = new(0, 0, 1);

    protected override void OnFrame()
    {
        Vector3 turn = RotSpeed * (Delta * MathF.PI / 180);
        Node.Rotation *= Quaternion.CreateFromYawPitchRoll(turn.Y, turn.X, turn.Z);
    }
}
