using System.Diagnostics;

namespace Lanterns.Bench;

/// <summary>The game's own work in the longest frame of its busiest moments, in milliseconds.</summary>
internal sealed class WorkBench : IBench
{
    public string Name => "work";

    public string Aim => "at most 1 ms";

    public double Measure() => Stages.Worst(Milliseconds, Longest);

    public static double Milliseconds(Action frame)
    {
        long start = Stopwatch.GetTimestamp();
        frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public static double Longest(double[] second) => second.Max();
}
