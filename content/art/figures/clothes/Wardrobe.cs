/*
 * Builds the outfit for a person by looking up a constructor by unit type and cut number.
 */
namespace Lanterns.Content.Figures;

/// <summary>Three cuts of clothes for each unit type.</summary>
public static class Wardrobe
{
    /// <summary>
    /// The row is the numeric value of UnitType and the column is Look.Cut, so the rows must keep
    /// the enum's order and the cut must be 0, 1 or 2. The delegates build nothing until Of calls
    /// one.
    /// </summary>
    private static readonly Func<Subject, Outfit>[][] Cuts =
    [
        [subject => new LongCoat(subject), subject => new SailorSuit(subject), subject => new OfficerJacket(subject)],
        [subject => new CrossedWrap(subject), subject => new HoodedTailcoat(subject), subject => new NightDancer(subject)],
        [subject => new Breastplate(subject), subject => new FurKilt(subject), subject => new LacedPlates(subject)],
        [subject => new ForestCape(subject), subject => new FlyerJacket(subject), subject => new Poncho(subject)],
        [subject => new SplitRobe(subject), subject => new SchoolCape(subject), subject => new StarWrap(subject)],
        [subject => new StoleDress(subject), subject => new ApronDress(subject), subject => new PetalDress(subject)],
    ];

    public static Outfit Of(Subject subject) => Cuts[(int)subject.Look.Record.Type][subject.Look.Cut](subject);
}
