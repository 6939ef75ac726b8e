namespace Lanterns.Bench;

/// <summary>The bytes that a median frame leaves behind while home stands still.</summary>
internal sealed class HomeGarbageBench : IBench
{
    public string Name => "home-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new HomeStage();
        return FrameCost.Garbage(stage.Game);
    }
}
