namespace Lanterns.Platform;

/// <summary>
/// Lets a task wait for seconds of real time, however fast the game's time runs. <c>yield return new
/// RealSeconds(2);</c>
/// </summary>
public sealed record RealSeconds(float Seconds);
