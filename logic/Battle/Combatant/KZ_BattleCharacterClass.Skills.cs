/*
 * Prepares the skill of the current action and hands its effects to those it targets.
 * CheckActionSkill builds the instances from curSkillID or the action. ProcSkillAndHPUpdateEvent
 * then turns a skill's target type into a side and slots, and AddSkillAndUpdateHPEventByTargetSlot
 * decides for each slot whether the effect takes hold. A living target that gets no effect is
 * still recalculated.
 */
namespace Lanterns.Logic;

/// <content>The skill of the current action, and whom its effects reach.</content>
public sealed partial class KZ_BattleCharacterClass
{
    public KZ_SkillInstance? curSkillInstance;
    public KZ_SkillInstance? preFunctionInstance;
    public KZ_SkillInstance? postFunctionInstance;
    public KZ_SkillInstance? hitFunctionInstance;

    public void CheckActionSkill()
    {
        // Cleared first, so that an action without a skill doesn't keep the instances of the one
        // before.
        curSkillInstance = preFunctionInstance = postFunctionInstance = hitFunctionInstance = null;
        // A chosen skill wins; otherwise action 2 uses action2SkillID, and any other action has no
        // skill.
        int skillID = curSkillID != 0 ? curSkillID : curAction?.actionID == 2 ? action2SkillID : 0;
        if (skillID == 0)
        {
            return;
        }
        KZ_SkillDefine skill = KZ_SkillTable.Instance.GetSkillDefine(skillID);
        curSkillInstance = new(this, skill);
        preFunctionInstance = Part(skill.preFunction, KZ_SupportInstanceType.KZ_PRE_SKILL_INSTANCE);
        postFunctionInstance = Part(skill.postFunction, KZ_SupportInstanceType.KZ_POST_SKILL_INSTANCE);
        hitFunctionInstance = skill.hitFunction == null ? null : new(this, skill.hitFunction);

        // The parts before and after carry the ID of the whole skill instead of their own, and
        // supportType tells them apart.
        KZ_SkillInstance? Part(KZ_SkillDefine? part, KZ_SupportInstanceType type) =>
            part == null ? null : new(this, part) { ID = skill.ID, supportType = type };
    }

    /// <summary>Gives a skill's effects to its targets. Without a skill, only recalculates the targets' values.</summary>
    public void ProcSkillAndHPUpdateEvent(KZ_SkillInstance? supportInstance)
    {
        (KZ_Side side, int slot, KZ_ActionArea area) = (oppSide, targetSlotID, curAction?.actionArea ?? KZ_ActionArea.SINGLE);
        // With no skill, or a target type not listed here, the targets stay those of the action on
        // the opposing side.
        switch (supportInstance?.skillDefine.targetType)
        {
            case KZ_SkillTargetType.SELF:
                (side, slot, area) = (selfSide, selfSlotID, KZ_ActionArea.SINGLE);
                break;
            case KZ_SkillTargetType.TEAM or KZ_SkillTargetType.ALLY:
                (side, area) = (selfSide, KZ_ActionArea.ALL);
                break;
            case KZ_SkillTargetType.TEAM_EXCLUDE_SELF:
                (side, area) = (selfSide, KZ_ActionArea.ALL_EXCLUDE_SELF);
                break;
            case KZ_SkillTargetType.ENVIRONMENT:
                // Goes to this combatant alone, whatever the action's area is.
                AddAndApplySupportInstance(supportInstance);
                return;
        }
        if (supportInstance != null && supportInstance.HaveModifier() && IsKept(supportInstance))
        {
            // Registered once for the side, before the loop over its slots.
            battleMain.AddSuperSkillInstance(side, supportInstance);
        }
        if (area == KZ_ActionArea.SINGLE)
        {
            AddSkillAndUpdateHPEventByTargetSlot((int)side, slot, supportInstance);
            return;
        }
        int row = RowToAdd(area);
        foreach (int one in KZ_AreaTarget.slot(area))
        {
            // Comparing before the row is added is correct, as RowToAdd gives 0 for
            // ALL_EXCLUDE_SELF.
            if (area != KZ_ActionArea.ALL_EXCLUDE_SELF || one != selfSlotID)
            {
                AddSkillAndUpdateHPEventByTargetSlot((int)side, one + row, supportInstance);
            }
        }
    }

    public void AddSkillAndUpdateHPEventByTargetSlot(int side, int slot, KZ_SkillInstance? supportInstance)
    {
        // Empty slots and dead targets are left alone, without even a recalculation.
        if (CombatantAt((KZ_Side)side, slot) is not { } target || !target.NotDead())
        {
            return;
        }
        // CheckRate comes last, so the chance is rolled for valid targets only, and separately for
        // each.
        if (supportInstance != null && supportInstance.HaveModifier() && supportInstance.FirstCheckValid(target) &&
            supportInstance.skillDefine.CheckRate())
        {
            // A resisted effect shows its text and then falls through to the plain recalculation
            // at the end.
            if (target.IsResistSkill(supportInstance) || target.IsLimitBuffState(supportInstance))
            {
                Vector3 place = target.Node.WorldPosition;
                battleMain.SpawnHitText(KZ_HitTextType.RESIST, place.X, place.Y + 6, place.Z, isRandomPos: false);
                KZ_Log.Warning(
                    $"Cannot apply skill with singleID: {supportInstance.GetSingleID()} " +
                    $"Battle char side:{side} slot:{selfSlotID} buffState:{buffState}");
            }
            else if (supportInstance.GetSingleID() is var group &&
                (group == 0 || target.GetSingleIDCount(group) < supportInstance.GetSingleIDMaxCount()))
            {
                // Group 0 has no limit. Otherwise the target must have fewer effects of the group
                // than allowed: with a maximum of 1, a second one is refused without any text.
                target.AddAndApplySupportInstance(supportInstance);
                battleMain.UpdateBuffIcon(target);
                target.AddLimitBuffStateCount(supportInstance);
                return;
            }
        }
        target.FinalizeAttribute();
    }

    /// <summary><see cref="KZ_ActionArea.ROW"/> is the row in which the combatant stands.</summary>
    private int RowToAdd(KZ_ActionArea area) => area == KZ_ActionArea.ROW ? KZ_Define.FindRowBySlot(selfSlotID) : 0;

    /// <summary>
    /// Null if the slot is empty or its node has no combatant, so callers must check.
    /// </summary>
    private KZ_BattleCharacterClass? CombatantAt(KZ_Side side, int slot) =>
        battleMain.GetCharObject((int)side, slot)?.Get<KZ_BattleCharacterClass>();
}
