using Lanterns.Desktop.Drawing;
using Lanterns.Desktop.Sound;
using Microsoft.Xna.Framework.Input;

namespace Lanterns.Desktop;

/// <summary>Shows the game in a window, and runs it until one of the two is closed.</summary>
internal class GameWindow : Xna.Game
{
    private readonly Start start;
    private readonly FirstScene first;
    private readonly Xna.GraphicsDeviceManager graphics;
    private readonly Pace pace = new();
    private readonly MemoryWatch memory = new();
    private readonly TypingPlace typing = new();
    private readonly EndSignals endSignals = new();
    private readonly NamePlate name;
    private Renderer? renderer;
    private WindowEvents? events;
    private bool isAside, wasActive = true, staysAwake;

    public GameWindow(Start start, (int Width, int Height)? size)
        : this(start, new(start), size)
    {
    }

    private GameWindow(Start start, FirstScene first, (int Width, int Height)? size)
    {
        this.start = start;
        this.first = first;
        Native.KeepLittleMemory();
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
        name = new(Window);
        Window.AllowUserResizing = true;
    }

    protected Platform.Game Game { get; private set; } = null!;

    protected override void LoadContent()
    {
        renderer = new(GraphicsDevice, start.Log);
        Game = first.Await(renderer);
        CodeAhead.Start();
        Game.Enter();
        Game.Stage.Darkroom = renderer;
        name.Follow(Game);
        Native.LetScreenSleep(true);
        Native.TakeText(false);
        events = new(Game.Input);
        _ = new PlayerKeys(Game.Input, Window);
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
        if (Game.IsOver || endSignals.WereGiven)
        {
            Exit();
            return;
        }
        bool aside = Native.IsMinimised(Window.Handle);
        // A window that was left open behind others, or overnight, also counts as brought back.
        if (aside != isAside || (IsActive && !wasActive))
        {
            isAside = aside;
            Game.Pause(aside);
        }
        wasActive = IsActive;
        (Game.Speaker as Speaker)?.Update(time.ElapsedGameTime.TotalSeconds, isAside);
        if (isAside)
        {
            Thread.Sleep(50);
            SuppressDraw();
            return;
        }
        PresentationParameters shown = GraphicsDevice.PresentationParameters;
        Game.Screen.Resize(shown.BackBufferWidth, shown.BackBufferHeight);
        Game.Step((float)time.ElapsedGameTime.TotalSeconds);
        name.Follow(Game);
        typing.Follow(Game.Input.Field);
        if (staysAwake != Game.StaysAwake.Value)
        {
            staysAwake = !staysAwake;
            Native.LetScreenSleep(!staysAwake);
        }
        if (memory.RunsShort())
        {
            Game.WarnOfMemory();
        }
    }

    protected override void Draw(Xna.GameTime time)
    {
        // First, as copying waits until the card has drawn what it was given.
        first.Pictures.CopySome(renderer!);
        renderer!.Draw(Game.Stage.Draw());
        start.Server?.Keep();
        pace.Wait(Game.FramesPerSecond);
    }

    protected override void OnExiting(object sender, Xna.ExitingEventArgs args)
    {
        Game?.Quit();
        base.OnExiting(sender, args);
    }

    protected override void Dispose(bool disposing)
    {
        if (disposing)
        {
            endSignals.Dispose();
            events?.Dispose();
            renderer?.Dispose();
            Game?.Dispose();
        }
        base.Dispose(disposing);
    }

    /// <summary>As high as the screen allows, with a phone's proportions.</summary>
    private static (int Width, int Height) FittingSize()
    {
        DisplayMode display = GraphicsAdapter.DefaultAdapter.CurrentDisplayMode;
        // The system's bars and the window's frame need some room, too.
        int height = Math.Min(1920, Math.Min(display.Height * 9 / 10, display.Width * 16 / 9));
        return (height * 9 / 16, height);
    }
}
