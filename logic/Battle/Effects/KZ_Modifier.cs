namespace Lanterns.Logic;

/// <summary>
/// An effect on a combatant. The data writes it as a key and a value, such as "AttackUP": 20; <see cref="Families"/> lists the
/// keys. It never changes, and all battles share the same objects.
/// </summary>
public abstract partial class KZ_Modifier(
    float modifyValue = 0,
    ulong stateType = KZ_Modifier.NONE,
    KZ_ModifierApplyTime applyTime = KZ_ModifierApplyTime.ALWAYS,
    KZ_ModifierProcessOrder processOrder = KZ_ModifierProcessOrder.NORMAL)
{
    public readonly float modifyValue = modifyValue;

    /// <summary>The states that it causes. They decide who is immune to it, what ends it, and which icons it has.</summary>
    public readonly ulong stateType = stateType;
    public readonly KZ_ModifierApplyTime applyTime = applyTime;
    public readonly KZ_ModifierProcessOrder processOrder = processOrder;

    /// <summary>It ends with the wave.</summary>
    public bool isSectionExpired { get; init; }

    /// <summary>For the log.</summary>
    public string GetDesc() => FormattableString.Invariant($"{GetType().Name} value: {modifyValue}");

    /// <summary>Changes one combatant. Calculates in single precision, and truncates to whole numbers.</summary>
    /// <param name="sourceChar">who caused the effect; null for the bonus of a column</param>
    /// <param name="addPower">what the level of the effect adds to its value</param>
    public abstract void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower);
}
