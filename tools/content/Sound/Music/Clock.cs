namespace Lanterns.Content.Sound;

/// <summary>Converts bars to seconds. The pace, in percent, can change during the music.</summary>
internal sealed class Clock
{
    private const int Ticks = 48;

    private readonly double[] times;

    public Clock(int bars, double secondsPerBar, Curve pace)
    {
        times = new double[bars * Ticks + 2];
        for (int tick = 1; tick < times.Length; tick++)
        {
            times[tick] = times[tick - 1] + secondsPerBar / Ticks * 100 / pace.At((tick - .5) / Ticks);
        }
    }

    public double End => times[^2];

    public double At(double bar)
    {
        int tick = Math.Min((int)(bar * Ticks), times.Length - 2);
        return times[tick] + (times[tick + 1] - times[tick]) * (bar * Ticks - tick);
    }
}
