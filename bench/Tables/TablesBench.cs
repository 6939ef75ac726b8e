using System.Diagnostics;
using System.Text.Json;

namespace Lanterns.Bench;

/// <summary>Loading the largest tables, compared to only parsing their files.</summary>
internal sealed class TablesBench : IBench
{
    public string Name => "tables";

    public string Aim => "at most 2 times plain parsing";

    public double Measure()
    {
        using var set = new FullSizeSet();
        return Best(() => set.Load().Dispose()) / Best(() => Parse(set));
    }

    private static void Parse(FullSizeSet set)
    {
        foreach (byte[] file in set.Files)
        {
            JsonDocument.Parse(file).Dispose();
        }
    }

    private static double Best(Action work)
    {
        double best = double.MaxValue;
        for (int i = 0; i < 5; i++)
        {
            GC.Collect();
            long start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return best;
    }
}
