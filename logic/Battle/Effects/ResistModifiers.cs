/*
 * Makes a combatant refuse states, each given as a bit of the masks in KZ_Modifier. ResistModifier
 * does the work for all but the terrain effect: a subclass only names the resist state that it
 * causes and the states that it refuses. They run in PRE_PROCESS, so that the refusals are in
 * place before effects of the normal order are applied.
 */
namespace Lanterns.Logic;

/// <summary>Immunities. They act before all other effects.</summary>
internal static class ResistModifiers
{
    /// <summary>
    /// The values are ignored, so "ResistPoison": 0 gives immunity just as 1 does. To leave an
    /// immunity out, the data must leave out the key.
    /// </summary>
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "ResistAllNegative", static _ => new KZ_ResistAllNegativeModifier() },
        { "ResistAllNegativeTerrain", static _ => new KZ_ResistAllNegativeTerrainModifier() },
        { "ResistAttackDown", static _ => new KZ_ResistAttackDownModifier() },
        { "ResistDefenceDown", static _ => new KZ_ResistDefenceDownModifier() },
        { "ResistHealDown", static _ => new KZ_ResistHealDownModifier() },
        { "ResistPoison", static _ => new KZ_ResistPoisonModifier() },
        { "ResistBleed", static _ => new KZ_ResistBleedModifier() },
        { "ResistParalysis", static _ => new KZ_ResistParalysisModifier() },
        { "ResistStun", static _ => new KZ_ResistStunModifier() },
        { "ResistSleep", static _ => new KZ_ResistSleepModifier() },
        { "ResistNoMove", static _ => new KZ_ResistNoMoveModifier() },
        { "ResistNoSkill", static _ => new KZ_ResistNoSkillModifier() },
        { "ResistPressure", static _ => new KZ_ResistPressureModifier() },
        { "ResistFreeze", static _ => new KZ_ResistFreezeModifier() },
    };
}

/// <summary>
/// The two masks have the same type, so swapping them would still compile: first comes the state
/// that it causes, which decides its icons, then the states that it refuses. No apply time is
/// passed, so it acts each time the values are calculated.
/// </summary>
public abstract class ResistModifier(ulong stateType, ulong refused)
    : KZ_Modifier(stateType: stateType, processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    /// <summary>
    /// Sealed, so subclasses can differ only in their masks. An immunity that needs another call
    /// must derive from KZ_Modifier directly, as the terrain one does.
    /// </summary>
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ResistAbnormalState(refused);
}

/// <summary>
/// Refuses 15 states but causes only 12 resist states, so immunity to CRITICAL_DOWN, DAMAGE_UP and
/// HP_LIMIT_DOWN has no state to show it.
/// </summary>
public sealed class KZ_ResistAllNegativeModifier() : ResistModifier(ALL_RESIST_NEGATIVE_STATE, ALL_NEGATIVE_STATE);

/// <summary>Only protects against the ground.</summary>
public sealed class KZ_ResistAllNegativeTerrainModifier()
    : KZ_Modifier(processOrder: KZ_ModifierProcessOrder.PRE_PROCESS)
{
    /// <summary>
    /// Goes to ResistTerrainState instead of ResistAbnormalState. The class passes no state, so it
    /// has no icon from stateType.
    /// </summary>
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.ResistTerrainState(ALL_NEGATIVE_STATE);
}

/// <summary>
/// The names in the data differ here: STR_DOWN is "attackDown" in buffStateName, but its resist
/// state is "resistStrDown".
/// </summary>
public sealed class KZ_ResistAttackDownModifier() : ResistModifier(RESIST_STR_DOWN, STR_DOWN);

public sealed class KZ_ResistDefenceDownModifier() : ResistModifier(RESIST_DEF_DOWN, DEF_DOWN);

public sealed class KZ_ResistHealDownModifier() : ResistModifier(RESIST_HEL_DOWN, HEL_DOWN);

public sealed class KZ_ResistPoisonModifier() : ResistModifier(RESIST_POISON, POISON);

public sealed class KZ_ResistBleedModifier() : ResistModifier(RESIST_BLEED, BLEED);

public sealed class KZ_ResistParalysisModifier() : ResistModifier(RESIST_PARALYSIS, PARALYSIS);

public sealed class KZ_ResistStunModifier() : ResistModifier(RESIST_STUN, STUN);

public sealed class KZ_ResistSleepModifier() : ResistModifier(RESIST_SLEEP, SLEEP);

public sealed class KZ_ResistNoMoveModifier() : ResistModifier(RESIST_NO_MOVE, NO_MOVE);

public sealed class KZ_ResistNoSkillModifier() : ResistModifier(RESIST_NO_SKILL, NO_SKILL);

public sealed class KZ_ResistPressureModifier() : ResistModifier(RESIST_PRESSURE, PRESSURE);

public sealed class KZ_ResistFreezeModifier() : ResistModifier(RESIST_FREEZE, FREEZE);
