namespace Lanterns.Logic;

/// <summary>A skill: what it does, to whom, and when.</summary>
public sealed partial class KZ_SkillDefine : KZ_SupportDefine
{
    /// <summary>A combatant bears only so many effects of one group; 0: none.</summary>
    public int singleID;
    public int singleIDMaxCount = 1;

    /// <summary>Changes the damage of the action, usually in a <see cref="hitFunction"/>.</summary>
    public KZ_DamageOverride? damageOverride;

    /// <summary>Skills of their own: before the first blow, after the last, and for each.</summary>
    public KZ_SkillDefine? preFunction;
    public KZ_SkillDefine? postFunction;
    public KZ_SkillDefine? hitFunction;

    /// <summary>Above 0: takes the place of the action's power.</summary>
    public int power;

    /// <summary>In percent; rolled for each target.</summary>
    public float rate = 100;

    /// <summary>Tests of who uses it.</summary>
    public List<KZ_SkillCondition> sourceCondition { get; } = [];

    public List<KZ_SkillCondition> sourceOrCondition { get; } = [];

    /// <summary>Tests of its user that are made once, before somebody gets it.</summary>
    public List<KZ_SkillCondition> firstCheckSourceCondition { get; } = [];

    public List<KZ_SkillCondition> firstCheckSourceOrCondition { get; } = [];

    /// <summary>It ends when these hold.</summary>
    public List<KZ_SkillCondition> endCondition { get; } = [];

    public List<KZ_SkillCondition> endOrCondition { get; } = [];

    public bool CheckSourceCondition(KZ_BattleCharacterBaseClass sourceChar) => sourceCondition.AllHold(sourceChar);

    public bool CheckSourceOrCondition(KZ_BattleCharacterBaseClass sourceChar) => sourceOrCondition.AnyHolds(sourceChar);

    public bool CheckFirstCheckSourceCondition(KZ_BattleCharacterBaseClass targetChar) =>
        firstCheckSourceCondition.AllHold(targetChar);

    public bool CheckFirstCheckSourceOrCondition(KZ_BattleCharacterBaseClass targetChar) =>
        firstCheckSourceOrCondition.AnyHolds(targetChar);

    public bool CheckRate() => Chance.Roll(rate);
}
