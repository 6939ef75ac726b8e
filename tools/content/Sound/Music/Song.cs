namespace Lanterns.Content.Sound;

/// <summary>A score ready to play: every note has its time in seconds.</summary>
internal sealed record Song(double Seconds, double Room, IReadOnlyList<Part> Parts);

/// <param name="Level">how loud it is while it plays, in dB against the finished piece: measured, not guessed</param>
/// <param name="Wet">how much of it the room gets, from 0 to 1</param>
internal sealed record Part(
    string Name, Instrument Instrument, double Level, double Pan, double Wet, IReadOnlyList<Note> Notes);

internal readonly record struct Note(double Start, double Seconds, int Pitch, char Stroke, double Loud);
