using System.Net.Sockets;
using Lanterns.App;
using Lanterns.Desktop.Letters;
using Lanterns.Desktop.Services;
using Lanterns.Desktop.Sound;
using Lanterns.Logic;
using Lanterns.Server;

namespace Lanterns.Desktop;

/// <summary>Puts the game together for this machine.</summary>
internal sealed class Start : IDisposable
{
    private const string Name = "lanterns-aloft", FirstScene = "KZ_LogoScene", LanguageKey = "Localization";

    /// <summary>In the order of the numbers that the game saves for them.</summary>
    private static readonly string[] Languages = ["tc", "jp", "sc", "en"];

    private readonly Options options;
    private readonly SystemFonts fonts = new();
    private ISpeaker? speaker;
    private Clock clock = new();

    /// <summary>The game was started before: only the first start can skip the title.</summary>
    private bool isRestart;

    public Start(Options options)
    {
        this.options = options;
        Log.Written += static (level, text) => Console.Error.WriteLine(level == LogLevel.Debug ? text : $"{level}: {text}");
        SetDate();
        if (options.Server == null && options.Layout == null)
        {
            Server = new(StartServer);
        }
    }

    public static string SampleFolder => Path.Combine(RootFolder(), "content", "samples");

    public Log Log { get; } = new();

    /// <summary>Null when another server is used, or none.</summary>
    public OwnServer? Server { get; }

    private bool IsTour => options.Tour != null;

    /// <summary>A tour has the same random numbers each time.</summary>
    private ulong? Seed => options.Seed ?? (IsTour ? 1 : null);

    public Platform.Game Game(Screen screen, Clock clock)
    {
        this.clock = clock;
        if (!isRestart)
        {
            SetDate();
        }
        var game = new Platform.Game(new(FoldersOf(options))
        {
            Log = Log,
            Clock = clock,
            Random = new(Seed ?? (ulong)clock.UtcNow.Ticks),
            Screen = screen,
            Fonts = fonts,
            Speaker = speaker ??= IsTour ? new SilentSpeaker() : Speaker.Open(Log),
            Browser = IsTour ? new NoBrowser() : new SystemBrowser(),
            Notifications = IsTour ? new NoNotifications() : new SystemReminders(new(DataFolder(options)), Log),
            Store = new TestStore(new(DataFolder(options)), Log),
            Clipboard = IsTour ? new NoClipboard() : new SystemClipboard(),
            Pictures = IsTour ? new NoPictures() : new SystemPictures(Log),
            Device = IsTour ? new(Language: options.Language ?? "en") : ThisDevice.Read(),
            ComponentAssemblies = [typeof(App.UIFadeInOut).Assembly, typeof(KZ_GlobalData).Assembly, typeof(Start).Assembly],
        });
        ChooseLanguage(game);
        if (options.Festival is { } visitors)
        {
            // These exist before the first scene, whose own settings no longer count.
            KZ_ProjectSetting setting = KZ_ProjectSetting.Instance;
            (setting.liveEventUID, setting.server) = (visitors, KZ_ServerType.ProductionServer);
        }
        if (options.Layout is { } layout)
        {
            ShowAlone(game, layout);
            return game;
        }
        string host = options.Server?.TrimEnd('/') ?? Server!.Address;
        Settings.Current = Settings.Current with { MainHost = host, JapaneseHost = host, JapaneseTestHost = host, ResourceHost = host };
        if (options.StartsDirectly && !isRestart)
        {
            StartDirectly();
        }
        else
        {
            game.World.LoadScene(FirstScene);
        }
        isRestart = true;
        return game;
    }

    public void Dispose()
    {
        Server?.Dispose();
        (speaker as IDisposable)?.Dispose();
        fonts.Dispose();
    }

    /// <summary>
    /// Sets the date that was asked for. Only for the first game; after a restart the date goes on from there.
    /// </summary>
    private void SetDate()
    {
        if (options.Clock is { } date)
        {
            clock.SetNow(date);
        }
    }

    /// <summary>
    /// A new player starts in the system's language, a tour in English. After that, the language chosen in the game
    /// counts.
    /// </summary>
    private void ChooseLanguage(Platform.Game game)
    {
        if (options.Language != null || !game.Preferences.Has(LanguageKey))
        {
            game.Preferences.Set(LanguageKey, Array.IndexOf(Languages, options.Language ?? game.Device.Language));
        }
        game.Texts.Language = Languages[Math.Clamp(game.Preferences.Get(LanguageKey), 0, Languages.Length - 1)];
    }

    /// <summary>
    /// Starts the server on this machine. It uses the game's clock, which runs faster than real time in a tour.
    /// </summary>
    private GameServer StartServer(Socket door)
    {
        var setup = new ServerOptions
        {
            Line = door,
            Data = Path.Combine(DataFolder(options), "server"),
            Content = Path.Combine(RootFolder(), "baked"),
            Now = () => clock.UtcNow,
            IsFestival = options.Festival != null,
            Complain = static fault => Console.Error.WriteLine($"Server: {fault}"),
        };
        if (Seed is not { } seed)
        {
            return GameServer.Start(setup);
        }
        var luck = new RandomSource(seed);
        return GameServer.Start(setup with { Chance = () => luck.Whole(0, 1 << 30) / (double)(1 << 30) });
    }

    private void StartDirectly()
    {
        HomeTarget screen = options.ShipFight != null ? HomeTarget.Airship : options.Screen ?? HomeTarget.Home;
        string account = options.Account ?? DirectStart.AccountFor(screen);
        (int uid, uint checksum) = Server!.Wait().Admit(Path.Combine(SampleFolder, account + ".json"));
        DirectStart.Begin(new(uid, checksum)
        {
            Screen = screen,
            Quest = options.Battle ?? 0,
            EnemyShip = options.ShipFight ?? 0,
            Seed = options.Seed,
        });
    }

    /// <summary>
    /// Shows one layout with its sample texts, for whoever is writing it, and logs everything that is wrong with it.
    /// </summary>
    private void ShowAlone(Platform.Game game, string layout)
    {
        KZ_StringTable.Instance.LoadData();
        game.Texts.ShowsSamples = true;
        new Node("Main Camera", game.World.SceneRoot).Add<Camera>();
        Node? shown = game.Layouts.Make(layout, game.World.SceneRoot);
        foreach (string problem in game.Layouts.Check($"layouts/{layout}.xml").Where(problem => !game.Log.Lines.Contains($"Error: {problem}")))
        {
            game.Log.Error(problem);
        }
        if (options.Refused != null)
        {
            shown?.Get<NoFolder>()?.Path = options.Refused;
        }
    }

    /// <summary>Whether the data folder can't be written to.</summary>
    public static bool Refuses(Options options)
    {
        string probe = Path.Combine(DataFolder(options), ".probe");
        try
        {
            Directory.CreateDirectory(DataFolder(options));
            File.WriteAllText(probe, "The game looks whether it can write here.");
            File.Delete(probe);
            return false;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return true;
        }
    }

    public static string DataFolder(Options options) => options.Data ?? Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), Name);

    private static Folders FoldersOf(Options options)
    {
        string root = RootFolder(), baked = Path.Combine(root, "baked");
        // Layouts, scenes and labels are read from the files that people edit. If the game opens at one screen, nothing
        // is downloaded: it reads the baked bundles directly.
        bool hasAll = options.Layout != null || options.StartsDirectly;
        string[] further = [.. hasAll ? new[] { Path.Combine(baked, "bundles") } : [], Path.Combine(root, "content")];
        return new(new(DataFolder(options)), new(Path.Combine(baked, "data")), new(Path.Combine(baked, "builtin"), further));
    }

    /// <summary>The project's folder while it is built here; otherwise the program's own.</summary>
    public static string RootFolder()
    {
        for (string? folder = AppContext.BaseDirectory; folder != null; folder = Path.GetDirectoryName(folder))
        {
            if (Directory.Exists(Path.Combine(folder, "baked")) || File.Exists(Path.Combine(folder, "Lanterns.slnx")))
            {
                return folder;
            }
        }
        return AppContext.BaseDirectory;
    }
}
