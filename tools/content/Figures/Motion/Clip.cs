namespace Lanterns.Content.Figures;

/// <summary>A short movement, sampled at any time.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops, Func<float, Stance> Sample)
{
    public static readonly string[] Names = ["stand", "run", "attack", "hit", "win", "die"];

    /// <summary>Parts that come to the front.</summary>
    public string[] Front { get; init; } = [];

    /// <summary>When they do: an arm that strikes comes from behind the head and goes back there.</summary>
    public (float From, float To) FrontTime { get; init; }
}
