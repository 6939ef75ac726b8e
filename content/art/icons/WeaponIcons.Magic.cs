/*
 * Draws the bow, crossbow, staff, book, crook and harp in layers, where later shapes hide the ends
 * of earlier ones. Bow, Crossbow, Staff and Crook draw around 0,0 and depend on Slanting to move
 * and turn them. Book and Harp are used without it, so they draw straight in the icon's
 * coordinates, around 50,50.
 */
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// far shots, magic and music
internal partial class WeaponIcons
{
    private static void Bow(Painter p)
    {
        // The string shares its ends, -8,-50 and -8,50, with the wood below; move them together.
        p.Rod("M-8 -50 V50", Cream, 2.5f, 1.25f);
        p.Rod("M-8 -50 C30 -36 8 -14 18 0 C8 14 30 36 -8 50", Leaf.Shade(.2f), 8, 4.2f);
        p.Solid(Block(9, -12, 14, 24, 5), Timber, relief: 2);
        p.Rod("M-40 0 H34", Rgb(0xD9A066), 4, 3);
        p.Solid("M46 0 L30 -10 V10 Z", Blade, 4, 1);
        p.Solid("M-46 -9 H-32 L-26 0 L-32 9 H-46 L-40 0 Z", Coral, 3.5f, 1);
    }

    private static void Crossbow(Painter p)
    {
        p.Solid(Shape("M-7 -34 H7 V24 L12 52 H-8 L-7 24 Z").Softened(3), Timber, relief: 3);
        p.Rod("M-42 -6 L0 12 L42 -6", Cream, 2.5f, 1.25f);
        p.Rod("M-42 -6 C-34 -32 -14 -36 0 -34 C14 -36 34 -32 42 -6", Steel, 8, 4.2f);
        p.Rod("M0 14 V-44", Rgb(0xD9A066), 3.5f, 2.5f);
        p.Solid("M0 -58 L-9 -42 H9 Z", Coral, 4, 1);
        p.Solid(Circle(0, 26, 5), Gold, 3, 2);
    }

    private static void Staff(Painter p)
    {
        // The pole's top at -14 is hidden by the gold head, which covers the middle from -22 to
        // -8.
        Pole(p, -14, 54);
        p.Solid("""
            M-4 -8 C-30 -14 -34 -46 -8 -56 C-20 -42 -18 -24 0 -22 C18 -24 20 -42 8 -56 C34 -46 30 -14 4 -8 Z
            """, Gold, relief: 3);
        p.Glow(0, -38, 26, Rgb(0xA8C8FF), .9f);
        p.Solid(Circle(0, -39, 11), Rgb(0x6F8CF0), 3.5f, 4);
        p.Fill(Circle(-3.5f, -43, 3), SKColors.White);
    }

    private static void Book(Painter p)
    {
        p.Solid("M8 22 L50 30 L92 22 V84 L50 92 L8 84 Z", Indigo, relief: 4);
        var page = Shape("M14 16 C28 12 42 16 50 24 V84 C42 76 28 74 14 78 Z");
        p.Solid(page, Parchment, 3.5f, 3);
        // The right page is the left one mirrored, so both meet at the fold at x 50.
        p.Solid(page.Mirrored(), Cream, 3.5f, 3);
        p.Fill(Emblems.Moon.Placed(32, 46, .36f), Violet);
        p.Stroke("M60 36 L78 32 M60 48 L78 44 M60 60 L72 57", Rgb(0xB5764A), 4);
        p.Solid("M64 68 H76 V96 L70 89 L64 96 Z", Coral, 3.5f, 2);
    }

    private static void Crook(Painter p)
    {
        p.Rod("M0 54 V-28 C0 -56 34 -56 34 -32 C34 -20 20 -18 18 -28", Gold, 7.5f, 4.2f);
        // The turn of -42 cancels the 42 from Slanting, so the bell hangs straight down although
        // the crook leans.
        using (p.At(20, -22, .56f, -42))
        {
            p.Solid("M0 0 C16 0 20 14 21 26 L30 40 H-30 L-21 26 C-20 14 -16 0 0 0 Z", Rgb(0xF2CF6A), 7, 5);
            p.Solid(Circle(0, 44, 8), Coral, 6, 2);
        }
        p.Solid(Block(-8, -4, 16, 14, 4), Coral, 4, 2);
    }

    private static void Harp(Painter p)
    {
        // The same lines are drawn twice, 5 wide and then 2.5 wide, which leaves a dark edge of
        // 1.25 on both sides. Change both paths alike.
        p.Stroke("M38 34 V76 M50 34 V70 M62 32 V62 M72 28 V52", Gold.Line(), 5);
        p.Stroke("M38 34 V76 M50 34 V70 M62 32 V62 M72 28 V52", Cream, 2.5f);
        p.Rod("M26 88 C50 82 78 60 84 24", Timber, 10, 4.5f);
        p.Rod("M26 88 C20 60 20 40 22 18 C34 36 60 34 84 22", Gold, 10, 4.5f);
        p.Solid(Circle(22, 16, 8), Coral, relief: 3);
        p.Solid(Emblems.FiveStar.Placed(84, 20, .34f), Gold, 4, 2);
    }
}
