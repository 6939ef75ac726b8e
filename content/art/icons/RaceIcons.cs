using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>Twelve small heads of the same shape. Only ears, horns and skin show the race.</summary>
internal static partial class RaceIcons
{
    public static readonly IconSet Set = new("races", "Races",
        new("human", Human), new("elf", Elf), new("beast", Beast), new("dragon", Dragon), new("spirit", Spirit),
        new("machine", Machine), new("undead", Undead), new("mer", Mer), new("bird", Bird), new("giant", Giant),
        new("fairy", Fairy), new("slime", Slime));

    private const string Face = "M22 54 C20 28 80 28 78 54 C78 78 64 88 50 88 C36 88 22 78 22 54 Z";
    private const string Cap = """
        M18 58 C8 20 32 10 50 10 C68 10 92 20 82 58 C77 51 74 44 72 38 C60 43 42 42 31 36 C29 45 24 53 18 58 Z
        """;

    /// <summary>Smaller than the grid, and near its lower edge, to leave room for ears and horns.</summary>
    private static void Head(Painter p, SKColor skin, SKColor hair, string cap = Cap)
    {
        using var small = p.At(1.5f, 6.5f, .97f);
        p.Solid(Face, skin, relief: 3);
        Look(p, 62, Rgb(0x4A2E3A));
        p.Solid(cap, hair);
    }

    private static void Look(Painter p, float y, SKColor eyes)
    {
        foreach (float x in new[] { 38f, 62f })
        {
            p.Fill(Oval(x, y, 5, 7.5f), eyes);
            p.Fill(Circle(x - 1.5f, y - 3, 2), SKColors.White);
        }
        p.Fill(Oval(30, y + 10, 5, 3), Pink.Fade(.45f));
        p.Fill(Oval(70, y + 10, 5, 3), Pink.Fade(.45f));
        p.Stroke($"M45 {y + 13} Q50 {y + 17} 55 {y + 13}", eyes, 2.8f);
    }

    /// <summary>One on each side of the head.</summary>
    private static void Pair(Painter p, string left, SKColor colour, float relief = 3)
    {
        p.Solid(left, colour, relief: relief);
        p.Solid(Shape(left).Mirrored(), colour, relief: relief);
    }

    private static void Human(Painter p) => Head(p, Skin, Rgb(0xB8683C));

    private static void Elf(Painter p)
    {
        Pair(p, "M28 64 C16 60 8 50 4 36 C16 36 28 44 32 54 Z", Skin);
        Head(p, Skin, Rgb(0xF2CE6A));
    }

    private static void Beast(Painter p)
    {
        var fur = Rgb(0xE08A4A);
        Pair(p, "M14 48 C8 30 8 14 13 5 C28 8 40 16 46 30 Z", fur);
        Pair(p, "M20 36 C17 28 17 20 19 16 C27 19 32 23 36 29 Z", Rgb(0xFFD9C0), 0);
        Head(p, Skin, fur);
        p.Fill("M46 70 H54 L50 75 Z", Rgb(0x7A3A34));
    }

    private static void Dragon(Painter p)
    {
        Pair(p, "M24 36 C10 32 4 18 8 5 C18 8 36 14 42 28 Z", Rgb(0xF6E3B8));
        Head(p, Skin, Rgb(0xB5373C));
        foreach (var (x, y) in new[] { (26f, 74f), (32f, 79f), (74f, 74f), (68f, 79f) })
        {
            p.Fill(Emblems.Drop.Placed(x, y, .11f), Rgb(0xB5373C));
        }
    }

    /// <summary>A flame with a face: it never had hair.</summary>
    private static void Spirit(Painter p)
    {
        p.Solid("""
            M52 5 C56 18 82 28 84 56 C86 80 68 92 50 92 C32 92 14 80 16 56 C17 42 26 38 28 24 C36 28 38 32 39 38
            C46 28 54 20 52 5 Z
            """, Rgb(0x8FD8F0), relief: 6);
        p.Fill(Oval(50, 66, 25, 20), Rgb(0xE8FBFF).Fade(.8f));
        Look(p, 64, Rgb(0x2F5F9A));
    }

    private static void Machine(Painter p)
    {
        p.Rod("M14 46 V20 M86 46 V20", Steel, 4);
        p.Solid(Circle(14, 17, 5.5f), Coral, 4, 2);
        p.Solid(Circle(86, 17, 5.5f), Coral, 4, 2);
        Head(p, Rgb(0xF4E6DA), Rgb(0x8FA6C8));
        p.Solid(Circle(17, 58, 12), Gold, relief: 3);
        p.Solid(Circle(83, 58, 12), Gold, relief: 3);
        p.Stroke("M32 74 V82 M68 74 V82", Rgb(0xB99A8A), 2.6f);
    }
}
