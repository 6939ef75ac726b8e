namespace Lanterns.App;

/// <summary>When somebody has their say at home. Whoever shares a turn comes in any order.</summary>
internal enum GreetingTurn
{
    Thanks, Stamps, News,

    /// <summary>For whatever has no reason to come before or after others.</summary>
    Rooms,
    Lessons,
}
