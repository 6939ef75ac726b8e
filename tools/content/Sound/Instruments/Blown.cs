namespace Lanterns.Content.Sound;

/// <summary>Flute and accordion: steady waves, brought to life by breath, bellows and vibrato.</summary>
internal static class Blown
{
    private static readonly Wave SoftFlute = Of(1, .16, .1, .015);
    private static readonly Wave FullFlute = Of(1, .4, .34, .13, .07, .04, .02);
    private static readonly Wave Tongue = new(n =>
        Math.Pow(n, -.5) * (n % 2 == 1 ? 1 : .7) / (1 + Math.Pow(n / 9.0, 3)));

    private static Wave Of(params double[] harmonics) => new(n => n <= harmonics.Length ? harmonics[n - 1] : 0);

    public static float[] Flute(Tone tone)
    {
        double phase = tone.Dice.Between(0, 1);
        var vibrato = new Vibrato(tone, .0055, 5.1);
        var line = new Line(tone);
        double attack = Math.Clamp(tone.Seconds * .25, .03, .075), scoop = tone.Dice.Between(.003, .012);
        Filter breath = new(), chiff = new();
        return Tone.Shape(tone.Seconds + .09, time =>
        {
            // The pitch slides up into place, as with a real player.
            line.Move(time);
            double step = line.Hz * vibrato.At(time) * (1 - scoop * Math.Exp(-time / .03)) / Tape.Rate;
            phase += step;
            double air = tone.Dice.Swing();
            breath.Take(air, line.Hz * 2, 2.5);
            chiff.Take(air, 2600, .8);
            double full = line.Loud * tone.Breath(time) * (.75 + .25 * vibrato.Swell(time));
            double wave = SoftFlute.At(phase, step) * (1 - full) + FullFlute.At(phase, step) * full;
            double noise = breath.Band * .12 + chiff.Band * (.035 + .16 * Math.Exp(-time / .022)) * line.Loud;
            return (wave * (1 + .14 * vibrato.Swell(time)) + noise) * tone.Held(time, attack, .09) * tone.Breath(time) * line.Loud;
        });
    }

    public static float[] Reed(Tone tone)
    {
        // Three reeds, slightly out of tune with each other, make the shimmer of an accordion.
        double[] apart = [-.0026, 0, .0031];
        double[] phases = apart.Select(_ => tone.Dice.Between(0, 1)).ToArray();
        var vibrato = new Vibrato(tone, .0008, 4.6);
        var line = new Line(tone);
        var box = new Filter();
        return Tone.Shape(tone.Seconds + .07, time =>
        {
            line.Move(time);
            double sum = 0.0;
            for (int i = 0; i < apart.Length; i++)
            {
                double step = line.Hz * (1 + apart[i]) * vibrato.At(time) / Tape.Rate;
                phases[i] += step;
                sum += Tongue.At(phases[i], step) * (i == 1 ? .5 : .3);
            }
            box.Take(sum, 2000 + 3600 * line.Loud);
            double bellows = .86 + .14 * Tone.Round(time / .3);
            return box.Low * bellows * tone.Held(time, .028, .07) * tone.Breath(time) * line.Loud;
        });
    }
}
