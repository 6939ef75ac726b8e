namespace Lanterns.Content.Sound;

/// <summary>Plays songs: every part is measured and set to its level, then all share one room.</summary>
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
        tape.Add(new Room(song.Room, 2).Answer(room), 1);
        Master.Finish(tape, Loudness.Of(tape), MusicLoudness + score.Volume);
        return tape;
    }

    private static Tape Play(Part part, Tape stem, Dice dice)
    {
        // Two players of one part sit left and right of its place.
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
