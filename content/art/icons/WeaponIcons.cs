/*
 * Lists the weapon icons and draws the blades, poles and heads of the close-combat ones. Slanting
 * wraps a drawing method so that it can work upright around 0,0, while the daggers, book and harp
 * go into Set directly and place themselves. Each method paints from back to front, so its order
 * of calls decides which joints are hidden.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Two weapons for each unit type. They are drawn upright around 0,0, and then slanted to the upper right.</summary>
internal static partial class WeaponIcons
{
    public static readonly IconSet Set = new("weapons", "Weapons",
        Slanting("greatsword", Greatsword), Slanting("spear", Spear), new("daggers", Daggers), Slanting("scythe", Scythe),
        Slanting("axe", Axe), Slanting("hammer", Hammer), Slanting("bow", Bow), Slanting("crossbow", Crossbow),
        Slanting("staff", Staff), new("book", Book), Slanting("crook", Crook, "bell crook"), new("harp", Harp));

    /// <summary>
    /// These are filled after Set, which is fine while Set only receives methods: they read the
    /// colours when they draw. An argument in Set itself would find them still empty.
    /// </summary>
    private static readonly SKColor Blade = Rgb(0xCBD6EA);
    private static readonly SKColor BladeShade = Rgb(0x7F8FB8);

    private static Icon Slanting(string name, Action<Painter> draw, string? label = null) => new(name, p =>
    {
        // Moves 0,0 to the icon's centre and turns clockwise, so the greatsword's tip at 0,-56
        // lands near 85,11. The setting lasts until the drawing is done.
        using var turned = p.At(50, 50, .94f, 42);
        draw(p);
    }, label);

    /// <summary>
    /// Since y grows downwards, top is the smaller number. Callers choose it so that the pole ends
    /// beneath the weapon's head.
    /// </summary>
    private static void Pole(Painter p, float top, float bottom) => p.Rod($"M0 {top} V{bottom}", Timber, 6, 4);

    private static void Greatsword(Painter p)
    {
        p.Solid(Block(-5.5f, 28, 11, 22, 4), Indigo, relief: 2);
        p.Solid(Circle(0, 51, 6.5f), Gold, relief: 2);
        p.Solid(Shape("M-16 24 V-30 L0 -56 L16 -30 V24 Z").Softened(3), Blade, relief: 0);
        p.Fill("M0 -52 L14 -29 V22 H0 Z", BladeShade.Fade(.5f));
        p.Stroke("M0 16 V-28", Sea, 5);
        // The guard comes last because it covers both the lower end of the blade and the top of
        // the grip.
        p.Solid("M-30 10 Q-18 26 0 20 Q18 26 30 10 Q32 30 12 33 H-12 Q-32 30 -30 10 Z", Gold, relief: 3);
    }

    private static void Spear(Painter p)
    {
        Pole(p, -10, 54);
        p.Solid(Shape("M-16 -14 L0 -58 L16 -14 L0 -4 Z").Softened(3), Blade, relief: 0);
        p.Fill("M0 -53 L13 -15 L0 -7 Z", BladeShade.Fade(.55f));
        p.Solid("M-12 -2 H12 L8 10 H-8 Z", Gold, relief: 2);
        p.Solid("M4 10 C16 14 22 26 14 38 C12 28 8 22 2 20 Z", Coral, 4, 2);
    }

    private static void Daggers(Painter p)
    {
        foreach (float turn in new[] { -42f, 42f })
        {
            // Without Slanting, the daggers have to set their own centre. Both turn about the same
            // point, and the second covers the first where they cross.
            using (p.At(50, 52, turn: turn))
            {
                p.Solid(Block(-4.5f, 20, 9, 20, 3), Rgb(0x5A4A78), relief: 2);
                p.Solid(Shape("M-8 16 V-26 L0 -46 L8 -26 V16 Z").Softened(2), Blade, relief: 0);
                p.Fill("M0 -42 L7 -25 V14 H0 Z", BladeShade.Fade(.55f));
                p.Solid(Block(-15, 12, 30, 9, 4), Gold, relief: 2);
                p.Solid(Circle(0, 42, 5), Violet, 4, 2);
            }
        }
    }

    private static void Scythe(Painter p)
    {
        Pole(p, -44, 54);
        p.Solid("M4 -50 C-20 -54 -46 -38 -48 -8 C-36 -24 -20 -30 4 -30 Z", Blade, relief: 4);
        // Hides the blade's straight edge at x 4 and the top of the pole.
        p.Solid(Block(-9, -54, 20, 28, 5), Violet, relief: 3);
        p.Solid(Circle(1, -40, 5), Gold, 2.5f, 2);
    }

    private static void Axe(Painter p)
    {
        Pole(p, -46, 54);
        p.Solid("M2 -44 C14 -48 24 -56 36 -52 C46 -36 46 -14 36 2 C24 -4 14 -14 2 -16 Z", Blade, relief: 0);
        p.Fill("M32 -50 C44 -36 44 -14 34 0 L28 -4 C36 -18 36 -34 26 -49 Z", SKColors.White.Fade(.75f));
        p.Solid("M-2 -42 L-22 -46 V-16 L-2 -18 Z", Coral, relief: 3);
        p.Solid(Block(-8, -46, 16, 32, 4), Gold, relief: 3);
    }

    private static void Hammer(Painter p)
    {
        Pole(p, -20, 54);
        p.Solid(Block(-30, -46, 60, 34, 8), Rgb(0x9AAACC), relief: 5);
        // These are left edges: with a width of 12 the bands cover -31 to -19 and 19 to 31, so
        // each juts 1 beyond the head.
        foreach (float x in new[] { -31f, 19f })
        {
            p.Solid(Block(x, -49, 12, 40, 5), Gold, relief: 2);
        }
        p.Solid(Emblems.FiveStar.Placed(0, -30, .32f), Cream, 2.5f, 0);
    }
}
