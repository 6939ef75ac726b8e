namespace Lanterns.Logic;

/// <content>Updates effects and values when a turn or a wave begins.</content>
public partial class BattleField
{
    public override void AddSuperSkillInstance(KZ_Side side, KZ_SupportInstance skillInstance) =>
        EffectsOn(side).Add(skillInstance);

    public override void RemoveAllSkill(KZ_Side side)
    {
        EffectsOn(side).ForEach(static effect => effect.SetExpired());
        ClearCharacterSuperSkillInstance(side);
    }

    public void ClearCharacterSuperSkillInstance(KZ_Side side)
    {
        foreach (KZ_BattleCharacterClass one in All(side))
        {
            one.ClearSuperSkillInstance();
        }
        RecalculateAttribute(side);
    }

    public void TurnRecalculateAttribute(KZ_Side side)
    {
        foreach (KZ_BattleCharacterClass one in Living(side))
        {
            one.ApplyTurnSkill();
            one.FinalizeAttribute();
            UpdateBuffIcon(one);
        }
    }

    public void SectionRecalculateAttribute(KZ_Side side)
    {
        foreach (KZ_BattleCharacterClass one in Living(side))
        {
            one.ApplySectionSkill();
            UpdateBuffIcon(one);
        }
    }

    /// <summary>Counts the turns of effects. An effect on several combatants is a single object, and so counts only once.</summary>
    public void SuperSkillInstanceAddTurn(KZ_Side side)
    {
        EffectsOn(side).ForEach(static effect => effect.AddTurn(1));
        EffectsOn(side).RemoveAll(static effect => effect.IsExpired());
    }

    public void TurnRemoveExpiredSkillInstance(KZ_Side side)
    {
        foreach (KZ_BattleCharacterClass one in All(side))
        {
            one.RemoveExpiredSkillInstance();
            UpdateBuffIcon(one);
        }
    }

    public void SyncTargetHP()
    {
        foreach (KZ_BattleCharacterClass one in Everybody)
        {
            one.SyncTargetHP();
        }
    }

    /// <summary>Makes it a side's turn.</summary>
    public virtual void SwitchBattleSide(KZ_Side side)
    {
        Log?.WriteTurn(side);
        ClearAllRefCount();
        // A chain makes the actions of its own turn stronger.
        chainSuperFactor = 1;
        curSide = side;
        foreach (KZ_BattleCharacterClass one in All(side))
        {
            bool isDead = one.state == KZ_CharacterState.CHAR_DEAD;
            if (!isDead)
            {
                one.ResetWaitState();
            }
            if (side == KZ_Side.ENEMY_SIDE)
            {
                one.EnemyUpdateExcessDamageProtect();
                if (!isDead)
                {
                    one.EnemyUpdateTurnCooldown();
                    if (!one.IsNoActionState)
                    {
                        one.EnemyUpdateTurnMaxAction();
                    }
                }
            }
        }
        // Enemies and auto play wait a moment before their first action, as a player does.
        enemyAITime = charAITime = 0;
    }

    public void UpdateTurnCount()
    {
        Player.turnCount++;
        Player.sectionTurnCount++;
        foreach (KZ_BattleCharacterClass one in Everybody.Where(static one => one.NotDead()))
        {
            one.aliveTurn++;
        }
    }

    /// <summary>Shakes those who can't act.</summary>
    public void ShakeParalysisCharacter(KZ_Side side)
    {
        foreach (KZ_BattleCharacterClass one in Living(side).Where(static one => one.IsNoActionState))
        {
            one.Shake(0.2f, 0.5f);
        }
    }

    /// <summary>Removes the effects that don't outlast a wave.</summary>
    public void InitNextSection()
    {
        if (Player.sectionKeepSkillEnabled)
        {
            playerSuperSkillInstanceList.RemoveAll(static effect => effect.IsSectionExpired());
            foreach (KZ_BattleCharacterClass one in All(KZ_Side.PLAYER_SIDE))
            {
                one.RemoveSectionExpiredSkillInstance();
                UpdateBuffIcon(one);
            }
        }
        else
        {
            playerSuperSkillInstanceList.Clear();
            enemySuperSkillInstanceList.Clear();
            ClearCharacterSuperSkillInstance(KZ_Side.PLAYER_SIDE);
            ClearCharacterSuperSkillInstance(KZ_Side.ENEMY_SIDE);
        }
        lastValidEnemySlot = -1;
    }

    /// <summary>Applies and counts a side's effects before its turn.</summary>
    private void BeginTurnOf(KZ_Side side)
    {
        TurnRecalculateAttribute(side);
        SuperSkillInstanceAddTurn(side);
        TurnRemoveExpiredSkillInstance(side);
    }
}
