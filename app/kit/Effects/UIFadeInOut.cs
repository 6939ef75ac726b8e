namespace Lanterns.App;

/// <summary>
/// Slides an object along x or y, and pops it in or out. A screen starts it, and checks in each frame whether it has ended.
/// With a speed of 1000 it takes a second, whatever the distance is.
/// </summary>
public sealed class UIFadeInOut : Component
{
    public const float DefSpeed = 2500;

    public bool IsMove { get; private set; }

    public bool IsScale { get; private set; }

    public bool IsScaleHide { get; private set; }

    public bool IsScaleHideEx { get; private set; }

    /// <summary>Skips the next frame.</summary>
    public bool Delay { get; set; }

    public bool IsPause { get; set; }

    private bool vertical;
    private float from, to, speed, progress;
    private float scale, scaleStart, scaleMax, scaleTime;

    /// <summary>Slides along x.</summary>
    public void MoveEffect(float posStart, float posEnd, float speed, bool delay) =>
        Move(false, posStart, posEnd, speed, delay);

    /// <summary>In from the right.</summary>
    public void MoveEffect() => MoveEffect(1100, 0, DefSpeed, false);

    public void MoveEffect(float posEnd, bool delay) => MoveEffect(Node.X, posEnd, DefSpeed, delay);

    public void MoveEffect(float posStart, float posEnd, bool delay) => MoveEffect(posStart, posEnd, DefSpeed, delay);

    /// <summary>Slides along y.</summary>
    public void MoveEffectV(float posStart, float posEnd, float speed, bool delay) =>
        Move(true, posStart, posEnd, speed, delay);

    public void MoveEffectV(float posEnd, float speed, bool delay) => MoveEffectV(Node.Y, posEnd, speed, delay);

    /// <summary>Pops in: grows beyond its size and settles at it.</summary>
    public void ScaleEffect(float scaleStart, float scaleMax, float scaleSpeed, bool delay = false)
    {
        Start(delay, scaleSpeed);
        (IsScale, IsScaleHide, scaleTime) = (true, false, 0);
        (this.scaleStart, this.scaleMax) = (scaleStart, scaleMax);
        Resize(scaleStart);
    }

    public void ScaleEffect(float scaleStart, bool delay) => ScaleEffect(scaleStart, 1.1f, 3.5f, delay);

    /// <summary>Shrinks and switches the object off.</summary>
    public void ScaleHideEffect(bool delay) => ScaleHideEffect(5, delay);

    public void ScaleHideEffect(float scaleSpeed, bool delay)
    {
        Start(delay, scaleSpeed);
        (IsScale, IsScaleHide, scaleTime) = (false, true, 0);
    }

    /// <summary>Grows a little, shrinks to nothing and switches the object off.</summary>
    public void ScaleHideEffectEx(bool delay)
    {
        Start(delay, 3);
        (IsScale, IsScaleHideEx, scaleTime, scaleMax) = (false, true, 0.7f, 1.3f);
    }

    public bool IsMoveEnd() => !IsMove;

    public bool IsMoveState() => IsMove;

    public bool IsScaleEnd() => !IsScale;

    public bool IsScaleState() => IsScale;

    public bool IsScaleHideEnd() => !IsScaleHide;

    public void Pause(bool pause) => Enabled = !pause;

    protected override void OnFrame()
    {
        if (IsPause)
        {
            return;
        }
        if (Delay)
        {
            Delay = false;
            return;
        }
        float seconds = Delta;
        if (IsMove)
        {
            Slide(seconds);
        }
        if (IsScale)
        {
            PopIn(seconds);
        }
        else if (IsScaleHide)
        {
            Shrink(seconds);
        }
        else if (IsScaleHideEx)
        {
            Vanish(seconds);
        }
    }

    private void Start(bool delay, float speed) => (Enabled, Delay, scale) = (true, delay, speed);

    private void Move(bool vertical, float start, float end, float speed, bool delay)
    {
        (Enabled, IsMove, Delay, progress) = (true, true, delay, 0);
        (this.vertical, from, to, this.speed) = (vertical, start, end, MathF.Abs(speed / 1000));
        Place(start);
    }

    private void Slide(float seconds)
    {
        progress += speed * seconds;
        IsMove = progress < 1;
        Place(IsMove ? from + (to - from) * Math.Clamp(2 * progress - progress * progress, 0, 1) : to);
        Enabled = IsMove;
    }

    private void PopIn(float seconds)
    {
        scaleTime += scale * seconds;
        float size = scaleStart + (2 * scaleTime - scaleTime * scaleTime) * (scaleMax - scaleStart);
        if (scaleTime > 1 && size < 1)
        {
            (IsScale, Enabled, size) = (false, false, 1);
        }
        Resize(size);
    }

    private void Shrink(float seconds)
    {
        float size = Node.Scale.X - scale * seconds;
        bool ends = size < 0.01f;
        Resize(ends ? 0.01f : size);
        if (ends)
        {
            (IsScaleHide, Enabled, Node.Active) = (false, false, false);
        }
    }

    private void Vanish(float seconds)
    {
        scaleTime = MathF.Min(2, scaleTime + scale * seconds);
        float size = scaleMax * (2 * scaleTime - scaleTime * scaleTime);
        if (scaleTime > 1 || size > 1)
        {
            Resize(size);
        }
        if (scaleTime >= 2)
        {
            (IsScaleHideEx, Node.Active) = (false, false);
        }
    }

    private void Place(float value)
    {
        if (vertical)
        {
            Node.Y = value;
        }
        else
        {
            Node.X = value;
        }
    }

    private void Resize(float size) => Node.Scale = new(size, size, Node.Scale.Z);
}
