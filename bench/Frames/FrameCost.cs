using System.Diagnostics;
using System.Numerics;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>What the frames of a game cost that stands as it is.</summary>
internal static class FrameCost
{
    /// <summary>The runtime makes code fast only when it has seen it at work for some time.</summary>
    private static readonly TimeSpan WarmUp = TimeSpan.FromSeconds(2);

    /// <summary>The time of a frame up to the graphics library, against a plain loop that hands over the same quads.</summary>
    public static double Time(Game game)
    {
        BatchMaker maker = new(), plain = new();
        Frame();
        Quad[] quads = game.Stage.List.Quads.ToArray();
        Vector4[] clips = [.. game.Stage.List.Clips.Skip(1)];
        var list = new DrawList();
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUp;)
        {
            Frame();
            Plain();
        }
        double[] ratios = new double[201];
        for (int i = 0; i < ratios.Length; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Frame();
            double frame = Stopwatch.GetElapsedTime(start).TotalMicroseconds;
            start = Stopwatch.GetTimestamp();
            Plain();
            ratios[i] = frame / Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }
        Array.Sort(ratios);
        return ratios[100];

        void Frame()
        {
            game.Step(1 / 60f);
            maker.Make(game.Stage.Draw());
        }

        void Plain()
        {
            list.Clear(game.Screen);
            list.Clips.AddRange(clips);
            foreach (ref readonly Quad quad in quads.AsSpan())
            {
                list.Add() = quad;
            }
            plain.Make(list);
        }
    }

    /// <summary>The bytes that a median frame leaves behind.</summary>
    public static double Garbage(Game game)
    {
        for (long start = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(start) < WarmUp;)
        {
            Frame();
        }
        long[] bytes = new long[201];
        for (int i = 0; i < bytes.Length; i++)
        {
            bytes[i] = Frame();
        }
        Array.Sort(bytes);
        return bytes[100];

        long Frame()
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            game.Step(1 / 60f);
            game.Stage.Draw();
            return GC.GetAllocatedBytesForCurrentThread() - before;
        }
    }
}
