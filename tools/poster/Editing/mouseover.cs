using System.Numerics;

namespace Lanterns.Posters;

/// <summary>A handle that only moves sideways, and moves its target along.</summary>
internal sealed class mouseover : Handle
{
    private readonly Action<float> target;

    public mouseover(Vector2 place, Action<float> target) => (Position, this.target) = (place, target);

    protected override void Move(Vector2 to)
    {
        Position = Position with { X = to.X };
        target(to.X);
    }
}
