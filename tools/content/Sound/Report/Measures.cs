using System.Numerics;

namespace Lanterns.Content.Sound;

/// <summary>Measurements of sounds.</summary>
internal static class Measures
{
    private const int Window = 1 << 14;
    private const double BinHz = (double)Tape.Rate / Window;

    /// <summary>
    /// The step from the last sample to the first, relative to the largest step nearby: above 1 the seam may click. For a sound
    /// that doesn't loop, the volume at its start and end, which should be silent.
    /// </summary>
    public static double Seam(Tape tape)
    {
        if (!tape.Loops)
        {
            return tape.Channels.Max(channel => Math.Max(Math.Abs(channel[0]), Math.Abs(channel[^1])));
        }
        return tape.Channels.Max(channel =>
        {
            float near = Enumerable.Range(0, Tape.Rate / 50).Max(i => Math.Abs(channel[i + 1] - channel[i]));
            return Math.Abs(channel[0] - channel[^1]) / near;
        });
    }

    /// <summary>How far the wave is off centre, in dB.</summary>
    public static double Offset(Tape tape) =>
        Loudness.Decibels(tape.Channels.Max(channel => Math.Abs(channel.Average(sample => (double)sample))));

    /// <summary>The average power spectrum. Its bins are BinHz apart.</summary>
    public static double[] Spectrum(Tape tape)
    {
        double[] powers = new double[Window / 2];
        // Windows overlap by half, even the first, so that every moment counts equally.
        for (int start = -Window / 2; start < tape.Length; start += Window / 2)
        {
            var data = new Complex[Window];
            for (int i = Math.Max(0, -start); i < Math.Min(Window, tape.Length - start); i++)
            {
                data[i] = tape.Channels.Sum(channel => channel[start + i]) * (.5 - .5 * Math.Cos(2 * Math.PI * i / Window));
            }
            Fourier.Forward(data);
            for (int bin = 0; bin < powers.Length; bin++)
            {
                powers[bin] += data[bin].Magnitude * data[bin].Magnitude;
            }
        }
        return powers;
    }

    /// <summary>The centre of the spectrum in Hz: low sounds warm, high sounds sharp.</summary>
    public static double Centre(double[] spectrum) =>
        spectrum.Select((power, bin) => power * bin * BinHz).Sum() / spectrum.Sum();

    /// <summary>The share of the tones that belong to the key.</summary>
    public static double InKey(double[] spectrum, string key)
    {
        int[] scale = Pitch.Scale(key);
        double inside = 0, all = 0;
        for (int bin = (int)(110 / BinHz); bin < 2000 / BinHz; bin++)
        {
            if (spectrum[bin] < spectrum[bin - 1] || spectrum[bin] < spectrum[bin + 1])
            {
                continue;
            }
            all += spectrum[bin];
            double pitch = 69 + 12 * Math.Log2(bin * BinHz / 440);
            if (scale.Contains((int)Math.Round(pitch) % 12))
            {
                inside += spectrum[bin];
            }
        }
        return inside / all;
    }

    /// <summary>The loudness of each of several equal parts, which shows how the piece develops.</summary>
    public static IEnumerable<double> Course(Tape tape, int parts) => Enumerable.Range(0, parts).Select(part =>
    {
        int length = tape.Length / parts;
        var piece = new Tape(tape.Channels.Length, length, loops: false);
        for (int c = 0; c < tape.Channels.Length; c++)
        {
            Array.Copy(tape.Channels[c], part * length, piece.Channels[c], 0, length);
        }
        return Loudness.Of(piece);
    });
}
