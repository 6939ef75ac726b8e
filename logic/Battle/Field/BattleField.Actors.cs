namespace Lanterns.Logic;

/// <content>Who acts next, and against whom.</content>
public partial class BattleField
{
    /// <summary>Seconds since the last enemy started to act, and since the last automatic blow of the party.</summary>
    protected float enemyAITime;
    protected float charAITime;

    /// <summary>The enemy that the player chose; -1 for none.</summary>
    protected int targetSelected = -1;
    protected int lastValidEnemySlot = -1;

    /// <summary>Whoever tries fights out lets the party use its skills as soon as they are ready.</summary>
    public bool UsesSkills { get; set; }

    public override int GetTargetSelected() => targetSelected;

    public override void ClearTargetSelected() => targetSelected = -1;

    /// <summary>No player's combatant is in the middle of something.</summary>
    public bool IsNoPlayerAction() =>
        !isCutIn && !Anybody(KZ_Side.PLAYER_SIDE, static one => one.state == KZ_CharacterState.CHAR_ACTION);

    /// <summary>Whom a blow strikes when its target isn't named.</summary>
    public Node? GetValidEnemyObject()
    {
        int slot = targetSelected;
        if (slot < 0 || At(KZ_Side.ENEMY_SIDE, slot) is not { } chosen || !IsWorthABlow(chosen))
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

    /// <summary>The fallen only as long as a chest can still be won from them.</summary>
    public static bool IsWorthABlow(KZ_BattleCharacterClass enemy) =>
        enemy.NotDead() || (!enemy.IsDisappear() && enemy.HaveOverkillDrop());

    public bool IsPlayerTurnEnd() => !Anybody(KZ_Side.PLAYER_SIDE, static one => !HasActed(one));

    /// <summary>
    /// The party acts by itself, one after the other. Players' auto play only strikes; see <see cref="UsesSkills"/>.
    /// </summary>
    public virtual void AutoPlayerAction(float seconds)
    {
        charAITime += seconds;
        if (charAITime <= KZ_Define.AI_TIME || GetValidEnemyObject() is not { } target)
        {
            return;
        }
        // Whoever joins a chain does so at once: it lasts a second.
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

    /// <summary>A random living one of the party, from a slot on and below another; null when there is none.</summary>
    public KZ_BattleCharacterClass? GetValidPlayerByMinMaxSlot(int minSlot, int maxSlot)
    {
        KZ_BattleCharacterClass[] there =
            [.. Living(KZ_Side.PLAYER_SIDE).Where(one => one.selfSlotID >= minSlot && one.selfSlotID < maxSlot)];
        return there.Length > 0 ? there[Random.Whole(0, there.Length)] : null;
    }

    /// <summary>Whom an enemy goes for: most strike the front, archers the back.</summary>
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

    /// <summary>Nobody is left on the other side.</summary>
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

    /// <summary>The bar of life turns to another enemy.</summary>
    protected virtual void ShowTarget(KZ_BattleCharacterClass enemy)
    {
    }

    /// <summary>The scene does it by the button, as a finger would.</summary>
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
    /// At random; when that one can't act, the nearest to the front below it in number, or else the farthest above it.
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
