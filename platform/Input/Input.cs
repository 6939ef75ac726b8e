namespace Lanterns.Platform;

/// <summary>
/// Everything that the player does. The window, a test or a tour posts events, which the game reads at the beginning of
/// each frame.
/// </summary>
public sealed class Input
{
    private readonly Queue<InputEvent> posted = new();
    private readonly List<InputEvent> events = [];
    private readonly HeldValue<bool> isOpen = new(true);

    internal Input()
    {
    }

    /// <summary>The finger or the mouse, in pixels from the window's upper left corner.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>A finger is on the screen, or the mouse's button is pressed.</summary>
    public bool IsDown { get; private set; }

    /// <summary>What happened in this frame.</summary>
    public IReadOnlyList<InputEvent> Events => events;

    /// <summary>
    /// Whether the interface's buttons react. The latest <see cref="Lock"/> or <see cref="Unlock"/> that is still held
    /// decides.
    /// </summary>
    public bool IsOpen => isOpen.Value;

    /// <summary>The field that is typed into. Keys and text go there, and nowhere else.</summary>
    public TextField? Field { get; internal set; }

    public void Post(InputEvent happened) => posted.Enqueue(happened);

    /// <summary>Switches the interface's buttons off.</summary>
    public Hold Lock(object owner) => isOpen.Set(owner, false);

    /// <summary>Switches the buttons on for a window that has to be answered, whoever has switched them off before.</summary>
    public Hold Unlock(object owner) => isOpen.Set(owner, true);

    /// <summary>Whether this key went down in this frame.</summary>
    public bool Pressed(string key)
    {
        foreach (InputEvent happened in events)
        {
            if (happened.Kind == InputKind.KeyDown && happened.Text == key)
            {
                return true;
            }
        }
        return false;
    }

    internal void Begin()
    {
        events.Clear();
        bool hasTurned = false;
        while (posted.TryPeek(out InputEvent next))
        {
            // A press and its release never go into the same frame, or nobody would notice a quick tap.
            bool turns = next.Kind is InputKind.Down or InputKind.Up;
            if (turns && hasTurned)
            {
                break;
            }
            hasTurned |= turns;
            posted.Dequeue();
            if (Field is { } field && next.Kind is (InputKind.Text or InputKind.Composition or InputKind.KeyDown))
            {
                field.Take(next);
                continue;
            }
            events.Add(next);
            if (next.Kind is InputKind.Down or InputKind.Up or InputKind.Move)
            {
                Pointer = next.Place;
                IsDown = next.Kind == InputKind.Down || next.Kind == InputKind.Move && IsDown;
            }
        }
    }
}
