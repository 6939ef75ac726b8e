using Microsoft.Xna.Framework;
using Microsoft.Xna.Framework.Graphics;

namespace Lanterns.Bench;

/// <summary>Closes after its first frame.</summary>
internal sealed class EmptyWindow : Game
{
    public EmptyWindow() => _ = new GraphicsDeviceManager(this)
    {
        GraphicsProfile = GraphicsProfile.HiDef,
        PreferredBackBufferWidth = 540,
        PreferredBackBufferHeight = 960,
    };

    protected override void Draw(GameTime time)
    {
        GraphicsDevice.Clear(Color.Black);
        base.Draw(time);
        GraphicsDevice.Present();
        Console.WriteLine("shown");
        Exit();
    }
}
