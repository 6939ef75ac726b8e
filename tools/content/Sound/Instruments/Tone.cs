namespace Lanterns.Content.Sound;

/// <summary>
/// One note as an instrument gets it: MIDI pitch (69 is the a of 440 Hz), time until the player lets go,
/// loudness from 0 to 1, and for drums the stroke (o deep, x sharp, i light).
/// </summary>
internal readonly record struct Tone(double Pitch, double Seconds, double Loud, char Stroke, Dice Dice)
{
    public double Hz => 440 * Math.Pow(2, (Pitch - 69) / 12);

    /// <summary>Fills a sound sample by sample; shape gets the time in seconds.</summary>
    public static float[] Shape(double seconds, Func<double, double> shape)
    {
        float[] sound = new float[(int)(seconds * Tape.Rate)];
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] = (float)shape((double)i / Tape.Rate);
        }
        return sound;
    }

    /// <summary>Swells up, holds until the player lets go, and fades; round at both ends, so nothing clicks.</summary>
    public double Held(double time, double attack, double release) =>
        Round(time / attack) * Round(1 - (time - Seconds) / release);

    public static double Round(double part)
    {
        double inside = Math.Clamp(part, 0, 1);
        return inside * inside * (3 - 2 * inside);
    }
}
