namespace Lanterns.App;

/// <summary>A pulsing light, which shows players where to go next.</summary>
public sealed class Beckons : Component
{
    private const float Rhythm = 3.4f, Swell = 0.16f;

    private Vector3 usual;

    protected override void OnCreated() => usual = Node.Scale;

    protected override void OnFrame() =>
        Node.Scale = usual * (1 + Swell * MathF.Sin((float)Game.Clock.Time * Rhythm));
}
