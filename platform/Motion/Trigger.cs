namespace Lanterns.Platform;

/// <summary>A moment in a clip at which something else should happen, such as the sound of a step.</summary>
/// <param name="Tag">tells the listener what should happen</param>
public sealed record Trigger(float Time, string Tag);
