namespace Lanterns.App;

/// <summary>Moves a lantern: it pops up, and in the end it shoots away.</summary>
public sealed class GachaEggEffect : Component
{
    private const float HopSeconds = 0.4f, GoneSeconds = 0.3f, Most = 1.15f;

    private bool isMoving, isGrowing, isLeaving;
    private float time, growth;

    public bool IsFadeOutEnd() => !isLeaving;

    public void PopUp()
    {
        (isMoving, isGrowing, isLeaving, time, growth) = (true, true, false, 0, 9);
        (Node.Position, Node.Scale, Node.Active) = (new(0, 0, Node.Position.Z), new(1), true);
    }

    public void FadeOut()
    {
        (isMoving, isGrowing, isLeaving, time) = (false, false, true, 0);
        (Node.Position, Node.Scale, Node.Active) = (new(0, 0, Node.Position.Z), new(1), true);
    }

    protected override void OnFrame()
    {
        time += Delta;
        if (isMoving)
        {
            float t = MathF.Min(time, HopSeconds);
            isMoving = time < HopSeconds;
            Node.Y = 120 * (10 * t - 25 * t * t);
        }
        if (isGrowing)
        {
            Grow();
        }
        if (isLeaving)
        {
            float u = time + 0.1f;
            Node.Y = 200 * (30 * u * u - 10 * u + 1);
            Node.Scale = Node.Scale with { X = MathF.Max(0.1f, Node.Scale.X - 3.5f * Delta) };
            isLeaving = Node.Active = time <= GoneSeconds;
        }
    }

    /// <summary>Grows a little too large, then shrinks to its size.</summary>
    private void Grow()
    {
        float size = Node.Scale.X + growth * Delta;
        if (growth > 0 && size >= Most)
        {
            (size, growth) = (Most, -0.8f * growth);
        }
        else if (growth <= 0 && size <= 1)
        {
            (size, isGrowing) = (1, false);
        }
        Node.Scale = new(size, size, Node.Scale.Z);
    }
}
