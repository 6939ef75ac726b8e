namespace Lanterns.Logic;

/// <summary>What an action does to one target, before its hits share it out.</summary>
public struct ActionDamageInfo
{
    public float totalDamage;
    public bool isCritical;

    /// <summary>An ability made it stronger, and shows it.</summary>
    public bool isKiller;
    public bool isDestroyBarrier;
}
