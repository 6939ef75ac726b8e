using System.Diagnostics;
using Lanterns.App;
using Lanterns.Desktop.Drawing;
using Lanterns.Logic;

namespace Lanterns.Bench;

/// <summary>How long the list of 3,000 characters takes from the call to its first complete frame, against sorting 3,000 numbers.</summary>
internal sealed class ListOpenBench : IBench
{
    /// <summary>The first ones let the runtime make the code fast.</summary>
    private const int Rounds = 4000, Counted = 401;

    public string Name => "list-open";

    public string Aim => "as low as it goes";

    public double Measure()
    {
        using var stage = new ListStage();
        var maker = new BatchMaker();
        var chance = new Random(1);
        double[] ratios = new double[Counted];
        for (int i = 0; i < Rounds; i++)
        {
            KZ_CharacterListMainClass.DestroyUI();
            KZ_CharData[] crew = [.. KZ_GlobalData.Instance.charData];
            chance.Shuffle(crew);
            KZ_GlobalData.Instance.charData = [.. crew];
            int[] keys = [.. crew.Select(static character => character.UID)];

            long start = Stopwatch.GetTimestamp();
            ListStage.Open();
            stage.Game.Step(1 / 60f);
            maker.Make(stage.Game.Stage.Draw());
            long middle = Stopwatch.GetTimestamp();
            Array.Sort(keys);
            ratios[i % Counted] = (middle - start) / (double)(Stopwatch.GetTimestamp() - middle);
        }
        Array.Sort(ratios);
        return ratios[Counted / 2];
    }
}
