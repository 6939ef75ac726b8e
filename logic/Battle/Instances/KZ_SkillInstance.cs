namespace Lanterns.Logic;

/// <summary>A skill that a combatant used.</summary>
public class KZ_SkillInstance : KZ_SupportInstance
{
    public KZ_SkillInstance(KZ_BattleCharacterBaseClass source, KZ_SkillDefine skillDefine)
        : base(KZ_SupportInstanceType.KZ_SKILL_INSTANCE, skillDefine.ID, skillDefine)
    {
        this.skillDefine = skillDefine;
        sourceChar = source;
    }

    public KZ_SkillDefine skillDefine { get; }

    public override bool ConditionValid(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.CheckSourceCondition(sourceChar!) && skillDefine.CheckSourceOrCondition(sourceChar!) &&
        skillDefine.CheckTargetOrCondition(targetChar) && skillDefine.CheckTargetCondition(targetChar);

    public override bool FirstCheckValid(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.CheckFirstCheckSourceCondition(sourceChar!) && skillDefine.CheckFirstCheckSourceOrCondition(sourceChar!) &&
        skillDefine.CheckFirstCheckOrCondition(targetChar) && skillDefine.CheckFirstCheckCondition(targetChar);

    public override bool CheckEndCondition(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.endCondition.Count > 0 ? skillDefine.endCondition.AllHold(targetChar)
        : skillDefine.endOrCondition.Count > 0 && skillDefine.endOrCondition.AnyHolds(targetChar);

    public override int GetSingleID() => skillDefine.singleID;

    public override int GetSingleIDMaxCount() => skillDefine.singleIDMaxCount;
}
