namespace Lanterns.Desktop;

/// <summary>Notices when the machine runs out of memory: only once, until there is clearly enough again.</summary>
internal sealed class MemoryWatch
{
    private const double Enough = 0.9;

    private int collections;
    private bool isShort;

    /// <summary>Only looks after a garbage collection, as that is when memory is measured.</summary>
    public bool RunsShort()
    {
        if (collections == GC.CollectionCount(0))
        {
            return false;
        }
        collections = GC.CollectionCount(0);
        GCMemoryInfo memory = GC.GetGCMemoryInfo();
        bool wasShort = isShort;
        isShort = memory.MemoryLoadBytes >= memory.HighMemoryLoadThresholdBytes * (wasShort ? Enough : 1);
        return isShort && !wasShort;
    }
}
