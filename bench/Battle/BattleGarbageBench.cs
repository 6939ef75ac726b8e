namespace Lanterns.Bench;

/// <summary>The bytes that a median frame of the same second leaves behind.</summary>
internal sealed class BattleGarbageBench : IBench
{
    private const int Frames = 60;

    public string Name => "battle-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new BattleStage();
        long[] bytes = new long[Frames];
        for (int fight = 0; fight < 3; fight++)
        {
            stage.Begin();
            for (int frame = 0; frame < Frames; frame++)
            {
                long before = GC.GetAllocatedBytesForCurrentThread();
                stage.Step();
                bytes[frame] = GC.GetAllocatedBytesForCurrentThread() - before;
            }
        }
        Array.Sort(bytes);
        return bytes[Frames / 2];
    }
}
