namespace Lanterns.Logic;

/// <content>
/// From wave to wave and from turn to turn. <see cref="StepState"/> runs the states that last for a time; the scene adds what
/// is seen by overriding the methods at the end.
/// </content>
public partial class BattleField
{
    public KZ_BattleState battleState;

    /// <summary>Since the state began.</summary>
    public float stateTime;
    public bool isTimeStop;
    public bool isInit;
    public bool enemyInitOk;
    public bool isTimeout;

    /// <summary>A battle that was taken up again starts in the middle of a wave; true until somebody may strike.</summary>
    public bool snapshotSkipSectionInit;
    public float nextSectionMoveTime = 2;
    public int curBattleSectionIndex;
    public KZ_QuestSection? curBattleSection;

    /// <summary>The file waits until the clock has gone on: the first blow falls at its time, also when the battle is taken up again.</summary>
    private bool isSaveDue;

    private static int SectionCount => Math.Min(Quest.maxSection, Quest.sectionList.Count);

    /// <summary>How many seconds the party walks to a wave, before its enemies come running.</summary>
    protected static float WayTo(int section) => section + 1 >= SectionCount ? 2.17f : 0.5f;

    /// <summary>The last wave.</summary>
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

    /// <summary>All are there, but somebody isn't ready yet.</summary>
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
                // What enemies got back for their own blows may have woken an ability: whoever goes on from the file finds it awake.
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

    /// <summary>The turn goes over: effects count, the ground changes.</summary>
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

    /// <summary>The ground of the present wave.</summary>
    public virtual void InitTerrainState() =>
        terrainStateLauncherList[0].AddRange(curBattleSection?.terrainStateLauncher ?? []);

    /// <summary>The last enemy of the last wave has fallen, and may still lie there.</summary>
    private bool IsWon => IsBossSection() &&
        battleState is KZ_BattleState.BATTLE_FIGHTING or KZ_BattleState.BATTLE_WAIT_TURN_GET
            or KZ_BattleState.BATTLE_WAIT_SWITCH_PLAYER_SIDE or KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_GET &&
        !Anybody(KZ_Side.ENEMY_SIDE, static one => one.NotDead());

    private void AdvanceClock()
    {
        // Whoever takes a battle up again loses none of its time.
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
                // A blow on its way would land when all is over.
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
