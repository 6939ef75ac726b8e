namespace Lanterns.Logic;

/// <summary>A skill: what it does, to whom, and when.</summary>
public sealed partial class KZ_SkillDefine : KZ_SupportDefine
{
    /// <summary>The group of effects to which it belongs, or 0. A combatant can only have a limited number of each group.</summary>
    public int singleID;
    public int singleIDMaxCount = 1;

    /// <summary>Changes the damage of the action, usually in a <see cref="hitFunction"/>.</summary>
    public KZ_DamageOverride? damageOverride;

    /// <summary>Additional skills: one before the first hit, one after the last, and one for the damage of all hits.</summary>
    public KZ_SkillDefine? preFunction;
    public KZ_SkillDefine? postFunction;
    public KZ_SkillDefine? hitFunction;

    /// <summary>Above 0: replaces the action's power.</summary>
    public int power;

    /// <summary>The chance that it works, in percent. Rolled for each target.</summary>
    public float rate = 100;

    /// <summary>Conditions for its user.</summary>
    public List<KZ_SkillCondition> sourceCondition { get; } = [];

    public List<KZ_SkillCondition> sourceOrCondition { get; } = [];

    /// <summary>Conditions for its user that are only checked once, before a target gets the effects.</summary>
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
