namespace Lanterns.Platform;

/// <summary>
/// A touch area that looks pressed while it is, makes its sound, and calls handlers by their name: methods of a component on
/// its own object or above. They may take the button as their argument.
/// </summary>
public sealed class Button : TouchArea
{
    private readonly Handler[] handlers = new Handler[5];
    private float press;
    private Vector3 restScale = Vector3.One;

    /// <summary>What moves under the finger: the child "ButtonGraphic" where there is one.</summary>
    public Node? Graphic { get; set; }

    /// <summary>Whose methods are called; the nearest component that has them when left out.</summary>
    public Component? Target { get; set; }

    public string OnDownName { get => handlers[0].Name; set => handlers[0] = new(value); }

    public string OnUpName { get => handlers[1].Name; set => handlers[1] = new(value); }

    public string OnClickName { get => handlers[2].Name; set => handlers[2] = new(value); }

    public string OnHoldName { get => handlers[3].Name; set => handlers[3] = new(value); }

    public string OnDragName { get => handlers[4].Name; set => handlers[4] = new(value); }

    /// <summary>Plays when it is clicked.</summary>
    public SoundClip? Sound { get; set; }

    /// <summary>The names of all handlers that it needs.</summary>
    public IEnumerable<string> HandlerNames => handlers.Select(handler => handler.Name).Where(name => name.Length > 0);

    protected internal override void OnPress(Vector2 pixels)
    {
        base.OnPress(pixels);
        handlers[0].Call(this);
    }

    protected internal override void OnRelease(bool clicks)
    {
        if (clicks && Sound != null)
        {
            Game.Speaker.Play(Sound, Game.Own<ButtonSounds>().Volume, 0, false);
        }
        base.OnRelease(clicks);
        handlers[1].Call(this);
        if (clicks)
        {
            handlers[2].Call(this);
        }
    }

    protected internal override bool OnHold()
    {
        handlers[3].Call(this);
        return base.OnHold() || handlers[3].Name.Length > 0;
    }

    protected internal override void OnDrag(Vector2 units, Vector2 pixels)
    {
        base.OnDrag(units, pixels);
        handlers[4].Call(this);
    }
}
