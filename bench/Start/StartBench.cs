using System.Diagnostics;
using Lanterns.Desktop;
using Lanterns.Desktop.Tours;

namespace Lanterns.Bench;

/// <summary>
/// The time until the game's first scene takes a tap, against that until an empty window of the same library shows its first
/// frame. Both run as processes of their own.
/// </summary>
internal sealed class StartBench : IBench
{
    /// <summary>The word that makes this program one of the two sides.</summary>
    public const string Inside = "--inside";

    private const string Empty = "empty";

    private const int Rounds = 7;

    public string Name => "start";

    public string Aim => "at most 2";

    /// <param name="side">the empty window, one of an evening's two parts, or the folder where the game keeps its files</param>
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

    /// <summary>Another process with a side of its own, started as players start the game.</summary>
    public static Process Begin(string side) => Process.Start(new ProcessStartInfo("dotnet", [typeof(StartBench).Assembly.Location, Inside, side])
    {
        RedirectStandardOutput = true,
        RedirectStandardError = true,
        // As the game's own project and "play" say it.
        Environment = { ["DOTNET_TieredPGO"] = "0", ["GLIBC_TUNABLES"] = "glibc.malloc.hugetlb=1" },
    })!;

    public double Measure()
    {
        using VirtualScreen? screen = VirtualScreen.StartIfNeeded();
        string data = Directory.CreateTempSubdirectory("lanterns-bench").FullName;
        // The first round only warms the disk, and writes what the game keeps from its first start on.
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
