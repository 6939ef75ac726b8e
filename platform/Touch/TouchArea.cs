namespace Lanterns.Platform;

/// <summary>
/// A box that reacts to the finger. Only the nearest one does: even one without handlers covers those behind it. It can
/// only be touched where a camera sees it and no mask cuts it off.
/// </summary>
public class TouchArea : Component
{
    /// <summary>In the object's units.</summary>
    public Vector2 Size { get; set; }

    /// <summary>The middle of the box, from the object's place.</summary>
    public Vector2 Center { get; set; }

    /// <summary>
    /// It reacts to drags. If the finger moves on an area that doesn't, the nearest area around it that does takes
    /// over: so a list also scrolls when it is held by one of its buttons.
    /// </summary>
    public bool TakesDrags { get; set; }

    public Action? Pressed { get; set; }

    /// <summary>The finger was lifted, wherever it had moved to.</summary>
    public Action? Released { get; set; }

    /// <summary>Pressed and released without leaving it.</summary>
    public Action? Clicked { get; set; }

    /// <summary>Pressed for as long as <see cref="HoldSeconds"/>. No click follows.</summary>
    public Action? Held { get; set; }

    public float HoldSeconds { get; set; } = 0.5f;

    /// <summary>Whether a finger is pressing it.</summary>
    public bool IsPressed { get; private set; }

    /// <summary>Its index in the stage's list of touch areas.</summary>
    internal int StageIndex { get; set; }

    /// <summary>All methods that it calls by name.</summary>
    public virtual IEnumerable<Handler> Handlers => [];

    /// <summary>Left, bottom, right, top around the object.</summary>
    public Vector4 Box => new(Center - Size / 2, Center.X + Size.X / 2, Center.Y + Size.Y / 2);

    protected internal virtual void OnPress(Vector2 pixels)
    {
        IsPressed = true;
        Pressed?.Invoke();
    }

    /// <param name="clicks">whether it counts as a click</param>
    protected internal virtual void OnRelease(bool clicks)
    {
        IsPressed = false;
        Released?.Invoke();
        if (clicks)
        {
            Clicked?.Invoke();
        }
    }

    /// <returns>whether anything has reacted; if so, no click follows</returns>
    protected internal virtual bool OnHold()
    {
        Held?.Invoke();
        return Held != null;
    }

    /// <param name="units">how far the finger has moved, in units of the object's parent</param>
    /// <param name="pixels">where it is</param>
    protected internal virtual void OnDrag(Vector2 units, Vector2 pixels)
    {
    }

    /// <param name="turn">of the wheel, in notches; upwards is positive</param>
    /// <returns>whether it did anything here; if not, the next area above gets it</returns>
    protected internal virtual bool OnWheel(float turn) => false;

    protected internal override void OnCopied() => IsPressed = false;
}
