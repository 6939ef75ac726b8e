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
}

/// <param name="Place">of the pointer, in pixels; for the wheel, its turn</param>
/// <param name="Text">the key's name ("Escape", "Enter", "Back", "Left", "A"), or what was typed</param>
public readonly record struct InputEvent(InputKind Kind, Vector2 Place = default, string Text = "");
