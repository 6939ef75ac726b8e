namespace Lanterns.Logic;

/// <summary>States that limit what a combatant can do.</summary>
internal static class StateModifiers
{
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "Paralysis", static _ => new KZ_ParalysisModifier() },
        { "Stun", static _ => new KZ_StunModifier() },
        { "Sleep", static _ => new KZ_SleepModifier() },
        { "freeze", static _ => new KZ_FreezeModifier() },
        { "NoMove", static _ => new KZ_NoMoveModifier() },
        { "NoSkill", static _ => new KZ_NoSkillModifier() },
        { "pressure", static value => new KZ_PressureModifier(value.Int) },
        { "limitStateApply", KZ_LimitStateApplyModifier.Read },
    };
}

/// <summary>
/// An effect that only causes a state, which other code checks. Those that act each turn (the default) end with the wave.
/// </summary>
public abstract class StateModifier : KZ_Modifier
{
    private protected StateModifier(ulong stateType, KZ_ModifierApplyTime applyTime = KZ_ModifierApplyTime.TURN)
        : base(stateType: stateType, applyTime: applyTime) => isSectionExpired = applyTime == KZ_ModifierApplyTime.TURN;

    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower)
    {
    }
}

public sealed class KZ_ParalysisModifier() : StateModifier(PARALYSIS);

public sealed class KZ_StunModifier() : StateModifier(STUN);

public sealed class KZ_SleepModifier() : StateModifier(SLEEP);

public sealed class KZ_FreezeModifier() : StateModifier(FREEZE);

/// <summary>It can't change its position. This can outlast the wave.</summary>
public sealed class KZ_NoMoveModifier() : StateModifier(NO_MOVE, KZ_ModifierApplyTime.ALWAYS);

public sealed class KZ_NoSkillModifier() : StateModifier(NO_SKILL, KZ_ModifierApplyTime.ALWAYS);

/// <summary>Its skill needs more skill points.</summary>
public sealed class KZ_PressureModifier(int skillSPAdded) : KZ_Modifier(skillSPAdded, PRESSURE)
{
    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        battleChar.MaxSP += skillSPAdded;
}

/// <summary>It becomes immune to certain states after it has had them a number of times.</summary>
public sealed class KZ_LimitStateApplyModifier(ulong limitBuffState, int limitBuffStateMaxCount) : KZ_Modifier
{
    /// <summary>Null without a number of times.</summary>
    public static KZ_Modifier? Read(Json json)
    {
        ulong states = json.AllOf("state").SelectMany(static list => list.Items).Where(static item => item.IsText)
            .Aggregate(NONE, static (states, item) => states | ParseLimitNegativeBuffStateName(item.Word));
        int count = json.AllOf("count").LastOrDefault().Int;
        return count < 1 ? null : new KZ_LimitStateApplyModifier(states, count);
    }

    public override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower) =>
        (battleChar.limitBuffState, battleChar.limitBuffStateMaxCount) = (limitBuffState, limitBuffStateMaxCount);
}
