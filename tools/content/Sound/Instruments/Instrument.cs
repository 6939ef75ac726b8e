namespace Lanterns.Content.Sound;

/// <summary>
/// An instrument. If it is wide, two players sit left and right, each slightly different. If it sings, it ties notes in one
/// breath. Struck and plucked instruments ring on by themselves; the others last as long as the note.
/// </summary>
internal sealed record Instrument(Func<Tone, float[]> Play, bool Wide = false, bool Sings = false)
{
    private static readonly Dictionary<string, Instrument> Orchestra = new()
    {
        ["Harp"] = new(tone => Plucked.Play(tone, Plucked.Harp)),
        ["Lute"] = new(tone => Plucked.Play(tone, Plucked.Lute)),
        ["Bass"] = new(tone => Plucked.Play(tone, Plucked.Bass)),
        ["MusicBox"] = new(tone => Struck.Play(tone, Struck.MusicBox)),
        ["Marimba"] = new(tone => Struck.Play(tone, Struck.Marimba)),
        ["Bell"] = new(tone => Struck.Play(tone, Struck.Bell)),
        ["Coin"] = new(tone => Struck.Play(tone, Struck.Coin)),
        ["Flute"] = new(Blown.Flute, Sings: true),
        ["Reed"] = new(Blown.Reed, Sings: true),
        ["Strings"] = new(Ensemble.Strings, Wide: true, Sings: true),
        ["Pad"] = new(Ensemble.Pad, Wide: true),
        ["Choir"] = new(Ensemble.Choir, Wide: true),
        ["HandDrum"] = new(Beaten.HandDrum),
        ["BigDrum"] = new(Beaten.BigDrum),
        ["Shaker"] = new(Beaten.Shaker),
        ["Clock"] = new(Beaten.Clock),
        ["Cymbal"] = new(Beaten.Cymbal, Wide: true),
    };

    public static Instrument Named(string name) => Orchestra.TryGetValue(name, out var instrument)
        ? instrument
        : throw new FormatException($"No instrument is called {name}. There are {string.Join(", ", Orchestra.Keys)}.");
}
