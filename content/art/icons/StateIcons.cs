/*
 * Builds the battle state icons from a table in which each row has one sign and up to three state
 * names. About turns every name that is present into an icon with its own drawing callback. The
 * callback lets DrawPlate paint the background first, then centres the sign on the height that it
 * returns.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>
/// The states that a fighter can be in, by the names that the battle uses. The plate shows whether a state is good: it points up
/// for help, down for harm, and is a shield for immunity. The sign shows what it affects.
/// </summary>
internal static class StateIcons
{
    private enum Plate { Help, Harm, Guard }

    /// <summary>
    /// The sign colours stand above Set because static fields are filled from top to bottom, and
    /// Set already passes them to About while the class initialises.
    /// </summary>
    private static readonly SKColor Pale = Rgb(0xFFF8E2);
    private static readonly SKColor Lime = Rgb(0xC4F07A);
    private static readonly SKColor Yellow = Rgb(0xFFE36A);
    private static readonly SKColor Ice = Rgb(0xBFECFF);
    private static readonly SKColor Blood = Rgb(0xFFA4A0);

    /// <summary>
    /// The position of a name picks its plate, not its wording: "damagedown" comes first and so
    /// points up, while "damageup" points down.
    /// </summary>
    public static readonly IconSet Set = new("states", "Battle states",
    [
        .. About(Emblems.Sword, Pale, "StrUp", "StrDown", "resist_strdown"),
        .. About(Emblems.Shield, Pale, "DefUp", "DefDown", "resist_defdown"),
        .. About(Emblems.Cross, Pale, "hel-up", "hel-down", "resist_heldown"),
        .. About(Emblems.Aim, Pale, "CrtUp", "Crtdown"),
        .. About(Emblems.Burst, Yellow, "damagedown", "damageup"),
        .. About(Emblems.HollowHeart, Blood, "hplimit_up", "hplimit_down"),
        .. About(Emblems.Heart, Blood, "HpUp-0"),
        .. About(Emblems.Sprout, Lime, "Hpregen"),
        .. About(Emblems.Skull, Lime, harm: "Poison", guard: "resist_poison"),
        .. About(Emblems.TwoDrops, Blood, harm: "bleed", guard: "resist_bleed"),
        .. About(Emblems.Bolt, Yellow, harm: "Paralysis", guard: "resist_paralysis"),
        .. About(Emblems.Spiral, Yellow, harm: "stun", guard: "resist_stun"),
        .. About(Emblems.Sleep, Ice, harm: "sleep", guard: "resist_sleep"),
        .. About(Emblems.Snowflake, Ice, harm: "freeze", guard: "resist_freeze"),
        .. About(Emblems.Weight, Pale, harm: "Pressure", guard: "resist_pressure"),
        .. About(Emblems.Boot, Pale, harm: "Move", guard: "resist_move", barred: true),
        .. About(Emblems.FiveStar, Pale, harm: "Skill", guard: "resist_skill", barred: true),
        .. About(Emblems.Tick, Yellow, guard: "resist_all"),
    ]);

    /// <param name="barred">the state prevents this instead of weakening it</param>
    private static IEnumerable<Icon> About(
        SKPath sign, SKColor colour, string? help = null, string? harm = null, string? guard = null, bool barred = false) =>
        from state in new (string? Name, Plate Plate)[] { (help, Plate.Help), (harm, Plate.Harm), (guard, Plate.Guard) }
        where state.Name != null
        select new Icon("bufficon_" + state.Name, p =>
        {
            float middle = DrawPlate(p, state.Plate);
            var placed = sign.Placed(50, middle, state.Plate == Plate.Guard ? .72f : .82f);
            // The dark outline goes under the fill, which covers its inner half, so about 3 of the
            // 6 units show around the sign.
            p.Stroke(placed, Night.Fade(.75f), 6);
            p.Fill(placed, colour);
            if (barred && state.Plate == Plate.Harm)
            {
                // The bar follows the sign's middle: with 43 for harm, it rises from 24,67 to
                // 76,19. The guard icon of the same row stays without it.
                p.Rod($"M24 {middle + 24} L76 {middle - 24}", Rgb(0xFF7A62), 8, 3);
            }
        }, state.Name);

    /// <returns>The height of the sign's middle.</returns>
    private static float DrawPlate(Painter p, Plate plate)
    {
        const string up = "M50 3 L94 29 V80 Q94 94 80 94 H20 Q6 94 6 80 V29 Z";
        switch (plate)
        {
            case Plate.Help:
                p.Solid(Shape(up).Softened(5), Rgb(0x2C9A78));
                // 57 here and 43 for harm are equally far from 50, because the harm plate is this
                // outline turned upside down. That keeps the sign in the broad part, away from the
                // tip.
                return 57;
            case Plate.Harm:
                p.Solid(Shape(up).Softened(5).Turned(180), Rgb(0xA8375E));
                return 43;
            default:
                var shield = Emblems.Shield.Placed(50, 49, 1.36f);
                p.Solid(shield, Gold, relief: 3);
                // The smaller shield covers all but the edge of the gold one, which leaves a rim.
                p.Solid(Emblems.Shield.Placed(50, 49, 1.14f), Rgb(0x4A5CC0), 2.5f, 3);
                return 47;
        }
    }
}
