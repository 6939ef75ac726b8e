namespace Lanterns.App;

/// <summary>The order of what is told after a quest. Within the same turn the order doesn't matter.</summary>
internal enum ResultTurn
{
    Friends, Deeds, Points, Raids,

    /// <summary>For everything that needn't come before or after something else.</summary>
    Features,

    /// <summary>On the way out: the player has seen all and wants to go on.</summary>
    Leaving,
}
