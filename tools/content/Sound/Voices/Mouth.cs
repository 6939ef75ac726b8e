namespace Lanterns.Content.Sound;

/// <summary>Speaks syllables: a humming tone and some breath, shaped by moving formants.</summary>
internal sealed class Mouth(Speaker speaker, Dice dice)
{
    private const double Glide = .05;
    private const double LastBreath = .11;

    private static readonly Wave Cords = new(n => Math.Pow(n, -1.05));
    private static readonly double[] Levels = [1, -.85, .62, -.45, .28];
    private static readonly double[] Widths = [140, 150, 200, 280, 420];

    private readonly List<Frame> frames = [];
    private readonly Formants formants = new(Levels, Widths);
    private readonly double[] vowel = new double[Levels.Length];
    private double drift;

    /// <summary>A moment of speech; between two of them everything glides.</summary>
    private sealed record Frame(double Time, double[] Formants, double Voice, double Air, double Pitch);

    public float[] Say(Syllable[] syllables)
    {
        double time = .01;
        foreach (var syllable in syllables)
        {
            time = Place(syllable, time);
        }
        frames.Add(frames[^1] with { Time = time + LastBreath, Voice = 0, Air = 0 });
        frames.Insert(0, frames[0] with { Time = 0, Voice = 0, Air = 0 });

        int frame = 0;
        double phase = 0.0;
        return Tone.Shape(frames[^1].Time, now =>
        {
            while (frames[frame + 1].Time <= now && frame < frames.Count - 2)
            {
                frame++;
            }
            var (from, to) = (frames[frame], frames[frame + 1]);
            double part = Tone.Round((now - from.Time) / Math.Max(1e-6, to.Time - from.Time));
            double Between(double first, double second) => first + (second - first) * part;

            double step = Hz(Between(from.Pitch, to.Pitch), now) / Tape.Rate;
            phase += step;
            double air = Between(from.Air, to.Air) + speaker.Breath * Between(from.Voice, to.Voice);
            double hum = Cords.At(phase, step) * Between(from.Voice, to.Voice) * Rough(phase, now);
            double breath = dice.Swing() * air * .6;
            for (int i = 0; i < vowel.Length; i++)
            {
                vowel[i] = Between(from.Formants[i], to.Formants[i]) * speaker.Throat;
            }
            return formants.Take(hum + breath, vowel);
        });
    }

    // Adds the frames for the opening, the change into the vowel, and the vowel until shortly before the next syllable.
    private double Place(Syllable syllable, double start)
    {
        var opening = syllable.Opening;
        double[] mouth = opening.Mouth ?? syllable.FirstVowel;
        double open = start + opening.Seconds;
        double end = open + syllable.Seconds / speaker.Pace;
        frames.Add(new Frame(start, mouth, opening.Voice, opening.Air, syllable.From));
        if (opening != Opening.None)
        {
            frames.Add(new Frame(open, mouth, opening.Voice, opening.Air, syllable.From));
            frames.Add(new Frame(open + Glide, syllable.FirstVowel, 1, 0, syllable.From));
        }
        frames.Add(new Frame(Math.Max(end - Glide / 2, open + Glide * 1.2), syllable.LastVowel, .85, 0, syllable.To));
        return Math.Max(end, open + Glide * 1.5);
    }

    private double Hz(double semitones, double now)
    {
        // Machines only speak in whole tones.
        double pitch = speaker.IsMechanical ? Math.Round(semitones / 2) * 2 : semitones;
        pitch += speaker.Wobble.Depth * Math.Sin(2 * Math.PI * speaker.Wobble.Rate * now) * Tone.Round(now / .15);
        // No voice keeps its pitch perfectly.
        drift += .0015 * (dice.Swing() * 6 - drift);
        return speaker.Hz * Math.Pow(2, (pitch + drift) / 12);
    }

    // A growl holds back every second beat of the vocal cords; a machine hums at its own speed.
    private double Rough(double phase, double now) =>
        speaker.IsMechanical
            ? .72 + .28 * Math.Sin(2 * Math.PI * 62 * now)
            : 1 - speaker.Growl * (.5 + .5 * Math.Sin(Math.PI * phase));
}
