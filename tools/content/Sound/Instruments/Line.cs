namespace Lanterns.Content.Sound;

/// <summary>A note that follows in the same breath; its time is counted from the first note, in seconds.</summary>
internal readonly record struct Turn(double At, int Pitch, double Loud);

/// <summary>Follows the pitch and loudness of a tone through its turns, gliding from each to the next.</summary>
internal sealed class Line(Tone tone)
{
    private const double Glide = .028;

    private double pitch = tone.Pitch, lastPitch = tone.Pitch, loud = tone.Loud, lastLoud = tone.Loud;
    private double start;
    private int next;

    public double Hz { get; private set; } = tone.Hz;

    public double Loud { get; private set; } = tone.Loud;

    public void Move(double time)
    {
        if (next < tone.Turns?.Count && time >= tone.Turns[next].At)
        {
            (lastPitch, lastLoud) = (pitch, loud);
            (start, pitch, loud) = (tone.Turns[next].At, tone.Turns[next].Pitch, tone.Turns[next].Loud);
            next++;
        }
        if (start > 0 && time - start < 3 * Glide)
        {
            Hz = 440 * Math.Pow(2, (lastPitch + (pitch - lastPitch) * Tone.Round((time - start) / Glide) - 69) / 12);
            Loud = lastLoud + (loud - lastLoud) * Tone.Round((time - start) / (2 * Glide));
        }
    }
}
