namespace Lanterns.Content.Sound;

/// <summary>
/// One note as an instrument gets it: MIDI pitch (69 is the a of 440 Hz), time until the player lets go,
/// loudness from 0 to 1, and for drums the stroke (o deep, x sharp, i light).
/// </summary>
internal readonly record struct Tone(double Pitch, double Seconds, double Loud, char Stroke, Dice Dice)
{
    /// <summary>Further notes in the same breath or on the same bow.</summary>
    public IReadOnlyList<Turn>? Turns { get; init; }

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

    /// <summary>Nobody blows or bows evenly: a tone opens, and gives way before it ends.</summary>
    public double Breath(double time)
    {
        double part = time / Seconds;
        return .78 + .22 * Round(part / .35) - .36 * Round((part - .45) / .55);
    }

    public static double Round(double part)
    {
        double inside = Math.Clamp(part, 0, 1);
        return inside * inside * (3 - 2 * inside);
    }
}
