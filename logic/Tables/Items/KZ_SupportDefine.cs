namespace Lanterns.Logic;

/// <summary>What every effect in a battle has in common, whether a skill, an item or the ground brings it.</summary>
public partial class KZ_SupportDefine
{
    public int ID;
    public KZ_SkillType skillType = KZ_SkillType.ATTACK;

    /// <summary>0 when it isn't set.</summary>
    public KZ_SkillTargetType targetType;

    /// <summary>0: no limit.</summary>
    public int maxTurn;
    public KZ_SkillApplyType applyType = KZ_SkillApplyType.FOREVER;

    /// <summary>The number that its description shows.</summary>
    public float displayValue;
}
