namespace Lanterns.Content.Sound;

/// <summary>Drums, shaker, clockwork and cymbal. Their strokes are o (deep), x (sharp) and i (light).</summary>
internal static class Beaten
{
    public static float[] HandDrum(Tone tone) => tone.Stroke switch
    {
        'o' => Skin(tone, hz: Tuned(tone, 92), ring: .5, slap: .45, slapHz: 520),
        'x' => Skin(tone, hz: 205, ring: .2, slap: .8, slapHz: 1500),
        _ => Skin(tone, hz: 260, ring: .1, slap: .4, slapHz: 1100),
    };

    public static float[] BigDrum(Tone tone) => tone.Stroke switch
    {
        'o' => Skin(tone, hz: Tuned(tone, 56), ring: .9, slap: .5, slapHz: 300),
        'x' => Skin(tone, hz: 74, ring: .5, slap: .6, slapHz: 700),
        _ => Skin(tone, hz: 66, ring: .35, slap: .15, slapHz: 300),
    };

    public static float[] Shaker(Tone tone)
    {
        // The beads fly and then land: a soft rush and a sudden stop.
        var (length, land) = tone.Stroke switch { 'o' => (.16, .05), 'x' => (.09, .014), _ => (.06, .02) };
        var beads = new Filter();
        return Tone.Shape(length, time =>
        {
            beads.Take(tone.Dice.Swing(), 5600 + 900 * tone.Loud, 1.1);
            double rush = Tone.Round(time / land) * Math.Exp(-Math.Max(0, time - land) / (length * .22));
            return beads.Band * rush * Tone.Round((length - time) / .015) * tone.Loud;
        });
    }

    /// <summary>Two small wooden blocks, tick and tock.</summary>
    public static float[] Clock(Tone tone)
    {
        int hz = tone.Stroke switch { 'o' => 620, 'x' => 980, _ => 1240 };
        Struck.Swing[] block = [new(hz, 1, .09), new(hz * 2.56, .35, .05)];
        return Tone.Shape(.12, time =>
            block.Sum(swing => swing.Next()) * Tone.Round(time / .001) * Tone.Round((.12 - time) / .03) * tone.Loud);
    }

    /// <summary>With o it swells over the length of the note, with x it is struck and rings.</summary>
    public static float[] Cymbal(Tone tone)
    {
        bool swells = tone.Stroke == 'o';
        double seconds = swells ? tone.Seconds + .5 : 1.8;
        Filter metal = new(), air = new();
        return Tone.Shape(seconds, time =>
        {
            metal.Take(tone.Dice.Swing(), 3900, 1.6);
            air.Take(tone.Dice.Swing(), 7500, 1);
            double shape = swells
                ? Math.Pow(Math.Min(1, time / tone.Seconds), 2.5) * Math.Exp(-Math.Max(0, time - tone.Seconds) / .14)
                : Tone.Round(time / .004) * Math.Exp(-time / .42);
            return (metal.Band * .7 + air.Band * .5) * shape * Tone.Round((seconds - time) / .1) * tone.Loud;
        });
    }

    // A deep drum is tuned to the keynote or its fifth, since a semitone beside the bass would clash.
    private static double Tuned(Tone tone, double hz) => tone.Pitch == 0
        ? hz
        : Enumerable.Range(0, 9).SelectMany(octave => new[] { 0, 7 }.Select(fifth => tone with { Pitch = tone.Pitch + 12 * octave + fifth }))
            .Select(near => near.Hz).Where(near => near > .87 * hz).MinBy(near => near);

    // A drum's overtones aren't harmonic, and the blow stretches the skin, so it starts a little too high.
    private static float[] Skin(Tone tone, double hz, double ring, double slap, double slapHz)
    {
        (double Ratio, double Level, double Ring)[] modes =
            [(1, 1, 1), (1.59, .45, .6), (2.14, .25, .45), (2.65, .12, .3)];
        double[] phases = new double[modes.Length];
        var hand = new Filter();
        return Tone.Shape(ring * 1.2, time =>
        {
            double sum = 0.0;
            double stretch = 1 + .5 * tone.Loud * Math.Exp(-time / .018);
            for (int i = 0; i < modes.Length; i++)
            {
                phases[i] += hz * modes[i].Ratio * stretch / Tape.Rate;
                double fade = Math.Exp(-5 * time / (ring * modes[i].Ring));
                sum += Math.Sin(2 * Math.PI * phases[i]) * modes[i].Level * fade;
            }
            hand.Take(tone.Dice.Swing(), slapHz * (1 + tone.Loud), 1);
            sum += hand.Band * slap * 2 * Math.Exp(-time / .016);
            return sum * Tone.Round(time / .002) * Tone.Round((ring * 1.2 - time) / .04) * tone.Loud;
        });
    }
}
