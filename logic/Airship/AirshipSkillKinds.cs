namespace Lanterns.Logic;

public enum AIRSHIP_SKILL_TYPE
{
    NONE = 0,
    ATTACK = 1,
    HEAL = 2,
    BUFF = 3,
    BARRIER = 4,
    CHARGE = 5,
}

/// <summary>How a shot gets to its target.</summary>
public enum AIRSHIP_SKILL_HIT_TYPE
{
    OFFSET = 0,
    MOVE_TO_TARGET = 1,
    POINT_TO_TARGET = 2,
    CURVE_TO_TARGET = 3,
    OFFSET_RAMDON = 4,
}
