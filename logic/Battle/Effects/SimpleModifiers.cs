namespace Lanterns.Logic;

/// <param name="source">who caused the effect</param>
/// <param name="one">whom it changes</param>
public delegate void AmountAction(KZ_BattleCharacterBaseClass? source, KZ_BattleCharacterBaseClass one, float amount);

/// <summary>An effect with an amount: its value plus what its level adds.</summary>
public abstract class AmountModifier(
    float value, AmountAction act, ulong stateType = KZ_Modifier.NONE,
    KZ_ModifierApplyTime applyTime = KZ_ModifierApplyTime.ALWAYS)
    : KZ_Modifier(value, stateType, applyTime)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        act(sourceChar, battleChar, modifyValue + addPower);
}

/// <summary>An effect that multiplies something, to increase (sign 1) or decrease it (-1) by a percentage.</summary>
public abstract class ShareModifier(float value, int sign, AmountAction multiply, ulong stateType = KZ_Modifier.NONE)
    : KZ_Modifier(value, stateType)
{
    private readonly float factor = 1 + (sign * value * 0.01f);

    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        multiply(sourceChar, battleChar, factor + (sign * addPower * 0.01f));
}

/// <summary>An effect that sets something. Its level doesn't matter.</summary>
public abstract class SettingModifier<T>(T value, Action<KZ_BattleCharacterBaseClass, T> set) : KZ_Modifier
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        set(battleChar, value);
}

/// <summary>An effect that acts only once. Its level doesn't matter.</summary>
public abstract class OnceModifier(Action<KZ_BattleCharacterBaseClass, KZ_BattleCharacterBaseClass> act, float value = 0)
    : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        act(sourceChar!, battleChar);
}
