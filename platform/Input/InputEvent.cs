namespace Lanterns.Platform;

public enum InputKind
{
    Move,
    Down,
    Up,
    Wheel,
    KeyDown,
    KeyUp,
    Text,

    /// <summary>
    /// Characters that are still being composed, as for Chinese or Japanese. The next event replaces them.
    /// </summary>
    Composition,
}

/// <param name="Place">of the pointer, in pixels; for the wheel, its turn; for a composition, x is the letter that the caret is at</param>
/// <param name="Text">the key's name ("Escape", "Enter", "Back", "Left", "A"), or what was typed</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Place = default, string Text = "");
