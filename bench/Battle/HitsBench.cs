using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Lanterns.Bench;

/// <summary>A million blows with everything that belongs to them, against the bare formula.</summary>
internal sealed class HitsBench : IBench
{
    private const int Count = 1_000_000;

    public string Name => "hits";

    public string Aim => "at most 20 times the bare formula";

    public double Measure()
    {
        using var ring = new Ring();
        float sum = 0;
        double bare = Best(() =>
        {
            for (int i = 0; i < Count; i++)
            {
                sum += Formula(100, 1000 + (i & 7), 400, 1.5f, 1, 1, 1, 1);
            }
        });
        return Best(() =>
        {
            for (int i = 0; i < Count; i++)
            {
                ring.Strike();
            }
        }) / bare;
    }

    [MethodImpl(MethodImplOptions.NoInlining)]
    private static float Formula(
        float power, float attack, float defence, float element, float taken, float dealt, float up, float down) =>
        power * Math.Max(0, attack - (0.5f * defence)) * 0.01f * element * (taken * dealt) * up * down;

    private static double Best(Action work)
    {
        double best = double.MaxValue;
        for (int run = 0; run < 7; run++)
        {
            long start = Stopwatch.GetTimestamp();
            work();
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return best;
    }
}
