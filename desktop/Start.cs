using Lanterns.Desktop.Letters;
using Lanterns.Desktop.Sound;

namespace Lanterns.Desktop;

/// <summary>Puts the game together for this machine.</summary>
internal static class Start
{
    private const string Name = "lanterns-aloft";

    public static Platform.Game Game(Options options, Screen screen)
    {
        var log = new Log();
        log.Written += static (level, text) => Console.Error.WriteLine(level == LogLevel.Debug ? text : $"{level}: {text}");
        var game = new Platform.Game(new(FoldersOf(options))
        {
            Log = log,
            Screen = screen,
            Fonts = new SystemFonts(),
            Speaker = Speaker.Open(log),
            Rooms = [typeof(App.UIFadeInOut).Assembly, typeof(Start).Assembly],
        });
        game.Texts.Language = options.Language ?? "en";
        game.World.LoadScene("Workbench");
        if (options.Layout is { } layout)
        {
            game.Texts.ShowsSamples = true;
            game.Step(0);
            game.World.Find("Workbench")?.Destroy();
            game.Layouts.Make(layout, game.World.SceneRoot);
        }
        return game;
    }

    private static Folders FoldersOf(Options options)
    {
        string data = options.Data ??
            Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create), Name);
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
