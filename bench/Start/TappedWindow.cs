using Lanterns.Desktop;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>The game's own window. It closes once its first scene was shown and has received a tap.</summary>
internal sealed class TappedWindow(Start start) : GameWindow(start, (540, 960))
{
    protected override void Update(Microsoft.Xna.Framework.GameTime time)
    {
        Game.Input.Post(new(InputKind.Down, new(270, 480)));
        base.Update(time);
    }

    protected override void Draw(Microsoft.Xna.Framework.GameTime time)
    {
        base.Draw(time);
        if (Game.World.Scene.Length > 0 && Game.Input.IsDown)
        {
            GraphicsDevice.Present();
            Console.WriteLine("shown");
            Exit();
        }
    }
}
