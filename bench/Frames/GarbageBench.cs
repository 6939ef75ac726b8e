namespace Lanterns.Bench;

/// <summary>
/// The bytes that a usual frame allocates at the busiest moments. That is the median, as new things appear in fewer
/// than half of the frames.
/// </summary>
internal sealed class GarbageBench : IBench
{
    public string Name => "garbage";

    public string Aim => "0 bytes";

    public double Measure() => Stages.Worst(Bytes, Usual);

    public static double Bytes(Action frame)
    {
        long before = GC.GetAllocatedBytesForCurrentThread();
        frame();
        return GC.GetAllocatedBytesForCurrentThread() - before;
    }

    public static double Usual(double[] second) => second.Order().ElementAt(second.Length / 2);
}
