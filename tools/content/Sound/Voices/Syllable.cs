namespace Lanterns.Content.Sound;

/// <summary>
/// One syllable, written like "yai:0>5:14": an opening sound, one or two vowels, the start and end of the pitch in semitones
/// relative to the speaker's own, and the length in hundredths of a second.
/// </summary>
internal sealed record Syllable(
    Opening Opening, double[] FirstVowel, double[] LastVowel, double From, double To, double Seconds)
{
    // The formants of each vowel, in Hz.
    private static readonly Dictionary<char, double[]> Vowels = new()
    {
        ['a'] = [800, 1350, 2750, 3700, 4900],
        ['e'] = [520, 1950, 2700, 3700, 4900],
        ['i'] = [340, 2350, 2950, 3800, 5000],
        ['o'] = [500, 900, 2650, 3600, 4800],
        ['u'] = [370, 950, 2500, 3500, 4800],
    };

    public static Syllable[] Read(string phrase) => [.. phrase.Split(' ').Select(ReadOne)];

    private static Syllable ReadOne(string text)
    {
        string[] parts = text.Split(':');
        char[] vowels = parts[0].Where(Vowels.ContainsKey).ToArray();
        var opening = Vowels.ContainsKey(parts[0][0]) ? Opening.None : Opening.All[parts[0][0]];
        double[] pitches = parts[1].Split('>').Select(double.Parse).ToArray();
        return new Syllable(
            opening, Vowels[vowels[0]], Vowels[vowels[^1]], pitches[0], pitches[^1], double.Parse(parts[2]) / 100);
    }
}

/// <param name="Voice">how much of the voice sounds before the mouth opens</param>
/// <param name="Air">how much breath is heard</param>
/// <param name="Mouth">its formants; null for those of the vowel</param>
internal sealed record Opening(double Seconds, double Voice, double Air, double[]? Mouth = null)
{
    public static readonly Opening None = new(0, 1, 0);

    public static readonly Dictionary<char, Opening> All = new()
    {
        ['h'] = new(.06, 0, .5),
        ['y'] = new(.05, .55, 0, [330, 2300, 2950, 3800, 5000]),
        ['w'] = new(.05, .5, 0, [350, 750, 2400, 3500, 4800]),
        ['m'] = new(.07, .3, 0, [260, 1050, 2200, 3300, 4600]),
        ['n'] = new(.06, .3, 0, [260, 1500, 2500, 3500, 4700]),
        ['l'] = new(.045, .35, 0, [360, 1200, 2700, 3600, 4800]),
        ['b'] = new(.03, .12, 0, [250, 800, 2200, 3300, 4600]),
        ['t'] = new(.03, 0, .35, [400, 1800, 3200, 4100, 5600]),
        ['k'] = new(.035, 0, .35, [400, 1600, 2300, 3500, 4700]),
    };
}
