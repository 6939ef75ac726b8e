using System.Text.RegularExpressions;

namespace Lanterns.Content.Sound;

/// <summary>Records a voice clip, named by speaker, occasion and variant: 0007_Attack1.</summary>
internal static partial class Voice
{
    private const double Loudness = -17;

    public static Tape Record(string clip, Race race, bool isMan, bool isHuge)
    {
        Match name = Form().Match(clip);
        if (!Phrases.All.TryGetValue(name.Groups["occasion"].Value, out string[]? phrases))
        {
            string occasions = string.Join(", ", Phrases.All.Keys);
            throw new FormatException($"{clip} isn't named like 0007_Attack1. Occasions: {occasions}.");
        }
        string speaker = name.Groups["speaker"].Value;
        Speaker person = Speakers.Of(int.Parse(speaker), race, isMan, isHuge);
        // Each speaker starts at a random place in the list, so that their variants differ.
        int first = Dice.For(speaker + name.Groups["occasion"].Value).Pick(phrases.Length);
        string phrase = phrases[(first + int.Parse(name.Groups["variant"].Value)) % phrases.Length];

        float[] sound = new Mouth(person, Dice.For(clip)).Say(Syllable.Read(phrase));
        var dry = new Tape(1, sound.Length + Tape.Rate, loops: false);
        dry.Add(sound, 0, 0, 1);
        return OneShot.Finish(dry, person.Reverb, Loudness);
    }

    [GeneratedRegex("^(?<speaker>[0-9]{1,6})_(?<occasion>[A-Z][a-z]+)(?<variant>[0-9]{1,4})$")]
    private static partial Regex Form();
}
