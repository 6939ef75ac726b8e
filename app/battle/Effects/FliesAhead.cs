namespace Lanterns.App;

/// <summary>Turns the front of a shot to where it flies. In the layout it looks to the right.</summary>
public sealed class FliesAhead : Component
{
    private static readonly (float Sin, float Cos) Slope = MathF.SinCos(FieldView.Pitch * MathF.PI / 180);

    [Child("Look")] private readonly Node look = null!;

    private Vector3 last;

    protected override void OnEnabled() => last = default;

    protected override void OnLateFrame()
    {
        Vector3 place = Node.WorldPosition, way = place - last;
        if (last != default && way != default)
        {
            // Its object is mirrored when it flies to the left.
            float up = (way.Y * Slope.Cos) + (way.Z * Slope.Sin);
            look.Angles = new(0, 0, MathF.Atan2(up, Math.Abs(way.X)) * 180 / MathF.PI);
        }
        last = place;
    }
}
