namespace Lanterns.Logic;

/// <summary>Effects on the damage of attacks, poison, bleeding and reflection, and on critical hits.</summary>
internal static class FactorModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "DamageUp", static value => new KZ_DamageUpModifier(value.Float) },
        { "DamageDown", static value => new KZ_DamageDownModifier(value.Float) },
        { "CriticalUp", static value => new KZ_CriticalFactorModifier(value.Float) },
        { "CriticalPowerAdd", static value => new KZ_CriticalPowerAddModifier(value.Float) },
        { "PoisonDamageUp", static value => new KZ_PoisonDamageFactorModifier(value.Float) },
        { "BleedDamageUp", static value => new KZ_BleedDamageFactorModifier(value.Float) },
        { "ReflectDamageUp", static value => new KZ_ReflectDamageFactorModifier(value.Float) },
        { "DamageReflection", static value => new KZ_DamageReflectionModifier(value.Float) },
    };
}

/// <summary>Increases the damage that it takes.</summary>
public sealed class KZ_DamageUpModifier(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.DamageFactor *= factor, DAMAGE_UP);

/// <summary>Reduces the damage that it takes.</summary>
public sealed class KZ_DamageDownModifier(float value)
    : ShareModifier(value, -1, static (_, one, factor) => one.DamageFactor *= factor, DAMAGE_DOWN);

public sealed class KZ_CriticalFactorModifier(float value) : AmountModifier(
    value, static (_, one, amount) => one.criticalRate += amount,
    value > 0 ? CRITICAL_UP : value < 0 ? CRITICAL_DOWN : NONE);

public sealed class KZ_CriticalPowerAddModifier(float value)
    : KZ_Modifier(value, processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.criticalPower += modifyValue;
}

public sealed class KZ_PoisonDamageFactorModifier(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.poisonDamageFactor *= factor);

public sealed class KZ_BleedDamageFactorModifier(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.bleedDamageFactor *= factor);

/// <summary>Increases the damage that it takes from its own reflected attacks.</summary>
public sealed class KZ_ReflectDamageFactorModifier(float value)
    : ShareModifier(value, 1, static (_, one, factor) => one.reflectDamageFactor *= factor);

/// <summary>Reflects a share of the damage to the attacker. The value is a factor, not in percent.</summary>
public sealed class KZ_DamageReflectionModifier(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.damageReflection += modifyValue;
}
