namespace Lanterns.Content.Figures;

/// <summary>A short movement, sampled at any time.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops, Func<float, Stance> Sample)
{
    public static readonly string[] Names = ["stand", "run", "attack", "hit", "win", "die"];

    /// <summary>Parts that are drawn in front for a while.</summary>
    public string[] Front { get; init; } = [];

    /// <summary>
    /// The seconds during which they are in front: a striking arm comes from behind the head and goes back there.
    /// </summary>
    public (float From, float To) FrontTime { get; init; }
}
