namespace Lanterns.Logic;

/// <summary>When an effect acts.</summary>
public enum KZ_ModifierApplyTime
{
    /// <summary>Each time its bearer's values are worked out again.</summary>
    ALWAYS = 1,
    ONCE = 3,
    TURN = 4,
    SECTION = 6,
}

/// <summary>In which round it acts while values are worked out.</summary>
public enum KZ_ModifierProcessOrder
{
    PRE_PROCESS = 1,
    NORMAL = 2,
    POST_PROCESS = 3,
}
