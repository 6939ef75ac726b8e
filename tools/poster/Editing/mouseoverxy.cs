using System.Numerics;
using Lanterns.Content.Posters;

namespace Lanterns.Posters;

/// <summary>
/// A person or cube on the poster: dragging moves it, the wheel sizes it, the right button turns it, the middle one removes it.
/// </summary>
internal sealed class mouseoverxy : Handle
{
    private const float Smallest = 0.05f, Turn = 18;

    private readonly Placed target;
    private readonly Action? remove;
    private float z = 10;

    /// <param name="remove">null for what can't be removed</param>
    public mouseoverxy(Placed target, Action? remove) =>
        (this.target, this.remove, Position) = (target, remove, new(target.X, target.Y));

    public void Scroll(float amount) => target.Scale = Math.Max(Smallest, target.Scale + (amount / 12));

    public void RightClick()
    {
        target.Angle = z;
        z += Turn;
    }

    public void MiddleClick() => remove?.Invoke();

    protected override void Move(Vector2 to) => (Position, target.X, target.Y) = (to, to.X, to.Y);
}
