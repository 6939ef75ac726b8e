using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>The memory that the largest tables use, compared to the size of their files.</summary>
internal sealed class TablesMemoryBench : IBench
{
    public string Name => "tables-memory";

    public string Aim => "at most the size of the files";

    public double Measure()
    {
        using var set = new FullSizeSet();
        long size = set.Files.Sum(static file => (long)file.Length);
        long before = Used();
        using Game game = set.Load();
        long kept = Used() - before;
        GC.KeepAlive(game);
        return (double)kept / size;
    }

    private static long Used()
    {
        GC.Collect(2, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        return GC.GetTotalMemory(forceFullCollection: false);
    }
}
