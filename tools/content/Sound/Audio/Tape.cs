namespace Lanterns.Content.Sound;

/// <summary>
/// The samples of a sound, with one or two channels. A looping tape is a ring: what sounds on past its end continues at its
/// start, so the seam can't be heard.
/// </summary>
internal sealed class Tape(int channels, int length, bool loops)
{
    public const int Rate = 32000;

    public float[][] Channels { get; } = [.. Enumerable.Range(0, channels).Select(_ => new float[length])];
    public int Length => length;
    public bool Loops => loops;
    public double Seconds => (double)length / Rate;

    public Tape Blank() => new(channels, length, loops);

    /// <summary>Mixes a sound into the tape. Pan runs from -1 (left) to 1 (right) at equal power.</summary>
    public void Add(float[] sound, double seconds, double pan, double gain)
    {
        for (int c = 0; c < channels; c++)
        {
            double side = channels == 1 ? 1 : Math.Sqrt(c == 0 ? (1 - pan) / 2 : (1 + pan) / 2);
            Add(sound, (int)Math.Round(seconds * Rate), c, (float)(gain * side));
        }
    }

    public void Add(float[] sound, int start, int channel, float gain)
    {
        float[] samples = Channels[channel];
        int at = loops ? (start % length + length) % length : start;
        foreach (float sample in sound)
        {
            if (loops && at == length)
            {
                at = 0;
            }
            if (at >= 0 && at < length)
            {
                samples[at] += sample * gain;
            }
            at++;
        }
    }

    public void Add(Tape other, double gain)
    {
        for (int c = 0; c < channels; c++)
        {
            Add(other.Channels[c], 0, c, (float)gain);
        }
    }

    public void Scale(Func<int, double> gain)
    {
        for (int i = 0; i < length; i++)
        {
            float factor = (float)gain(i);
            foreach (float[] channel in Channels)
            {
                channel[i] *= factor;
            }
        }
    }

    public double Peak() => Channels.Max(channel => channel.Max(Math.Abs));
}
