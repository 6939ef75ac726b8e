using System.Diagnostics;
using Lanterns.Desktop;
using Lanterns.Desktop.Tours;

namespace Lanterns.Bench;

/// <summary>
/// The time until the game's first scene reacts to a tap, compared to the first frame of an empty window of the same
/// library. Both run in their own processes.
/// </summary>
internal sealed class StartBench : IBench
{
    /// <summary>The argument with which this program runs one of the measured windows.</summary>
    public const string Inside = "--inside";

    private const string Empty = "empty";

    private const int Rounds = 7;

    public string Name => "start";

    public string Aim => "at most 2";

    /// <param name="side">
    /// the empty window, one of the two parts of an evening, or the folder for the game's files
    /// </param>
    public static int Run(string side)
    {
        if (side == Empty)
        {
            using var empty = new EmptyWindow();
            empty.Run();
            return 0;
        }
        string? fresh = side == Evening.Title ? Directory.CreateTempSubdirectory("lanterns-bench").FullName : null;
        using (var start = new Start(Options.Read(side == Evening.Home ? ["--account", "crew"] : ["--data", fresh ?? side])))
        using (GameWindow window = side is Evening.Title or Evening.Home ? new EveningWindow(start) : new TappedWindow(start))
        {
            window.Run();
        }
        if (fresh != null)
        {
            Directory.Delete(fresh, recursive: true);
        }
        return 0;
    }

    /// <summary>
    /// Starts one of the measured windows in its own process, with the same settings as players have.
    /// </summary>
    public static Process Begin(string side) => Process.Start(new ProcessStartInfo("dotnet", [typeof(StartBench).Assembly.Location, Inside, side])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
        // The same as in "desktop.csproj" and "play".
        Environment = { ["DOTNET_TieredPGO"] = "0", ["GLIBC_TUNABLES"] = "glibc.malloc.hugetlb=1" },
    })!;

    public double Measure()
    {
        using VirtualScreen? screen = VirtualScreen.StartIfNeeded(outlastsWindows: true);
        string data = Directory.CreateTempSubdirectory("lanterns-bench").FullName;
        // The first round doesn't count: it fills the disk cache, and the game writes its first files.
        double[] ratios = [.. Enumerable.Range(0, Rounds + 1).Select(_ => Time(data) / Time(Empty)).Skip(1).Order()];
        Directory.Delete(data, recursive: true);
        return ratios[Rounds / 2];
    }

    private static double Time(string side)
    {
        long start = Stopwatch.GetTimestamp();
        using Process process = Begin(side);
        string? line = process.StandardOutput.ReadLine();
        double seconds = Stopwatch.GetElapsedTime(start).TotalSeconds;
        process.WaitForExit();
        return line == "shown" ? seconds : throw new InvalidOperationException($"The side \"{side}\" never showed a frame.");
    }
}
