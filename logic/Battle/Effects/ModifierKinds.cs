namespace Lanterns.Logic;

/// <summary>When an effect acts.</summary>
public enum KZ_ModifierApplyTime
{
    /// <summary>Each time the combatant's values are calculated.</summary>
    ALWAYS = 1,
    ONCE = 3,
    TURN = 4,
    SECTION = 6,
}

/// <summary>When an effect acts while a combatant's values are calculated.</summary>
public enum KZ_ModifierProcessOrder
{
    PRE_PROCESS = 1,
    NORMAL = 2,
    POST_PROCESS = 3,
}
