namespace Lanterns.Content.Sound;

/// <summary>Bars, tines and bells: each has a few overtones, and the high ones fade first.</summary>
internal static class Struck
{
    /// <summary>One overtone: pitch relative to the lowest, loudness, and seconds until it has fallen by 60 dB.</summary>
    public readonly record struct Mode(double Ratio, double Level, double Ring);

    /// <param name="Knock">How much of the mallet is heard, and around which frequency.</param>
    /// <param name="After">Seconds that it may ring on after its note.</param>
    public sealed record Kind(Mode[] Modes, double Knock, double KnockHz, double After);

    public static readonly Kind MusicBox = new(
        [new(1, 1, 2.4), new(2.003, .05, 1.4), new(4.005, .48, .95), new(10.87, .14, .3)], .12, 3600, .9);

    public static readonly Kind Marimba = new(
        [new(1, 1, 1.1), new(3.93, .24, .35), new(9.54, .09, .12)], .22, 1100, .3);

    public static readonly Kind Bell = new(
        [new(.5, .16, 4.5), new(1, 1, 4), new(1.004, .5, 3.6), new(2.01, .42, 2.6), new(3.02, .2, 1.6),
            new(4.17, .16, 1.1), new(5.43, .11, .7), new(8.2, .05, .3)], .05, 4200, .8);

    /// <summary>A small piece of metal that falls on wood: short, with overtones in fifths and octaves.</summary>
    public static readonly Kind Coin = new(
        [new(1, 1, .5), new(1.5, .35, .35), new(2.01, .5, .3), new(3.02, .3, .2), new(4.1, .15, .12)], .3, 4600, .16);

    public static float[] Play(Tone tone, Kind kind)
    {
        // Small bars ring shorter than big ones.
        double size = Math.Pow(523 / tone.Hz, .45);
        var modes = kind.Modes.Where(mode => mode.Ratio * tone.Hz < Tape.Rate * .4).ToArray();
        var swings = modes.Select(mode => new Swing(
            mode.Ratio * tone.Hz,
            mode.Level * Math.Pow(tone.Loud, 1 + .12 * (mode.Ratio - 1)),
            mode.Ring * size)).ToArray();
        var mallet = new Filter();
        double seconds = Math.Min(tone.Seconds + kind.After, modes.Max(mode => mode.Ring) * size * .8);
        return Tone.Shape(seconds, time =>
        {
            double sum = 0.0;
            foreach (var swing in swings)
            {
                sum += swing.Next();
            }
            mallet.Take(tone.Dice.Swing() * Math.Exp(-time * 260), kind.KnockHz, 1.2);
            sum += mallet.Band * kind.Knock * 6 * tone.Loud;
            return sum * Tone.Round(time / .0012) * Tone.Round((seconds - time) / .3);
        });
    }

    /// <summary>A fading sine that needs only two multiplications per sample.</summary>
    public sealed class Swing
    {
        private readonly double turn, keep;
        private double now, before;

        public Swing(double hz, double level, double ring)
        {
            double angle = 2 * Math.PI * hz / Tape.Rate;
            double decay = Math.Pow(10, -3 / (ring * Tape.Rate));
            (turn, keep) = (2 * decay * Math.Cos(angle), decay * decay);
            (now, before) = (0, -level * Math.Sin(angle) / decay);
        }
        public double Next()
        {
            double next = turn * now - keep * before;
            (before, now) = (now, next);
            return next;
        }
    }
}
