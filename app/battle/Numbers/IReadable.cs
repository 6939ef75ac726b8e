namespace Lanterns.App;

/// <summary>Something over the field that the player reads.</summary>
internal interface IReadable
{
    /// <summary>What it will cover so many seconds from now: nothing when it has gone.</summary>
    Patch SeenIn(float seconds);
}
