namespace Lanterns.Logic;

/// <content>
/// The course of the battle, from wave to wave and from turn to turn. <see cref="StepState"/> ends the states that last for a
/// certain time.
/// </content>
public partial class BattleField
{
    public KZ_BattleState battleState;

    /// <summary>Seconds since the state began.</summary>
    public float stateTime;
    public bool isTimeStop;
    public bool isInit;
    public bool enemyInitOk;
    public bool isTimeout;

    /// <summary>True while a resumed battle is being prepared: it starts in the middle of a wave.</summary>
    public bool snapshotSkipSectionInit;
    public float nextSectionMoveTime = 2;
    public int curBattleSectionIndex;
    public KZ_QuestSection? curBattleSection;

    /// <summary>
    /// Saves in the next frame, after the clock has moved on. Otherwise the first attack would come at another time in a resumed
    /// battle.
    /// </summary>
    private bool isSaveDue;

    private static int SectionCount => Math.Min(Quest.maxSection, Quest.sectionList.Count);

    /// <summary>How many seconds the party walks to a wave.</summary>
    protected static float WayTo(int section) => section + 1 >= SectionCount ? 2.17f : 0.5f;

    /// <summary>Whether this is the last wave.</summary>
    public bool IsBossSection() => curBattleSectionIndex + 1 >= SectionCount;

    protected override void OnFrame()
    {
        if (!isInit)
        {
            return;
        }
        AdvanceClock();
        if (isSaveDue)
        {
            isSaveDue = false;
            SaveSnapshot(Player.snapshotDecoded);
        }
        StepState();
    }

    /// <summary>Delays the start of the battle while this is true.</summary>
    public bool WaitsForStart { get; set; }

    protected override void OnFixedStep(float seconds)
    {
        if (!isInit)
        {
            return;
        }
        switch (battleState)
        {
            case KZ_BattleState.BATTLE_FIGHTING:
                snapshotSkipSectionInit = false;
                BattleTurnChecking(seconds);
                break;
            case KZ_BattleState.BATTLE_NEW_SECTION:
                StartSection();
                break;
            case KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT when enemyInitOk && !WaitsForStart:
                Enter(snapshotSkipSectionInit ? KZ_BattleState.BATTLE_NEW_SECTION : KZ_BattleState.BATTLE_FIRST_MEET);
                break;
        }
    }

    protected virtual void Enter(KZ_BattleState state)
    {
        battleState = state;
        stateTime = 0;
        if (state is KZ_BattleState.BATTLE_PLAYER_WIN or KZ_BattleState.BATTLE_PLAYER_LOSE or KZ_BattleState.BATTLE_PLAYER_SHOW_TIMEOVER)
        {
            FindRaidBossDamage();
        }
    }

    protected virtual void StepState()
    {
        switch (battleState)
        {
            case KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_GET when stateTime >= 0.75f:
                GetAllDrop();
                Enter(KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_MOVE);
                BeginTurnOf(KZ_Side.PLAYER_SIDE);
                SyncTargetHP();
                break;
            case KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_MOVE when stateTime >= 1:
                ClearAllTarrainState();
                Enter(KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_INIT_EMENY);
                enemyInitOk = false;
                InitEnemyCharacter();
                InitTerrainState();
                break;
            case KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_INIT_EMENY when enemyInitOk:
                nextSectionMoveTime = WayTo(curBattleSectionIndex);
                Enter(KZ_BattleState.BATTLE_NEXT_SECTION_MOVE);
                InitNextSection();
                break;
            case KZ_BattleState.BATTLE_NEXT_SECTION_MOVE when stateTime >= nextSectionMoveTime:
                Enter(KZ_BattleState.BATTLE_MEET);
                break;
            case KZ_BattleState.BATTLE_MEET when stateTime >= 0.5f:
                SwitchBattleSide(KZ_Side.PLAYER_SIDE);
                Enter(KZ_BattleState.BATTLE_NEW_SECTION);
                break;
            case KZ_BattleState.BATTLE_FIRST_MEET when stateTime >= 0.5f:
                FillSkills();
                Enter(KZ_BattleState.BATTLE_NEW_SECTION);
                break;
            case KZ_BattleState.BATTLE_WAIT_TURN_GET when stateTime >= 0.5f:
                GetAllDrop();
                Enter(KZ_BattleState.BATTLE_WAIT_SWITCH_ENEMY_SIDE);
                break;
            case KZ_BattleState.BATTLE_WAIT_SWITCH_ENEMY_SIDE when stateTime >= 0.5f:
                Enter(KZ_BattleState.BATTLE_FIGHTING);
                GiveTurnTo(KZ_Side.ENEMY_SIDE);
                break;
            case KZ_BattleState.BATTLE_WAIT_SWITCH_PLAYER_SIDE when stateTime >= 0.8f:
                Enter(KZ_BattleState.BATTLE_FIGHTING);
                GiveTurnTo(KZ_Side.PLAYER_SIDE);
                if (IsBossSection())
                {
                    FindRaidBossDamage();
                }
                // Reflected damage may have activated abilities of enemies, which would be active in a resumed battle.
                RecalculateAttribute(KZ_Side.ENEMY_SIDE);
                SaveSnapshot(Player.snapshotDecoded);
                break;
            case KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_GET when stateTime >= 0.75f:
                GetAllDrop();
                Enter(KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_SHOW);
                break;
            case KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_SHOW when stateTime >= 1:
                Enter(KZ_BattleState.BATTLE_PLAYER_WIN);
                break;
            case KZ_BattleState.BATTLE_PLAYER_SHOW_LOSE when stateTime >= 3:
                Enter(KZ_BattleState.BATTLE_PLAYER_LOSE);
                break;
            case KZ_BattleState.BATTLE_PLAYER_SHOW_TIMEOVER:
                Enter(KZ_BattleState.BATTLE_PLAYER_TIMEOVER);
                break;
        }
    }

    /// <summary>Starts a side's turn.</summary>
    protected void GiveTurnTo(KZ_Side side)
    {
        BeginTurnOf(side);
        if (side == KZ_Side.PLAYER_SIDE)
        {
            UpdateTurnCount();
        }
        SwitchBattleSide(side);
        TerrainStateInstanceAddTurn(side);
        TurnLaunchTerrainState(side);
        SyncTargetHP();
        ShakeParalysisCharacter(side);
    }

    /// <summary>Prepares the states of the ground that appear during this wave.</summary>
    public virtual void InitTerrainState() =>
        terrainStateLauncherList[0].AddRange(curBattleSection?.terrainStateLauncher ?? []);

    /// <summary>Whether all enemies of the last wave are dead, even if they are still visible.</summary>
    private bool IsWon => IsBossSection() &&
        battleState is KZ_BattleState.BATTLE_FIGHTING or KZ_BattleState.BATTLE_WAIT_TURN_GET
            or KZ_BattleState.BATTLE_WAIT_SWITCH_PLAYER_SIDE or KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_GET &&
        !Anybody(KZ_Side.ENEMY_SIDE, static one => one.NotDead());

    private void AdvanceClock()
    {
        // Preparing a resumed battle costs no time.
        if (isTimeStop || snapshotSkipSectionInit)
        {
            return;
        }
        stateTime += Delta;
        if (battleState is not (KZ_BattleState.BATTLE_PLAYER_WIN or KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT
            or KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_SHOW or KZ_BattleState.BATTLE_IDLE) && !IsWon)
        {
            Player.timePass += Delta;
        }
        if (Quest.battleTimeLimit is > 0 and int limit && Player.timePass >= limit)
        {
            Player.timePass = limit;
            if (!isTimeout)
            {
                isTimeout = true;
                SkipMessage();
                // Otherwise current attacks would still hit after the end.
                PauseAllChar();
                Enter(KZ_BattleState.BATTLE_PLAYER_SHOW_TIMEOVER);
            }
        }
    }

    private void StartSection()
    {
        if (!snapshotSkipSectionInit)
        {
            Player.sectionTurnCount = 1;
            SectionRecalculateAttribute(KZ_Side.PLAYER_SIDE);
            TurnRecalculateAttribute(KZ_Side.PLAYER_SIDE);
            TurnLaunchTerrainState(KZ_Side.PLAYER_SIDE);
        }
        Enter(KZ_BattleState.BATTLE_FIGHTING);
        isSaveDue = true;
    }

    private void FillSkills()
    {
        if (Quest.isSpFull)
        {
            foreach (KZ_BattleCharacterClass one in Living(KZ_Side.PLAYER_SIDE))
            {
                one.FillSP();
            }
        }
    }
}
