using System.Numerics;
using Lanterns.Content.Posters;

namespace Lanterns.Posters;

/// <summary>
/// A person or cube on the poster: dragging moves it, the wheel sizes it, the right button turns it, the middle one removes it.
/// </summary>
/// <param name="remove">null for what can't be removed</param>
internal sealed class mouseoverxy(Placed target, Action? remove) : Handle
{
    private const float Smallest = 0.05f, Turn = 18;

    private float z = 10;

    /// <summary>Other handles may have moved it, too.</summary>
    public override Vector2 Position
    {
        get => new(target.X, target.Y);
        protected set => (target.X, target.Y) = (value.X, value.Y);
    }

    public void Scroll(float amount) => target.Scale = Math.Max(Smallest, target.Scale + (amount / 12));

    public void RightClick()
    {
        target.Angle = z;
        z += Turn;
    }

    public void MiddleClick() => remove?.Invoke();

    protected override void Move(Vector2 to) => Position = to;
}
