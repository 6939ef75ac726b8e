namespace Lanterns.Logic;

/// <param name="source">whom the effect comes from</param>
/// <param name="one">who bears it</param>
public delegate void Deed(KZ_BattleCharacterBaseClass? source, KZ_BattleCharacterBaseClass one, float amount);

/// <summary>Does one thing, as strongly as its value and its level together say.</summary>
public abstract class AmountModifier(
    float value, Deed act, ulong stateType = KZ_Modifier.NONE,
    KZ_ModifierApplyTime applyTime = KZ_ModifierApplyTime.ALWAYS)
    : KZ_Modifier(value, stateType, applyTime)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        act(sourceChar, battleChar, modifyValue + addPower);
}

/// <summary>Multiplies something, up (sign 1) or down (-1) by this many percent.</summary>
public abstract class ShareModifier(float value, int sign, Deed multiply, ulong stateType = KZ_Modifier.NONE)
    : KZ_Modifier(value, stateType)
{
    private readonly float factor = 1 + (sign * value * 0.01f);

    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        multiply(sourceChar, battleChar, factor + (sign * addPower * 0.01f));
}

/// <summary>Sets something, whatever its level.</summary>
public abstract class SettingModifier<T>(T value, Action<KZ_BattleCharacterBaseClass, T> set) : KZ_Modifier
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        set(battleChar, value);
}

/// <summary>Does one thing once, whatever its level.</summary>
public abstract class OnceModifier(Action<KZ_BattleCharacterBaseClass, KZ_BattleCharacterBaseClass> act, float value = 0)
    : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        act(sourceChar!, battleChar);
}
