namespace Lanterns.Content.Sound;

/// <summary>Many players at once: strings, a warm pad and a choir. Each is a saw wave with different filters.</summary>
internal static class Ensemble
{
    private const int Players = 3;

    // Vibrato is slow: updating it a thousand times a second is enough.
    private const int Look = 32;

    private static readonly Wave Saw = new(n => 1.0 / n, scattered: true);
    private static readonly Wave Warm = new(n => Math.Pow(n, -1.7), scattered: true);
    private static readonly Wave Throat = new(n => Math.Pow(n, -1.35), scattered: true);

    // The choir sings "oh", which opens towards "ah" with loudness.
    private static readonly double[] Oh = [430, 820, 2550, 3300];
    private static readonly double[] Ah = [640, 1080, 2650, 3300];
    private static readonly double[] Levels = [1, -.6, .14, -.08];
    private static readonly double[] Widths = [100, 140, 280, 360];

    public static float[] Strings(Tone tone)
    {
        // Short notes start sharply, long ones swell.
        double attack = Math.Clamp(tone.Seconds * .25, .014, .11);
        double release = Math.Clamp(tone.Seconds * .5, .05, .16);
        Filter bow = new(), body = new();
        return Play(tone, Saw, .003, attack, release, (sample, time) =>
        {
            double bite = 1 + 1.4 * Math.Exp(-time / .05);
            bow.Take(sample, (1700 + 4600 * tone.Loud * tone.Loud) * bite);
            body.Take(bow.Low, 290, 1.4);
            return bow.Low + .5 * body.Band;
        });
    }

    public static float[] Pad(Tone tone)
    {
        var door = new Filter();
        double drift = tone.Dice.Between(.09, .17);
        return Play(tone, Warm, .0045, Math.Min(.55, tone.Seconds * .4), .8, (sample, time) =>
        {
            door.Take(sample, 1400 + 700 * Math.Sin(2 * Math.PI * drift * time) + 1400 * tone.Loud);
            return door.Low;
        });
    }

    public static float[] Choir(Tone tone)
    {
        var formants = new Formants(Levels, Widths);
        double[] vowel = Oh.Zip(Ah, (soft, loud) => soft + (loud - soft) * tone.Loud).ToArray();
        return Play(tone, Throat, .005, Math.Clamp(tone.Seconds * .3, .05, .16), .22, (sample, _) =>
            formants.Take(sample + .03 * tone.Dice.Swing(), vowel));
    }

    private static float[] Play(
        Tone tone, Wave wave, double apart, double attack, double release, Func<double, double, double> door)
    {
        double[] phases = new double[Players], steps = new double[Players];
        var line = new Line(tone);
        var vibrati = new Vibrato[Players];
        int sample = 0;
        for (int i = 0; i < Players; i++)
        {
            phases[i] = tone.Dice.Between(0, 1);
            vibrati[i] = new Vibrato(tone, .0045, 5.2);
        }
        return Tone.Shape(tone.Seconds + release, time =>
        {
            line.Move(time);
            bool look = sample++ % Look == 0;
            double sum = 0.0;
            for (int i = 0; i < Players; i++)
            {
                if (look)
                {
                    steps[i] = line.Hz * vibrati[i].At(time) * (1 + apart * (i - 1)) / Tape.Rate;
                }
                phases[i] += steps[i];
                sum += wave.At(phases[i], steps[i]) / Players;
            }
            return door(sum, time) * tone.Held(time, attack, release) * tone.Breath(time) * line.Loud;
        });
    }
}
