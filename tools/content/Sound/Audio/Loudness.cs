namespace Lanterns.Content.Sound;

/// <summary>Measures how loud a tape sounds to the ear, in LUFS, according to ITU-R BS.1770.</summary>
internal static class Loudness
{
    private const double Silence = -70;
    private const double Step = .1;

    /// <summary>The loudness of the whole tape. Pauses and passages 10 dB below the rest don't count.</summary>
    public static double Of(Tape tape)
    {
        var windows = Windows(tape, 4).Where(power => ToLufs(power) > Silence).ToList();
        if (windows.Count == 0)
        {
            return Silence;
        }
        double gate = ToLufs(windows.Average()) - 10;
        return ToLufs(windows.Where(power => ToLufs(power) > gate).Average());
    }

    /// <summary>The loudness of the loudest fifth of a second, which matters for short effects.</summary>
    public static double OfLoudest(Tape tape) => ToLufs(Windows(tape, 2).Max());

    public static double Gain(double decibels) => Math.Pow(10, decibels / 20);

    public static double Decibels(double gain) => 20 * Math.Log10(Math.Max(gain, 1e-9));

    private static double ToLufs(double power) => -.691 + 10 * Math.Log10(Math.Max(power, 1e-12));

    // The power in windows of this many steps; each window starts one step after the last.
    private static List<double> Windows(Tape tape, int steps)
    {
        int size = (int)(Step * Tape.Rate);
        double[] powers = new double[tape.Length / size + steps];
        // A tape with one channel is heard from both loudspeakers.
        double speakers = tape.Channels.Length == 1 ? 2 : 1;
        foreach (float[] channel in tape.Channels)
        {
            Biquad head = Biquad.Shelf(1681.97, .7072, 4), bass = Biquad.HighPass(38.135, .5003);
            for (int i = 0; i < channel.Length; i++)
            {
                double sample = bass.Take(head.Take(channel[i]));
                powers[i / size] += speakers * sample * sample / size;
            }
        }
        int count = Math.Max(1, powers.Length - 2 * steps + 1);
        return [.. Enumerable.Range(0, count).Select(i => powers.Skip(i).Take(steps).Average())];
    }
}
