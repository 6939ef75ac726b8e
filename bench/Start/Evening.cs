using System.Diagnostics;
using System.Globalization;
using Lanterns.Desktop.Tours;

namespace Lanterns.Bench;

/// <summary>
/// Plays an evening in the real window, and measures what a player notices. It is played once for all benches that need
/// it. Each figure is the lowest of several evenings, as the machine also does other things.
/// </summary>
internal static class Evening
{
    /// <summary>
    /// Its two parts, each in its own process: a new player's way to the title, and a returning player at home.
    /// </summary>
    public const string Title = "title", Home = "home";

    private const int Evenings = 3;

    private static readonly Lazy<Dictionary<string, double>> figures = new(Play);

    public static double Figure(string name) => figures.Value[name];

    /// <summary>The highest figure whose name begins like this.</summary>
    public static (string Name, double Figure) Worst(string names) => figures.Value
        .Where(figure => figure.Key.StartsWith(names, StringComparison.Ordinal))
        .Select(static figure => (figure.Key, figure.Value)).MaxBy(static figure => figure.Value);

    private static Dictionary<string, double> Play()
    {
        using VirtualScreen? screen = VirtualScreen.StartIfNeeded(outlastsWindows: true);
        var found = new Dictionary<string, double>();
        for (int i = 0; i < Evenings; i++)
        {
            Play(Title, found);
            Play(Home, found);
        }
        return found;
    }

    private static void Play(string part, Dictionary<string, double> found)
    {
        long start = Stopwatch.GetTimestamp();
        using Process process = StartBench.Begin(part);
        process.ErrorDataReceived += static (_, _) => { };
        process.BeginErrorReadLine();
        while (process.StandardOutput.ReadLine() is { } line)
        {
            if (line == part)
            {
                Add(line, Stopwatch.GetElapsedTime(start).TotalSeconds);
            }
            else if (line.Split(' ') is [var name, var figure] && double.TryParse(figure, CultureInfo.InvariantCulture, out double value))
            {
                Add(name, value);
            }
        }
        process.WaitForExit();

        void Add(string name, double figure) => found[name] = Math.Min(figure, found.GetValueOrDefault(name, figure));
    }
}
