namespace Lanterns.App;

/// <summary>Keeps looking at a point beside it.</summary>
public sealed class LookAtRelativePoint : Component
{
    public Vector3 RelativePoint { get; set; }

    protected override void OnFrame()
    {
        if (RelativePoint != Vector3.Zero)
        {
            Node.LookAlong(RelativePoint, Vector3.UnitY);
        }
    }
}
