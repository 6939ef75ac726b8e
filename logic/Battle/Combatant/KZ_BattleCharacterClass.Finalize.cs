/*
 * Rebuilds the current values from scratch instead of adjusting them. FinalizeAttribute takes a
 * snapshot, ApplyAll resets the values to baseAttr and layers terrain, skills and abilities on
 * top, and the result is compared with the snapshot to decide what to report. The Apply steps rely
 * on ResetAttribute having run first in the same pass, or bonuses would pile up. HP and
 * curOverkill are not reset; ClampHP settles them after the last pass, and there HP of 0 or less
 * becomes death.
 */
namespace Lanterns.Logic;

/// <content>
/// Calculates its current values from its base values and all effects, after every change of its effects or HP. The order of
/// the steps decides how effects add up.
/// </content>
public sealed partial class KZ_BattleCharacterClass
{
    private bool isFinalizing;

    /// <summary>An ability removed effects while they were being applied.</summary>
    private bool haveEffectsChanged;

    public void OnHPEvent() => FinalizeAttribute();

    public void FinalizeAttribute()
    {
        // An ability may heal its owner, which calls this method again. The first call does the rest.
        if (isEditing || isFinalizing)
        {
            return;
        }
        isFinalizing = true;
        (int lastMaxHP, int lastHP, int lastOverkill, int lastMaxSP, int lastMode) = (MaxHP, HP, curOverkill, MaxSP, mode);
        // Copied before ApplyAll, because ResetAttribute empties commonEffectIDList. ShowAttribute
        // later compares the two lists.
        previousEffectIDList.Clear();
        previousEffectIDList.AddRange(commonEffectIDList);
        try
        {
            do
            {
                // Lowered before each pass. If it is raised during the pass, the values may still
                // include effects that are now gone, so everything is applied again from the base
                // values.
                haveEffectsChanged = false;
                ApplyAll();
            }
            while (haveEffectsChanged);
        }
        finally
        {
            // Done in finally, since an exception that left the flag set would make each later
            // call return at once.
            isFinalizing = false;
        }
        // ClampHP has side effects and must stand first, where the short-circuit can't skip it.
        if (ClampHP() || HP != lastHP || MaxHP != lastMaxHP)
        {
            ReportHP(lastHP, lastOverkill);
        }
        if (MaxSP != lastMaxSP)
        {
            // SP is only cut, not raised: SP 9 becomes 8 when MaxSP falls from 10 to 8, and stays
            // 9 when MaxSP rises to 12.
            SP = Math.Min(SP, MaxSP);
            ReportSP();
        }
        ShowAttribute(lastMode);
    }

    public void ResetAttribute()
    {
        (MaxHP, Atk, Def, Hel) = (baseAttr.MaxHP, baseAttr.Atk, baseAttr.Def, baseAttr.Hel);
        // Each skill level above 1 makes the skill one point cheaper: a base of 10 at level 3
        // gives 8.
        MaxSP = baseAttr.MaxSP - baseAttr.skillLevel + 1;
        DamageFactor = KZ_Attribute.DamageFactor;
        AttackDamageFactor = KZ_Attribute.AttackDamageFactor;
        criticalRate = KZ_Attribute.criticalRate;
        damageReflection = KZ_Attribute.damageReflection;
        criticalPower = KZ_Attribute.criticalPower;
        chargePower = KZ_Attribute.chargePower;
        chargeDefenceFactor = KZ_Attribute.chargeDefenceFactor;
        poisonDamageFactor = KZ_Attribute.poisonDamageFactor;
        bleedDamageFactor = KZ_Attribute.bleedDamageFactor;
        reflectDamageFactor = KZ_Attribute.reflectDamageFactor;
        sparkMoneyDropUp = sparkSoulDropUp = sparkSStoneDropUp = sparkRStoneDropUp = 0;
        hitMoneyDropUp = hitSStoneDropUp = hitRStoneDropUp = 0;
        RStoneFactor = 1;
        buffState = resistState = resistTerrainState = limitBuffState = 0;
        limitBuffStateMaxCount = 0;
        normalAction = 1;
        normalSkill = mode = 0;
        commonEffectIDList.Clear();
        attackRaceDefOverrideList.Clear();
    }

    private void ApplyAll()
    {
        ResetAttribute();
        FinalizeApplySkill(KZ_ModifierProcessOrder.PRE_PROCESS);
        FinalizeApplyAbility(KZ_ModifierProcessOrder.PRE_PROCESS);
        battleMain.ApplyTerrainStateBuffState(this);
        // Collected between PRE_PROCESS and NORMAL, so buffState already holds these flags when
        // the NORMAL modifiers are applied.
        FinalizeApplySuperSkillBuffState();
        FinalizeApplySkill(KZ_ModifierProcessOrder.NORMAL);
        FinalizeApplyAbility(KZ_ModifierProcessOrder.NORMAL);
        FinalizeApplySkill(KZ_ModifierProcessOrder.POST_PROCESS);
    }

    private void FinalizeApplySkill(KZ_ModifierProcessOrder processOrder)
    {
        if (IsPlayer)
        {
            battleMain.ApplyGlobalSkillAlwaysModifier(this, processOrder);
            selfTerrainSkill?.ApplyAlways(this, processOrder);
            // The terrain modifier has one processOrder, so it takes part in just the matching
            // pass. If it is null, the comparison is false.
            if (terrainModifier?.processOrder == processOrder)
            {
                terrainModifier.Apply(null, this, 0);
            }
        }
        battleMain.ApplyTerrainStateAlwaysModifier(this, processOrder);
        foreach (KZ_SupportInstance effect in superSkillInstanceList)
        {
            if (IsKept(effect))
            {
                effect.ApplyAlways(this, processOrder);
            }
        }
    }

    private void FinalizeApplyAbility(KZ_ModifierProcessOrder processOrder)
    {
        foreach (KZ_AbilityDefine ability in abilityList)
        {
            // IsActive tests applyType before the chance, so abilities of other types cost no
            // roll.
            if (IsActive(ability))
            {
                ability.ApplyAlways(this, processOrder);
                ability.ApplyOnce(this);
            }
        }
    }

    private void FinalizeApplySuperSkillBuffState()
    {
        foreach (KZ_SupportInstance effect in superSkillInstanceList)
        {
            if (IsKept(effect) && effect.ConditionValid(this))
            {
                // Flags are merged bit by bit: 1 and 4 give 5, and a second effect with the same
                // flag changes nothing.
                buffState |= effect.GetBuffStateType();
            }
        }
    }

    /// <summary>Whether the ability works now. This is partly chance, and rolled each time.</summary>
    private bool IsActive(KZ_AbilityDefine ability) =>
        ability.applyType == KZ_AbilityApplyType.ALWAYS && ability.CheckRate() && ability.ConditionValid(this, this);

    /// <summary>
    /// Returns true if HP was cut or is now 0, which makes the caller report it. A MaxHP below 1
    /// also ends in death, as HP is cut to 0.
    /// </summary>
    private bool ClampHP()
    {
        bool isTooMuch = HP > MaxHP;
        HP = isTooMuch ? Math.Max(0, MaxHP) : HP;
        if (HP >= 1)
        {
            return isTooMuch;
        }
        // HP of -30 adds 30 to curOverkill. HP is then 0, so calling this again adds nothing more.
        curOverkill += -HP;
        HP = 0;
        SetPlayerDeadState();
        return true;
    }
}
