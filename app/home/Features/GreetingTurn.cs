namespace Lanterns.App;

/// <summary>The order of the greetings at home. Within the same turn the order doesn't matter.</summary>
internal enum GreetingTurn
{
    Thanks, Stamps, News,

    /// <summary>For everything that needn't come before or after something else.</summary>
    Features,
    Lessons,
}
