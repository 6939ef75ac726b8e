namespace Lanterns.Platform;

/// <summary>
/// What the player does. The window, a test or a tour posts events; the game takes them in at the beginning of a frame.
/// </summary>
public sealed class Input
{
    private readonly Queue<InputEvent> posted = new();
    private readonly List<InputEvent> events = [];
    private readonly List<InputLock> locks = [];

    internal Input()
    {
    }

    /// <summary>The finger or the mouse, in pixels from the window's upper left corner.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>A finger is on the screen, or the mouse's button is pressed.</summary>
    public bool IsDown { get; private set; }

    /// <summary>What happened in this frame.</summary>
    public IReadOnlyList<InputEvent> Events => events;

    /// <summary>The interface's buttons answer: nobody has switched them off, or somebody on again since.</summary>
    public bool IsOpen => locks.FindLast(static held => held.IsHeld) is not { IsOpen: false };

    /// <summary>What is typed goes there, and nobody else hears of it.</summary>
    public TextField? Field { get; internal set; }

    public void Post(InputEvent happened) => posted.Enqueue(happened);

    /// <summary>
    /// Switches the interface's buttons off until the lock is released. It ends with its owner, so a task that dies can't
    /// leave a dead window.
    /// </summary>
    /// <param name="owner">a component or a task</param>
    public InputLock Lock(object owner) => Hold(owner, isOpen: false);

    /// <summary>Switches the buttons on for a window that has to be answered, whoever has switched them off before.</summary>
    public InputLock Unlock(object owner) => Hold(owner, isOpen: true);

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

    private InputLock Hold(object owner, bool isOpen)
    {
        var held = new InputLock(owner, isOpen);
        locks.Add(held);
        return held;
    }

    internal void Begin()
    {
        locks.RemoveAll(static held => !held.IsHeld);
        events.Clear();
        bool hasTurned = false;
        while (posted.TryPeek(out InputEvent next))
        {
            // A press and its release are never taken in together, or a quick tap would not be seen.
            bool turns = next.Kind is InputKind.Down or InputKind.Up;
            if (turns && hasTurned)
            {
                break;
            }
            hasTurned |= turns;
            posted.Dequeue();
            if (Field is { } field && next.Kind is (InputKind.Text or InputKind.KeyDown))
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
