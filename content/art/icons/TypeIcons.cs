/*
 * Builds the unit type icons by laying a cream sign over two nested hexagons, the outer one in
 * gold and the inner one in the type's colour. The healer's cross is cut out of its heart, so the
 * badge shows through.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>The icons of the unit types, on a hexagonal brass badge.</summary>
internal static class TypeIcons
{
    public static readonly IconSet Set = new("types", "Unit types",
        Badge("balance", Rgb(0xC8743A), Emblems.Sword),
        Badge("assassin", Rgb(0x7A4A9C), Daggers),
        Badge("tank", Rgb(0x5A78A8), Emblems.Shield),
        Badge("ranger", Rgb(0x4F9A52), Emblems.Bow),
        Badge("mage", Rgb(0x4450A0), Emblems.Hat),
        Badge("healer", Rgb(0xE0688A), Emblems.Heart.Minus(Emblems.Cross.Placed(0, -3, .5f))));

    /// <summary>
    /// As a property this can stand below Set, which reads it while the static fields are still
    /// being filled.
    /// </summary>
    private static SKPath Daggers
    {
        get
        {
            var dagger = Shape("M-7 10 V-26 L0 -39 L7 -26 V10 Z").Plus(Block(-14, 8, 28, 8, 3), Block(-4.5f, 12, 9, 22, 3));
            return dagger.Turned(42, 0, 0).Plus(dagger.Turned(-42, 0, 0));
        }
    }

    private static Icon Badge(string name, SKColor colour, SKPath sign) => new(name, p =>
    {
        p.Solid(Star(50, 50, 46, 3, 1).Softened(10), Gold, relief: 4);
        p.Solid(Star(50, 50, 36, 3, 1).Softened(7), colour, 2.5f, 4);
        var placed = sign.Placed(50, 50, .66f);
        // The dark copy lies slightly lower and to the right, so it shows as a shadow once the
        // cream sign covers the rest.
        p.Fill(placed.Moved(1, 2.5f), colour.Shade(1).Fade(.7f));
        p.Fill(placed, Cream);
    });
}
