namespace Lanterns.Logic;

/// <summary>Poison and bleeding: they take life turn by turn, past barriers and defence.</summary>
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
}

/// <summary>Its amounts are summed up, for <see cref="KZ_CumulativePoisonModifier"/>.</summary>
public abstract class PoisoningModifier(float value) : KZ_Modifier(value, POISON, KZ_ModifierApplyTime.TURN)
{
    protected static void Hurt(KZ_BattleCharacterBaseClass battleChar, float amount)
    {
        int whole = (int)(battleChar.poisonDamageFactor * amount);
        battleChar.AddAccumulatedPoison(whole);
        battleChar.AbnormalSubHP(whole, POISON, 1);
    }
}

public abstract class BleedingModifier(float value) : KZ_Modifier(value, BLEED, KZ_ModifierApplyTime.TURN)
{
    protected static void Hurt(KZ_BattleCharacterBaseClass battleChar, float amount) =>
        battleChar.AbnormalSubHP((int)(battleChar.bleedDamageFactor * amount), BLEED, 1);
}

/// <summary>So many percent of the attack of whoever brought it about.</summary>
public sealed class KZ_PoisonModifier(float value) : PoisoningModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, (modifyValue + addPower) * sourceChar!.Atk * 0.01f);
}

public sealed class KZ_PoisonByBaseAttackModifier(float value) : PoisoningModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, (modifyValue + addPower) * sourceChar!.baseAttr.Atk * 0.01f);
}

public sealed class KZ_PoisonFixedModifier(int value) : PoisoningModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, modifyValue);
}

/// <summary>So many percent of the attack of whoever brought it about.</summary>
public sealed class KZ_BleedModifier(float value) : BleedingModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, (modifyValue + addPower) * sourceChar!.Atk * 0.01f);
}

public sealed class KZ_BleedByBaseAttackModifier(float value) : BleedingModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, (modifyValue + addPower) * sourceChar!.baseAttr.Atk * 0.01f);
}

public sealed class KZ_BleedFixedModifier(int value) : BleedingModifier(value)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        Hurt(battleChar, modifyValue);
}

/// <summary>All poison that it has ever taken strikes once more.</summary>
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
