/*
 * Ties a skill to the combatant who used it, and adds conditions on that source to the target
 * conditions of the base class. The base class asks ConditionValid before it applies modifiers, so
 * the source is checked again each time.
 */
namespace Lanterns.Logic;

/// <summary>A skill that a combatant used.</summary>
public class KZ_SkillInstance : KZ_SupportInstance
{
    /// <param name="source">null if it is no longer in the battle</param>
    public KZ_SkillInstance(KZ_BattleCharacterBaseClass? source, KZ_SkillDefine skillDefine)
        : base(KZ_SupportInstanceType.KZ_SKILL_INSTANCE, skillDefine.ID, skillDefine)
    {
        this.skillDefine = skillDefine;
        sourceChar = source;
    }

    public KZ_SkillDefine skillDefine { get; }

    public override bool ConditionValid(KZ_BattleCharacterBaseClass targetChar)
    {
        // Without a source, the target is tested in its place, just as the base class does when it
        // applies modifiers.
        KZ_BattleCharacterBaseClass source = sourceChar ?? targetChar;
        return skillDefine.CheckSourceCondition(source) && skillDefine.CheckSourceOrCondition(source) &&
            base.ConditionValid(targetChar);
    }

    public override bool FirstCheckValid(KZ_BattleCharacterBaseClass targetChar)
    {
        KZ_BattleCharacterBaseClass source = sourceChar ?? targetChar;
        return skillDefine.CheckFirstCheckSourceCondition(source) && skillDefine.CheckFirstCheckSourceOrCondition(source) &&
            base.FirstCheckValid(targetChar);
    }

    /// <summary>
    /// If endCondition has entries, they alone decide and endOrCondition is ignored. With both
    /// lists empty, the result is false.
    /// </summary>
    public override bool CheckEndCondition(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.endCondition.Count > 0 ? skillDefine.endCondition.AllHold(targetChar)
        : skillDefine.endOrCondition.Count > 0 && skillDefine.endOrCondition.AnyHolds(targetChar);

    public override int GetSingleID() => skillDefine.singleID;

    public override int GetSingleIDMaxCount() => skillDefine.singleIDMaxCount;
}
