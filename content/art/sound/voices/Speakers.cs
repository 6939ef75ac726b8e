namespace Lanterns.Content.Sound;

/// <summary>Everybody's voice: it depends on the race, with random differences between people.</summary>
internal static class Speakers
{
    private const double LowestHz = 95;
    private const double HighestHz = 340;

    private static readonly Speaker Man = new(152, 1);
    private static readonly Speaker Woman = new(248, 1.14);

    /// <summary>Characters with a voice of their own, which isn't left to the dice.</summary>
    private static readonly Dictionary<int, Func<Speaker, Speaker>> Known = new()
    {
        // The lamps' relatives: a sturdy aunt, a grumbling uncle and a lively cousin.
        [72] = aunt => aunt with { Hz = 190, Throat = 1.02, Breath = .07, Pace = .96, Reverb = .2 },
        [73] = uncle => uncle with { Hz = 106, Throat = .9, Breath = .12, Growl = .5, Reverb = .2 },
        [74] = cousin => cousin with { Hz = 290, Breath = .07, Pace = 1.16, Wobble = (.5, 6.5), Reverb = .2 },
    };

    /// <param name="isHuge">for bosses as tall as a house</param>
    public static Speaker Of(int id, Race race, bool isMan, bool isHuge)
    {
        var dice = Dice.For($"speaker {id}");
        Speaker voice = Coloured(isMan ? Man : Woman, race);
        if (isHuge)
        {
            voice = voice with { Hz = voice.Hz * .55, Throat = voice.Throat * .87, Pace = voice.Pace * .9, Breath = .2, Reverb = .3 };
        }
        voice = voice with
        {
            Hz = Math.Clamp(voice.Hz * Math.Pow(2, dice.Swing() * 3 / 12), LowestHz, HighestHz),
            Throat = voice.Throat * dice.Between(.95, 1.05),
            Pace = voice.Pace * dice.Between(.93, 1.08),
            Breath = voice.Breath * dice.Between(.7, 1.5),
        };
        return Known.TryGetValue(id, out var nature) ? nature(voice) : voice;
    }

    private static Speaker Coloured(Speaker person, Race race)
    {
        (double hz, double throat) = (person.Hz, person.Throat);
        return race switch
        {
            Race.Elf => person with { Hz = hz * 1.06, Breath = .12, Pace = .92 },
            Race.Beast => person with { Growl = .3, Pace = 1.12 },
            Race.Dragon => person with { Hz = hz * .78, Throat = throat * .92, Growl = .45, Pace = .88 },
            Race.Spirit => person with { Breath = .3, Reverb = .4, Pace = .85, Wobble = (.3, 4.2) },
            Race.Machine => person with { IsMechanical = true, Breath = .01, Reverb = .12 },
            Race.Undead => person with { Hz = hz * .88, Growl = .25, Breath = .2, Pace = .82, Wobble = (.5, 3.1) },
            Race.Mer => person with { Wobble = (.7, 6.2), Reverb = .25 },
            Race.Bird => person with { Hz = hz * 1.14, Throat = throat * 1.06, Pace = 1.25, Wobble = (.9, 11) },
            Race.Giant => person with { Hz = hz * .7, Throat = throat * .84, Pace = .76, Reverb = .15 },
            Race.Fairy => person with { Hz = hz * 1.3, Throat = throat * 1.16, Pace = 1.2, Breath = .09 },
            Race.Slime => person with { Hz = hz * 1.08, Throat = throat * 1.1, Wobble = (1.6, 7.5), Breath = .02 },
            _ => person,
        };
    }
}
