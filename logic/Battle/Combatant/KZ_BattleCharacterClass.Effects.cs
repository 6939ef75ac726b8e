/*
 * superSkillInstanceList holds the effects that last. AddAndApplySupportInstance adds to it,
 * ApplyTurnSkill and ApplySectionSkill let its effects and then the abilities act, and the methods
 * that expire or clear effects go through Remove. Adding and Remove both end in FinalizeAttribute,
 * so that the attributes match the list. The questions about states compare bit masks instead of
 * searching the list.
 */
namespace Lanterns.Logic;

/// <content>The effects on this combatant.</content>
public sealed partial class KZ_BattleCharacterClass
{
    public List<KZ_SupportInstance> superSkillInstanceList { get; } = [];

    /// <summary>
    /// Only adds: it checks no condition, doesn't apply the effect and doesn't call
    /// FinalizeAttribute, so that is left to the caller.
    /// </summary>
    public void AddSuperSkillInstance(KZ_SupportInstance skillInstance) => superSkillInstanceList.Add(skillInstance);

    public void ClearSuperSkillInstance() => superSkillInstanceList.Clear();

    /// <summary>Adds an effect. Those that only act once aren't kept.</summary>
    public bool AddAndApplySupportInstance(KZ_SupportInstance? effect)
    {
        bool applied = false;
        if (effect != null)
        {
            if (IsKept(effect) && effect.ConditionValid(this))
            {
                superSkillInstanceList.Add(effect);
            }
            // Runs even if the effect wasn't kept. The result comes from here alone, so false
            // doesn't mean that the effect is missing from the list.
            applied = effect.ApplyOnce(this);
        }
        FinalizeAttribute();
        return applied;
    }

    public void ApplyTurnSkill()
    {
        if (IsPlayer)
        {
            battleMain.ApplyGlobalSkillTurnModifier(this);
        }
        battleMain.ApplyTerrainStateTurnModifier(this);
        // Static lambdas can't capture this, so the combatant is passed in as self and no closure
        // is created.
        ApplyTimed(static (effect, self) => effect.ApplyTurn(self), static (ability, self) => ability.ApplyTurn(self));
    }

    public void ApplySectionSkill()
    {
        if (IsPlayer)
        {
            battleMain.ApplyGlobalSkillSectionModifier(this);
        }
        battleMain.ApplyTerrainStateSectionModifier(this);
        ApplyTimed(static (effect, self) => effect.ApplySection(self), static (ability, self) => ability.ApplySection(self));
    }

    public bool RemoveExpiredSkillInstance() => Remove(effect => effect.IsExpired() || effect.CheckEndCondition(this));

    public bool RemoveSectionExpiredSkillInstance() => Remove(static effect => effect.IsSectionExpired());

    /// <summary>
    /// One common bit is enough: a state of 6 matches a buffState of 2.
    /// </summary>
    public override bool HaveAbnormalState(ulong state) => (buffState & state) != 0;

    public override void ClearAbnormalState(ulong stateRemoved)
    {
        if (Remove(effect => IsKept(effect) && (effect.GetBuffStateType() & stateRemoved) != 0))
        {
            KZ_Log.Warning($"Battle char ClearAbnormalState: side:{selfSide} slot:{selfSlotID} buffState:{stateRemoved}");
        }
    }

    public override void ResistAbnormalState(ulong toResist) => resistState |= toResist;

    public override void ResistTerrainState(ulong toResist) => resistTerrainState |= toResist;

    public override bool IsResistSkill(KZ_SupportInstance skill) => (skill.GetBuffStateType() & resistState) != 0;

    public override bool IsResistTerrainState(KZ_SupportInstance skill) => (skill.GetBuffStateType() & resistTerrainState) != 0;

    /// <summary>
    /// True once the count has reached the maximum: with a maximum of 2, the third such effect is
    /// limited. Asking doesn't count; AddLimitBuffStateCount does that.
    /// </summary>
    public override bool IsLimitBuffState(KZ_SupportInstance skill) =>
        (skill.GetBuffStateType() & limitBuffState) != 0 && limitBuffStateCurCount >= limitBuffStateMaxCount;

    public override void AddLimitBuffStateCount(KZ_SupportInstance skill) =>
        limitBuffStateCurCount += (skill.GetBuffStateType() & limitBuffState) != 0 ? 1 : 0;

    /// <summary>
    /// The type is compared as well as the ID, so a skill with the same number isn't taken for the
    /// item.
    /// </summary>
    public override bool IsUsingItem(int itemID) => superSkillInstanceList.Exists(
        effect => IsKept(effect) && effect.supportType == KZ_SupportInstanceType.KZ_ITEM_INSTANCE && effect.ID == itemID);

    public override bool IsHavingSingleID(int singleID) => GetSingleIDCount(singleID) > 0;

    /// <summary>
    /// Counts only skills, whereas ClearSingleIDSkill removes kept effects of any class with this
    /// ID.
    /// </summary>
    public override int GetSingleIDCount(int singleID) => superSkillInstanceList.Count(
        effect => IsKept(effect) && effect is KZ_SkillInstance && effect.GetSingleID() == singleID);

    public override void ClearSingleIDSkill(int singleID)
    {
        if (Remove(effect => IsKept(effect) && effect.GetSingleID() == singleID))
        {
            KZ_Log.Warning(
                $"Battle char ClearSingleIDSkill: {singleID} side:{selfSide} slot:{selfSlotID} buffState:{buffState}");
        }
    }

    /// <summary>
    /// AddSuperSkillInstance doesn't check this, so the methods that search the list test it again.
    /// </summary>
    private static bool IsKept(KZ_SupportInstance effect) =>
        effect.GetApplyType() is KZ_SkillApplyType.FOREVER or KZ_SkillApplyType.TURN;

    private bool Remove(Predicate<KZ_SupportInstance> which)
    {
        // If nothing matches, the attributes aren't recalculated, and callers learn from false
        // that nothing has changed.
        if (superSkillInstanceList.RemoveAll(which) == 0)
        {
            return false;
        }
        haveEffectsChanged = true;
        FinalizeAttribute();
        return true;
    }

    /// <summary>Stops if one of them kills the combatant, because that removes all its effects.</summary>
    private void ApplyTimed(
        Action<KZ_SupportInstance, KZ_BattleCharacterClass> apply, Action<KZ_AbilityDefine, KZ_BattleCharacterClass> use)
    {
        // Goes through a copy, because an effect can change the list, for example when death
        // clears it, and a foreach over a changed List throws. The copy still holds what was
        // removed, hence the check for death before each effect.
        foreach (KZ_SupportInstance effect in superSkillInstanceList.ToArray())
        {
            if (state == KZ_CharacterState.CHAR_DEAD)
            {
                return;
            }
            apply(effect, this);
        }
        foreach (KZ_AbilityDefine ability in abilityList)
        {
            // The last effect or an earlier ability may have killed it, so this is checked again
            // each time.
            if (state != KZ_CharacterState.CHAR_DEAD && IsActive(ability))
            {
                use(ability, this);
            }
        }
    }
}
