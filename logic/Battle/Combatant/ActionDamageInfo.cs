namespace Lanterns.Logic;

/// <summary>The damage of a whole action to one target. Its hits divide it among themselves.</summary>
public struct ActionDamageInfo
{
    public float totalDamage;
    public bool isCritical;

    /// <summary>An ability strengthened it, which has an extra effect on the screen.</summary>
    public bool isKiller;
    public bool isDestroyBarrier;
}
