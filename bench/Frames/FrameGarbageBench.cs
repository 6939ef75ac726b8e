namespace Lanterns.Bench;

/// <summary>The bytes that a median frame of the same scene leaves behind.</summary>
internal sealed class FrameGarbageBench : IBench
{
    public string Name => "frame-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new FullStage();
        long[] bytes = new long[201];
        for (int i = -60; i < bytes.Length; i++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            stage.Game.Step(1 / 60f);
            stage.Game.Stage.Draw();
            bytes[Math.Max(i, 0)] = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Array.Sort(bytes);
        return bytes[100];
    }
}
