namespace Lanterns.Platform;

/// <param name="Seconds">its length</param>
public sealed record Clip(string Name, float Seconds, bool Loops, IReadOnlyList<Track> Tracks, IReadOnlyList<Trigger> Triggers);
