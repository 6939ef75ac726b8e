using System.Numerics;

namespace Lanterns.Posters;

/// <summary>A handle that only moves up and down, and moves its target along.</summary>
internal sealed class mouseovery : Handle
{
    private readonly Action<float> target;

    public mouseovery(Vector2 place, Action<float> target) => (Position, this.target) = (place, target);

    protected override void Move(Vector2 to)
    {
        Position = Position with { Y = to.Y };
        target(to.Y);
    }
}
