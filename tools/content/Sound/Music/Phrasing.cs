namespace Lanterns.Content.Sound;

/// <summary>
/// How a player shapes a tune beyond what the score says: it gets louder towards the middle of a phrase and with higher notes,
/// softer at the end, waits a moment before the highest note, and ties the notes between two beats together.
/// </summary>
internal static class Phrasing
{
    private const double Rest = .05;

    /// <param name="longest">a note of this many seconds ends a phrase, even without a rest</param>
    public static IEnumerable<Note> Shape(IReadOnlyList<Note> notes, double longest, bool ties)
    {
        for (int first = 0, next; first < notes.Count; first = next)
        {
            next = first + 1;
            while (next < notes.Count && IsTied(notes[next - 1], notes[next]) && notes[next - 1].Seconds < longest)
            {
                next++;
            }
            Note[] phrase = [.. notes.Skip(first).Take(next - first)];
            foreach (Note note in phrase.Length < 3 ? phrase : ties ? Tie(Sing(phrase)) : Sing(phrase))
            {
                yield return note;
            }
        }
    }

    private static bool IsTied(Note last, Note next) =>
        last.IsTune && next.IsTune && next.Start - last.Start > Rest && next.Start - last.End < Rest;

    private static Note[] Sing(Note[] phrase)
    {
        double middle = phrase.Average(note => note.Pitch), start = phrase[0].Start, length = phrase[^1].Start - start;
        int top = phrase.Max(note => note.Pitch);
        return [.. phrase.Select((note, i) =>
        {
            double part = (note.Start - start) / length;
            // In dB: it grows for three fifths of the phrase, then gets softer.
            double arch = part < .6 ? -2 + 4 * part / .6 : 2 - 4.5 * (part - .6) / .4;
            double height = Math.Clamp(.3 * (note.Pitch - middle), -2, 2.4);
            double late = note.Pitch == top && i > 0 ? .012 : 0;
            return note with
            {
                Start = note.Start + late, Seconds = note.Seconds - late,
                Loud = Math.Clamp(note.Loud * Loudness.Gain(arch + height), .05, 1),
            };
        })];
    }

    private static IEnumerable<Note> Tie(Note[] phrase)
    {
        for (int first = 0, next; first < phrase.Length; first = next)
        {
            next = first + 1;
            while (next < phrase.Length && !phrase[next].IsBreath && phrase[next].Pitch != phrase[next - 1].Pitch)
            {
                next++;
            }
            Note head = phrase[first];
            // A short gap, as for a new breath or bow.
            double end = phrase[next - 1].End - (next < phrase.Length ? .018 : 0);
            yield return head with
            {
                Seconds = end - head.Start,
                Turns = [.. phrase[(first + 1)..next].Select(note => new Turn(note.Start - head.Start, note.Pitch, note.Loud))],
            };
        }
    }
}
