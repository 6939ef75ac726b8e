using Lanterns.Desktop.Letters;
using Lanterns.Desktop.Sound;

namespace Lanterns.Desktop;

/// <summary>Puts the game together for this machine.</summary>
internal sealed class Start : IDisposable
{
    private const string Name = "lanterns-aloft";

    private readonly Options options;
    private readonly SystemFonts fonts = new();
    private readonly ISpeaker speaker;

    public Start(Options options)
    {
        this.options = options;
        Log.Written += static (level, text) => Console.Error.WriteLine(level == LogLevel.Debug ? text : $"{level}: {text}");
        speaker = IsTour ? new SilentSpeaker() : Speaker.Open(Log);
    }

    public Log Log { get; } = new();

    private bool IsTour => options.Tour != null;

    public Platform.Game Game(Screen screen, Clock clock)
    {
        var game = new Platform.Game(new(FoldersOf(options))
        {
            Log = Log,
            Clock = clock,
            // A tour goes the same way each time.
            Random = new(IsTour ? 1 : (ulong)clock.UtcNow.Ticks),
            Screen = screen,
            Fonts = fonts,
            Speaker = speaker,
            Rooms = [typeof(App.UIFadeInOut).Assembly, typeof(Start).Assembly],
        });
        if (options.Language is { } language)
        {
            game.Texts.Language = language;
            game.Preferences.Set("Localization", Array.IndexOf(["tc", "jp", "sc", "en"], language));
        }
        if (options.Layout is { } layout)
        {
            ShowAlone(game, layout);
            return game;
        }
        game.World.LoadScene("Workbench");
        return game;
    }

    public void Dispose()
    {
        (speaker as IDisposable)?.Dispose();
        fonts.Dispose();
    }

    /// <summary>One layout, with the words that it gives as examples.</summary>
    private static void ShowAlone(Platform.Game game, string layout)
    {
        game.Texts.ShowsSamples = true;
        new Node("Main Camera", game.World.SceneRoot).Add<Camera>();
        game.Layouts.Make(layout, game.World.SceneRoot);
    }

    private static Folders FoldersOf(Options options)
    {
        string data = options.Data ?? Path.Combine(
            Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Name);
        string root = RootFolder(), baked = Path.Combine(root, "baked");
        // Layouts, scenes and labels are read as people write them.
        return new(new(data), new(Path.Combine(baked, "data")), new(Path.Combine(baked, "builtin"), Path.Combine(root, "content")));
    }

    /// <summary>The project's folder while it is built here; otherwise the program's own.</summary>
    private static string RootFolder()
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
