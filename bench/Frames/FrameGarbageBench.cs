namespace Lanterns.Bench;

/// <summary>The bytes that a median frame of the same scene leaves behind.</summary>
internal sealed class FrameGarbageBench : IBench
{
    public string Name => "frame-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new FullStage();
        return FrameCost.Garbage(stage.Game);
    }
}
