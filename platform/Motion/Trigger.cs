namespace Lanterns.Platform;

/// <summary>A moment of a clip at which something else is to happen: a step is heard, a spark flies.</summary>
/// <param name="Tag">what; whoever listens knows what it means</param>
public sealed record Trigger(float Time, string Tag);
