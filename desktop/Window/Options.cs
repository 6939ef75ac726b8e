namespace Lanterns.Desktop;

/// <summary>What the program was told on its command line.</summary>
public sealed record Options
{
    public const string Help = """
        Usage: play [OPTION...]
          --tour FILE         go through the steps of this file and end
          --out DIR           where a tour puts its pictures
          --data DIR          where the game keeps its files; left out, in your own data folder
          --size WxH          the window's size in pixels, such as 540x960
          --language LANG     en, tc, jp or sc
          --layout NAME       show one layout alone
          --server URL        play on this server
        """;

    public string? Tour { get; private set; }

    public string Out { get; private set; } = "out";

    public string? Data { get; private set; }

    public (int Width, int Height)? Size { get; private set; }

    public string? Language { get; private set; }

    public string? Layout { get; private set; }

    public string? Server { get; private set; }

    /// <exception cref="FormatException">One of them makes no sense; the message says which.</exception>
    public static Options Read(string[] args)
    {
        var options = new Options();
        for (int i = 0; i < args.Length; i += 2)
        {
            string value = i + 1 < args.Length ? args[i + 1] : "";
            if (value.Length == 0 && args[i].StartsWith("--", StringComparison.Ordinal))
            {
                throw new FormatException($"{args[i]} needs a value.");
            }
            switch (args[i])
            {
                case "--tour":
                    options.Tour = value;
                    break;
                case "--out":
                    options.Out = value;
                    break;
                case "--data":
                    options.Data = value;
                    break;
                case "--size":
                    options.Size = ReadSize(value);
                    break;
                case "--language":
                    options.Language = value is "en" or "tc" or "jp" or "sc"
                        ? value : throw new FormatException($"The game doesn't speak \"{value}\", only en, tc, jp and sc.");
                    break;
                case "--layout":
                    options.Layout = value;
                    break;
                case "--server":
                    options.Server = value;
                    break;
                default:
                    throw new FormatException($"There is no option \"{args[i]}\".");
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
