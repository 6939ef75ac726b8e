namespace Lanterns.App;

/// <summary>A light that swells and fades, so that the eye finds what comes next.</summary>
public sealed class Beckons : Component
{
    private const float Rhythm = 3.4f, Swell = 0.16f;

    private Vector3 usual;

    protected override void OnCreated() => usual = Node.Scale;

    protected override void OnFrame() =>
        Node.Scale = usual * (1 + Swell * MathF.Sin((float)Game.Clock.Time * Rhythm));
}
