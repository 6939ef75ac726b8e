namespace Lanterns.Platform;

/// <summary>
/// A touch area that looks pressed while it is, plays a sound, and calls handlers by name: methods of a component on
/// its own object or above, which can take the button as their argument.
/// </summary>
public sealed class Button : TouchArea
{
    /// <summary>A pressed button's face lies this much lower.</summary>
    private const float Depth = 7;

    private Handler? down, up, click, hold, drag;
    private Picture? released;

    /// <summary>The part that looks pressed: the child "ButtonGraphic".</summary>
    public Node? Graphic { get; set; }

    public string DownHandler { get => down?.Name ?? ""; set => down = Handler.Of(value); }

    public string UpHandler { get => up?.Name ?? ""; set => up = Handler.Of(value); }

    public string ClickHandler { get => click?.Name ?? ""; set => click = Handler.Of(value); }

    public string HoldHandler { get => hold?.Name ?? ""; set => hold = Handler.Of(value); }

    public string DragHandler
    {
        get => drag?.Name ?? "";
        set
        {
            drag = Handler.Of(value);
            TakesDrags |= drag != null;
        }
    }

    /// <summary>Plays when it is clicked.</summary>
    public SoundClip? Sound { get; set; }

    /// <summary>Lets the finger drag it: along x, along y, or anywhere.</summary>
    public DragAxis Moves
    {
        get;
        set
        {
            field = value;
            TakesDrags |= value != DragAxis.Nowhere;
        }
    }

    public override IEnumerable<Handler> Handlers => new[] { down, up, click, hold, drag }.OfType<Handler>();

    /// <summary>Does all that a tap does, for a key that stands for the button.</summary>
    public void Click()
    {
        OnPress(default);
        OnRelease(clicks: true);
    }

    /// <summary>One more click while the finger rests on it.</summary>
    internal void Again()
    {
        Clicked?.Invoke();
        click?.Call(this);
    }

    protected internal override void OnPress(Vector2 pixels)
    {
        Show(pressed: true);
        base.OnPress(pixels);
        down?.Call(this);
    }

    protected internal override void OnRelease(bool clicks)
    {
        Show(pressed: false);
        if (clicks && Sound != null)
        {
            Game.Speaker.Play(Sound, Game.Own<ButtonSounds>().Volume, 0, false);
        }
        // Any of these calls may close the screen; the others still have to be made.
        base.OnRelease(clicks);
        up?.Call(this);
        if (clicks)
        {
            click?.Call(this);
        }
    }

    protected internal override bool OnHold()
    {
        hold?.Call(this);
        return base.OnHold() || hold != null;
    }

    protected internal override void OnDrag(Vector2 units, Vector2 pixels)
    {
        if (Moves != DragAxis.Nowhere)
        {
            Node.Position += new Vector3(Moves == DragAxis.Y ? 0 : units.X, Moves == DragAxis.X ? 0 : units.Y, 0);
        }
        drag?.Call(this);
    }

    protected internal override void OnDisabled() => Show(pressed: false);

    private void Show(bool pressed)
    {
        if (pressed == (released != null) || Graphic?.Get<Sprite>() is not { } face)
        {
            return;
        }
        if (!pressed)
        {
            face.Picture = released;
            released = null;
        }
        else if (face.Picture?.Pressed is { } low)
        {
            (released, face.Picture) = (face.Picture, low);
        }
        else
        {
            return;
        }
        foreach (Node child in Graphic.Children)
        {
            child.Y += pressed ? -Depth : Depth;
        }
    }
}
