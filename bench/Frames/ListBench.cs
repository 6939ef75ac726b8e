namespace Lanterns.Bench;

/// <summary>The time of a frame while 3,000 characters scroll by.</summary>
internal sealed class ListBench : IBench
{
    public string Name => "list";

    public string Aim => "at most 2";

    public double Measure()
    {
        using var stage = new ListStage();
        return FrameCost.Time(stage.Game);
    }
}
