/*
 * Turns window events and mouse state into posts to the game's input. Keys and typed letters are
 * posted as their events arrive, while the mouse is polled: Look compares its state with the one
 * kept from the call before and posts the differences, so it has to run in each frame.
 */
using Microsoft.Xna.Framework.Input;

namespace Lanterns.Desktop;

/// <summary>Tells the game what the player does with the mouse, a finger and the keys.</summary>
internal sealed class PlayerInput
{
    private readonly Platform.Game game;
    private readonly HashSet<Keys> held = [];
    private MouseState last;

    public PlayerInput(Platform.Game game, Xna.GameWindow window)
    {
        this.game = game;
        last = Mouse.GetState(window);
        window.TextInput += (_, typed) => Type(typed.Character);
        window.KeyDown += (_, pressed) => Press(pressed.Key);
        window.KeyUp += (_, released) => Release(released.Key);
    }

    /// <summary>Before each frame.</summary>
    public void Look(Xna.GameWindow window, bool isInFront)
    {
        MouseState now = Mouse.GetState(window);
        var place = new Vector2(now.X, now.Y);
        if (now.X != last.X || now.Y != last.Y)
        {
            game.Input.Post(new(InputKind.Move, place));
        }
        bool isDown = now.LeftButton == ButtonState.Pressed && isInFront, wasDown = last.LeftButton == ButtonState.Pressed;
        if (isDown != wasDown)
        {
            game.Input.Post(new(isDown ? InputKind.Down : InputKind.Up, place));
        }
        if (now.ScrollWheelValue != last.ScrollWheelValue)
        {
            // The wheel value is a running total with 120 to a notch: from 240 to 480 posts 2.
            game.Input.Post(new(InputKind.Wheel, new(0, (now.ScrollWheelValue - last.ScrollWheelValue) / 120f)));
        }
        // Keeps isDown, not the real button: a press behind another window counts as up, and Down
        // follows if it is still held when the window comes to the front.
        last = new(now.X, now.Y, now.ScrollWheelValue, isDown ? ButtonState.Pressed : ButtonState.Released,
            default, default, default, default);
    }

    private void Type(char letter)
    {
        if (!char.IsControl(letter))
        {
            game.Input.Post(new(InputKind.Text, Text: letter.ToString()));
        }
    }

    private void Press(Keys key)
    {
        // Add is false for a key that is already held, so the system's repeats pass only where
        // KeyNames allows them.
        if (held.Add(key) || KeyNames.Repeats(key))
        {
            game.Input.Post(new(InputKind.KeyDown, Text: KeyNames.Of(key)));
        }
    }

    private void Release(Keys key)
    {
        held.Remove(key);
        game.Input.Post(new(InputKind.KeyUp, Text: KeyNames.Of(key)));
    }
}
