/*
 * Changes HP at three times: at once, each turn, or with each wave. An amount is either fixed or a
 * percentage, and the classes differ in what the percentage is of: the healing value of the
 * source, or the maximum HP, current HP or last damage of the combatant itself. Healing at once
 * goes through AddHP, while healing by turn or wave goes through RegenAddHP.
 */
namespace Lanterns.Logic;

/// <summary>Effects that give or take HP.</summary>
internal static class LifeModifiers
{
    /// <summary>
    /// Revive ignores its value, so even a 0 in the data makes the effect.
    /// </summary>
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "Heal", static value => new KZ_HealModifier(value.Float) },
        { "HealFixed", static value => new KZ_HealFixedModifier(value.Float) },
        { "HealPercent", static value => new KZ_HealPercentModifier(value.Float) },
        { "HealDamagePercent", static value => new KZ_HealDamagePercentModifier(value.Float) },
        { "HPReducePercent", static value => new KZ_HPReducePercentModifier(value.Float) },
        { "Regen", static value => new KZ_RegenModifier(value.Float) },
        { "RegenFixed", static value => new KZ_RegenFixedModifier(value.Float) },
        { "RegenPercent", static value => new KZ_RegenPercentModifier(value.Float) },
        { "SectionAddHP", static value => new KZ_SectionAddHPModifier(value.Float) },
        { "Revive", static _ => new KZ_ReviveModifier() },
    };
}

/// <summary>The amount is in percent of the user's healing value.</summary>
public sealed class KZ_HealModifier(float value) : AmountModifier(
    value, static (source, one, amount) => one.AddHP((int)(amount * source!.Hel * 0.01f)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// The cast drops the fraction, so 12.9 heals 12.
/// </summary>
public sealed class KZ_HealFixedModifier(float value)
    : AmountModifier(value, static (_, one, amount) => one.AddHP((int)amount), applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// With an amount of 25 and a maximum of 1050 HP, 262.5 becomes 262.
/// </summary>
public sealed class KZ_HealPercentModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.AddHP((int)(amount * one.MaxHP * 0.01f)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>The amount is in percent of the damage that it has just dealt.</summary>
public sealed class KZ_HealDamagePercentModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.AddHP((int)(amount * one.curActionTotalDamage * 0.01f)),
    applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// Takes a share of the current HP, not of the maximum, so repeated uses take less and less. The
/// fraction is dropped: 10 percent of 9 HP is 0.9 and takes nothing.
/// </summary>
public sealed class KZ_HPReducePercentModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.SubHP((int)(amount * one.HP * 0.01f)), applyTime: KZ_ModifierApplyTime.ONCE);

/// <summary>
/// Needs a source, since the amount depends on its healing value. That value is read whenever the
/// effect acts, so a change in it shows in the next turn's healing.
/// </summary>
public sealed class KZ_RegenModifier(float value) : AmountModifier(
    value, static (source, one, amount) => one.RegenAddHP((int)(amount * source!.Hel * 0.01f)),
    HP_REGEN, KZ_ModifierApplyTime.TURN);

public sealed class KZ_RegenFixedModifier(float value)
    : AmountModifier(value, static (_, one, amount) => one.RegenAddHP((int)amount), HP_REGEN, KZ_ModifierApplyTime.TURN);

/// <summary>
/// Uses the combatant's own maximum HP, so unlike KZ_RegenModifier it works without a source.
/// </summary>
public sealed class KZ_RegenPercentModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.RegenAddHP((int)(amount * one.MaxHP * 0.01f)),
    HP_REGEN, KZ_ModifierApplyTime.TURN);

/// <summary>At the start of each wave.</summary>
public sealed class KZ_SectionAddHPModifier(float value) : AmountModifier(
    value, static (source, one, amount) => one.RegenAddHP((int)(amount * source!.Hel * 0.01f)),
    applyTime: KZ_ModifierApplyTime.SECTION);

/// <summary>
/// Passes isFullHP as false, so this isn't the revival with full HP.
/// </summary>
public sealed class KZ_ReviveModifier() : OnceModifier(static (_, one) => one.Revive(isFullHP: false));
