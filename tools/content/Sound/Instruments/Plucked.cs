namespace Lanterns.Content.Sound;

/// <summary>Plucked strings: a wave circles in a delay line and gradually loses its overtones.</summary>
internal static class Plucked
{
    /// <param name="Ring">Seconds until a middle a has fallen by 60 dB.</param>
    /// <param name="Shine">The same for its overtones near <see cref="ShineHz"/>.</param>
    /// <param name="Place">where the string is plucked, as a share of its length: thin at the end, round in the middle</param>
    /// <param name="Damp">Seconds until the string is silent after the note.</param>
    /// <param name="Nail">how sharp the pluck is: the highest frequency in Hz that it excites</param>
    public sealed record Kind(double Ring, double Shine, double Place, double Damp, double Nail);

    private const double ShineHz = 2000;

    public static readonly Kind Harp = new(2.7, .9, .34, .45, 4800);
    public static readonly Kind Lute = new(2.2, .8, .17, .12, 8000);
    public static readonly Kind Bass = new(2.6, .34, .24, .09, 2600);

    public static float[] Play(Tone tone, Kind kind)
    {
        double period = Tape.Rate / tone.Hz;
        double turn = 2 * Math.PI / period;

        // A one-pole low-pass that fades the overtones within Shine seconds, and its effect on the base tone.
        double shineTurn = 2 * Math.PI * ShineHz / Tape.Rate;
        double blur = Blur(2 * Math.Log(1000) / (shineTurn * shineTurn * kind.Shine * tone.Hz));
        double late = Math.Atan2(blur * Math.Sin(turn), 1 - blur * Math.Cos(turn)) / turn;
        double loss = (1 - blur) / Math.Sqrt(1 - 2 * blur * Math.Cos(turn) + blur * blur);
        double ring = kind.Ring * Math.Pow(440 / tone.Hz, .4);
        double keep = Math.Min(.99995, Math.Pow(10, -3 / (tone.Hz * ring)) / loss);

        // The delay line holds whole samples; an all-pass filter adds the fraction, so that the string is in tune.
        int length = (int)(period - late - .3);
        double rest = period - late - length;
        double tune = (1 - rest) / (1 + rest);

        double[] line = Pluck(tone, kind, length);
        double blurred = 0, before = 0, tuned = 0;
        int place = 0;
        return Tone.Shape(Math.Min(tone.Seconds + kind.Damp, ring), time =>
        {
            double value = line[place];
            blurred = value * (1 - blur) + blurred * blur;
            tuned = tune * (blurred - tuned) + before;
            before = blurred;
            line[place] = tuned * keep;
            place = (place + 1) % length;
            return value * tone.Held(time, .0015, kind.Damp) * tone.Loud;
        });
    }

    // Solves blur / (1 - blur)² = strength.
    private static double Blur(double strength) =>
        (2 * strength + 1 - Math.Sqrt(4 * strength + 1)) / (2 * strength);

    // A plucked string starts as a triangle, whose slope is a step, softened here by the fingertip.
    private static double[] Pluck(Tone tone, Kind kind, int length)
    {
        double[] line = new double[length];
        double corner = kind.Place * length;
        double softness = Math.Exp(-2 * Math.PI * kind.Nail * (.2 + tone.Loud * tone.Loud) / Tape.Rate);
        double value = 0.0;
        for (int i = 0; i < 2 * length; i++)
        {
            double drawn = i % length < corner ? 1 - kind.Place : -kind.Place;
            value += (1 - softness) * (drawn + .12 * tone.Dice.Swing() - value);
            line[i % length] = value;
        }
        double mean = line.Average();
        double power = Math.Sqrt(line.Average(v => (v - mean) * (v - mean)));
        return [.. line.Select(v => (v - mean) / power)];
    }
}
