namespace Lanterns.Platform;

/// <summary>
/// For a task: waits for real time, however fast or slowly the game's goes. <c>yield return new RealSeconds(2);</c>
/// </summary>
public sealed record RealSeconds(float Seconds);
