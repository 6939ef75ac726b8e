using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>
/// Items. A family is one drawing in three grades: better ones have warmer colours and more details, so that they are easy to
/// tell apart.
/// </summary>
internal static partial class ItemIcons
{
    public static readonly IconSet Set = new("items", "Items and materials",
        new("cherries", Cherries), new("pear", Pear), new("sunpeach", SunPeach),
        new("bell-copper", p => Bell(p, Copper, 0)), new("bell-silver", p => Bell(p, Silver, 1)),
        new("bell-gold", p => Bell(p, Gold, 2)),
        new("scroll-attack", p => Scroll(p, Coral, Emblems.Sword)),
        new("scroll-defence", p => Scroll(p, Sea, Emblems.Shield)),
        new("scroll-skill", p => Scroll(p, Violet, Emblems.FiveStar)),
        new("ore-copper", p => Ore(p, Copper, 1)), new("ore-silver", p => Ore(p, Silver, 2)),
        new("ore-star", p => Ore(p, Gold, 3)),
        new("feather-grey", p => Feather(p, Rgb(0xDCE0EA), Steel)), new("feather-blue", p => Feather(p, Sea, Gold)),
        new("feather-flame", p => Feather(p, Rgb(0xF08A3C), Coral)),
        new("soul-faint", p => Soul(p, Rgb(0xB9C4F0), 0)), new("soul-bright", p => Soul(p, Rgb(0x6FC8F0), 1)),
        new("soul-royal", p => Soul(p, Rgb(0xC98AF0), 2)),
        new("cube-clay", p => Cube(p, Rgb(0xD8A47A), Emblems.Drop)), new("cube-glass", p => Cube(p, Rgb(0x6FC4D8), Emblems.Moon)),
        new("cube-gold", p => Cube(p, Gold, Emblems.FiveStar)),
        new("egg", Egg), new("potion", Potion), new("cake", Cake), new("flowers", Flowers), new("chest", Chest),
        new("gear", Gear), new("cloth", Cloth), new("candle", Candle), new("shell", Pearl, "shell with pearl"));

    private static void Cherries(Painter p)
    {
        p.Rod("M30 64 Q36 30 62 12 M68 66 Q70 34 62 12", Rgb(0x5FA648), 4, 3);
        p.Solid("M62 12 C66 2 84 2 94 12 C86 22 72 24 62 12 Z", Leaf, relief: 3);
        foreach (var (x, y) in new[] { (29f, 70f), (70f, 73f) })
        {
            p.Solid(Circle(x, y, 20), Rgb(0xE8445A), relief: 5);
            p.Fill(Oval(x - 8, y - 8, 4, 5.5f), SKColors.White.Fade(.7f));
        }
    }

    private static void Pear(Painter p)
    {
        p.Solid("M50 20 C68 20 66 40 72 52 C84 68 78 94 50 94 C22 94 16 68 28 52 C34 40 32 20 50 20 Z", Rgb(0xE8D24A), relief: 6);
        p.Rod("M50 22 Q49 12 54 6", Timber, 5, 3);
        p.Solid("M54 16 C58 4 74 4 84 10 C78 22 66 24 54 16 Z", Leaf, relief: 3);
        p.Fill(Oval(32, 66, 5, 9), SKColors.White.Fade(.7f));
    }

    /// <summary>Heals the most: it shines by itself.</summary>
    private static void SunPeach(Painter p)
    {
        p.Glow(50, 54, 50, Rgb(0xFFD060), .7f);
        p.Solid("M50 26 C66 8 94 24 92 54 C90 78 70 90 50 95 C30 90 10 78 8 54 C6 24 34 8 50 26 Z", Rgb(0xFFB25A), relief: 6);
        p.Fill("M50 28 C60 16 84 22 86 52 C84 72 68 84 52 90 C64 70 64 46 50 28 Z", Rgb(0xF2705A).Fade(.5f));
        p.Solid("M50 24 C44 8 26 6 14 12 C20 26 36 30 50 24 Z", Leaf, relief: 3);
        p.Fill(Spark(30, 46, 12), SKColors.White);
    }

    private static void Bell(Painter p, SKColor metal, int grade)
    {
        p.Solid(Circle(50, 84, 9), metal.Shade(.25f), relief: 2);
        p.Solid("""
            M50 18 C70 18 74 34 76 52 C77 64 82 70 88 76 Q90 84 82 84 H18 Q10 84 12 76 C18 70 23 64 24 52 C26 34 30 18
            50 18 Z
            """, metal, relief: 6);
        p.Stroke("M24 64 Q50 70 76 64", metal.Shade(.6f), 4);
        if (grade > 0)
        {
            p.Solid(Emblems.FiveStar.Placed(50, 46, .3f), Cream, 2.5f, 0, line: metal.Line());
        }
        var bow = Shape("M50 18 C38 22 24 20 26 10 C30 2 44 8 50 18 Z");
        p.Solid(bow, grade == 2 ? Coral : Teal, relief: 3);
        p.Solid(bow.Mirrored(), grade == 2 ? Coral : Teal, relief: 3);
    }

    private static void Scroll(Painter p, SKColor ribbon, SKPath sign)
    {
        p.Solid(Block(20, 16, 60, 68, 3), Parchment, relief: 0);
        p.Fill(sign.Placed(50, 49, .62f), ribbon);
        foreach (float y in new[] { 8f, 76f })
        {
            p.Solid(Block(8, y + 3, 84, 10, 5), Timber, relief: 2);
            p.Solid(Block(16, y, 68, 16, 6), Rgb(0xF3DCB0), relief: 3);
        }
        p.Solid(Circle(50, 84, 7.5f), ribbon, 3, 2);
    }

    private static void Ore(Painter p, SKColor metal, int crystals)
    {
        if (crystals > 2)
        {
            Crystal(p, 64, 62, 50, 24, metal);
        }
        if (crystals > 1)
        {
            Crystal(p, 34, 60, 46, -22, metal);
        }
        Crystal(p, 50, 66, crystals > 2 ? 60 : 52, 2, metal);
        p.Solid(Shape("""
            M8 78 L18 58 L34 64 L46 54 L62 62 L80 54 L93 76 L84 92 L54 95 L18 92 Z
            """).Softened(4), Rgb(0x9A8AA8), relief: 5);
        p.Fill("M20 64 L34 68 L28 80 L16 78 Z M62 66 L78 60 L84 72 L70 78 Z", Rgb(0xC4B6CC));
        p.Fill("M42 72 L54 68 L58 80 L46 84 Z", metal);
    }

    /// <summary>A pointed column that stands at x, y, with a light and a shaded side.</summary>
    private static void Crystal(Painter p, float x, float y, float height, float turn, SKColor colour)
    {
        using var placed = p.At(x, y, turn: turn);
        float shoulder = 16 - height;
        p.Solid($"M-13 8 V{shoulder} L-2 {-height} L13 {shoulder + 4} V8 Z", colour, relief: 0);
        p.Fill($"M-13 8 V{shoulder} L-2 {-height} L-3 {shoulder + 8} V8 Z", colour.Light(.6f));
        p.Fill($"M13 8 V{shoulder + 4} L-2 {-height} L-3 {shoulder + 8} L4 8 Z", colour.Shade(.3f));
    }

    private static void Feather(Painter p, SKColor colour, SKColor tip)
    {
        var vane = Shape("""
            M92 6 C98 26 92 46 80 58 L72 56 L74 64 C66 72 58 76 48 80 L42 74 L42 82 C36 84 30 84 24 82
            C18 66 22 52 30 42 L38 44 L34 36 C46 18 66 8 92 6 Z
            """).Softened(2);
        p.Solid(vane, colour, relief: 5);
        using (p.Inside(vane))
        {
            p.Fill(Circle(96, 4, 36), tip);
            p.Stroke("""
                M60 40 L44 30 M50 50 L34 46 M70 30 L56 20 M62 38 L76 46 M52 48 L64 60 M42 58 L50 72
                """, colour.Shade(.5f).Fade(.5f), 3);
        }
        p.Rod("M8 94 C26 78 48 54 80 20", Cream, 3.5f, 2.5f);
    }
}
