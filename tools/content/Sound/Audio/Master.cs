namespace Lanterns.Content.Sound;

/// <summary>The last step of every sound: even loudness, and no peak above the ceiling.</summary>
internal static class Master
{
    public const double Ceiling = -1.2;

    // The gain is set every 2 ms and smoothed over the neighbours, so that limiting a peak isn't heard.
    private const int Grain = 64;
    private const int Ease = 12;

    /// <summary>Scales a tape from its measured loudness to the wanted one, both in LUFS.</summary>
    public static void Finish(Tape tape, double measured, double wanted)
    {
        double gain = Loudness.Gain(wanted - measured);
        tape.Scale(_ => gain);
        HoldPeaks(tape);
    }

    private static void HoldPeaks(Tape tape)
    {
        double ceiling = Loudness.Gain(Ceiling);
        int count = (tape.Length + Grain - 1) / Grain;
        int Wrap(int i) => tape.Loops ? (i % count + count) % count : Math.Clamp(i, 0, count - 1);

        double[] needed = Enumerable.Range(0, count).Select(grain =>
        {
            float peak = tape.Channels.Max(channel => channel.Skip(grain * Grain).Take(Grain).Max(Math.Abs));
            return Math.Min(1, ceiling / Math.Max(peak, 1e-9));
        }).ToArray();
        int[] around = Enumerable.Range(-Ease - 1, 2 * Ease + 3).ToArray();
        double[] lowest = needed.Select((_, i) => around.Min(step => needed[Wrap(i + step)])).ToArray();
        double[] eased = lowest.Select((_, i) => around[1..^1].Average(step => lowest[Wrap(i + step)])).ToArray();
        tape.Scale(i =>
        {
            var (grain, part) = (i / Grain, (double)(i % Grain) / Grain);
            return eased[grain] * (1 - part) + eased[Wrap(grain + 1)] * part;
        });
    }
}
