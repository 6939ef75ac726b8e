namespace Lanterns.Bench;

/// <summary>The bytes that a median frame of a busy fight leaves behind.</summary>
internal sealed class MeleeGarbageBench : IBench
{
    public string Name => "melee-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new MeleeStage();
        return FrameCost.Garbage(stage.Game);
    }
}
