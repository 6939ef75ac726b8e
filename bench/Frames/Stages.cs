using System.Runtime;
using Lanterns.Desktop.Drawing;

namespace Lanterns.Bench;

/// <summary>What frames cost at the busiest moments of the game.</summary>
internal static class Stages
{
    private const int Second = 60, Counted = 20;

    /// <summary>The runtime makes code fast only when it has seen it at work for some time.</summary>
    private const int WarmUp = 40;

    private static readonly (string Name, Func<IStage> Open)[] all =
    [
        ("6,000 objects", static () => new FullStage()), ("home", static () => new HomeStage()),
        ("a list of 3,000 people", static () => new ListStage()), ("a melee", static () => new MeleeStage()),
        ("five skills at once", static () => new BattleStage()), ("ship against ship", static () => new ShipFightStage()),
    ];

    /// <summary>The worst stage's figure.</summary>
    public static double Worst(Func<Action, double> frame, Func<double[], double> choose) =>
        all.Max(stage => Measure(stage.Name, stage.Open, frame, choose));

    /// <summary>
    /// One stage's figure. Each second is played again and again, and of each of its frames the best time counts: the
    /// machine has other things to do, too.
    /// </summary>
    /// <param name="frame">measures one frame, which is all work up to the graphics library</param>
    /// <param name="choose">which of the second's frames counts</param>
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

    /// <summary>The runtime finds out what to make fast, and does so while nobody works.</summary>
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
