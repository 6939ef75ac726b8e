using Lanterns.Desktop.Drawing;
using Lanterns.Desktop.Sound;
using Microsoft.Xna.Framework.Input;

namespace Lanterns.Desktop;

/// <summary>Shows the game in a window and keeps it running until either is closed.</summary>
internal sealed class GameWindow : Xna.Game
{
    private readonly Func<Screen, Platform.Game> start;
    private readonly Xna.GraphicsDeviceManager graphics;
    private readonly Pace pace = new();
    private Platform.Game? game;
    private Renderer? renderer;
    private PlayerInput? input;
    private bool isAside;

    public GameWindow((int Width, int Height)? size, Func<Screen, Platform.Game> start)
    {
        this.start = start;
        (int width, int height) = size ?? FittingSize();
        graphics = new(this)
        {
            GraphicsProfile = GraphicsProfile.HiDef,
            PreferredBackBufferWidth = width,
            PreferredBackBufferHeight = height,
            PreferredDepthStencilFormat = DepthFormat.None,
            SynchronizeWithVerticalRetrace = true,
            HardwareModeSwitch = false,
        };
        IsFixedTimeStep = false;
        IsMouseVisible = true;
        InactiveSleepTime = TimeSpan.Zero;
        Window.Title = "Lanterns Aloft";
        Window.AllowUserResizing = true;
    }

    protected override void LoadContent()
    {
        game = start(new(Window.ClientBounds.Width, Window.ClientBounds.Height));
        game.Stage.Darkroom = renderer = new(GraphicsDevice, game.Log);
        input = new(game, Window);
        Window.KeyDown += (_, pressed) =>
        {
            bool alt = Keyboard.GetState().IsKeyDown(Keys.LeftAlt) || Keyboard.GetState().IsKeyDown(Keys.RightAlt);
            if (pressed.Key == Keys.F11 || pressed.Key == Keys.Enter && alt)
            {
                graphics.ToggleFullScreen();
            }
        };
    }

    protected override void Update(Xna.GameTime time)
    {
        bool aside = Native.IsMinimised(Window.Handle);
        if (aside != isAside)
        {
            isAside = aside;
            game!.Pause(aside);
        }
        (game!.Speaker as Speaker)?.Update(time.ElapsedGameTime.TotalSeconds, isAside);
        if (isAside)
        {
            Thread.Sleep(50);
            SuppressDraw();
            return;
        }
        game.Screen.Resize(GraphicsDevice.PresentationParameters.BackBufferWidth, GraphicsDevice.PresentationParameters.BackBufferHeight);
        input!.Look(Window, IsActive);
        game.Step((float)time.ElapsedGameTime.TotalSeconds);
        if (game.IsOver)
        {
            Exit();
        }
    }

    protected override void Draw(Xna.GameTime time)
    {
        renderer!.Draw(game!.Stage.Draw());
        pace.Wait(game.FramesPerSecond);
    }

    protected override void OnExiting(object sender, Xna.ExitingEventArgs args)
    {
        game?.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            renderer?.Dispose();
            game?.Dispose();
        }
        base.Dispose(disposing);
    }

    /// <summary>As high as the screen lets it be, in a phone's shape.</summary>
    private static (int Width, int Height) FittingSize()
    {
        DisplayMode display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        // The system's own bars and the window's frame need their place too.
        int height = Math.Min(1920, Math.Min(display.Height * 9 / 10, display.Width * 16 / 9));
        return (height * 9 / 16, height);
    }
}
