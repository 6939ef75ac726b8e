namespace Lanterns.Bench;

/// <summary>The bytes that a frame leaves behind on the way through the whole list.</summary>
internal sealed class ListGarbageBench : IBench
{
    private const int Frames = 2400;

    public string Name => "list-garbage";

    public string Aim => "0 bytes";

    public double Measure()
    {
        using var stage = new ListStage();
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
        {
            stage.Step();
        }
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }
}
