namespace Lanterns.Desktop;

/// <summary>What the program was told on its command line.</summary>
public sealed record Options
{
    public const string Help = """
        Usage: play [OPTION...]
          --tour FILE         go through the steps of this file and end
          --out DIR           where a tour puts its pictures
          --data DIR          where the game keeps its files; left out, in your own data folder.
                              A tour without it begins as a new player and keeps nothing
          --size WxH          the window's size in pixels, such as 540x960
          --language LANG     en, tc, jp or sc
          --layout NAME       show one layout alone
          --server URL        play on this server
        """;

    public string? Tour { get; init; }

    public string Out { get; init; } = "out";

    public string? Data { get; init; }

    public (int Width, int Height)? Size { get; init; }

    public string? Language { get; init; }

    public string? Layout { get; init; }

    public string? Server { get; init; }

    /// <exception cref="FormatException">One of them makes no sense; the message says which.</exception>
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
                "--server" => options with { Server = value },
                _ => throw new FormatException($"There is no option \"{name}\"."),
            };
            if (value.Length == 0)
            {
                throw new FormatException($"{name} needs a value.");
            }
        }
        return options;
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
