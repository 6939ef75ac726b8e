namespace Lanterns.Desktop;

/// <summary>Notices when the machine runs short of memory: once, until there was clearly enough again.</summary>
internal sealed class MemoryWatch
{
    private const double Enough = 0.9;

    private int collections;
    private bool isShort;

    /// <summary>Memory is measured at each garbage collection; in between there is nothing new to learn.</summary>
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
