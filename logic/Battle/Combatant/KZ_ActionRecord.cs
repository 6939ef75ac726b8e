namespace Lanterns.Logic;

/// <summary>How one enemy has used one of its actions.</summary>
public sealed class KZ_ActionRecord
{
    /// <summary>Choices, and turns, for which it is not to be had.</summary>
    public int cooldownActionCount;
    public int cooldownTurnCount;
    public int count;

    public void Reset() => cooldownActionCount = cooldownTurnCount = count = 0;
}
