/*
 * Chooses the scene behind a person by element and place, and builds it with that person's colours
 * and dice. It only returns the scene; painting is left to the caller.
 */
namespace Lanterns.Content.Figures;

/// <summary>The places of each element.</summary>
public static class Scenery
{
    /// <summary>
    /// Rows are indexed by the element's number, as in Air.Hours, so both tables must keep the same
    /// order. Place has to be 0 or 1; anything else throws.
    /// </summary>
    private static readonly Func<Ink, Air, Dice, Scene>[][] Places =
    [
        [(ink, air, dice) => new Flames(ink, air, dice), (ink, air, dice) => new ForgeTown(ink, air, dice)],
        [(ink, air, dice) => new Waves(ink, air, dice), (ink, air, dice) => new Reef(ink, air, dice)],
        [(ink, air, dice) => new Hills(ink, air, dice), (ink, air, dice) => new DeepForest(ink, air, dice)],
        [(ink, air, dice) => new Clouds(ink, air, dice), (ink, air, dice) => new SunTemple(ink, air, dice)],
        [(ink, air, dice) => new NightTowers(ink, air, dice), (ink, air, dice) => new CrystalCave(ink, air, dice)],
    ];

    public static Scene Behind(Look look, Ink ink) =>
        Places[(int)look.Record.Element][look.Place](ink, Air.For(look), look.Dice);
}
