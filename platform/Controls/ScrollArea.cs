namespace Lanterns.Platform;

/// <summary>
/// Shows a part of something longer, which follows the finger and the wheel and comes to rest slowly. Its place is the
/// middle of its upper edge, or of its left edge if it scrolls sideways. All lengths are in its own units: a list in a
/// layout is a thousand times as large as its numbers.
/// </summary>
public sealed class ScrollArea : TouchArea
{
    /// <summary>
    /// The share that is left after a second: of the speed, and of the distance by which it was pulled beyond an end.
    /// </summary>
    private const float Friction = 0.02f, Spring = 1e-6f;

    private float visibleLength;
    private float speed;
    private float dragged;

    /// <summary>How far the wheel still moves it.</summary>
    private float ahead;

    public ScrollArea() => TakesDrags = true;

    /// <summary>Holds what scrolls: the child "Content".</summary>
    public Node Content { get; set; } = null!;

    public bool IsSideways { get; set; }

    /// <summary>The length of the part that is in view.</summary>
    public float VisibleLength
    {
        get => visibleLength;
        set
        {
            visibleLength = value;
            (Size, Center) = IsSideways
                ? (new(value, Size.Y), new(value / 2, 0))
                : (new Vector2(Size.X, value), new Vector2(Center.X, -value / 2));
            if (Content?.Get<Mask>() is { } mask)
            {
                // Only cuts off the ends: things may stick out of a row at its sides.
                const float Far = 1e5f;
                mask.Box = IsSideways ? new(0, -Far, value, Far) : new(-Far, -value, Far, 0);
            }
        }
    }

    /// <summary>The length of all that can be scrolled to.</summary>
    public float ContentLength { get; set; }

    /// <summary>How far the rows in it have come in, from 0 to 1: its scroll bar fades in and out with them.</summary>
    public float Arrived { get; set; } = 1;

    /// <summary>How far it is scrolled; 0 shows the beginning.</summary>
    public float Position
    {
        get => IsSideways ? -Content.X : Content.Y;
        set
        {
            if (IsSideways)
            {
                Content.X = -value;
            }
            else
            {
                Content.Y = value;
            }
        }
    }

    /// <summary>How far it is scrolled, from 0 to 1.</summary>
    public float Value
    {
        get => End == 0 ? 0 : Math.Clamp(Position / End, 0, 1);
        set
        {
            Stop();
            Position = value * End;
        }
    }

    /// <summary>The farthest that it can be scrolled.</summary>
    public float End => Math.Max(0, ContentLength - VisibleLength);

    /// <summary>Stops all movement.</summary>
    public void Stop() => speed = ahead = dragged = 0;

    protected internal override void OnPress(Vector2 pixels)
    {
        Stop();
        base.OnPress(pixels);
    }

    protected internal override void OnDrag(Vector2 units, Vector2 pixels)
    {
        Vector3 scale = Node.Scale;
        float way = IsSideways ? -units.X / scale.X : units.Y / scale.Y;
        bool isBeyond = Position < 0 && way < 0 || Position > End && way > 0;
        Position += isBeyond ? way / 3 : way;
        dragged += way;
    }

    protected internal override bool OnWheel(float turn)
    {
        float step = VisibleLength / 4 * -turn, to = Math.Clamp(Position + ahead + step, 0, End);
        if (End == 0)
        {
            return false;
        }
        speed = 0;
        ahead = to - Position;
        return true;
    }

    protected internal override void OnFrame()
    {
        float seconds = Game.Clock.RealDelta;
        if (IsPressed)
        {
            speed = seconds > 0 ? speed / 2 + dragged / seconds / 2 : 0;
            dragged = 0;
            return;
        }
        if (speed == 0 && ahead == 0 && Position >= 0 && Position <= End)
        {
            return;
        }
        float position = Position, outside = position < 0 ? position : position > End ? position - End : 0;
        if (outside != 0)
        {
            speed = 0;
            float rest = outside * MathF.Pow(Spring, seconds);
            Position = position - outside + (MathF.Abs(rest) < VisibleLength / 5000 ? 0 : rest);
            return;
        }
        float glide = ahead * (1 - MathF.Pow(Spring, seconds));
        ahead -= glide;
        if (MathF.Abs(ahead) < VisibleLength / 5000)
        {
            (glide, ahead) = (glide + ahead, 0);
        }
        Position = position + glide + speed * seconds;
        speed *= MathF.Pow(Friction, seconds);
        if (MathF.Abs(speed) < VisibleLength / 50)
        {
            speed = 0;
        }
    }
}
