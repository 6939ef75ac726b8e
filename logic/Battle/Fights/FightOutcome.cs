namespace Lanterns.Logic;

public enum FightOutcome
{
    None,
    Won,
    Lost,

    /// <summary>The quest's time limit is over.</summary>
    TimeOver,
    TooLong,
}
