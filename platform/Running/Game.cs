namespace Lanterns.Platform;

/// <summary>
/// One running game. It owns everything that would be static in other programs, so that several games can run side by
/// side, and each test has a fresh one. <see cref="Current"/> is the one that is running on this thread.
/// </summary>
public sealed class Game : IDisposable
{
    /// <summary>
    /// After a slow frame several fixed steps catch up, but not so many that the next frame becomes even slower.
    /// </summary>
    private const float LongestFrame = 1 / 3f;

    [ThreadStatic]
    private static Game? current;

    private object?[] own = new object?[64];
    private float fixedDebt;

    public Game(GameSetup setup)
    {
        current = this;
        Clock = setup.Clock;
        Random = setup.Random;
        RandomForShow = new(~setup.Random.State);
        Log = setup.Log;
        Folders = setup.Folders;
        Fonts = setup.Fonts;
        Speaker = setup.Speaker;
        Browser = setup.Browser;
        Notifications = setup.Notifications;
        Store = setup.Store;
        Clipboard = setup.Clipboard;
        Pictures = setup.Pictures;
        Device = setup.Device;
        Screen = setup.Screen;
        Preferences = new(Folders.Saved, Log);
        Web = new(Clock, setup.Http);
        Input = new();
        Tasks = new(this);
        Texts = new(Folders.BuiltIn);
        Assets = new(this);
        Layouts = new(this, setup);
        Stage = new(this);
        World = new(this);
        Finger = new(this);
        Tweens = new(this);
    }

    /// <summary>Raised when the device has hardly any memory left.</summary>
    public event Action? MemoryRunsShort;

    /// <summary>The game of this thread.</summary>
    public static Game Current => current ?? throw new InvalidOperationException("No game runs on this thread.");

    public Clock Clock { get; }

    public RandomSource Random { get; }

    /// <summary>
    /// For effects only: sparks, shaking, voices. How many numbers they draw depends on the frame rate, so rules never
    /// draw from this, and effects never from <see cref="Random"/>.
    /// </summary>
    public RandomSource RandomForShow { get; }

    public Log Log { get; }

    public Folders Folders { get; }

    public Preferences Preferences { get; }

    public Web Web { get; }

    public Input Input { get; }

    public IFonts Fonts { get; }

    public ISpeaker Speaker { get; }

    public IBrowser Browser { get; }

    public INotifications Notifications { get; }

    public IStore Store { get; }

    public IClipboard Clipboard { get; }

    public IPictures Pictures { get; }

    public Device Device { get; }

    /// <summary>Set by the program on a phone. Elsewhere there is none, and no button that leads there.</summary>
    public IGameCentre? GameCentre { get; set; }

    /// <summary>Set by the program on a phone. Elsewhere there is none, and no button that leads there.</summary>
    public ISocialNetwork? SocialNetwork { get; set; }

    public Screen Screen { get; }

    public Texts Texts { get; }

    public Assets Assets { get; }

    public Layouts Layouts { get; }

    /// <summary>What the player touches.</summary>
    public Finger Finger { get; }

    public Tweens Tweens { get; }

    public TaskList Tasks { get; }

    public World World { get; }

    /// <summary>What the world looks like.</summary>
    public Stage Stage { get; }

    /// <summary>How many frames a second the game wants.</summary>
    public int FramesPerSecond { get; set; } = 60;

    /// <summary>
    /// Keeps the device's screen on while nobody touches it: for fights that play by themselves, and long downloads.
    /// </summary>
    public HeldValue<bool> StaysAwake { get; } = new(false);

    /// <summary>Set to end the program after this frame.</summary>
    public bool IsOver { get; set; }

    /// <summary>
    /// The current game's only object of this type, made when first asked for. Use it instead of static fields, for
    /// everything that all objects of a class share.
    /// </summary>
    public static T Own<T>()
        where T : class, new() => (T)(Slot<T>() ??= new T());

    /// <summary>Shows a page in the browser. Addresses that aren't on the web are refused.</summary>
    public void OpenPage(string address)
    {
        if (WebAddress.IsSafe(address))
        {
            Browser.Open(address);
        }
        else
        {
            Log.Warn($"\"{address}\" is no page on the web.");
        }
    }

    /// <summary>Opens a letter in the player's mail program, for the player to send.</summary>
    /// <param name="link">the address: "mailto:crew@lanterns.example"</param>
    public void WriteMail(string link, string subject, string text)
    {
        if (WebAddress.IsMail(link))
        {
            Browser.Open($"{link}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(text)}");
        }
        else
        {
            Log.Warn($"\"{link}\" is nobody's mail address.");
        }
    }

    /// <summary>Makes this the thread's current game, for code that uses it between two steps.</summary>
    public void Enter() => current = this;

    /// <summary>Runs one frame: input, fixed steps, frames, tweens, tasks, late frames.</summary>
    /// <param name="seconds">of real time since the last one</param>
    public void Step(float seconds)
    {
        current = this;
        Clock.Advance(Math.Min(seconds, LongestFrame), seconds);
        World.OpenScene();
        Input.Begin();
        Finger.Step();
        fixedDebt += Clock.Delta;
        while (fixedDebt >= World.FixedSeconds)
        {
            fixedDebt -= World.FixedSeconds;
            World.FixedStep();
        }
        World.Frame();
        Tweens.Advance();
        Tasks.Resume();
        World.LateFrame();
    }

    /// <summary>The game was sent to the background, or brought back.</summary>
    public void Pause(bool paused)
    {
        current = this;
        World.Pause(paused);
    }

    /// <summary>Asks the game to free as much memory as it can.</summary>
    public void WarnOfMemory()
    {
        current = this;
        MemoryRunsShort?.Invoke();
    }

    /// <summary>Ends the game properly. Without this call it ends as in a crash.</summary>
    public void Quit()
    {
        current = this;
        World.Quit();
    }

    public void Dispose()
    {
        Web.Dispose();
        if (current == this)
        {
            current = null;
        }
    }

    /// <summary>Where the current game stores its object of this type; null until it is set.</summary>
    internal static ref object? Slot<T>()
    {
        Game game = Current;
        int index = OwnIndex<T>.Value;
        if (index >= game.own.Length)
        {
            Array.Resize(ref game.own, index * 2);
        }
        return ref game.own[index];
    }

    private static class OwnIndex
    {
        private static readonly int[] Last = [-1];

        public static int Next() => Interlocked.Increment(ref Last[0]);
    }

    private static class OwnIndex<T>
    {
        public static readonly int Value = OwnIndex.Next();
    }
}
