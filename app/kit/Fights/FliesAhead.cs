namespace Lanterns.App;

/// <summary>Points a shot in the direction of its flight. In its layout, it points to the right.</summary>
public sealed class FliesAhead : Component
{
    [Child("Look")] private readonly Node look = null!;

    private (float Sin, float Cos) slope = (0, 1);
    private Vector3 last;

    /// <summary>How many degrees the camera looks down on the field.</summary>
    public float Pitch { set => slope = MathF.SinCos(value * MathF.PI / 180); }

    protected override void OnEnabled() => last = default;

    protected override void OnLateFrame()
    {
        Vector3 place = Node.WorldPosition, way = place - last;
        if (last != default && way != default)
        {
            // Its object is mirrored when it flies to the left.
            float up = (way.Y * slope.Cos) + (way.Z * slope.Sin);
            look.Angles = new(0, 0, MathF.Atan2(up, Math.Abs(way.X)) * 180 / MathF.PI);
        }
        last = place;
    }
}
