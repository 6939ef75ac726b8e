namespace Lanterns.Logic;

/// <summary>What gives skill points and barriers.</summary>
internal static class PowerModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "AddSP", static value => new KZ_AddSPModifier(value.Int) },
        { "SPFull", static _ => new KZ_SPFullModifier() },
        { "SPRegenFixed", static value => new KZ_SPRegenFixedModifier(value.Float) },
        { "SectionAddFixedSP", static value => new KZ_SectionAddFixedSPModifier(value.Int) },
        { "TurnAddFixedSP", static value => new KZ_TurnAddFixedSPModifier(value.Int) },
        { "Barrier", static value => new KZ_BarrierModifier(value.Float) },
        { "BarrierUp", static value => new KZ_BarrierUpModifier(value.Float) },
        { "BarrierDown", static value => new KZ_BarrierDownModifier(value.Float) },
        { "BarrierEffect", static value => new KZ_BarrierEffectModifier(value.Int) },
        { "SPRegen", static value => new KZ_SPRegenFixedModifier(value.Float) },
    };
}

public sealed class KZ_AddSPModifier(int value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.AddSP((int)(modifyValue + addPower));
}

public sealed class KZ_SPFullModifier() : KZ_Modifier(applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.FillSP();
}

public sealed class KZ_SPRegenFixedModifier(float value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.TURN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.AddSP((int)(modifyValue + addPower));
}

public sealed class KZ_SectionAddFixedSPModifier(int value)
    : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.SECTION)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.AddSP((int)(modifyValue + addPower));
}

public sealed class KZ_TurnAddFixedSPModifier(int value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.TURN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.AddSP((int)(modifyValue + addPower));
}

/// <summary>So many percent of its own healing.</summary>
public sealed class KZ_BarrierModifier(float value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.SetBarrier((int)((modifyValue + addPower) * battleChar.Hel * 0.01f));
}

public sealed class KZ_BarrierUpModifier(float value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.SetBarrier((int)(((modifyValue + addPower) * 0.01f + 1) * battleChar.barrier));
}

public sealed class KZ_BarrierDownModifier(float value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ForceSetBarrier((int)(((modifyValue + addPower) * -0.01f + 1) * battleChar.barrier));
}

/// <summary>How the barrier looks.</summary>
public sealed class KZ_BarrierEffectModifier(int value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.SetBarrierEffect((int)modifyValue);
}
