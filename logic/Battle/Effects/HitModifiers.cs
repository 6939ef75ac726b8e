/*
 * Changes how single attacks turn out, mostly through the combatant's abilityFactor, which is
 * apart from the general values that FactorModifiers changes. How effects combine depends on the
 * class: damage factors multiply, critical bonuses add up, and flags, skill points and the fixed
 * damage are assigned, so the effect applied last wins. The race and excess damage effects call
 * methods of the combatant instead.
 */
namespace Lanterns.Logic;

/// <summary>Effects of abilities on the attack that their owner is dealing or taking.</summary>
internal static class HitModifiers
{
    /// <summary>
    /// Flags are read as numbers: 0 is false and any other number is true. A 0 isn't the same as a
    /// missing key, because it still makes an effect that writes false. Only excessDamageProtect
    /// needs an object as its value, so it has its own reader.
    /// </summary>
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "AttackDamageUp", static value => new KZ_AttackDamageUpAbilityFunction(value.Float) },
        { "AttackDamageUpEffect", static value => new KZ_AttackDamageUpEffectAbilityFunction(value.Int != 0) },
        { "DefenceDamageDown", static value => new KZ_DefenceDamageDownAbilityFunction(value.Float) },
        { "AttackCriticalUp", static value => new KZ_CriticalRateUpAbilityFunction(value.Float) },
        { "AttackCriticalPowerAdd", static value => new KZ_AttackCriticalPowerAddAbilityFunction(value.Float) },
        { "AttackDestroyBarrier", static value => new KZ_AttackDestroyBarrierAbilityFunction(value.Int != 0) },
        { "Tough", static value => new KZ_ToughAbilityFunction(value.Int != 0) },
        {
            "EnableHPPercentageDamageLimit", static value => new KZ_EnableHPPercentageDamageLimitFunction(value.Int != 0)
        },
        { "AttackHitAddSP", static value => new KZ_AttackHitAddSPAbilityFunction(value.Int) },
        { "DefenceHitAddSP", static value => new KZ_DefenceHitAddSPAbilityFunction(value.Int) },
        { "finalAdditionFixedDamage", static value => new KZ_FinalAdditionFixedDamage(value.Int) },
        { "ForceDefZeroRace", static value => new KZ_ForceDefZeroRaceModifier(value.Int) },
        { "ForceDefHalfRace", static value => new KZ_ForceDefHalfRaceModifier(value.Int) },
        { "excessDamageProtect", KZ_ExcessDamageProtectModifier.Read },
    };
}

/// <summary>
/// Multiplies, so factors of 1.2 and 1.5 give 1.8, not 1.7.
/// </summary>
public sealed class KZ_AttackDamageUpAbilityFunction(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.abilityFactor.AttackDamageFactor *= factor);

/// <summary>Whether attacks that abilities strengthen have an extra effect on the screen.</summary>
public sealed class KZ_AttackDamageUpEffectAbilityFunction(bool isShown)
    : SettingModifier<bool>(isShown, static (one, value) => one.abilityFactor.AttackDamageEffectEnabled = value);

/// <summary>
/// Passes -1 where the attack bonus passes 1. That sign alone marks it as a reduction, since both
/// multiply their factor in the same way.
/// </summary>
public sealed class KZ_DefenceDamageDownAbilityFunction(float value)
    : ShareModifier(value, -1, static (_, one, factor) => one.abilityFactor.DefenceDamageFactor *= factor);

/// <summary>
/// Adds to the rate in abilityFactor, not to criticalRate as KZ_CriticalFactorModifier does, and
/// passes no state such as CRITICAL_UP.
/// </summary>
public sealed class KZ_CriticalRateUpAbilityFunction(float value)
    : AmountModifier(value, static (_, one, amount) => one.abilityFactor.CriticalRateUp += amount);

public sealed class KZ_AttackCriticalPowerAddAbilityFunction(float value)
    : AmountModifier(value, static (_, one, amount) => one.abilityFactor.CriticalPowerAdd += amount);

/// <summary>
/// Assigns the flag, so a later effect with 0 turns off what an earlier one turned on.
/// </summary>
public sealed class KZ_AttackDestroyBarrierAbilityFunction(bool isDestroyBarrier)
    : SettingModifier<bool>(isDestroyBarrier, static (one, value) => one.abilityFactor.DestroyBarrier = value);

public sealed class KZ_ToughAbilityFunction(bool isTough)
    : SettingModifier<bool>(isTough, static (one, value) => one.abilityFactor.isTough = value);

/// <summary>Limits the damage of attacks that take a share of its HP.</summary>
public sealed class KZ_EnableHPPercentageDamageLimitFunction(bool isEnabled)
    : SettingModifier<bool>(
        isEnabled, static (one, value) => one.abilityFactor.isDefenceWithHPPercentageDamageLimit = value);

/// <summary>
/// Assigns instead of adding: after effects with 3 and 5, the value is that of the last one, not 8.
/// </summary>
public sealed class KZ_AttackHitAddSPAbilityFunction(int addSP)
    : SettingModifier<int>(addSP, static (one, value) => one.abilityFactor.attackHitAddSP = value);

public sealed class KZ_DefenceHitAddSPAbilityFunction(int addSP)
    : SettingModifier<int>(addSP, static (one, value) => one.abilityFactor.defenceHitAddSP = value);

/// <summary>
/// Apply writes the whole number from the constructor, not modifyValue, which is the same number as
/// a float and is inexact for some numbers above 16,777,216. It ignores addPower, so the level of
/// the effect doesn't change this damage.
/// </summary>
public sealed class KZ_FinalAdditionFixedDamage(int value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.finalAdditionFixedDamage = value;
}

/// <summary>
/// The value is the number of a race, not an amount, so it mustn't be scaled or summed.
/// </summary>
public sealed class KZ_ForceDefZeroRaceModifier(int race)
    : SettingModifier<int>(race, static (one, value) => one.ForceDefZeroRace(value));

public sealed class KZ_ForceDefHalfRaceModifier(int race)
    : SettingModifier<int>(race, static (one, value) => one.ForceDefHalfRace(value));

/// <summary>Reduces damage beyond a limit per turn.</summary>
public sealed class KZ_ExcessDamageProtectModifier(float protectValue, float topValue) : KZ_Modifier
{
    /// <summary>Null if it isn't an object.</summary>
    public static KZ_Modifier? Read(Json json) => json.IsObject
        ? new KZ_ExcessDamageProtectModifier(
            json.AllOf("protectValue").LastOrDefault().Int, json.AllOf("topValue").LastOrDefault().Int)
        : null;

    /// <summary>
    /// Passes both limits on together and ignores addPower. The base class gets no value, so
    /// modifyValue is 0 and GetDesc shows 0 instead of the limits.
    /// </summary>
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.SetExcessDamageProtect(protectValue, topValue);
}
