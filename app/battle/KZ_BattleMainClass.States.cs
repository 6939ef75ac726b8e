namespace Lanterns.App;

/// <content>What the player sees and hears when the fight's state changes.</content>
public sealed partial class KZ_BattleMainClass
{
    /// <summary>How long a side takes to run in, in seconds.</summary>
    private const float MEET_TIME = 0.5f;

    /// <summary>
    /// Seconds until the fight's end is over by itself, and until a touch can end it. After a victory, the party cheers longer.
    /// </summary>
    private const float CLEAR_PANEL_TIME = 3.5f, WIN_CLEAR_PANEL_TIME = 7.5f, TOUCH_TIME = 0.8f;

    protected override void OnFrame()
    {
        base.OnFrame();
        if (!isInit)
        {
            return;
        }
        // When the time runs out while a side runs in, it stops there.
        if (!isTimeout)
        {
            PlaceSides();
        }
        if (targetSelected >= 0 && At(KZ_Side.ENEMY_SIDE, targetSelected)?.NotDead() == true)
        {
            targetMark.Move(MarkOf(At(KZ_Side.ENEMY_SIDE, targetSelected)!));
        }
        else
        {
            targetMark.Hide();
        }
        topBar.ShowTime(Quest.battleTimeLimit > 0 ? Quest.battleTimeLimit - Player.timePass : null);
    }

    private void PlaceSides()
    {
        view.GroupOf(KZ_Side.PLAYER_SIDE).X = -view.Outside * (battleState switch
        {
            KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT => 1,
            KZ_BattleState.BATTLE_FIRST_MEET => StillToRun,
            _ => 0,
        });
        view.GroupOf(KZ_Side.ENEMY_SIDE).X = view.Outside * (battleState switch
        {
            KZ_BattleState.BATTLE_FIRST_FIGHTING_INIT or KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_INIT_EMENY
                or KZ_BattleState.BATTLE_NEXT_SECTION_MOVE => 1,
            KZ_BattleState.BATTLE_FIRST_MEET or KZ_BattleState.BATTLE_MEET => StillToRun,
            _ => 0,
        });
    }

    private float StillToRun => Math.Max(0, 1 - (stateTime / MEET_TIME));

    protected override void Enter(KZ_BattleState state)
    {
        bool hasJustMet = battleState == KZ_BattleState.BATTLE_FIRST_MEET, isRunning = hasJustMet ||
            battleState is KZ_BattleState.BATTLE_NEXT_SECTION_MOVE or KZ_BattleState.BATTLE_MEET;
        base.Enter(state);
        switch (state)
        {
            case KZ_BattleState.BATTLE_FIRST_MEET:
                SetAllCharAnimation(KZ_Side.PLAYER_SIDE, Run);
                SetAllCharAnimation(KZ_Side.ENEMY_SIDE, Run);
                banners.ShowStart();
                break;
            case KZ_BattleState.BATTLE_NEXT_SECTION_MOVE:
                view.StartScrollBG();
                SetAllCharAnimation(KZ_Side.PLAYER_SIDE, Run);
                Announce();
                break;
            case KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_MOVE or KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_SHOW:
                targetBar.SetHPBarDirectly(null);
                break;
            case KZ_BattleState.BATTLE_MEET:
                SetAllCharAnimation(KZ_Side.ENEMY_SIDE, Run);
                break;
            case KZ_BattleState.BATTLE_NEW_SECTION:
                Stop();
                if (hasJustMet)
                {
                    sounds.Greet();
                }
                break;
            case KZ_BattleState.BATTLE_FIGHTING when curSide == KZ_Side.PLAYER_SIDE:
                deck.BeginTurn();
                break;
            case KZ_BattleState.BATTLE_WAIT_TURN_GET or KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_GET
                or KZ_BattleState.BATTLE_PLAYER_WIN_WAIT_GET:
                EndInput();
                break;
            case KZ_BattleState.BATTLE_PLAYER_SHOW_LOSE:
                EndInput();
                lastLights.Show();
                break;
            case KZ_BattleState.BATTLE_PLAYER_WIN:
                banners.ShowClear();
                deck.Invite(TOUCH_TIME);
                effects.Show("Triumph", KZ_Element.ELE_NONE, view.GlideToParty());
                sounds.Cheer();
                sounds.PlayBGM("Victory");
                SetAllCharAnimation(KZ_Side.PLAYER_SIDE, Win);
                DropShields();
                break;
            case KZ_BattleState.BATTLE_PLAYER_LOSE:
                targetBar.SetHPBarDirectly(null);
                banners.ShowFail();
                sounds.StopBGM();
                sounds.PlaySound("Fail");
                break;
            case KZ_BattleState.BATTLE_PLAYER_SHOW_TIMEOVER:
                EndInput();
                if (isRunning)
                {
                    Stop();
                }
                targetBar.SetHPBarDirectly(null);
                outcome.EndRevive();
                banners.ShowTimeOver();
                sounds.StopBGM();
                break;
        }
    }

    protected override void StepState()
    {
        switch (battleState)
        {
            case KZ_BattleState.BATTLE_PLAYER_WIN when IsOver(WIN_CLEAR_PANEL_TIME):
            case KZ_BattleState.BATTLE_PLAYER_TIMEOVER when IsOver(CLEAR_PANEL_TIME):
                Enter(KZ_BattleState.BATTLE_IDLE);
                outcome.ClientCompleteQuest();
                break;
            case KZ_BattleState.BATTLE_PLAYER_LOSE when IsOver(CLEAR_PANEL_TIME):
                Enter(KZ_BattleState.BATTLE_WAIT_REVIVE);
                outcome.HandleDefeat();
                break;
            default:
                base.StepState();
                break;
        }
    }

    public override void SwitchBattleSide(KZ_Side side)
    {
        base.SwitchBattleSide(side);
        if (side == KZ_Side.PLAYER_SIDE)
        {
            deck.BeginTurn();
        }
        else
        {
            deck.EnablePlayerInput(false);
        }
    }

    public override void ContinueBattle()
    {
        base.ContinueBattle();
        RefershBattleButton();
        banners.HideFail();
        lastLights.Hide();
        sounds.PlaySound("Revive");
        sounds.ResumeBGM();
    }

    /// <summary>Stops the fight while the result is sent to the server.</summary>
    public void Rest() => Enter(KZ_BattleState.BATTLE_IDLE);

    private const string Run = "Run", Stand = "Stand", Win = "Win";

    private bool IsOver(float seconds) => stateTime >= seconds || (stateTime >= TOUCH_TIME && IsTouched);

    private bool IsTouched => Game.Input.Events.Any(static happened => happened.Kind == InputKind.Down);

    /// <summary>Ends the player's turn, and closes what is open.</summary>
    private void EndInput()
    {
        items.CheckCloseItemPanel();
        info.EndInfoMode();
        deck.EnablePlayerInput(false);
    }

    private void Announce()
    {
        if (IsBossSection())
        {
            banners.ShowBoss(Living(KZ_Side.ENEMY_SIDE).Any(static one => one.look is FighterLook { IsLarge: true }));
            danger.Show();
            sounds.PlaySound("BossWarning");
            sounds.PlayBossMusic();
        }
        else
        {
            banners.ShowSection(curBattleSectionIndex + 1, Quest.maxSection);
        }
    }

    private void Stop()
    {
        view.StopScrollBG();
        SetAllCharAnimation(KZ_Side.PLAYER_SIDE, Stand);
        SetAllCharAnimation(KZ_Side.ENEMY_SIDE, Stand);
    }

    /// <summary>Removes the barriers after a victory, as they cover the faces.</summary>
    private void DropShields()
    {
        foreach (KZ_BattleCharacterClass one in Living(KZ_Side.PLAYER_SIDE))
        {
            if (one.barrierEffectObject is { } shield)
            {
                effects.Stop(shield);
            }
        }
    }

    private void SetAllCharAnimation(KZ_Side side, string ani)
    {
        foreach (KZ_BattleCharacterClass one in Living(side))
        {
            one.PlayAnime(ani);
        }
    }
}
