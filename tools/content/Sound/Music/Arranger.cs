namespace Lanterns.Content.Sound;

/// <summary>
/// Turns a written score into a song: words become pitches, bars become seconds, and small irregularities make it sound human.
/// </summary>
internal sealed class Arranger
{
    private const double UsualLoud = 6;
    private const double Strum = .014;

    /// <summary>If beats are longer than this, a player takes a breath at every bar, otherwise at every beat.</summary>
    private const double SlowBeat = .8;

    private readonly Score score;
    private readonly string sharps;
    private readonly double beats;
    private readonly List<Step> chords;

    /// <summary>The pitch of the drums: the root of the first chord.</summary>
    private readonly int skins;

    private readonly Curve loud;
    private readonly Clock clock;

    private Arranger(Score score)
    {
        this.score = score;
        sharps = Pitch.Sharps(score.Text("key"));
        beats = score.Number("beats");
        chords = Row(Score.Chords);
        skins = 12 + Chord.Read(chords[0].Word).Root;
        loud = Shape("loud", UsualLoud);
        int bars = score.Form.Sum(section => section.Length);
        clock = new Clock(bars, beats * SecondsPerBeat, Shape("pace", 100));
    }

    private double SecondsPerBeat => 60 / score.Number("tempo");

    public static Song Arrange(Score score)
    {
        var arranger = new Arranger(score);
        return new Song(arranger.clock.End, score.Number("room"), [.. score.Players.Select(arranger.Part)]);
    }

    // A row through all sections, in bars from the start of the piece.
    private List<Step> Row(string name, string? unwritten = null)
    {
        var steps = new List<Step>();
        int bar = 0;
        foreach (var section in score.Form)
        {
            List<Step> written = section.Steps(name);
            if (written.Count == 0 && unwritten != null)
            {
                written = Step.Read(Enumerable.Repeat(unwritten, section.Length));
            }
            steps.AddRange(written.Select(step => step with { Start = step.Start + bar }));
            bar += section.Length;
        }
        return steps;
    }

    // Loudness and pace return to normal where a section doesn't mention them.
    private Curve Shape(string name, double usual) => new(Row(name, "."), usual);

    private Part Part(Dictionary<string, string> player)
    {
        double Number(string name, double usual) =>
            player.TryGetValue(name, out string? text) ? double.Parse(text) : usual;
        int from = Pitch.Note(player.GetValueOrDefault("from", "a3"), sharps);
        var dice = Dice.For(score.Name + player["name"]);
        var own = Shape(player["name"] + ".loud", UsualLoud);
        var notes = new List<Note>();
        foreach (var step in Row(player["name"]))
        {
            try
            {
                notes.AddRange(Notes(step, from, own.At(step.Start), dice));
            }
            catch (FormatException error)
            {
                string place = $"{score.Name}, {player["name"]}, bar {(int)step.Start + 1}";
                throw new FormatException($"{place}: {error.Message}");
            }
        }
        var instrument = Instrument.Named(player["instrument"]);
        return new Part(
            player["name"], instrument, Number("level", -6), Number("pan", 0) / 100,
            Number("wet", 25) / 100, [.. Phrasing.Shape(notes, .75 * beats * SecondsPerBeat, instrument.Sings)]);
    }

    private IEnumerable<Note> Notes(Step step, int from, double own, Dice dice)
    {
        string word = step.Word.TrimEnd('!', ',', '\'');
        string marks = step.Word[word.Length..];
        if (word == ".")
        {
            yield break;
        }
        char stroke = word is "o" or "x" or "i" ? word[0] : ' ';
        double force = loud.At(step.Start) / UsualLoud * own / UsualLoud;
        double start = clock.At(step.Start) + dice.Swing() * .008;
        double seconds = clock.At(step.End) - clock.At(step.Start);
        foreach (var (number, pitch) in (stroke == ' ' ? Pitches(word, step.Start, from) : [skins]).Index())
        {
            yield return new Note(
                start + number * Strum, marks.Contains('\'') ? seconds * .45 : seconds, pitch, stroke,
                Math.Clamp((Accent(step.Start, marks) + dice.Swing() * .06) * force, .05, 1),
                IsTune: stroke == ' ' && word[0] is >= 'a' and <= 'g' && !word.Contains('+') && !marks.Contains('\''),
                IsBreath: Near(step.Start * (SecondsPerBeat > SlowBeat ? 1 : beats)));
        }
    }

    private IEnumerable<int> Pitches(string word, double bar, int from)
    {
        var chord = Chord.Read(chords.Last(step => step.Start <= bar + 1e-6).Word);
        return word switch
        {
            "*" => Enumerable.Range(1, chord.Tones.Length).Select(number => chord.Rung(number, from)),
            "R" or "O" or "T" or "F" => [chord.BassNote(word[0], from)],
            _ when char.IsDigit(word[0]) => [chord.Rung(int.Parse(word), from)],
            _ => word.Split('+').Select(note => Pitch.Note(note, sharps)),
        };
    }

    // The first beat is the loudest, then the other beats, then everything between them.
    private double Accent(double bar, string marks)
    {
        double beat = bar * beats;
        double weight = Near(bar) ? .74 : Near(beat) ? .64 : .52;
        return weight + (marks.Contains('!') ? .22 : 0) - (marks.Contains(',') ? .22 : 0);
    }

    private static bool Near(double place) => Math.Abs(place - Math.Round(place)) < 1e-6;
}
