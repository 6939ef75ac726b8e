namespace Lanterns.Bench;

/// <summary>The bytes that a frame leaves behind where most happens. Those in which something new appears are fewer than half.</summary>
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
