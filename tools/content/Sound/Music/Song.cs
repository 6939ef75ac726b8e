namespace Lanterns.Content.Sound;

/// <summary>A score ready to play: every note has its time in seconds.</summary>
internal sealed record Song(double Seconds, double Reverb, IReadOnlyList<Part> Parts);

/// <param name="Level">how loud it is while it plays, in dB relative to the finished piece</param>
/// <param name="Wet">how much echo it gets, from 0 to 1</param>
internal sealed record Part(
    string Name, Instrument Instrument, double Level, double Pan, double Wet, IReadOnlyList<Note> Notes);

/// <param name="IsTune">written as a note, not as a tone of the chord</param>
/// <param name="IsBreath">where a player takes a new breath or bow</param>
internal readonly record struct Note(
    double Start, double Seconds, int Pitch, char Stroke, double Loud, bool IsTune = false, bool IsBreath = true)
{
    public double End => Start + Seconds;

    /// <summary>Notes that follow in the same breath.</summary>
    public IReadOnlyList<Turn>? Turns { get; init; }
}
