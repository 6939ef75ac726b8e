namespace Lanterns.Logic;

/// <summary>How far a battle is. The numbers stand in files.</summary>
public enum KZ_BattleState
{
    BATTLE_INIT = 0,

    /// <summary>A side acts.</summary>
    BATTLE_FIGHTING = 1,
    BATTLE_PLAYER_WIN = 2,
    BATTLE_PLAYER_LOSE = 3,

    /// <summary>A wave is over: what it left flies to the party, the party walks on, the next enemies come.</summary>
    BATTLE_NEXT_SECTION_WAIT_GET = 4,
    BATTLE_NEXT_SECTION_WAIT_MOVE = 5,
    BATTLE_NEXT_SECTION_MOVE = 6,
    BATTLE_MEET = 7,
    BATTLE_BOSS_BEGIN = 8,
    BATTLE_BOSS_FINISH = 9,
    BATTLE_EDITING = 10,
    BATTLE_FIRST_FIGHTING_INIT = 12,
    BATTLE_PLAYER_WIN_WAIT_GET = 14,
    BATTLE_PLAYER_SHOW_LOSE = 15,

    /// <summary>The player's turn is over: what it brought flies to the party, then the enemies' turn comes.</summary>
    BATTLE_WAIT_TURN_GET = 16,
    BATTLE_WAIT_SWITCH_ENEMY_SIDE = 17,
    BATTLE_WAIT_SWITCH_PLAYER_SIDE = 18,
    BATTLE_PLAYER_WIN_WAIT_SHOW = 19,
    BATTLE_NEW_SECTION = 20,
    BATTLE_FIRST_MEET = 21,
    BATTLE_NEXT_SECTION_WAIT_INIT_EMENY = 22,

    /// <summary>The player may buy back a defeat.</summary>
    BATTLE_WAIT_REVIVE = 23,
    BATTLE_SPEECH = 24,

    /// <summary>The server is told how it ended.</summary>
    BATTLE_IDLE = 30,
    BATTLE_PLAYER_SHOW_TIMEOVER = 40,
    BATTLE_PLAYER_TIMEOVER = 41,
}
