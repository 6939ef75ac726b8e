/*
 * Draws single landmarks as extension methods on Painter. Each one moves the origin to x, y with
 * At, draws upwards from there into negative y, and lets the using declaration restore the
 * transform on return. Where light comes from behind, as with the volcano and the crystals, the
 * glow is painted first. Lighthouse takes no size, so a caller who needs another one must scale
 * the painter around the call.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Typical things of each land; they stand at x, y.</summary>
internal static class Landmarks
{
    /// <summary>
    /// Two open lines, one down the middle and one on the right slope, stroked twice by Volcano:
    /// wide in orange, then narrow in yellow as the hot core.
    /// </summary>
    private const string Lava = "M-6 -150 C-20 -110 10 -96 -8 -60 C-20 -36 6 -20 -4 0 M24 -148 C30 -120 60 -104 58 -76";

    public static void Volcano(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Glow(0, -150, 150, Rgb(0xFF9A3A), .9f);
        var mountain = Shape("M-210 0 C-120 -40 -80 -110 -46 -152 Q-20 -138 0 -146 Q24 -138 44 -152 C80 -104 130 -40 220 0 Z");
        p.Solid(mountain, Rgb(0x8A4058), 4, 8, .3f);
        // The clip keeps the lava's thick strokes from sticking out over the rim and the slopes.
        using (p.Inside(mountain))
        {
            p.Stroke(Lava, Rgb(0xFF7A2A), 15);
            p.Stroke(Lava, Rgb(0xFFD45A), 6);
        }
        // The lower edge repeats the mountain's top line from -46 to 44, so the two paths must
        // change together.
        p.Fill("M-46 -152 Q-20 -138 0 -146 Q24 -138 44 -152 Q20 -162 0 -160 Q-26 -162 -46 -152 Z", Rgb(0xFFD45A));
    }

    public static void Arch(this Painter p, float x, float y, float size, SKColor stone)
    {
        using var placed = p.At(x, y, size);
        // The legs are 24 wide and the opening 76; its half circle has a radius of 38, so it peaks
        // at 62 + 38 = 100 above the foot.
        p.Solid("M-62 0 V-130 H62 V0 H38 V-62 A38 38 0 0 0 -38 -62 V0 Z", stone, 3.5f, 4);
        p.Solid(Block(-70, -142, 140, 16, 3), stone, 3.5f, 3);
        p.Stroke("M0 -100 V-126 M-28 -92 L-40 -112 M28 -92 L40 -112", stone.Shade(.4f), 2.5f);
    }

    public static void Column(this Painter p, float x, float y, float size, SKColor stone, bool whole)
    {
        using var placed = p.At(x, y, size);
        p.Solid(Block(-26, -12, 52, 14, 3), stone, 3, 3);
        p.Solid(whole ? "M-18 -10 L-15 -128 H15 L18 -10 Z" : "M-18 -10 L-16 -74 L-6 -66 L2 -82 L16 -70 L18 -10 Z", stone, 3, 4);
        p.Stroke(whole ? "M-6 -16 V-122 M6 -16 V-122" : "M-6 -16 V-58 M6 -16 V-62", stone.Shade(.35f).Fade(.6f), 2.5f);
        // A broken column ends here, without a capital; the using declaration still restores the
        // transform.
        if (!whole)
        {
            return;
        }
        p.Solid(Block(-24, -142, 48, 16, 4), Gold, 3, 3);
        p.Solid(Block(-28, -152, 56, 12, 3), stone, 3, 2);
    }

    public static void Crystals(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        p.Glow(0, -20, 70, Rgb(0xE08AFF), .6f, .5f);
        // The tallest crystal comes last, so it stands in front of the two that lean outwards.
        foreach (var (dx, top, turn) in new[] { (-16f, -34f, -18f), (16, -30, 20), (0, -54, 2) })
        {
            using var leaning = p.At(dx, 0, turn: turn);
            p.Solid($"M-10 0 L-11 {top + 12} L0 {top} L11 {top + 12} L10 0 Z", Rgb(0xC07AF0), 3, 0);
            p.Fill($"M-10 0 L-11 {top + 12} L0 {top} L-2 0 Z", Rgb(0xEBC4FF));
        }
    }

    public static void Lighthouse(this Painter p, float x, float y)
    {
        using var placed = p.At(x, y);
        p.Solid(Shape("M-70 8 L-40 -14 L30 -18 L76 8 Z").Softened(8), Rgb(0xA8A4C0), 4, 3);
        p.Solid("M-16 -12 L-11 -96 H11 L16 -12 Z", Cream, 3.5f, 3);
        // The band narrows from 14.6 to 13 to follow the tower's taper, so it stays within the
        // walls.
        p.Fill("M-14.6 -34 H14.6 L13 -58 H-13 Z", Coral);
        p.Solid(Shape("M-16 -94 L0 -124 L16 -94 Z").Softened(3), Coral, 3.5f, 2);
        p.LitWindow(0, -84, 5, 5);
    }
}
