/*
 * Fills or raises skill points and sets, scales or restyles barriers. The classes for skill points
 * mostly do the same thing, AddSP with a whole number, and differ in when they act: once, each
 * turn or each wave. Barrier effects act once and compute a new total for the barrier, which
 * replaces the old one, instead of passing a difference.
 */
namespace Lanterns.Logic;

/// <summary>Effects on skill points and barriers.</summary>
internal static class PowerModifiers
{
    /// <summary>
    /// SPRegen and SPRegenFixed are two keys for the same class, so a change to it affects both.
    /// </summary>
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

/// <summary>
/// The whole number passes through the float of the base class and is cast back, which is exact up
/// to 16,777,216.
/// </summary>
public sealed class KZ_AddSPModifier(int value)
    : AmountModifier(value, static (_, one, amount) => one.AddSP((int)amount), applyTime: KZ_ModifierApplyTime.ONCE);

public sealed class KZ_SPFullModifier() : OnceModifier(static (_, one) => one.FillSP());

public sealed class KZ_SPRegenFixedModifier(float value)
    : AmountModifier(value, static (_, one, amount) => one.AddSP((int)amount), applyTime: KZ_ModifierApplyTime.TURN);

public sealed class KZ_SectionAddFixedSPModifier(int value)
    : AmountModifier(value, static (_, one, amount) => one.AddSP((int)amount), applyTime: KZ_ModifierApplyTime.SECTION);

/// <summary>
/// Acts like KZ_SPRegenFixedModifier, but its value is read from the data as a whole number.
/// </summary>
public sealed class KZ_TurnAddFixedSPModifier(int value)
    : AmountModifier(value, static (_, one, amount) => one.AddSP((int)amount), applyTime: KZ_ModifierApplyTime.TURN);

/// <summary>The amount is in percent of its own healing value.</summary>
public sealed class KZ_BarrierModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.SetBarrier((int)(amount * one.Hel * 0.01f)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// Scales the present barrier: an amount of 50 turns 305 into 457, from 457.5. Without a barrier,
/// the result stays 0.
/// </summary>
public sealed class KZ_BarrierUpModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.SetBarrier((int)((amount * 0.01f + 1) * one.barrier)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// An amount of 50 turns 305 into 152, and 100 leaves 0. It calls ForceSetBarrier, where the
/// effects that give or raise a barrier call SetBarrier.
/// </summary>
public sealed class KZ_BarrierDownModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.ForceSetBarrier((int)((amount * -0.01f + 1) * one.barrier)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>Changes how the barrier looks.</summary>
public sealed class KZ_BarrierEffectModifier(int value) : OnceModifier((_, one) => one.SetBarrierEffect(value), value);
