/*
 * Gives names to the numbers with which the battle tables describe actions, hits and body effects.
 * KZ_ActionDefine and KZ_BattleBodyEffect cast JSON integers straight to these types, so changing
 * a value here changes what existing data means.
 */
namespace Lanterns.Logic;

/// <summary>How a combatant gets to its target.</summary>
public enum KZ_ActionPos
{
    NORMAL_MOVE = 1,
    NOT_MOVE = 2,
    FLASH_MOVE = 3,
}

public enum KZ_ActionType
{
    ATTACK = 1,
    HEAL = 3,
    SUPPORT = 4,
}

/// <summary>Which slots of the 3 x 3 grid an action reaches.</summary>
public enum KZ_ActionArea
{
    SINGLE = 1,
    ALL = 2,
    CROSS = 3,
    COLUMN_1 = 4,
    COLUMN_2 = 5,
    COLUMN_3 = 6,
    ROW = 7,
    X = 8,
    TOP_BOTTOM_ROW = 9,
    LEFT_SLASH = 10,
    RIGHT_SLASH = 11,
    CORNERS = 12,
    FOUR = 13,
    DOUBLE_FRONT = 14,
    DOUBLE_BACK = 15,
    H = 16,
    ROTATED_H = 17,
    ROW_1 = 18,
    ROW_2 = 19,
    ROW_3 = 20,
    ALL_EXCLUDE_SELF = 21,
}

public enum KZ_HitType
{
    DIRECT_HIT = 1,
    SHOT_HIT = 2,
    /// <summary>
    /// Like TEAM_EFFECT, left out of KZ_ActionDefine.totalRatio.
    /// </summary>
    SELF_EFFECT = 3,
    TEAM_EFFECT = 4,
}

public enum KZ_EffectType
{
    ANIMATION = 0,
    PARTICLES = 1,
}
