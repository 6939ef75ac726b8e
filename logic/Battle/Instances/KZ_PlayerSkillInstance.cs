namespace Lanterns.Logic;

/// <summary>The skill of the player's title.</summary>
public sealed class KZ_PlayerSkillInstance : KZ_SupportInstance
{
    public KZ_PlayerSkillInstance(int skillID)
        : this(skillID, KZ_SkillTable.Instance.GetSkillDefine(skillID))
    {
        if (skillID < 1)
        {
            KZ_Log.Error("ERROR: new KZ_PlayerSkillInstance:  skillID: " + skillID);
        }
    }

    private KZ_PlayerSkillInstance(int skillID, KZ_SkillDefine skillDefine)
        : base(KZ_SupportInstanceType.KZ_PLAYER_SKILL_INSTANCE, skillID, skillDefine) => this.skillDefine = skillDefine;

    public KZ_SkillDefine skillDefine { get; }

    public override bool ConditionValid(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.CheckTargetOrCondition(targetChar) && skillDefine.CheckTargetCondition(targetChar);

    public override bool FirstCheckValid(KZ_BattleCharacterBaseClass targetChar) =>
        skillDefine.CheckFirstCheckOrCondition(targetChar) && skillDefine.CheckFirstCheckCondition(targetChar);

    public override int GetSingleID() => ID;

    public override int GetSingleIDMaxCount() => 1;
}
