namespace Lanterns.Content.Sound;

/// <summary>Builds an effect from a few layers, each with its own start. All times are in seconds.</summary>
internal sealed class Sketch(Dice dice)
{
    /// <summary>The first notes of our theme.</summary>
    public const string Lanterns = "a4 d5 e5 f5";

    private const double Longest = 6;

    private static readonly string[] Glitter = ["d6", "e6", "f6", "a6", "b6"];

    private static readonly string Sharps = Pitch.Sharps("D");

    public Tape Tape { get; } = new(1, (int)(Longest * Tape.Rate), loops: false);

    /// <summary>
    /// Plays notes of an instrument one after the other. In "a+d" both sound together; o, x and i are strokes of a drum.
    /// </summary>
    public Sketch Play(
        string instrument, string notes, double at = 0, double step = .08, double hold = .2, double loud = .7)
    {
        foreach (var (number, word) in notes.Split(' ').Index())
        {
            foreach (string note in word.Split('+'))
            {
                bool stroke = note.Length == 1;
                int pitch = stroke ? 0 : Pitch.Note(note, Sharps);
                var tone = new Tone(pitch, hold, loud, stroke ? note[0] : ' ', dice.Split());
                Tape.Add(Instrument.Named(instrument).Play(tone), at + number * step, 0, 1);
            }
        }
        return this;
    }

    /// <summary>Moving air: wind, cloth, splashes. It slides from one frequency to another.</summary>
    public Sketch Rush(double from, double to, double seconds, double at = 0, double peak = .25, double loud = .5)
    {
        var air = new Filter();
        return Lay(at, Tone.Shape(seconds, time =>
        {
            air.Take(dice.Swing(), from * Math.Pow(to / from, time / seconds), 1.3);
            double swell = Tone.Round(time / (seconds * peak)) * Tone.Round((seconds - time) / (seconds * (1 - peak)));
            return air.Band * swell * loud * 2;
        }));
    }

    /// <summary>A soft tone that slides: rising for drops and bubbles, falling for thuds and booms.</summary>
    public Sketch Slide(double from, double to, double seconds, double at = 0, double loud = .5)
    {
        double phase = 0.0;
        return Lay(at, Tone.Shape(seconds, time =>
        {
            // Most of the slide happens at the start, as with anything that is struck.
            phase += (to + (from - to) * Math.Exp(-5 * time / seconds)) / Tape.Rate;
            double fall = Tone.Round((seconds - time) / seconds);
            return Math.Sin(2 * Math.PI * phase) * Tone.Round(time / .004) * fall * fall * loud;
        }));
    }

    /// <summary>Many small sounds that get fewer and fewer: sparks, drops, splinters.</summary>
    public Sketch Scatter(int count, double seconds, Action<double, Dice> drop, double at = 0)
    {
        for (int i = 0; i < count; i++)
        {
            drop(at + seconds * Math.Pow((i + dice.Between(0, 1)) / count, 1.4), dice);
        }
        return this;
    }

    public Sketch Sparks(int count, double seconds, double at = 0, double loud = .3) =>
        Scatter(count, seconds, (time, die) =>
            Play("MusicBox", Glitter[die.Pick(Glitter.Length)], time, hold: .1, loud: loud * die.Between(.5, 1)), at);

    public Sketch Crackle(int count, double seconds, double hz, double at = 0, double loud = .4) =>
        Scatter(count, seconds, (time, die) =>
            Rush(hz * die.Between(.6, 1.5), hz, die.Between(.008, .03), time, .1, loud * die.Between(.4, 1)), at);

    public Sketch Bubbles(int count, double seconds, double hz, double at = 0, double loud = .4) =>
        Scatter(count, seconds, (time, die) =>
        {
            double start = hz * die.Between(.6, 1.6);
            Slide(start, start * 2.1, die.Between(.04, .09), time, loud * die.Between(.4, 1));
        }, at);

    private Sketch Lay(double at, float[] sound)
    {
        Tape.Add(sound, at, 0, 1);
        return this;
    }
}
