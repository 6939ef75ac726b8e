namespace Lanterns.Logic;

/// <summary>
/// Effects on attack, defence, healing and life. Those that multiply act on what those before them have left; those on
/// base values act before all of them.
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

/// <summary>Multiplies a value, up by so many percent.</summary>
public abstract class RaisingModifier(float value, ulong stateType) : KZ_Modifier(value, stateType)
{
    private readonly float factor = 1 + (value * 0.01f);

    protected int Raise(int stat, float addPower) => (int)((factor + (addPower * 0.01f)) * stat);
}

/// <summary>Multiplies a value, down by so many percent. Below 0 is allowed.</summary>
public abstract class LoweringModifier(float value, ulong stateType) : KZ_Modifier(value, stateType)
{
    private readonly float factor = 1 - (value * 0.01f);

    protected int Lower(int stat, float addPower) => (int)((factor - (addPower * 0.01f)) * stat);
}

/// <summary>Adds or takes a share of a base value, before anything is multiplied.</summary>
public abstract class BaseModifier(float value, ulong stateType)
    : KZ_Modifier(value, stateType, processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    private readonly float factor = value * 0.01f;

    protected int ShareOf(int baseStat, float addPower) => (int)((factor + (addPower * 0.01f)) * baseStat);
}

public sealed class KZ_AttackUpModifier(float value) : RaisingModifier(value, STR_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk = Raise(battleChar.Atk, addPower);
}

public sealed class KZ_DefenceUpModifier(float value) : RaisingModifier(value, DEF_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Def = Raise(battleChar.Def, addPower);
}

public sealed class KZ_HealUpModifier(float value) : RaisingModifier(value, HEL_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Hel = Raise(battleChar.Hel, addPower);
}

public sealed class KZ_MaxHPUpModifier(float value) : RaisingModifier(value, HP_LIMIT_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxHP = Raise(battleChar.MaxHP, addPower);
}

public sealed class KZ_AttackDownModifier(float value) : LoweringModifier(value, STR_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk = Lower(battleChar.Atk, addPower);
}

public sealed class KZ_DefenceDownModifier(float value) : LoweringModifier(value, DEF_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Def = Lower(battleChar.Def, addPower);
}

public sealed class KZ_HealDownModifier(float value) : LoweringModifier(value, HEL_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Hel = Lower(battleChar.Hel, addPower);
}

public sealed class KZ_MaxHPDownModifier(float value) : LoweringModifier(value, HP_LIMIT_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxHP = Lower(battleChar.MaxHP, addPower);
}

public sealed class KZ_BaseAttackUpModifier(float value) : BaseModifier(value, STR_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk += ShareOf(battleChar.baseAttr.Atk, addPower);
}

public sealed class KZ_BaseDefenceUpModifier(float value) : BaseModifier(value, DEF_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Def += ShareOf(battleChar.baseAttr.Def, addPower);
}

public sealed class KZ_BaseHealUpModifier(float value) : BaseModifier(value, HEL_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Hel += ShareOf(battleChar.baseAttr.Hel, addPower);
}

public sealed class KZ_BaseMaxHPUpModifier(float value) : BaseModifier(value, HP_LIMIT_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxHP += ShareOf(battleChar.baseAttr.MaxHP, addPower);
}

public sealed class KZ_BaseAttackDownModifier(float value) : BaseModifier(value, STR_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk -= ShareOf(battleChar.baseAttr.Atk, addPower);
}

public sealed class KZ_BaseDefenceDownModifier(float value) : BaseModifier(value, DEF_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Def -= ShareOf(battleChar.baseAttr.Def, addPower);
}

public sealed class KZ_BaseHealDownModifier(float value) : BaseModifier(value, HEL_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Hel -= ShareOf(battleChar.baseAttr.Hel, addPower);
}

public sealed class KZ_BaseMaxHPDownModifier(float value) : BaseModifier(value, HP_LIMIT_DOWN)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxHP -= ShareOf(battleChar.baseAttr.MaxHP, addPower);
}

public sealed class KZ_BaseAttackUpByHealModifier(float value) : BaseModifier(value, STR_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Atk += ShareOf(battleChar.baseAttr.Hel, addPower);
}

public sealed class KZ_BaseDefenceUpByHealModifier(float value) : BaseModifier(value, DEF_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.Def += ShareOf(battleChar.baseAttr.Hel, addPower);
}

public sealed class KZ_BaseMaxHPUpByHealModifier(float value) : BaseModifier(value, HP_LIMIT_UP)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxHP += ShareOf(battleChar.baseAttr.Hel, addPower);
}

/// <summary>The more life is missing, the stronger. Acts last.</summary>
public sealed class KZ_HPLossExchangeModifier(int hpLossRatio, int attack, int defence, int heal)
    : KZ_Modifier(processOrder: KZ_ModifierProcessOrder.POST_PROCESS)
{
    /// <summary>None without a loss to count by.</summary>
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
