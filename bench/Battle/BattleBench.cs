using System.Diagnostics;
using System.Numerics;
using System.Runtime;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// The time of a frame up to the graphics library in the second in which five skills strike nine enemies, against a plain loop that
/// hands over the same quads.
/// </summary>
internal sealed class BattleBench : IBench
{
    private const int Fights = 80, Counted = 20, Frames = 60;

    public string Name => "battle";

    public string Aim => "at most 2";

    public double Measure()
    {
        using var stage = new BattleStage();
        Game game = stage.Game;
        BatchMaker maker = new(), plain = new();
        var list = new DrawList();
        Quad[] quads = [];
        var clips = new List<Vector4>();
        var ratios = new List<double>();
        for (int fight = 0; fight < Fights; fight++)
        {
            stage.Begin();
            Settle();
            for (int frame = 0; frame < Frames; frame++)
            {
                long start = Stopwatch.GetTimestamp();
                stage.Step();
                maker.Make(game.Stage.List);
                double whole = Stopwatch.GetElapsedTime(start).TotalMicroseconds;

                int count = game.Stage.List.Count;
                quads = quads.Length < count ? new Quad[count * 2] : quads;
                game.Stage.List.Quads.CopyTo(quads);
                clips.Clear();
                clips.AddRange(game.Stage.List.Clips.Skip(1));
                // A program that did nothing else would find its memory in the processor's cache: so the second time counts.
                Plain(count);
                start = Stopwatch.GetTimestamp();
                Plain(count);
                if (fight >= Fights - Counted)
                {
                    ratios.Add(whole / Stopwatch.GetElapsedTime(start).TotalMicroseconds);
                }
            }
        }
        ratios.Sort();
        return ratios[ratios.Count / 2];

        void Plain(int count)
        {
            list.Clear(game.Screen);
            list.Clips.AddRange(clips);
            foreach (ref readonly Quad quad in quads.AsSpan(0, count))
            {
                list.Add() = quad;
            }
            plain.Make(list);
        }
    }

    /// <summary>In the first fights the runtime finds out what to make fast. It does so while nobody works.</summary>
    private static void Settle()
    {
        long before;
        do
        {
            before = JitInfo.GetCompiledMethodCount();
            Thread.Sleep(150);
        }
        while (before != JitInfo.GetCompiledMethodCount());
    }
}
