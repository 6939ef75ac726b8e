/*
 * Compares a combatant's HP, SP, barrier and state of death with limits or flags from the data.
 * Share turns percentages into ratios while parsing, and the Over and Under classes compare them
 * with current HP divided by MaxHP. The flag conditions compare a test with the wanted answer, so
 * a value of 0 asks for the opposite and isn't the same as leaving out the key.
 */
using static Lanterns.Logic.ConditionLists;

namespace Lanterns.Logic;

/// <summary>Conditions for a combatant's HP, SP and barrier. Limits of HP are in percent, and include the limit itself.</summary>
internal static class LifeConditions
{
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "HPOver", static value => new KZ_HPOverCondition(Share(value)) },
        { "HPUnder", static value => new KZ_HPUnderCondition(Share(value)) },
        { "newHPOver", static value => new KZ_NewHPOverCondition(Share(value)) },
        { "newHPUnder", static value => new KZ_NewHPUnderCondition(Share(value)) },
        { "dead", static value => new KZ_DeadCondition(IsOn(value)) },
        { "hpFull", static value => new KZ_HpFullCondition(IsOn(value)) },
        { "spFull", static value => new KZ_SpFullCondition(IsOn(value)) },
        { "barrier", static value => new KZ_HasBarrierCondition(IsOn(value)) },
    };

    /// <summary>
    /// 50 becomes 0.5, the same scale as HP divided by MaxHP.
    /// </summary>
    private static float Share(Json percent) => percent.Float * 0.01f;
}

public sealed class KZ_HPOverCondition(float targetHPRatio) : KZ_SkillCondition
{
    /// <summary>
    /// The cast prevents an integer division, which would turn 30 of 100 HP into 0. At exactly half
    /// HP both "HPOver": 50 and "HPUnder": 50 hold.
    /// </summary>
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        targetHPRatio <= battleChar.HP / (float)battleChar.MaxHP;
}

public sealed class KZ_HPUnderCondition(float targetHPRatio) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        targetHPRatio >= battleChar.HP / (float)battleChar.MaxHP;
}

/// <summary>Takes into account attacks that haven't hit yet.</summary>
public sealed class KZ_NewHPOverCondition(float targetHPRatio) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        targetHPRatio <= battleChar.newHP / (float)battleChar.MaxHP;
}

/// <summary>Takes into account attacks that haven't hit yet.</summary>
public sealed class KZ_NewHPUnderCondition(float targetHPRatio) : KZ_SkillCondition
{
    /// <summary>
    /// With 80 of 100 HP and a newHP of 40, a limit of 50 holds here but not for HPUnder.
    /// </summary>
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        targetHPRatio >= battleChar.newHP / (float)battleChar.MaxHP;
}

/// <summary>
/// Goes by the state, not by HP: a combatant with 0 HP counts as living until its state is
/// CHAR_DEAD.
/// </summary>
public sealed class KZ_DeadCondition(bool isDead) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        (battleChar.state == KZ_CharacterState.CHAR_DEAD) == isDead;
}

public sealed class KZ_HpFullCondition(bool isHpFull) : KZ_SkillCondition
{
    /// <summary>
    /// Also full when HP is above MaxHP, as can be if the maximum drops first.
    /// </summary>
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        (battleChar.HP >= battleChar.MaxHP) == isHpFull;
}

public sealed class KZ_SpFullCondition(bool isSpFull) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) =>
        (battleChar.SP >= battleChar.MaxSP) == isSpFull;
}

public sealed class KZ_HasBarrierCondition(bool hasBarrier) : KZ_SkillCondition
{
    public override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => (battleChar.barrier >= 1) == hasBarrier;
}
