namespace Lanterns.Logic;

/// <summary>
/// Effects on attack, defence, healing and maximal HP. First come those that add a share of a base value, then those that
/// multiply the current value.
/// </summary>
internal static class StatModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "AttackUP", static value => new KZ_AttackUpModifier(value.Float) },
        { "DefenceUP", static value => new KZ_DefenceUpModifier(value.Float) },
        { "HealUP", static value => new KZ_HealUpModifier(value.Float) },
        { "HPUP", static value => new KZ_MaxHPUpModifier(value.Float) },
        { "AttackDown", static value => new KZ_AttackDownModifier(value.Float) },
        { "DefenceDown", static value => new KZ_DefenceDownModifier(value.Float) },
        { "HealDown", static value => new KZ_HealDownModifier(value.Float) },
        { "HPDown", static value => new KZ_MaxHPDownModifier(value.Float) },
        { "BaseAttackUP", static value => new KZ_BaseAttackUpModifier(value.Float) },
        { "BaseDefenceUP", static value => new KZ_BaseDefenceUpModifier(value.Float) },
        { "BaseHealUP", static value => new KZ_BaseHealUpModifier(value.Float) },
        { "BaseHPUP", static value => new KZ_BaseMaxHPUpModifier(value.Float) },
        { "BaseAttackDown", static value => new KZ_BaseAttackDownModifier(value.Float) },
        { "BaseDefenceDown", static value => new KZ_BaseDefenceDownModifier(value.Float) },
        { "BaseHealDown", static value => new KZ_BaseHealDownModifier(value.Float) },
        { "BaseHPDown", static value => new KZ_BaseMaxHPDownModifier(value.Float) },
        { "BaseAttackUpByHeal", static value => new KZ_BaseAttackUpByHealModifier(value.Float) },
        { "BaseDefenceUpByHeal", static value => new KZ_BaseDefenceUpByHealModifier(value.Float) },
        { "BaseHPUpByHeal", static value => new KZ_BaseMaxHPUpByHealModifier(value.Float) },
        { "HPLossExchange", KZ_HPLossExchangeModifier.Read },
    };
}

/// <summary>The values that these effects can change.</summary>
public enum Stat
{
    Attack,
    Defence,
    Heal,
    MaxHP,
}

/// <summary>Increases (sign 1) or decreases (-1) a value by a percentage. The result can be below 0.</summary>
public abstract class ScalingModifier(float value, int sign, Stat stat, ulong stateType)
    : ShareModifier(value, sign, (_, one, factor) => one.Set(stat, (int)(factor * one.Get(stat))), stateType);

/// <summary>Adds (sign 1) or subtracts (-1) a share of a base value, before anything is multiplied.</summary>
public abstract class BaseModifier(float value, int sign, Stat stat, Stat baseStat, ulong stateType)
    : KZ_Modifier(value, stateType, processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    private readonly float factor = value * 0.01f;

    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Set(
            stat, battleChar.Get(stat) + (sign * (int)((factor + (addPower * 0.01f)) * battleChar.baseAttr.Get(baseStat))));
}

public sealed class KZ_AttackUpModifier(float value) : ScalingModifier(value, 1, Stat.Attack, STR_UP);

public sealed class KZ_DefenceUpModifier(float value) : ScalingModifier(value, 1, Stat.Defence, DEF_UP);

public sealed class KZ_HealUpModifier(float value) : ScalingModifier(value, 1, Stat.Heal, HEL_UP);

public sealed class KZ_MaxHPUpModifier(float value) : ScalingModifier(value, 1, Stat.MaxHP, HP_LIMIT_UP);

public sealed class KZ_AttackDownModifier(float value) : ScalingModifier(value, -1, Stat.Attack, STR_DOWN);

public sealed class KZ_DefenceDownModifier(float value) : ScalingModifier(value, -1, Stat.Defence, DEF_DOWN);

public sealed class KZ_HealDownModifier(float value) : ScalingModifier(value, -1, Stat.Heal, HEL_DOWN);

public sealed class KZ_MaxHPDownModifier(float value) : ScalingModifier(value, -1, Stat.MaxHP, HP_LIMIT_DOWN);

public sealed class KZ_BaseAttackUpModifier(float value)
    : BaseModifier(value, 1, Stat.Attack, Stat.Attack, STR_UP);

public sealed class KZ_BaseDefenceUpModifier(float value)
    : BaseModifier(value, 1, Stat.Defence, Stat.Defence, DEF_UP);

public sealed class KZ_BaseHealUpModifier(float value)
    : BaseModifier(value, 1, Stat.Heal, Stat.Heal, HEL_UP);

public sealed class KZ_BaseMaxHPUpModifier(float value)
    : BaseModifier(value, 1, Stat.MaxHP, Stat.MaxHP, HP_LIMIT_UP);

public sealed class KZ_BaseAttackDownModifier(float value)
    : BaseModifier(value, -1, Stat.Attack, Stat.Attack, STR_DOWN);

public sealed class KZ_BaseDefenceDownModifier(float value)
    : BaseModifier(value, -1, Stat.Defence, Stat.Defence, DEF_DOWN);

public sealed class KZ_BaseHealDownModifier(float value)
    : BaseModifier(value, -1, Stat.Heal, Stat.Heal, HEL_DOWN);

public sealed class KZ_BaseMaxHPDownModifier(float value)
    : BaseModifier(value, -1, Stat.MaxHP, Stat.MaxHP, HP_LIMIT_DOWN);

public sealed class KZ_BaseAttackUpByHealModifier(float value)
    : BaseModifier(value, 1, Stat.Attack, Stat.Heal, STR_UP);

public sealed class KZ_BaseDefenceUpByHealModifier(float value)
    : BaseModifier(value, 1, Stat.Defence, Stat.Heal, DEF_UP);

public sealed class KZ_BaseMaxHPUpByHealModifier(float value)
    : BaseModifier(value, 1, Stat.MaxHP, Stat.Heal, HP_LIMIT_UP);

/// <summary>Makes it stronger the more HP it has lost. Acts after all other effects.</summary>
public sealed class KZ_HPLossExchangeModifier(int hpLossRatio, int attack, int defence, int heal)
    : KZ_Modifier(processOrder: KZ_ModifierProcessOrder.POST_PROCESS)
{
    /// <summary>Null if the data doesn't say how much HP counts as a step.</summary>
    public static KZ_Modifier? Read(Json json)
    {
        int Of(string name) => json.AllOf(name).LastOrDefault().Int;

        return Of("HPLoss") is >= 1 and int loss
            ? new KZ_HPLossExchangeModifier(loss, Of("Attack"), Of("Defence"), Of("Heal"))
            : null;
    }

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower)
    {
        int steps = Math.Max(0, battleChar.MaxHP - battleChar.HP) / hpLossRatio;
        battleChar.Atk += attack * steps;
        battleChar.Def += defence * steps;
        battleChar.Hel += heal * steps;
    }
}
