using System.Diagnostics;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>The time of a frame up to the graphics library, against a plain loop that hands over the same quads.</summary>
internal sealed class FrameBench : IBench
{
    public string Name => "frame";

    public string Aim => "at most 3";

    public double Measure()
    {
        using var stage = new FullStage();
        Game game = stage.Game;
        var maker = new BatchMaker();
        Frame();
        Quad[] quads = game.Stage.List.Quads.ToArray();
        var list = new DrawList();
        var ratios = new List<double>();
        for (int i = 0; i < 400; i++)
        {
            long start = Stopwatch.GetTimestamp();
            Frame();
            long middle = Stopwatch.GetTimestamp();
            Plain();
            ratios.Add((middle - start) / (double)(Stopwatch.GetTimestamp() - middle));
        }
        ratios.RemoveRange(0, 200);
        ratios.Sort();
        return ratios[100];

        void Frame()
        {
            game.Step(1 / 60f);
            maker.Make(game.Stage.Draw());
        }

        void Plain()
        {
            list.Clear(game.Screen);
            foreach (ref readonly Quad quad in quads.AsSpan())
            {
                list.Add() = quad;
            }
            maker.Make(list);
        }
    }
}
