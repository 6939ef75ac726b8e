namespace Lanterns.Bench;

/// <summary>The time of a frame at home.</summary>
internal sealed class HomeBench : IBench
{
    public string Name => "home";

    public string Aim => "at most 3";

    public double Measure()
    {
        using var stage = new HomeStage();
        return FrameCost.Time(stage.Game);
    }
}
