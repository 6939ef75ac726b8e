namespace Lanterns.Logic;

/// <content>Decides who acts next, and whom they attack.</content>
public partial class BattleField
{
    /// <summary>Seconds since the last action of an enemy, and since the last automatic action of the party.</summary>
    protected float enemyAITime;
    protected float charAITime;

    /// <summary>The slot of the enemy that the player has chosen, or -1.</summary>
    protected int targetSelected = -1;
    protected int lastValidEnemySlot = -1;

    /// <summary>Whether auto play also uses skills, as soon as they are ready. For simulated battles.</summary>
    public bool UsesSkills { get; set; }

    public override int GetTargetSelected() => targetSelected;

    public override void ClearTargetSelected() => targetSelected = -1;

    /// <summary>Whether nobody in the party is acting.</summary>
    public bool IsNoPlayerAction() =>
        !isCutIn && !Anybody(KZ_Side.PLAYER_SIDE, static one => one.state == KZ_CharacterState.CHAR_ACTION);

    /// <summary>The target for attacks: the enemy that the player has chosen, or else the first one alive.</summary>
    public Node? GetValidEnemyObject()
    {
        int slot = targetSelected;
        if (slot < 0 || At(KZ_Side.ENEMY_SIDE, slot) is not { } chosen || !IsWorthAttacking(chosen))
        {
            slot = enemySpawnSlot.FirstOrDefault(one => At(KZ_Side.ENEMY_SIDE, one)?.NotDead() == true, -1);
        }
        if (slot < 0)
        {
            return null;
        }
        if (slot != lastValidEnemySlot)
        {
            lastValidEnemySlot = slot;
            ShowTarget(At(KZ_Side.ENEMY_SIDE, slot)!);
        }
        return charObject[1][slot];
    }

    /// <summary>
    /// Whether it makes sense to attack this enemy. Dead ones only count while they can still drop something for an overkill.
    /// </summary>
    public static bool IsWorthAttacking(KZ_BattleCharacterClass enemy) =>
        enemy.NotDead() || (!enemy.IsDisappear() && enemy.HaveOverkillDrop());

    public bool IsPlayerTurnEnd() => !Anybody(KZ_Side.PLAYER_SIDE, static one => !HasActed(one));

    /// <summary>
    /// Auto play: the party attacks without orders, one after the other. For skills see <see cref="UsesSkills"/>.
    /// </summary>
    public virtual void AutoPlayerAction(float seconds)
    {
        charAITime += seconds;
        if (charAITime <= KZ_Define.AI_TIME || GetValidEnemyObject() is not { } target)
        {
            return;
        }
        // Skills don't wait for the current action, because others can only join a chain within a second.
        if (UsesSkills && Living(KZ_Side.PLAYER_SIDE).FirstOrDefault(IsSkillReady) is { } skilled)
        {
            SuperAttack(skilled);
            charAITime = 0;
        }
        else if (!isCutIn && ReadyToAct(KZ_Side.PLAYER_SIDE) is { } one)
        {
            NormalAttack(one, target);
            charAITime = 0;
        }
    }

    /// <summary>A random living member of the party between two slots, without the second one. Null if there is none.</summary>
    public KZ_BattleCharacterClass? GetValidPlayerByMinMaxSlot(int minSlot, int maxSlot)
    {
        KZ_BattleCharacterClass[] there =
            [.. Living(KZ_Side.PLAYER_SIDE).Where(one => one.selfSlotID >= minSlot && one.selfSlotID < maxSlot)];
        return there.Length > 0 ? there[Random.Whole(0, there.Length)] : null;
    }

    /// <summary>Chooses whom an enemy attacks. Most prefer the front, archers the back.</summary>
    public KZ_BattleCharacterClass? GetValidPlayerCharObjectByUnitType(KZ_UnitType unitType)
    {
        float draw = Random.Between(0, 100);
        (int limit, int from, int to) = unitType switch
        {
            KZ_UnitType.BALANCE or KZ_UnitType.ASSASSIN or KZ_UnitType.TANK => (80, 6, 9),
            KZ_UnitType.MAGE or KZ_UnitType.HEALER => (50, 6, 9),
            KZ_UnitType.RANGER => (80, 0, 3),
            _ => (100, 0, 9),
        };
        (int otherFrom, int otherTo) = from == 0 ? (to, Slots) : (0, from);
        return (draw <= limit ? GetValidPlayerByMinMaxSlot(from, to) : GetValidPlayerByMinMaxSlot(otherFrom, otherTo)) ??
            GetValidPlayerByMinMaxSlot(0, Slots);
    }

    protected void BattleTurnChecking(float seconds)
    {
        if (CheckSectionWin() || CheckSectionLose())
        {
            return;
        }
        if (curSide == KZ_Side.ENEMY_SIDE)
        {
            CheckEnemyTurn(seconds);
        }
        else
        {
            CheckPlayerTurn(seconds);
        }
    }

    /// <summary>Goes on to the next wave, or wins the battle, once no enemies are left.</summary>
    protected virtual bool CheckSectionWin()
    {
        if (!IsNoPlayerAction() || Anybody(KZ_Side.ENEMY_SIDE, static one => !one.IsDisappear()))
        {
            return false;
        }
        curBattleSectionIndex++;
        if (curBattleSectionIndex < SectionCount)
        {
            curBattleSection = Quest.sectionList[curBattleSectionIndex];
            Enter(KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_GET);
        }
        else
        {
            Enter(KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_GET);
        }
        return true;
    }

    protected virtual bool CheckSectionLose()
    {
        if (Anybody(KZ_Side.PLAYER_SIDE, static one => one.NotDead()))
        {
            return false;
        }
        Enter(KZ_BattleState.BATTLE_PLAYER_SHOW_LOSE);
        return true;
    }

    protected virtual void CheckPlayerTurn(float seconds)
    {
        if (isAuto)
        {
            AutoPlayerAction(seconds);
        }
        if (IsPlayerTurnEnd() &&
            !Anybody(KZ_Side.ENEMY_SIDE, static one => one.state == KZ_CharacterState.CHAR_DEAD && !one.IsDisappear()))
        {
            Enter(KZ_BattleState.BATTLE_WAIT_TURN_GET);
        }
    }

    /// <summary>Shows another enemy in the HP bar.</summary>
    protected virtual void ShowTarget(KZ_BattleCharacterClass enemy)
    {
    }

    /// <summary>The battle scene overrides this to press the member's button.</summary>
    protected virtual void NormalAttack(KZ_BattleCharacterClass one, Node target) => CharAttack(one.selfSlotID, 1, target);

    private static bool IsSkillReady(KZ_BattleCharacterClass one) =>
        one.MaxSP > 0 && one.IsSPFull() && one.CanInputAction() && !one.HaveAbnormalState(KZ_Modifier.NO_SKILL);

    private static bool HasActed(KZ_BattleCharacterClass one) =>
        one.state is KZ_CharacterState.CHAR_FINISH or KZ_CharacterState.CHAR_DEAD || one.IsNoActionState;

    private void CheckEnemyTurn(float seconds)
    {
        enemyAITime += seconds;
        if (enemyAITime > KZ_Define.AI_TIME && ReadyToAct(KZ_Side.ENEMY_SIDE) is { } enemy)
        {
            if (GetValidPlayerCharObjectByUnitType(enemy.type1) is not { } target)
            {
                return;
            }
            KZ_ActionRate action = enemy.EnemyChooseAction();
            if (action.charge == 1)
            {
                enemy.Charge();
                KZ_Log.Log($"Enemy: {enemy.selfSlotID} choose charge");
            }
            else
            {
                KZ_Log.Log($"Enemy: {enemy.selfSlotID} choose ActionID:{action.actionID}");
                StartTask(EnemyTurnAction(enemy, action, target.Node));
            }
            enemyAITime = 0;
        }
        else if (All(KZ_Side.ENEMY_SIDE).All(HasActed))
        {
            Enter(KZ_BattleState.BATTLE_WAIT_SWITCH_PLAYER_SIDE);
        }
    }

    /// <summary>
    /// Draws a random slot. If nobody there can act, takes the lowest slot below it where somebody can, or else the highest.
    /// </summary>
    private KZ_BattleCharacterClass? ReadyToAct(KZ_Side side)
    {
        int draw = Random.Whole(0, Slots);
        KZ_BattleCharacterClass[] ready = [.. All(side).Where(static one => one.CanInputAction())];
        return Array.Find(ready, one => one.selfSlotID == draw)
            ?? Array.Find(ready, one => one.selfSlotID < draw)
            ?? ready.LastOrDefault();
    }
}
