using Lanterns.Desktop.Drawing;

namespace Lanterns.Desktop.Tours;

/// <summary>Takes pictures of a game that has no window. The graphics library insists on one; it stays small and dark.</summary>
internal sealed class Darkroom : Xna.Game, IDarkroom
{
    private readonly Log log;
    private Renderer? renderer;

    public Darkroom(Log log)
    {
        this.log = log;
        _ = new Xna.GraphicsDeviceManager(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = 64,
            PreferredBackBufferHeight = 64,
            SynchronizeWithVerticalRetrace = false,
        };
        IsFixedTimeStep = false;
        RunOneFrame();
    }

    public byte[] Shoot(Platform.Game game) => renderer!.Shoot(game.Stage.Draw(), game.Screen.Width, game.Screen.Height);

    byte[] IDarkroom.Develop(DrawList list, int width, int height) => renderer!.Shoot(list, width, height);

    protected override void LoadContent() => renderer = new(GraphicsDevice, log);

    protected override void Dispose(bool disposing)
    {
        renderer?.Dispose();
        renderer = null;
        base.Dispose(disposing);
    }
}
