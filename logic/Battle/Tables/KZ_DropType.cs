namespace Lanterns.Logic;

public enum KZ_DropType
{
    INVALID = 0,
    MONEY = 1,
    SOUL = 2,

    /// <summary>A stone that fills skill points.</summary>
    S_STONE = 3,

    /// <summary>A stone that heals.</summary>
    R_STONE = 4,

    /// <summary>The big versions of both stones.</summary>
    BS_STONE = 5,
    BR_STONE = 6,
    EXP = 7,
    ITEM = 8,
    TREASURE = 9,
    EGG_1 = 10,
    EGG_2 = 11,
    EGG_3 = 12,
    EGG_4 = 13,
    EGG_5 = 14,
    POINT = 15,
    EX_TICKET = 16,
}
