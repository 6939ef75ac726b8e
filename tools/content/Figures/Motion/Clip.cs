namespace Lanterns.Content.Figures;

/// <summary>A short movement, sampled at any time.</summary>
public sealed record Clip(string Name, float Seconds, bool Loops, Func<float, Stance> Sample)
{
    public static readonly string[] Names = ["stand", "run", "attack", "hit", "win", "die"];

    /// <summary>Parts that come to the front.</summary>
    public string[] Front { get; init; } = [];

    /// <summary>When they do: an arm that strikes comes from behind the head and goes back there.</summary>
    public (float From, float To) FrontTime { get; init; }

    public float Wrapped(float time) =>
        Loops ? time - MathF.Floor(time / Seconds) * Seconds : Math.Clamp(time, 0, Seconds);

    public Stance At(float time) => Sample(Wrapped(time));

    /// <summary>The parts from back to front.</summary>
    public IEnumerable<Part> Order(Puppet puppet, float time)
    {
        float now = Wrapped(time);
        bool inFront = now >= FrontTime.From && now < FrontTime.To;
        return inFront ? puppet.Parts.OrderBy(part => Front.Contains(part.Name) ? 1 : 0) : puppet.Parts;
    }
}
