/*
 * Paints small figures for a ship fight: the things that ships throw at each other, chosen by
 * name, and two kinds of debris. Shot, Shred and Splinter don't call one another and keep no
 * state; each paints around 0,0 of the painter it is given, so the caller sets place, size and
 * turn beforehand. Within a figure, later calls paint over earlier ones, so their order decides
 * what lies in front. The names in Shots match the cases of Shot, and a new figure needs an entry
 * in both.
 */
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>Everything that flies between two ships, and the pieces of ships that are hit.</summary>
internal static class FightShots
{
    /// <summary>The names of all shots.</summary>
    public static readonly string[] Shots = ["lantern", "letter", "duck", "turnip", "ball", "steam", "bird", "bolt", "flame", "needle"];

    /// <summary>A shot by its name.</summary>
    public static void Shot(Painter p, string what)
    {
        // A name without a case here paints nothing and raises no error, so a misspelt name shows
        // only as a missing picture.
        switch (what)
        {
            case "lantern":
                p.HangingLantern(0, 0, 104, shine: .9f);
                break;
            case "letter":
                p.Solid(Block(-56, -36, 112, 72, 7), Cream, 5, 5);
                p.Stroke("M-52 -32 L0 12 L52 -32", Rgb(0xC9A88A), 5);
                // The seal comes last and sits at 0,12, where the two flap lines meet, so it
                // covers their joint.
                p.Solid(Circle(0, 12, 13), Rgb(0xD8423C), 4, 3);
                break;
            case "duck":
                p.Solid(Shape("M-50 20 C-48 -8 -10 -14 14 -8 C36 -4 50 -16 62 -20 C64 20 40 44 4 44 C-30 44 -50 36 -50 20 Z"), Rgb(0xFFD04A), 5, 6);
                p.Solid(Circle(-24, -26, 30), Rgb(0xFFD04A), 5, 5);
                p.Solid(Shape("M-50 -28 C-72 -30 -74 -14 -66 -12 C-58 -8 -50 -10 -44 -16 Z"), Rgb(0xF2843A), 4.5f, 3);
                // The skin colour equals the head's, so the lid, tilted by 16 degrees, looks like
                // part of the head.
                p.Eye(-34, -32, 11, Rgb(0x3A6AC8), Rgb(0xFFD04A), 16);
                break;
            case "turnip":
                p.Solid(Shape("M10 -46 C20 -60 46 -66 58 -56 C48 -46 40 -36 30 -30 Z M-4 -46 C-8 -64 6 -78 22 -76 C18 -62 16 -50 12 -40 Z"), Rgb(0x5FAE4A), 4.5f, 4);
                p.Solid(Shape("M-62 50 C-40 40 -44 20 -44 0 C-42 -34 -14 -48 12 -44 C40 -38 50 -10 40 16 C28 42 -10 44 -30 44 C-44 44 -50 52 -62 50 Z"), Rgb(0xC46AA8), 5, 6);
                p.Fill(Shape("M-58 48 C-40 40 -42 20 -42 4 C-20 -4 20 10 38 16 C26 40 -10 42 -30 42 C-44 42 -50 50 -58 48 Z"), Rgb(0xFBF1DC));
                break;
            case "ball":
                p.Solid(Circle(0, 0, 34), Rgb(0x4E546E), 5, 7);
                p.Fill(Oval(-12, -13, 10, 7), SKColors.White.Fade(.8f));
                break;
            case "steam":
                foreach ((float x, float y, float size) in new[] { (30f, 14f, 26f), (34, -16, 20), (4, -22, 30), (0, 18, 28), (-30, 0, 34) })
                {
                    p.Solid(Circle(x, y, size), Rgb(0xF4F0FF), 5, 5);
                }
                // The outlines of the five puffs cross in the middle. This plain disc, from x -44
                // to 16, hides them there, so that the puffs read as one cloud.
                p.Fill(Circle(-14, 0, 30), Rgb(0xFFFFFF));
                break;
            case "bird":
                p.Solid(Shape("M20 0 L76 -22 L68 2 L80 18 L22 20 Z").Softened(5), Rgb(0x3E8E7A), 4.5f, 4);
                p.Solid(Oval(0, 4, 44, 32), Rgb(0x55B09A), 5, 6);
                p.Solid(Circle(-36, -18, 26), Rgb(0x55B09A), 5, 5);
                p.Solid(Shape("M-58 -30 L-88 -34 L-62 -20 Z M-58 -14 L-84 -4 L-56 -2 Z"), Rgb(0xF2B43A), 4, 3);
                p.Solid(Shape("M-8 -4 C10 -50 44 -64 64 -60 C58 -30 44 4 14 14 Z"), Rgb(0x3E8E7A), 4.5f, 5);
                p.Eye(-42, -24, 11, Rgb(0x6A3A2A), Rgb(0x55B09A));
                break;
            case "bolt":
                p.Solid(Shape("M-86 10 L-14 -40 L-8 -8 L44 -44 L38 -12 L88 -22 L20 40 L14 10 L-36 42 L-32 12 Z").Softened(3), Rgb(0xFFE04A), 5, 5);
                p.Stroke("M-62 6 L-20 -20 M-2 4 L34 -20", Rgb(0xFFFDE0), 6);
                break;
            case "flame":
                p.Solid(Shape("M-64 0 C-64 -36 -30 -46 4 -42 C20 -54 50 -50 84 -60 C66 -44 62 -34 74 -22 C62 -20 56 -10 80 6 C58 8 52 18 66 36 C40 32 22 46 -8 42 C-40 42 -64 30 -64 0 Z"),
                    Rgb(0xF2602E), 5, 5);
                p.Fill(Shape("M-52 0 C-52 -26 -24 -32 4 -28 C20 -34 34 -30 52 -34 C40 -20 42 -12 50 -2 C38 4 40 14 46 22 C22 20 8 30 -12 28 C-36 28 -52 20 -52 0 Z"), Rgb(0xFFB43A));
                p.Fill(Oval(-22, 0, 24, 17), Rgb(0xFFF0B0));
                break;
            case "needle":
                // The thread starts at x 60, inside the needle, so it must be painted first: the
                // needle then covers its end, and the dark eye goes on top.
                p.Stroke("M60 0 C88 -30 60 -54 82 -78", Rgb(0xD8423C), 7);
                p.Solid(Shape("M-92 0 L-20 -9 H64 Q82 0 64 9 H-20 Z"), Rgb(0xD8E0F0), 4.5f, 4);
                p.Fill(Oval(56, 0, 11, 3.4f), Rgb(0x4A3A5E));
                break;
        }
    }

    public static void Shred(Painter p, int number)
    {
        // Numbers 1 and 2 have their own outline; any other number, 0 and negative ones included,
        // gets the third.
        SKPath piece = Shape(number switch
        {
            1 => "M-52 -20 L-20 -34 L4 -22 L40 -40 L54 -6 L30 6 L40 30 L-4 24 L-24 40 L-50 22 Z",
            2 => "M-40 -30 L0 -40 L16 -18 L44 -10 L30 14 L36 38 L-6 30 L-40 36 L-30 4 Z",
            _ => "M-56 -6 L-24 -22 L-4 -8 L26 -24 L56 -10 L34 20 L6 10 L-20 26 Z",
        });
        p.Fill(piece, Gradient.Along(-40, -30, 40, 30, SKColors.White, SKColors.White.Fade(.7f)));
        // The crease isn't clipped to the piece. On shape 2, which spans about -31 to 40 at this
        // height, it runs past both torn edges.
        p.Stroke($"M-50 0 Q0 12 54 -4", SKColors.White, 5);
    }

    /// <summary>A piece of wood from a ship that was hit.</summary>
    public static void Splinter(Painter p)
    {
        SKPath plank = Shape("M-58 -12 L-40 -16 L50 -14 L34 -4 L58 4 L36 14 L-52 14 L-40 2 Z");
        p.Solid(plank, Timber, 5, 5);
        p.Stroke("M-30 0 H24", Rgb(0x6A3C34), 4);
    }
}
