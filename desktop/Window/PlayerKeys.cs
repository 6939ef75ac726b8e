/*
 * Posts key presses and releases from the window's events to the input, and turns the paste
 * shortcut into text. The set of held keys serves both to hold back repeats and to tell whether a
 * command key is down.
 */
using Microsoft.Xna.Framework.Input;

namespace Lanterns.Desktop;

/// <summary>Passes key presses on to the game.</summary>
internal sealed class PlayerKeys
{
    private static readonly Keys[] CommandKeys =
        OperatingSystem.IsMacOS() ? [Keys.LeftWindows, Keys.RightWindows] : [Keys.LeftControl, Keys.RightControl];

    private readonly Input input;
    private readonly HashSet<Keys> held = [];

    public PlayerKeys(Input input, Xna.GameWindow window)
    {
        this.input = input;
        window.KeyDown += (_, pressed) => Press(pressed.Key);
        window.KeyUp += (_, released) => Release(released.Key);
    }

    private void Press(Keys key)
    {
        // Returns before V is added to the held keys, so a repeated V pastes again and no KeyDown
        // is posted for it.
        if (key == Keys.V && held.Overlaps(CommandKeys))
        {
            // Pasted text counts as typed.
            input.Post(new(InputKind.Text, Text: Native.GetClipboard()));
            return;
        }
        if (held.Add(key) || KeyNames.Repeats(key))
        {
            input.Post(new(InputKind.KeyDown, Text: KeyNames.Of(key)));
        }
    }

    private void Release(Keys key)
    {
        held.Remove(key);
        input.Post(new(InputKind.KeyUp, Text: KeyNames.Of(key)));
    }
}
