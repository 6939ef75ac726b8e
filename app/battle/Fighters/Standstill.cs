namespace Lanterns.App;

/// <summary>Freezes a figure's pose for a moment when a hit lands. Then the figure moves faster until it has caught up.</summary>
internal struct Standstill()
{
    /// <summary>Seconds from the hit until the figure has caught up. Further hits in this time are ignored.</summary>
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
