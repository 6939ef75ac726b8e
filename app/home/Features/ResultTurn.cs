namespace Lanterns.App;

/// <summary>When something is told after a quest. Whoever shares a turn comes in any order.</summary>
internal enum ResultTurn
{
    Friends, Deeds, Points, Raids,

    /// <summary>For whatever has no reason to come before or after others.</summary>
    Rooms,

    /// <summary>On the way out: the player has seen all and wants to go on.</summary>
    Leaving,
}
