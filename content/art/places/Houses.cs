/*
 * Draws buildings as extension methods on Painter, from small houses for distant views to a
 * detailed front. House, Tower and Castle set a local origin at the middle of their foot with At
 * and draw upwards into negative y; the using declaration undoes that on return. Castle is put
 * together from Tower, and every building gets its windows from LitWindow. HouseFront works
 * differently: it takes its measures from a box in the caller's coordinates, and leaves its lower
 * window to ShopWindow.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Where people live. Every window is lit: somebody is always at home.</summary>
internal static class Houses
{
    private static readonly SKColor Plaster = Rgb(0xF6E2BC);

    public static void House(this Painter p, float x, float y, float size, SKColor roof)
    {
        using var placed = p.At(x, y, size);
        // The chimney comes before the roof, whose ridge at -58 then hides the lowest 6 of it.
        p.Solid("M12 -52 h9 v-16 h-9 Z", Rgb(0xB5815E), 3, 1);
        p.Solid("M-26 0 V-34 H26 V0 Z", Plaster, 3, 3);
        p.Solid(Shape("M-34 -30 L-22 -58 H22 L34 -30 Z").Softened(5), roof, 3);
        p.LitWindow(-13, -17, 5.5f, 6.5f);
        p.LitWindow(13, -17, 5.5f, 6.5f);
        p.Solid("M-5 0 V-14 a5 5 0 0 1 10 0 V0 Z", Rgb(0x8A5A40), 2, 1);
    }

    public static void Tower(this Painter p, float x, float y, float size, SKColor roof)
    {
        using var placed = p.At(x, y, size);
        p.Solid("M-15 0 L-13 -78 H13 L15 0 Z", Plaster, 3);
        p.Solid(Shape("M-22 -74 L0 -122 L22 -74 Z").Softened(4), roof, 3);
        p.LitWindow(0, -54, 5, 8);
        p.LitWindow(0, -26, 4, 7);
        p.Stroke("M0 -120 V-138", Rgb(0x6A4638), 3);
        p.Solid("M0 -138 L18 -132 L0 -126 Z", Gold, 2, 1);
    }

    /// <summary>
    /// Sizes multiply, because Tower places itself inside the castle's own transform. The side
    /// towers are drawn before the wall, which covers the inner edge of their feet; the middle
    /// tower comes after it and so stands in front.
    /// </summary>
    public static void Castle(this Painter p, float x, float y, float size)
    {
        using var placed = p.At(x, y, size);
        foreach (float side in new[] { -58f, 58f })
        {
            p.Tower(side, -10, 1.05f, Indigo);
        }
        p.Solid("""
            M-48 0 V-56 H-36 V-48 H-22 V-56 H-8 V-48 H6 V-56 H20 V-48 H34 V-56 H48 V0 Z
            """, Rgb(0xEBD3AC), 3.5f);
        p.Tower(0, -38, 1.25f, Coral);
        p.Solid("M-13 0 V-18 a13 13 0 0 1 26 0 V0 Z", Rgb(0x7A4A3A), 3, 2);
    }

    /// <summary>
    /// Takes the centre and half the size of the pane. The glow goes first so that it lies behind,
    /// then a frame 2 wider on each side: a half width of 5.5 gives a pane of 11 in a frame of 15.
    /// </summary>
    public static void LitWindow(this Painter p, float x, float y, float halfWidth, float halfHeight)
    {
        p.Glow(x, y, halfHeight * 3.4f, LampLight, .65f, .5f);
        p.Fill(Box.Around(x, y, halfWidth * 2 + 4, halfHeight * 2 + 4).Rounded(4), Rgb(0x8A5238));
        p.Fill(Box.Around(x, y, halfWidth * 2, halfHeight * 2).Rounded(3), Rgb(0xFFE48C));
    }

    /// <summary>The front of a house: gable, beams, lit windows with flowers, a door and a shop.</summary>
    public static void HouseFront(this Painter p, Box box, SKColor wall, SKColor roof, bool hasLantern = true)
    {
        // The box is only the wall: the roof rises 210 above it and juts out 44 on both sides, so
        // callers must leave that room.
        var beam = Rgb(0x8A5A40);
        p.Solid(box.Rounded(), wall, 5, 8, .3f);
        p.Stroke($"M{box.X + 8} {box.Y + 200} H{box.Right - 8}", beam, 16);
        foreach (float x in new[] { box.X + 10, box.Right - 10 })
        {
            p.Stroke($"M{x} {box.Y + 8} V{box.Bottom}", beam, 16);
        }
        p.Solid(Shape($"""
            M{box.X - 44} {box.Y + 18} L{box.MidX} {box.Y - 210} L{box.Right + 44} {box.Y + 18} Z
            """).Softened(18), roof, 6, 12, .35f);
        p.LitWindow(box.MidX, box.Y - 56, 24, 30);
        foreach (float x in new[] { box.X + box.Width * .28f, box.X + box.Width * .72f })
        {
            p.LitWindow(x, box.Y + 106, 34, 44);
            p.Stroke($"M{x} {box.Y + 62} v88 M{x - 34} {box.Y + 106} h68", beam, 6);
            p.Solid(Block(x - 46, box.Y + 156, 92, 20, 6), Timber, 4, 3);
            for (int i = 0; i < 5; i++)
            {
                // Every second flower is 8 higher. They are drawn after their box and overlap its
                // upper edge, so they seem to grow out of it.
                p.Solid(Circle(x - 36 + i * 18, box.Y + 152 - i % 2 * 8, 10), i % 2 == 0 ? Pink : Leaf, 3, 2);
            }
        }
        // The door is 96 wide and the awning starts 20 left of the shop window, which leaves .24 *
        // width - 68 between them. That is about 11 for a width of 330; below about 284 they
        // overlap.
        float door = box.X + box.Width * .27f;
        p.Solid($"M{door - 48} {box.Bottom} v-190 a48 52 0 0 1 96 0 v190 Z", beam, 5, 6);
        p.Fill(Circle(door + 28, box.Bottom - 100, 8), Gold);
        ShopWindow(p, Box.Around(box.X + box.Width * .7f, box.Bottom - 130, box.Width * .38f, 130), roof);
        if (hasLantern)
        {
            p.HangingLantern(box.MidX - 2, box.Bottom - 262, 70);
        }
    }

    private static void ShopWindow(Painter p, Box box, SKColor awning)
    {
        p.LitWindow(box.MidX, box.MidY, box.Width / 2, box.Height / 2);
        for (int i = 0; i < 3; i++)
        {
            p.Solid(Circle(box.X + box.Width * (.25f + i * .25f), box.Bottom - 20, 16), i == 1 ? Coral : Timber, 4, 3);
        }
        // Four stripes span the window and 20 on each side of it.
        float stripe = (box.Width + 40) / 4;
        for (int i = 0; i < 4; i++)
        {
            float left = box.X - 20 + i * stripe;
            // The top edge is moved right and the arc runs back from right to left, so each stripe
            // leans a little and ends in a round flap that hangs down.
            p.Solid($"""
                M{left + 6} {box.Y - 46} h{stripe - 4} L{left + stripe} {box.Y + 4}
                a{stripe / 2} 16 0 0 1 {-stripe} 0 Z
                """, i % 2 == 0 ? awning : Cream, 4, 3);
        }
    }
}
