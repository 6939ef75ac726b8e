namespace Lanterns.Content.Sound;

/// <summary>How everybody sounds: the race chooses the kind of voice, the character's own die the person.</summary>
internal static class Speakers
{
    private const double LowestHz = 95;
    private const double HighestHz = 340;

    private static readonly Speaker Man = new(152, 1);
    private static readonly Speaker Woman = new(248, 1.14);

    public static Speaker Of(Race race, bool isMan, Dice dice)
    {
        Speaker voice = Coloured(isMan ? Man : Woman, race);
        return voice with
        {
            Hz = Math.Clamp(voice.Hz * Math.Pow(2, dice.Swing() * 3 / 12), LowestHz, HighestHz),
            Throat = voice.Throat * dice.Between(.95, 1.05),
            Pace = voice.Pace * dice.Between(.93, 1.08),
            Breath = voice.Breath * dice.Between(.7, 1.5),
        };
    }

    private static Speaker Coloured(Speaker person, Race race)
    {
        (double hz, double throat) = (person.Hz, person.Throat);
        return race switch
        {
            Race.Elf => person with { Hz = hz * 1.06, Breath = .12, Pace = .92 },
            Race.Beast => person with { Growl = .3, Pace = 1.12 },
            Race.Dragon => person with { Hz = hz * .78, Throat = throat * .92, Growl = .45, Pace = .88 },
            Race.Spirit => person with { Breath = .3, Room = .4, Pace = .85, Wobble = (.3, 4.2) },
            Race.Machine => person with { IsMechanical = true, Breath = .01, Room = .12 },
            Race.Undead => person with { Hz = hz * .88, Growl = .25, Breath = .2, Pace = .82, Wobble = (.5, 3.1) },
            Race.Mer => person with { Wobble = (.7, 6.2), Room = .25 },
            Race.Bird => person with { Hz = hz * 1.14, Throat = throat * 1.06, Pace = 1.25, Wobble = (.9, 11) },
            Race.Giant => person with { Hz = hz * .7, Throat = throat * .84, Pace = .76, Room = .15 },
            Race.Fairy => person with { Hz = hz * 1.3, Throat = throat * 1.16, Pace = 1.2, Breath = .09 },
            Race.Slime => person with { Hz = hz * 1.08, Throat = throat * 1.1, Wobble = (1.6, 7.5), Breath = .02 },
            _ => person,
        };
    }
}
