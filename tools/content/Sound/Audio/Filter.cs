namespace Lanterns.Content.Sound;

/// <summary>A two-pole filter whose frequency can change with every sample without clicking.</summary>
internal struct Filter
{
    private double first, second, tuned, g;

    public double Low { get; private set; }
    public double Band { get; private set; }
    public double High { get; private set; }

    /// <summary>Takes one sample. Narrow: .7 is flat, 10 rings. Band has a gain of 1 at its middle.</summary>
    public void Take(double sample, double hz, double narrow = .7)
    {
        // A change of less than half a percent is inaudible, and skipping it saves computing a tangent.
        if (Math.Abs(hz - tuned) > .004 * tuned)
        {
            g = Math.Tan(Math.PI * Math.Min(tuned = hz, Tape.Rate * .45) / Tape.Rate);
        }
        double damping = 1 / narrow;
        High = (sample - (damping + g) * first - second) / (1 + g * (g + damping));
        double band = g * High + first;
        first = g * High + band;
        Low = g * band + second;
        second = g * band + Low;
        Band = band * damping;
    }
}
