using Lanterns.Desktop.Drawing;

namespace Lanterns.Desktop.Tours;

/// <summary>
/// Takes pictures of a game that has no window. The graphics library insists on a window, so there is a small black
/// one.
/// </summary>
internal sealed class Darkroom : Xna.Game
{
    private readonly Log log;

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

    public Renderer Renderer { get; private set; } = null!;

    /// <summary>
    /// The library only frees disposed resources when it shows a frame. Without this a long tour would fill the memory.
    /// </summary>
    public void Tidy() => GraphicsDevice.Present();

    protected override void LoadContent() => Renderer = new(GraphicsDevice, log);

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            Renderer.Dispose();
        }
        base.Dispose(disposing);
    }
}
