/*
 * Numbers the kinds, targets and durations of skills; all start at 1, so a field left at 0 matches
 * none.
 */
namespace Lanterns.Logic;

public enum KZ_SkillType
{
    ATTACK = 1,
    HEAL = 2,
    SUPPORT = 3,
    LEADER = 4,
    TERRAIN = 5,
    PLAYER = 6,
}

public enum KZ_SkillTargetType
{
    SELF = 1,
    TEAM = 2,
    ALLY = 3,
    ENEMY = 4,
    ALL_ENEMY = 5,
    TEAM_EXCLUDE_SELF = 6,
    ENVIRONMENT = 8,
}

public enum KZ_SkillApplyType
{
    FOREVER = 1,
    ONCE = 2,
    TURN = 3,
}
