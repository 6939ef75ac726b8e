namespace Lanterns.Logic;

public enum FightOutcome
{
    None,
    Won,
    Lost,

    /// <summary>The quest's own limit ran out.</summary>
    TimeOver,
    TooLong,
}
