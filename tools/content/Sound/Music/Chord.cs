namespace Lanterns.Content.Sound;

/// <summary>A chord as written over a song: Bm7, F#, Gmaj7, A7sus4, D/F#.</summary>
internal sealed record Chord(int Root, int Bass, int[] Tones)
{
    // Root, third and fifth come first, then added notes.
    private static readonly Dictionary<string, int[]> Kinds = new()
    {
        [""] = [0, 4, 7],
        ["m"] = [0, 3, 7],
        ["7"] = [0, 4, 7, 10],
        ["m7"] = [0, 3, 7, 10],
        ["maj7"] = [0, 4, 7, 11],
        ["6"] = [0, 4, 7, 9],
        ["m6"] = [0, 3, 7, 9],
        ["add9"] = [0, 4, 7, 2],
        ["madd9"] = [0, 3, 7, 2],
        ["sus4"] = [0, 5, 7],
        ["sus2"] = [0, 2, 7],
        ["7sus4"] = [0, 5, 7, 10],
        ["dim"] = [0, 3, 6],
        ["m7b5"] = [0, 3, 6, 10],
    };

    public static Chord Read(string name)
    {
        string[] parts = name.Split('/');
        int letters = parts[0].Length > 1 && parts[0][1] is '#' or 'b' ? 2 : 1;
        int root = Pitch.Class(parts[0][..letters]);
        if (!Kinds.TryGetValue(parts[0][letters..], out int[]? kind))
        {
            throw new FormatException($"{name} is no chord that we know.");
        }
        int bass = parts.Length > 1 ? Pitch.Class(parts[1]) : root;
        return new Chord(root, bass, [.. kind.Select(tone => (root + tone) % 12)]);
    }

    /// <summary>The n-th chord tone from a pitch upwards. This keeps neighbouring chords in the same range.</summary>
    public int Rung(int number, int from)
    {
        int pitch = from - 1;
        for (int found = 0; found < number;)
        {
            found += Tones.Contains(++pitch % 12) ? 1 : 0;
        }
        return pitch;
    }

    /// <summary>A bass note at or above a pitch: R is the root, O its octave, T the chord's third, F its fifth.</summary>
    public int BassNote(char letter, int from) => letter switch
    {
        'R' => Above(Bass, from),
        'O' => Above(Bass, from) + 12,
        'T' => Above(Tones[1], from),
        _ => Above(Tones[2], from),
    };

    private static int Above(int tone, int from) => from + ((tone - from) % 12 + 12) % 12;
}
