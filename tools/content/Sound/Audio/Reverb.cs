using System.Numerics;

namespace Lanterns.Content.Sound;

/// <summary>
/// The echo of a room: noise that fades away, high tones first, since air and wood absorb them. Left and right have different
/// noise, which makes the room sound wide.
/// </summary>
internal sealed class Reverb
{
    private const double Gap = .014;

    private readonly Complex[][] echoes;
    private readonly int length;

    /// <summary>The tape is processed in blocks, each at least as long as the echo.</summary>
    private readonly int block;

    /// <summary>A room in which a clap falls by 60 dB within the given time.</summary>
    public Reverb(double seconds, int channels)
    {
        length = (int)((seconds + Gap) * Tape.Rate);
        block = (int)BitOperations.RoundUpToPowerOf2((uint)length);
        echoes = [.. Enumerable.Range(0, channels).Select(c => Echo(seconds, Dice.For($"room {c}")))];
    }

    /// <summary>The echo of the tape, without the tape itself.</summary>
    public Tape Answer(Tape tape)
    {
        var answer = tape.Blank();
        for (int c = 0; c < tape.Channels.Length; c++)
        {
            // Transform two blocks at once, one as real and one as imaginary numbers: they don't mix.
            for (int start = 0; start < tape.Length; start += 2 * block)
            {
                var pair = new Complex[2 * block];
                for (int i = 0; i < block; i++)
                {
                    pair[i] = new(Heard(tape, c, start + i), Heard(tape, c, start + block + i));
                }
                Fourier.Forward(pair);
                for (int i = 0; i < pair.Length; i++)
                {
                    pair[i] *= echoes[c][i];
                }
                Fourier.Back(pair);
                answer.Add([.. pair.Select(value => (float)value.Real)], start, c, 1);
                answer.Add([.. pair.Select(value => (float)value.Imaginary)], start + block, c, 1);
            }
        }
        return answer;
    }

    // A sound on the far left is also reflected from the right wall, only more quietly.
    private static double Heard(Tape tape, int channel, int i) =>
        i >= tape.Length ? 0 : .7 * tape.Channels[channel][i] + .3 * tape.Channels[^(channel + 1)][i];

    private Complex[] Echo(double seconds, Dice dice)
    {
        double[] samples = new double[length];
        var filter = new Filter();
        var rumble = new Filter();
        for (int i = (int)(Gap * Tape.Rate); i < length; i++)
        {
            double time = (double)i / Tape.Rate - Gap;
            double swell = Math.Min(1, time / .02);
            double clap = dice.Swing() * swell * Math.Pow(10, -3 * time / seconds);
            filter.Take(clap, 900 + 6500 * Math.Exp(-3 * time / seconds));
            rumble.Take(filter.Low, 160);
            samples[i] = rumble.High;
        }
        double power = Math.Sqrt(samples.Sum(sample => sample * sample));
        var echo = new Complex[2 * block];
        for (int i = 0; i < length; i++)
        {
            echo[i] = samples[i] / power;
        }
        Fourier.Forward(echo);
        return echo;
    }
}
