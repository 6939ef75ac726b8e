namespace Lanterns.Logic;

/// <summary>The share of its defence that a race keeps when a certain combatant attacks it.</summary>
public readonly record struct KZ_AttributeOverride(int conditionValue, float overrideValue)
{
    public KZ_AttributeOverride()
        : this(0, 1)
    {
    }
}
