namespace Lanterns.Bench;

internal sealed class HitGarbageBench : IBench
{
    private const int Count = 1000;

    public string Name => "hit-garbage";

    public string Aim => "0 bytes a blow";

    public double Measure()
    {
        using var ring = new Ring();
        Strike();
        long before = GC.GetAllocatedBytesForCurrentThread();
        Strike();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Count;

        void Strike()
        {
            for (int i = 0; i < Count; i++)
            {
                ring.Strike();
            }
        }
    }
}
