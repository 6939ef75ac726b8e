using System.Diagnostics;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// A frame of the busy scene in which an object is switched, moved in the tree, made and destroyed, against one in which nothing
/// changes.
/// </summary>
internal sealed class ChangeBench : IBench
{
    private const int Rounds = 1001;

    public string Name => "change";

    public string Aim => "at most 1.2";

    public double Measure()
    {
        using var stage = new FullStage();
        Game game = stage.Game;
        Node root = game.World.SceneRoot;
        double[] still = new double[Rounds], changed = new double[Rounds];
        for (int i = -Rounds; i < Rounds; i++)
        {
            still[Math.Max(i, 0)] = Frame(-1);
            changed[Math.Max(i, 0)] = Frame(i + Rounds);
        }
        Array.Sort(still);
        Array.Sort(changed);
        return changed[Rounds / 2] / still[Rounds / 2];

        double Frame(int turn)
        {
            long start = Stopwatch.GetTimestamp();
            if (turn >= 0)
            {
                Change(root, turn);
            }
            game.Step(1 / 60f);
            game.Stage.Draw();
            return Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }
    }

    private static void Change(Node root, int turn)
    {
        Node one = root.Children[turn * 131 % 2000 + 500];
        one.Active = !one.Active;
        one.SetIndex(root.Children.Count / 2);
        var spark = new Node("Spark", one);
        spark.Add<Sprite>();
        spark.SetParent(root);
        spark.Destroy();
    }
}
