namespace Lanterns.Logic;

/// <summary>The state of a battle. Saved battles contain the numbers.</summary>
public enum KZ_BattleState
{
    BATTLE_INIT = 0,

    /// <summary>One of the sides is acting.</summary>
    BATTLE_FIGHTING = 1,
    BATTLE_PLAYER_WIN = 2,
    BATTLE_PLAYER_LOSE = 3,

    /// <summary>A wave is won: the party collects the loot and walks on, then the next enemies come.</summary>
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

    /// <summary>The player's turn is over: the party collects the loot, then it is the enemies' turn.</summary>
    BATTLE_WAIT_TURN_GET = 16,
    BATTLE_WAIT_SWITCH_ENEMY_SIDE = 17,
    BATTLE_WAIT_SWITCH_PLAYER_SIDE = 18,
    BATTLE_PLAYER_WIN_WAIT_SHOW = 19,
    BATTLE_NEW_SECTION = 20,
    BATTLE_FIRST_MEET = 21,
    BATTLE_NEXT_SECTION_WAIT_INIT_EMENY = 22,

    /// <summary>The party has lost, and the player may continue for a price.</summary>
    BATTLE_WAIT_REVIVE = 23,
    BATTLE_SPEECH = 24,

    /// <summary>The battle is over, and the server gets the result.</summary>
    BATTLE_IDLE = 30,
    BATTLE_PLAYER_SHOW_TIMEOVER = 40,
    BATTLE_PLAYER_TIMEOVER = 41,
}
