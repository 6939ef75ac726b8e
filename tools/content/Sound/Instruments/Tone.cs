namespace Lanterns.Content.Sound;

/// <summary>
/// One note for an instrument: MIDI pitch (69 is the a at 440 Hz), seconds until the player lets go, loudness from 0 to 1, and
/// for drums the stroke (o deep, x sharp, i light).
/// </summary>
internal readonly record struct Tone(double Pitch, double Seconds, double Loud, char Stroke, Dice Dice)
{
    /// <summary>Further notes in the same breath or on the same bow.</summary>
    public IReadOnlyList<Turn>? Turns { get; init; }

    public double Hz => 440 * Math.Pow(2, (Pitch - 69) / 12);

    /// <summary>Computes a sound sample by sample; the function gets the time in seconds.</summary>
    public static float[] Shape(double seconds, Func<double, double> shape)
    {
        float[] sound = new float[(int)(seconds * Tape.Rate)];
        for (int i = 0; i < sound.Length; i++)
        {
            sound[i] = (float)shape((double)i / Tape.Rate);
        }
        return sound;
    }

    /// <summary>
    /// The volume over time: swells, holds until the player lets go, and fades, with soft edges that don't click.
    /// </summary>
    public double Held(double time, double attack, double release) =>
        Round(time / attack) * Round(1 - (time - Seconds) / release);

    /// <summary>Real players don't blow or bow evenly: a note grows, and gets weaker before its end.</summary>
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
