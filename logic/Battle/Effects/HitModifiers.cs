namespace Lanterns.Logic;

/// <summary>What abilities do to single blows, dealt or taken.</summary>
internal static class HitModifiers
{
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

public sealed class KZ_AttackDamageUpAbilityFunction(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 + (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.AttackDamageFactor *= (addPower * 0.01f) + factor;
}

/// <summary>Whether stronger blows show it.</summary>
public sealed class KZ_AttackDamageUpEffectAbilityFunction(bool effectEnabled) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.AttackDamageEffectEnabled = effectEnabled;
}

public sealed class KZ_DefenceDamageDownAbilityFunction(float value) : KZ_Modifier(value)
{
    private readonly float factor = 1 - (value * 0.01f);

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.DefenceDamageFactor *= factor - (addPower * 0.01f);
}

public sealed class KZ_CriticalRateUpAbilityFunction(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.CriticalRateUp += modifyValue + addPower;
}

public sealed class KZ_AttackCriticalPowerAddAbilityFunction(float value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.CriticalPowerAdd += modifyValue + addPower;
}

public sealed class KZ_AttackDestroyBarrierAbilityFunction(bool isDestroyBarrier) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.DestroyBarrier = isDestroyBarrier;
}

public sealed class KZ_ToughAbilityFunction(bool isTough) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.isTough = isTough;
}

/// <summary>Blows that take a share of its life are limited.</summary>
public sealed class KZ_EnableHPPercentageDamageLimitFunction(bool isEnabled) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.isDefenceWithHPPercentageDamageLimit = isEnabled;
}

public sealed class KZ_AttackHitAddSPAbilityFunction(int addSP) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.attackHitAddSP = addSP;
}

public sealed class KZ_DefenceHitAddSPAbilityFunction(int addSP) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.defenceHitAddSP = addSP;
}

public sealed class KZ_FinalAdditionFixedDamage(int value) : KZ_Modifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.abilityFactor.finalAdditionFixedDamage = value;
}

public sealed class KZ_ForceDefZeroRaceModifier(int race) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ForceDefZeroRace(race);
}

public sealed class KZ_ForceDefHalfRaceModifier(int race) : KZ_Modifier
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ForceDefHalfRace(race);
}

/// <summary>Too much damage in one turn counts less and less.</summary>
public sealed class KZ_ExcessDamageProtectModifier(float protectValue, float topValue) : KZ_Modifier
{
    /// <summary>None for what is no object.</summary>
    public static KZ_Modifier? Read(Json json) => json.IsObject
        ? new KZ_ExcessDamageProtectModifier(
            json.AllOf("protectValue").LastOrDefault().Int, json.AllOf("topValue").LastOrDefault().Int)
        : null;

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.SetExcessDamageProtect(protectValue, topValue);
}
