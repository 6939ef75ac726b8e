using System.Runtime;
using Lanterns.Desktop.Drawing;

namespace Lanterns.Bench;

/// <summary>Measures frames at the busiest moments of the game.</summary>
internal static class Stages
{
    private const int Second = 60, Counted = 20;

    /// <summary>The seconds that aren't counted, in which the runtime optimizes the code.</summary>
    private const int WarmUp = 40;

    private static readonly (string Name, Func<IStage> Open)[] all =
    [
        ("6,000 objects", static () => new FullStage()), ("home", static () => new HomeStage()),
        ("a list of 3,000 people", static () => new ListStage()), ("a melee", static () => new MeleeStage()),
        ("five skills at once", static () => new BattleStage()), ("ship against ship", static () => new ShipFightStage()),
    ];

    /// <summary>The highest figure of all stages.</summary>
    public static double Worst(Func<Action, double> frame, Func<double[], double> choose) =>
        all.Max(stage => Measure(stage.Name, stage.Open, frame, choose));

    /// <summary>
    /// One stage's figure. The same second is played again and again, and for each of its frames the lowest figure
    /// counts, as the machine also does other things.
    /// </summary>
    /// <param name="frame">measures one frame: all work up to the calls of the graphics library</param>
    /// <param name="choose">chooses the result from the figures of all frames</param>
    public static double Measure(string name, Func<IStage> stage, Func<Action, double> frame, Func<double[], double> choose)
    {
        using IStage open = stage();
        var maker = new BatchMaker();
        double[] best = [.. Enumerable.Repeat(double.MaxValue, Second)];
        Action step = () =>
        {
            open.Game.Step(1f / Second);
            maker.Make(open.Game.Stage.Draw());
        };
        for (int second = 0; second < WarmUp + Counted; second++)
        {
            open.Begin();
            Settle();
            for (int i = 0; i < Second; i++)
            {
                double figure = frame(step);
                best[i] = second < WarmUp ? best[i] : Math.Min(best[i], figure);
            }
        }
        double chosen = choose(best);
        Console.Error.WriteLine($"    {name}: {chosen:0.##}");
        return chosen;
    }

    /// <summary>Waits until the runtime has optimized the code that it has found to be used often.</summary>
    private static void Settle()
    {
        long before;
        do
        {
            before = JitInfo.GetCompiledMethodCount();
            Thread.Sleep(20);
        }
        while (before != JitInfo.GetCompiledMethodCount());
    }
}
