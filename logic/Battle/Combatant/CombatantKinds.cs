namespace Lanterns.Logic;

/// <summary>What a combatant is doing.</summary>
public enum KZ_CharacterState
{
    CHAR_WAIT = 0,
    CHAR_ACTION = 1,

    /// <summary>It can't act again this turn.</summary>
    CHAR_FINISH = 2,
    CHAR_DEAD = 3,

    /// <summary>It runs onto the battlefield.</summary>
    CHAR_ENTER = 6,
}

/// <summary>The standard animations of a character.</summary>
public enum KZ_AniID
{
    STAND = 0,
    ATTACK = 1,
    RUN = 2,
    GET_HIT = 3,
    WIN = 4,
}
