namespace Lanterns.Logic;

/// <summary>Effects on how much a blow, poison or a mirror hurts, and on critical blows.</summary>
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

/// <summary>It takes more from every blow.</summary>
public sealed class KZ_DamageUpModifier(float value) : KZ_Modifier(value, DAMAGE_UP)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.DamageFactor *= factor + (addPower * 0.01f);
}

/// <summary>It takes less from every blow.</summary>
public sealed class KZ_DamageDownModifier(float value) : KZ_Modifier(value, DAMAGE_DOWN)
{
    private readonly float factor = 1 - (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.DamageFactor *= factor - (addPower * 0.01f);
}

public sealed class KZ_CriticalFactorModifier(float value)
    : KZ_Modifier(value, value > 0 ? CRITICAL_UP : value < 0 ? CRITICAL_DOWN : NONE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.criticalRate += modifyValue + addPower;
}

public sealed class KZ_CriticalPowerAddModifier(float value)
    : KZ_Modifier(value, processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.criticalPower += modifyValue;
}

public sealed class KZ_PoisonDamageFactorModifier(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.poisonDamageFactor *= factor + (addPower * 0.01f);
}

public sealed class KZ_BleedDamageFactorModifier(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.bleedDamageFactor *= factor + (addPower * 0.01f);
}

/// <summary>What mirrors send back hurts it more.</summary>
public sealed class KZ_ReflectDamageFactorModifier(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.reflectDamageFactor *= factor + (addPower * 0.01f);
}

/// <summary>It is a mirror. The value is a share, not percent.</summary>
public sealed class KZ_DamageReflectionModifier(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.damageReflection += modifyValue;
}
