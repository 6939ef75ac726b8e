namespace Lanterns.Bench;

/// <summary>The time of a frame of a busy scene.</summary>
internal sealed class FrameBench : IBench
{
    public string Name => "frame";

    public string Aim => "at most 3";

    public double Measure()
    {
        using var stage = new FullStage();
        return FrameCost.Time(stage.Game);
    }
}
