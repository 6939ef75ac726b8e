namespace Lanterns.Logic;

public enum KZ_SupportInstanceType
{
    NONE = 0,
    KZ_SKILL_INSTANCE = 1,
    KZ_PRE_SKILL_INSTANCE = 2,
    KZ_POST_SKILL_INSTANCE = 3,
    KZ_ITEM_INSTANCE = 4,
    KZ_TERRAIN_STATE_INSTANCE = 5,
    KZ_PLAYER_SKILL_INSTANCE = 6,
}

/// <summary>
/// An active skill, item or state of the ground. All combatants on which it acts, and the list of their side, hold the same
/// object, so that its turns are counted only once.
/// </summary>
public abstract class KZ_SupportInstance
{
    private readonly KZ_SupportDefine define;

    private protected KZ_SupportInstance(KZ_SupportInstanceType type, int id, KZ_SupportDefine define)
    {
        this.define = define;
        supportType = type;
        ID = id;
        maxTurn = define.maxTurn;
        buffStateType = define.Modifiers.States;
    }

    public KZ_SupportInstanceType supportType;
    public int ID;
    public int curTurn;

    /// <summary>0: no limit.</summary>
    public int maxTurn;

    /// <summary>Who caused it, or null.</summary>
    public KZ_BattleCharacterBaseClass? sourceChar;

    /// <summary>All states that it causes.</summary>
    public ulong buffStateType;
    public float addPower;

    public bool ApplyAlways(KZ_BattleCharacterBaseClass targetChar, KZ_ModifierProcessOrder processOrder)
    {
        if (!ConditionValid(targetChar))
        {
            return false;
        }
        bool any = false;
        foreach (KZ_Modifier modifier in define.alwaysModifierList)
        {
            if (modifier.processOrder == processOrder)
            {
                modifier.Apply(sourceChar ?? targetChar, targetChar, addPower);
                any = true;
            }
        }
        return any;
    }

    public bool ApplyOnce(KZ_BattleCharacterBaseClass targetChar) => Apply(define.onceModifierList, targetChar);

    public bool ApplyTurn(KZ_BattleCharacterBaseClass targetChar) => Apply(define.turnModifierList, targetChar);

    public bool ApplySection(KZ_BattleCharacterBaseClass targetChar) => Apply(define.sectionModifierList, targetChar);

    public KZ_SkillType GetSkillType() => define.skillType;

    public KZ_SkillApplyType GetApplyType() => define.applyType;

    public bool HaveModifier() => define.HaveModifier();

    /// <summary>Whether it acts on this combatant at the moment.</summary>
    public virtual bool ConditionValid(KZ_BattleCharacterBaseClass targetChar) =>
        define.CheckTargetOrCondition(targetChar) && define.CheckTargetCondition(targetChar);

    /// <summary>Whether this combatant can get it. Only checked once, beforehand.</summary>
    public virtual bool FirstCheckValid(KZ_BattleCharacterBaseClass targetChar) =>
        define.CheckFirstCheckOrCondition(targetChar) && define.CheckFirstCheckCondition(targetChar);

    public virtual bool CheckEndCondition(KZ_BattleCharacterBaseClass targetChar) => false;

    /// <summary>The group of effects to which it belongs, or 0. A combatant can only have a limited number of each group.</summary>
    public virtual int GetSingleID() => 0;

    public virtual int GetSingleIDMaxCount() => 0;

    /// <summary>Whether it ends with the wave.</summary>
    public bool IsSectionExpired() => define.Modifiers.All.Any(static modifier => modifier.isSectionExpired);

    public ulong GetBuffStateType() => buffStateType;

    public void AddTurn(int _turn) => curTurn += _turn;

    public bool IsExpired() => maxTurn != 0 && curTurn >= maxTurn;

    public void SetExpired() => curTurn = maxTurn;

    private bool Apply(List<KZ_Modifier> modifiers, KZ_BattleCharacterBaseClass targetChar)
    {
        if (!ConditionValid(targetChar))
        {
            return false;
        }
        foreach (KZ_Modifier modifier in modifiers)
        {
            modifier.Apply(sourceChar ?? targetChar, targetChar, addPower);
        }
        return modifiers.Count > 0;
    }
}
