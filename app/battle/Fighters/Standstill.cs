namespace Lanterns.App;

/// <summary>A blow holds a figure's pose for a moment; then it moves faster, until it is where it would have been.</summary>
internal struct Standstill()
{
    /// <summary>Seconds from a blow until nothing is left of it. Another blow meanwhile changes nothing.</summary>
    private const float Whole = 0.15f;

    private float time = Whole, hold;

    /// <summary>How fast the figure moves.</summary>
    public readonly float Pace => time >= Whole ? 1 : time < hold ? 0 : Whole / (Whole - hold);

    public void Begin(float seconds)
    {
        if (time >= Whole && seconds > 0)
        {
            (time, hold) = (0, seconds);
        }
    }

    public void Advance(float seconds) => time += seconds;
}
