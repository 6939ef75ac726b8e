namespace Lanterns.Logic;

/// <summary>
/// One effect, as the data names it: "AttackUP": 20. Tables build it once, all battles share it, and it never changes.
/// <see cref="Families"/> lists the keys.
/// </summary>
public abstract partial class KZ_Modifier(
    float modifyValue = 0,
    ulong stateType = KZ_Modifier.NONE,
    KZ_ModifierApplyTime applyTime = KZ_ModifierApplyTime.ALWAYS,
    KZ_ModifierProcessOrder processOrder = KZ_ModifierProcessOrder.NORMAL)
{
    public readonly float modifyValue = modifyValue;

    /// <summary>The states that it stands for: what resists it, clears it and shows it.</summary>
    public readonly ulong stateType = stateType;
    public readonly KZ_ModifierApplyTime applyTime = applyTime;
    public readonly KZ_ModifierProcessOrder processOrder = processOrder;

    /// <summary>It ends with the wave.</summary>
    public bool isSectionExpired { get; init; }

    /// <summary>For the log.</summary>
    public string GetDesc() => FormattableString.Invariant($"{GetType().Name} value: {modifyValue}");

    /// <summary>
    /// Changes one combatant. Numbers are single precision, rounded after each operation, and cut off towards zero where
    /// they become whole ones.
    /// </summary>
    /// <param name="sourceChar">whom the effect comes from; one that always acts may come from nobody</param>
    /// <param name="addPower">what the level of the effect adds to its value</param>
    public abstract void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower);
}
