/*
 * Turns the one or two races of a character into the objects that draw their features.
 */
namespace Lanterns.Content.Figures;

/// <summary>The features of each race. Humans have none.</summary>
public static class Peoples
{
    public static IReadOnlyList<Folk> Of(Subject subject)
    {
        CharacterRecord record = subject.Look.Record;
        // OfType drops a missing race and Distinct a repeated one, so an elf whose second race is
        // also elf gets one ElfFolk and no features painted twice.
        IEnumerable<Race> races = new[] { record.Race, record.SecondRace }.OfType<Race>().Distinct();
        return [.. races.Select(race => Create(race, subject)).OfType<Folk>()];
    }

    /// <summary>
    /// Null means a race without features; Of filters it out, so its list may be empty but holds no
    /// nulls.
    /// </summary>
    private static Folk? Create(Race race, Subject subject) => race switch
    {
        Race.Elf => new ElfFolk(subject),
        Race.Beast => new BeastFolk(subject),
        Race.Dragon => new DragonFolk(subject),
        Race.Spirit => new SpiritFolk(subject),
        Race.Machine => new MachineFolk(subject),
        Race.Undead => new UndeadFolk(subject),
        Race.Mer => new MerFolk(subject),
        Race.Bird => new BirdFolk(subject),
        Race.Giant => new GiantFolk(subject),
        Race.Fairy => new FairyFolk(subject),
        Race.Slime => new SlimeFolk(subject),
        _ => null,
    };
}
