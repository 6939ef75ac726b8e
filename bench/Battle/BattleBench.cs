using System.Diagnostics;
using System.Numerics;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// The time of a frame up to the graphics library in the second in which five skills strike nine enemies, against a plain loop that
/// hands over the same quads.
/// </summary>
internal sealed class BattleBench : IBench
{
    /// <summary>The first fights let the runtime make the code fast; it does so while nobody works.</summary>
    private const int Fights = 24, Counted = 8, Frames = 60, Rest = 300;

    public string Name => "battle";

    public string Aim => "at most 2";

    public double Measure()
    {
        using var stage = new BattleStage();
        Game game = stage.Game;
        BatchMaker maker = new(), plain = new();
        var list = new DrawList();
        var ratios = new List<double>();
        for (int fight = 0; fight < Fights; fight++)
        {
            stage.Begin();
            Thread.Sleep(fight < Fights - Counted ? Rest : 0);
            for (int frame = 0; frame < Frames; frame++)
            {
                long start = Stopwatch.GetTimestamp();
                stage.Step();
                maker.Make(game.Stage.List);
                double whole = Stopwatch.GetElapsedTime(start).TotalMicroseconds;

                Quad[] quads = game.Stage.List.Quads.ToArray();
                Vector4[] clips = [.. game.Stage.List.Clips.Skip(1)];
                // The first time fetches its memory, which the frame has driven out of the processor.
                Plain(quads, clips);
                start = Stopwatch.GetTimestamp();
                Plain(quads, clips);
                if (fight >= Fights - Counted)
                {
                    ratios.Add(whole / Stopwatch.GetElapsedTime(start).TotalMicroseconds);
                }
            }
        }
        ratios.Sort();
        return ratios[ratios.Count / 2];

        void Plain(Quad[] quads, Vector4[] clips)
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
}
