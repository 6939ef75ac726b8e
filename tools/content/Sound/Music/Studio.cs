namespace Lanterns.Content.Sound;

/// <summary>Records songs: every part is set to its level, then all get the echo of the same room.</summary>
internal static class Studio
{
    public const double MusicLoudness = -20;

    private const double WideSeat = .75;

    public static Tape Record(Score score)
    {
        Song song = Arranger.Arrange(score);
        var tape = new Tape(2, (int)Math.Round(song.Seconds * Tape.Rate), loops: true);
        var room = tape.Blank();
        foreach (Part part in song.Parts)
        {
            Tape stem = Play(part, tape.Blank(), Dice.For(score.Name + part.Name));
            double gain = Loudness.Gain(part.Level - Loudness.Of(stem) + MusicLoudness);
            tape.Add(stem, gain);
            room.Add(stem, gain * part.Wet);
        }
        tape.Add(new Reverb(song.Reverb, 2).Answer(room), 1);
        Master.Finish(tape, Loudness.Of(tape), MusicLoudness + score.Volume);
        return tape;
    }

    private static Tape Play(Part part, Tape stem, Dice dice)
    {
        // Two players of a part sit to its left and right.
        double[] seats = part.Instrument.Wide ? [part.Pan - WideSeat, part.Pan + WideSeat] : [part.Pan];
        foreach (var note in part.Notes)
        {
            foreach (double seat in seats)
            {
                var tone = new Tone(note.Pitch, note.Seconds, note.Loud, note.Stroke, dice.Split()) { Turns = note.Turns };
                stem.Add(part.Instrument.Play(tone), note.Start, Math.Clamp(seat, -1, 1), 1);
            }
        }
        return stem;
    }
}
