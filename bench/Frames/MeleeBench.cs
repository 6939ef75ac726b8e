namespace Lanterns.Bench;

/// <summary>The time of a frame of a busy fight.</summary>
internal sealed class MeleeBench : IBench
{
    public string Name => "melee";

    public string Aim => "at most 5";

    public double Measure()
    {
        using var stage = new MeleeStage();
        return FrameCost.Time(stage.Game);
    }
}
