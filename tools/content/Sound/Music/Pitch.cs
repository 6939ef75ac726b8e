namespace Lanterns.Content.Sound;

/// <summary>Note names and keys, as numbers: c is 0, and 60 is the middle c, written c4.</summary>
internal static class Pitch
{
    private static readonly Dictionary<char, int> Letters = new()
    {
        ['c'] = 0,
        ['d'] = 2,
        ['e'] = 4,
        ['f'] = 5,
        ['g'] = 7,
        ['a'] = 9,
        ['b'] = 11,
    };

    /// <summary>The notes that a key sharpens. Our music only uses keys with one, two or three sharps.</summary>
    public static string Sharps(string key) => key switch
    {
        "G" or "Em" => "f",
        "D" or "Bm" => "fc",
        "A" or "F#m" => "fcg",
        _ => throw new FormatException($"{key} is none of our keys: G, Em, D, Bm, A, F#m."),
    };

    /// <summary>The seven notes of a key.</summary>
    public static int[] Scale(string key) =>
        [.. Letters.Select(letter => letter.Value + (Sharps(key).Contains(letter.Key) ? 1 : 0))];

    /// <summary>A chord's root or bass, such as F#.</summary>
    public static int Class(string name) => (Letters[char.ToLowerInvariant(name[0])] + Accidental(name[1..]) + 12) % 12;

    /// <summary>A note such as f5. The key may sharpen it, unless it has its own sign: f#5, fb5, fn5.</summary>
    public static int Note(string name, string sharps)
    {
        if (name.Length < 2 || !Letters.ContainsKey(name[0]) || !char.IsAsciiDigit(name[^1]))
        {
            throw new FormatException($"{name} is no note.");
        }
        string sign = name[1..^1];
        int change = sign == "" && sharps.Contains(name[0]) ? 1 : Accidental(sign);
        return Letters[name[0]] + change + 12 * (name[^1] - '0' + 1);
    }

    private static int Accidental(string sign) => sign switch
    {
        "#" => 1,
        "b" => -1,
        "" or "n" => 0,
        _ => throw new FormatException($"{sign} is no sign for a note."),
    };
}
