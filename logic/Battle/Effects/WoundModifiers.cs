namespace Lanterns.Logic;

/// <summary>Poison and bleeding. They take HP each turn, regardless of barriers and defence.</summary>
internal static class WoundModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "Poison", static value => new KZ_PoisonModifier(value.Float) },
        { "PoisonByBaseAttack", static value => new KZ_PoisonByBaseAttackModifier(value.Float) },
        { "PoisonFixed", static value => new KZ_PoisonFixedModifier(value.Int) },
        { "CumulativePoison", static value => new KZ_CumulativePoisonModifier(value.Float) },
        { "Bleed", static value => new KZ_BleedModifier(value.Float) },
        { "BleedByBaseAttack", static value => new KZ_BleedByBaseAttackModifier(value.Float) },
        { "BleedFixed", static value => new KZ_BleedFixedModifier(value.Int) },
    };

    /// <summary>Also adds the amount to the total for <see cref="KZ_CumulativePoisonModifier"/>.</summary>
    public static void Poison(KZ_BattleCharacterBaseClass one, float amount)
    {
        int whole = (int)(one.poisonDamageFactor * amount);
        one.AddAccumulatedPoison(whole);
        one.AbnormalSubHP(whole, KZ_Modifier.POISON, 1);
    }

    public static void Bleed(KZ_BattleCharacterBaseClass one, float amount) =>
        one.AbnormalSubHP((int)(one.bleedDamageFactor * amount), KZ_Modifier.BLEED, 1);
}

/// <summary>The amount is in percent of the attack of whoever caused it.</summary>
public sealed class KZ_PoisonModifier(float value) : AmountModifier(
    value, static (source, one, amount) => WoundModifiers.Poison(one, amount * source!.Atk * 0.01f),
    POISON, KZ_ModifierApplyTime.TURN);

public sealed class KZ_PoisonByBaseAttackModifier(float value) : AmountModifier(
    value, static (source, one, amount) => WoundModifiers.Poison(one, amount * source!.baseAttr.Atk * 0.01f),
    POISON, KZ_ModifierApplyTime.TURN);

public sealed class KZ_PoisonFixedModifier(int value) : KZ_Modifier(value, POISON, KZ_ModifierApplyTime.TURN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        WoundModifiers.Poison(battleChar, modifyValue);
}

/// <summary>The amount is in percent of the attack of whoever caused it.</summary>
public sealed class KZ_BleedModifier(float value) : AmountModifier(
    value, static (source, one, amount) => WoundModifiers.Bleed(one, amount * source!.Atk * 0.01f),
    BLEED, KZ_ModifierApplyTime.TURN);

public sealed class KZ_BleedByBaseAttackModifier(float value) : AmountModifier(
    value, static (source, one, amount) => WoundModifiers.Bleed(one, amount * source!.baseAttr.Atk * 0.01f),
    BLEED, KZ_ModifierApplyTime.TURN);

public sealed class KZ_BleedFixedModifier(int value) : KZ_Modifier(value, BLEED, KZ_ModifierApplyTime.TURN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        WoundModifiers.Bleed(battleChar, modifyValue);
}

/// <summary>Deals all poison damage that it has taken so far once more.</summary>
public sealed class KZ_CumulativePoisonModifier(float value) : KZ_Modifier(value, applyTime: KZ_ModifierApplyTime.ONCE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower)
    {
        int amount = (int)(modifyValue * battleChar.accumulatedPoison);
        if (amount >= 1)
        {
            battleChar.AbnormalSubHP(amount, POISON, 2);
        }
    }
}
