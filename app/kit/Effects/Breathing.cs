namespace Lanterns.App;

/// <summary>Grows and shrinks an object while its colour comes and goes, each in its own rhythm.</summary>
public abstract class Breathing(float scaleTime, float colorTime, float colorPeriod) : Component
{
    private const float ScalePeriod = 2;

    private float scaleTime = scaleTime, colorTime = colorTime;

    /// <summary>Change of the size a second.</summary>
    public Vector3 ScaleRate { get; set; } = new(0.1f, 0.1f, 0);

    /// <summary>Change of the colour a second.</summary>
    public Color ColorRate { get; set; } = new(0, 0, 0, 0.15f);

    protected void Restart(float scaleTime, float colorTime) => (this.scaleTime, this.colorTime) = (scaleTime, colorTime);

    protected override void OnFrame()
    {
        float seconds = Delta;
        (float before, float after) = Turn(ref scaleTime, ScalePeriod, seconds);
        Node.Scale += ScaleRate * before;
        if (after > 0)
        {
            ScaleRate = -ScaleRate;
            Node.Scale += ScaleRate * after;
        }
        if (Get<Visual>() is { } target)
        {
            (before, after) = Turn(ref colorTime, colorPeriod, seconds);
            target.Color += ColorRate * before;
            if (after > 0)
            {
                ColorRate = ColorRate with { A = -ColorRate.A };
                target.Color += ColorRate * after;
            }
        }
    }

    /// <summary>How much of this frame lies before the turn, and how much after it.</summary>
    private static (float Before, float After) Turn(ref float time, float period, float seconds)
    {
        time += seconds;
        if (time <= period)
        {
            return (seconds, 0);
        }
        time -= period;
        return (seconds - time, time);
    }
}
