using System.Globalization;
using Lanterns.App;

namespace Lanterns.Desktop;

/// <summary>The options on the program's command line.</summary>
public sealed record Options
{
    private const string Usage = """
        Usage: play [OPTION...]
          --tour FILE         go through the steps of this file and end; with "-", through those that you type
          --out DIR           where a tour puts its pictures
          --data DIR          where the game keeps its files; left out, in your own data folder
          --size WxH          the window's size in pixels, such as 540x960
          --language LANG     en, tc, jp or sc
          --layout NAME       show one layout alone
          --screen NAME       open home at one of the screens below, with a sample account that shows it well
          --battle QUEST      fight this quest, such as 10111, with a sample account
          --shipfight ENEMY   fight this enemy's ship, such as 7, with a sample account
          --account NAME      the sample account: a file in content/samples, "crew" if left out;
                              alone, it opens home
          --seed N            the same chance, so the same fight, each time
          --clock DATE        begin on this day, such as 2024-02-29T23:50:00, not today
          --server URL        play on this server
          --festival ID       a machine for visitors: whoever types a player's ID plays as them, others play this one.
                              A server of its own has to be started with --festival yes

        A tour, --screen, --battle and --shipfight begin anew each time and keep nothing, unless --data says where.
        """;

    /// <summary>How many screens the help lists in a line.</summary>
    private const int Columns = 7;

    /// <summary>Stands for a tour whose steps are typed.</summary>
    public const string Typed = "-";

    public static string Help =>
        $"{Usage}\n\nScreens:\n{string.Join('\n', Reached().Chunk(Columns).Select(static line => "  " + string.Join(' ', line)))}";

    public string? Tour { get; init; }

    public string Out { get; init; } = "out";

    public string? Data { get; init; }

    public (int Width, int Height)? Size { get; init; }

    public string? Language { get; init; }

    public string? Layout { get; init; }

    /// <summary>The data folder that can't be written to. Set if the game only shows a message about that.</summary>
    public string? Refused { get; init; }

    public HomeTarget? Screen { get; init; }

    /// <summary>The quest to fight.</summary>
    public int? Battle { get; init; }

    /// <summary>The enemy ship to fight.</summary>
    public int? ShipFight { get; init; }

    /// <summary>The sample account.</summary>
    public string? Account { get; init; }

    public ulong? Seed { get; init; }

    /// <summary>The date and time at which the game begins.</summary>
    public DateTime? Clock { get; init; }

    public string? Server { get; init; }

    /// <summary>The player's ID for visitors at a festival who don't type their own.</summary>
    public int? Festival { get; init; }

    /// <summary>Skips title and download, and opens one screen or one fight with a sample account.</summary>
    public bool StartsDirectly => Screen != null || Battle != null || ShipFight != null || Account != null;

    public bool KeepsNothing => Tour != null || StartsDirectly;

    /// <exception cref="FormatException">One of them is wrong; the message says which.</exception>
    public static Options Read(string[] args)
    {
        var options = new Options();
        for (int i = 0; i < args.Length; i += 2)
        {
            string name = args[i], value = args.ElementAtOrDefault(i + 1) ?? "";
            options = name switch
            {
                "--tour" => options with { Tour = value },
                "--out" => options with { Out = value },
                "--data" => options with { Data = value },
                "--size" => options with { Size = ReadSize(value) },
                "--language" when value is "en" or "tc" or "jp" or "sc" or "" => options with { Language = value },
                "--language" => throw new FormatException($"The game doesn't speak \"{value}\", only en, tc, jp and sc."),
                "--layout" => options with { Layout = value },
                "--screen" => options with { Screen = ReadScreen(value) },
                "--battle" => options with { Battle = (int)ReadNumber(value, int.MaxValue) },
                "--shipfight" => options with { ShipFight = (int)ReadNumber(value, int.MaxValue) },
                "--account" => options with { Account = ReadAccount(value) },
                "--seed" => options with { Seed = ReadNumber(value, ulong.MaxValue) },
                "--clock" => options with { Clock = ReadDate(value) },
                "--server" => options with { Server = value },
                "--festival" => options with { Festival = (int)ReadNumber(value, int.MaxValue) },
                _ => throw new FormatException($"There is no option \"{name}\"."),
            };
            if (value.Length == 0)
            {
                throw new FormatException($"{name} needs a value.");
            }
        }
        return options is { StartsDirectly: true, Server: not null }
            ? throw new FormatException("Sample accounts are only on the game's own server.")
            : options;
    }

    private static ulong ReadNumber(string text, ulong most) =>
        ulong.TryParse(text, out ulong number) && number <= most ? number : throw new FormatException($"\"{text}\" is no number.");

    private static DateTime ReadDate(string text) =>
        DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date)
            ? date
            : throw new FormatException($"\"{text}\" is no date: write it as 2024-02-29T23:50:00.");

    private static string ReadAccount(string name)
    {
        string[] known = [.. Directory.GetFiles(Start.SampleFolder, "*.json").Select(Path.GetFileNameWithoutExtension).Order()!];
        return known.Contains(name)
            ? name
            : throw new FormatException($"There is no sample account \"{name}\". There are {string.Join(", ", known)}.");
    }

    /// <summary>The names of all screens that can be opened alone.</summary>
    private static IEnumerable<string> Reached() => HomeTarget.All.Where(DirectStart.Reaches).Select(static screen => screen.Name).Order();

    private static HomeTarget ReadScreen(string text)
    {
        HomeTarget? screen = HomeTarget.All.FirstOrDefault(screen => screen.Name.Equals(text, StringComparison.OrdinalIgnoreCase));
        return screen != null && DirectStart.Reaches(screen) ? screen : throw new FormatException($"There is no screen \"{text}\".");
    }

    private static (int Width, int Height) ReadSize(string text)
    {
        string[] parts = text.Split('x');
        return parts.Length == 2 && int.TryParse(parts[0], out int width) && int.TryParse(parts[1], out int height) &&
            width is >= 100 and <= 8192 && height is >= 100 and <= 8192
            ? (width, height)
            : throw new FormatException($"\"{text}\" is no size: write it as 540x960.");
    }
}
