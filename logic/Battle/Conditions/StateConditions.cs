/*
 * Tests whether a combatant is in certain states, such as poisoned or asleep. StateCondition holds
 * the test, and its subclasses add just a mask from KZ_Modifier. To add a state, write such a
 * subclass and give it a key in Keys, which KZ_SkillCondition merges with the other families.
 */
using static Lanterns.Logic.ConditionLists;

namespace Lanterns.Logic;

/// <summary>Conditions for the states that a combatant is in, or isn't in.</summary>
internal static class StateConditions
{
    /// <summary>
    /// A key that is off asks for the absence of the state; to ignore the state, leave out its key.
    /// Since IsOn accepts just numbers, "poison": true means not poisoned, and 1 must be written
    /// for poisoned.
    /// </summary>
    public static readonly DataKeys<KZ_SkillCondition> Keys = new()
    {
        { "poison", static value => new KZ_PoisonCondition(IsOn(value)) },
        { "attackDown", static value => new KZ_AttackDownCondition(IsOn(value)) },
        { "defenceDown", static value => new KZ_DefenceDownCondition(IsOn(value)) },
        { "healDown", static value => new KZ_HealDownCondition(IsOn(value)) },
        { "paralysis", static value => new KZ_ParalysisCondition(IsOn(value)) },
        { "stun", static value => new KZ_StunCondition(IsOn(value)) },
        { "sleep", static value => new KZ_SleepCondition(IsOn(value)) },
        { "freeze", static value => new KZ_FreezeCondition(IsOn(value)) },
        { "bleed", static value => new KZ_BleedCondition(IsOn(value)) },
        { "noMove", static value => new KZ_NoMoveCondition(IsOn(value)) },
        { "noSkill", static value => new KZ_NoSkillCondition(IsOn(value)) },
        { "pressure", static value => new KZ_PressureCondition(IsOn(value)) },
        { "hpLimitUp", static value => new KZ_HpLimitUpCondition(IsOn(value)) },
        { "hpLimitDown", static value => new KZ_HpLimitDownCondition(IsOn(value)) },
        { "anyNegativeState", static value => new KZ_AnyNegativeCondition(IsOn(value)) },
    };
}

/// <param name="isIn">false if the combatant must not be in any of the states</param>
public abstract class StateCondition(ulong states, bool isIn) : KZ_SkillCondition
{
    /// <summary>
    /// Comparing with isIn covers both questions: for "stun": 0 a combatant without a stun gives
    /// false == false, which holds. It is sealed so that subclasses can't differ in how they test.
    /// </summary>
    public sealed override bool IsValid(KZ_BattleCharacterBaseClass battleChar) => battleChar.HaveAbnormalState(states) == isIn;
}

public sealed class KZ_PoisonCondition(bool isPoison) : StateCondition(KZ_Modifier.POISON, isPoison);

public sealed class KZ_AttackDownCondition(bool isAttackDown) : StateCondition(KZ_Modifier.STR_DOWN, isAttackDown);

public sealed class KZ_DefenceDownCondition(bool isDefenceDown) : StateCondition(KZ_Modifier.DEF_DOWN, isDefenceDown);

public sealed class KZ_HealDownCondition(bool isHealDown) : StateCondition(KZ_Modifier.HEL_DOWN, isHealDown);

/// <summary>
/// Paralysis, stun, sleep and freeze are also the states that a WakingModifier can end.
/// </summary>
public sealed class KZ_ParalysisCondition(bool isParalysis) : StateCondition(KZ_Modifier.PARALYSIS, isParalysis);

public sealed class KZ_StunCondition(bool isStun) : StateCondition(KZ_Modifier.STUN, isStun);

public sealed class KZ_SleepCondition(bool isSleep) : StateCondition(KZ_Modifier.SLEEP, isSleep);

public sealed class KZ_BleedCondition(bool isBleed) : StateCondition(KZ_Modifier.BLEED, isBleed);

/// <summary>
/// Tests the same mask that KZ_ClearNoMove uses to decide whether it has something to clear.
/// </summary>
public sealed class KZ_NoMoveCondition(bool isNoMove) : StateCondition(KZ_Modifier.NO_MOVE, isNoMove);

public sealed class KZ_NoSkillCondition(bool isNoSkill) : StateCondition(KZ_Modifier.NO_SKILL, isNoSkill);

public sealed class KZ_PressureCondition(bool isPressure) : StateCondition(KZ_Modifier.PRESSURE, isPressure);

public sealed class KZ_HpLimitUpCondition(bool isHpLimitUp) : StateCondition(KZ_Modifier.HP_LIMIT_UP, isHpLimitUp);

public sealed class KZ_HpLimitDownCondition(bool isHpLimitDown) : StateCondition(KZ_Modifier.HP_LIMIT_DOWN, isHpLimitDown);

public sealed class KZ_FreezeCondition(bool isFreeze) : StateCondition(KZ_Modifier.FREEZE, isFreeze);

/// <summary>
/// The mask joins several states: on asks for at least one of them, off for none.
/// KZ_ClearAllNegative clears the same mask, so a change to it alters both.
/// </summary>
public sealed class KZ_AnyNegativeCondition(bool isValid) : StateCondition(KZ_Modifier.ALL_NEGATIVE_STATE, isValid);
