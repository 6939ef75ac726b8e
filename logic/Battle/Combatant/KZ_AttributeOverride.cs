namespace Lanterns.Logic;

/// <summary>How much of its defence a race keeps against a combatant.</summary>
public readonly record struct KZ_AttributeOverride(int conditionValue, float overrideValue)
{
    public KZ_AttributeOverride()
        : this(0, 1)
    {
    }
}
