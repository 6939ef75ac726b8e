using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>The icons of all places that the player can go to.</summary>
internal static partial class ScreenIcons
{
    public static readonly IconSet Set = new("rooms", "Places to go",
        new("home", Home), new("quest", Quest), new("characters", Characters), new("gacha", Gacha), new("shop", Shop),
        new("friends", Friends), new("mail", Mail), new("present", Present), new("notice", Notice),
        new("airship", Airship), new("exploration", Exploration), new("achievement", Achievement), new("bingo", Bingo),
        new("weapon", Weapon), new("anvil", Anvil), new("bag", Bag, "item bag"), new("door", Door));

    private static readonly SKColor LitWindow = Rgb(0xFFE38A);

    private static void Home(Painter p)
    {
        p.Solid("M66 14 h12 v24 h-12 Z", Rgb(0xC98F62), relief: 2);
        p.Solid("M18 46 h64 v36 q0 8 -8 8 h-48 q-8 0 -8 -8 Z", Parchment);
        p.Solid(Shape("M50 8 L94 46 L86 56 L50 27 L14 56 L6 46 Z").Softened(7), Coral);
        p.Solid("M40 90 v-20 a10 11 0 0 1 20 0 v20 Z", Timber, 3, 2.5f);
        Porthole(p, 50, 48, 4.6f);
    }

    private static void Quest(Painter p)
    {
        p.Solid(Shape("M6 34 L34 26 L64 36 L94 26 L94 80 L64 90 L34 80 L6 88 Z").Softened(6), Parchment);
        var fold = Rgb(0xD9B98A).Fade(.35f);
        p.Fill("M34 28 V80 L8 87 V35 Z", fold);
        p.Fill("M64 37 V89 L92 80 V28 Z", fold);
        var mark = Rgb(0xB5764A);
        p.Dashes(Shape("M17 74 C26 52 36 78 46 68"), mark, 4.5f, 1, 9);
        p.Stroke("M74 72 l9 -8 M75 63 l8 10", mark, 4);
        p.Rod("M54 70 V12", Rgb(0xD9A066), 4.5f);
        p.Solid(Shape("M56 10 L90 20 L56 36 Z").Softened(4), Coral);
    }

    private static void Characters(Painter p)
    {
        Traveller(p, 50, 48, 1.12f, Rgb(0xC9743C), Teal);
        p.Solid(Star(81, 76, 18).Softened(4), Gold, relief: 3);
    }

    private static void Gacha(Painter p)
    {
        Lantern.Draw(p, Coral);
        var star = Star(50, 50, 17).Softened(3);
        p.Solid(star, Rgb(0xFFF3C4), 0, 0);
        p.Stroke(star, Rgb(0xD98A2C), 3);
    }

    private static void Shop(Painter p)
    {
        p.Solid("M16 44 h68 v38 q0 8 -8 8 h-52 q-8 0 -8 -8 Z", Rgb(0xD9A878));
        p.Solid("M26 56 h26 v34 h-26 Z", Rgb(0x7A4E3C), 2.5f, 2);
        p.Solid(Block(60, 56, 18, 18, 3), Rgb(0xFFE08A), 2.5f, 2);
        for (int i = 0; i < 5; i++)
        {
            float top = 12 + i * 15.2f, foot = 6 + (i + 1) * 17.6f;
            p.Solid($"M{top} 12 h15.2 L{foot} 40 a8.8 10 0 0 1 -17.6 0 Z", i % 2 == 0 ? Teal : Parchment, relief: 3);
        }
    }

    private static void Friends(Painter p)
    {
        Traveller(p, 66, 46, .86f, Rgb(0x6A5BB8), Rgb(0xE6A23A));
        Traveller(p, 32, 54, .86f, Rgb(0xE08A4A), Teal);
        p.Solid(Emblems.Heart.Placed(69, 78, .42f), Pink, relief: 3);
    }

    private static void Mail(Painter p)
    {
        p.Solid(Block(8, 24, 84, 58, 9), Parchment);
        p.Stroke("M12 78 L40 52 M88 78 L60 52", Rgb(0xC9A070), 4);
        p.Solid("M11 28 Q9 24 16 24 H84 Q91 24 89 28 L56 58 Q50 63 44 58 Z", Rgb(0xFFF6E0), 3.5f, 3);
        p.Solid(Circle(50, 58, 13), Coral, 3.5f, 3);
        p.Fill(Spark(50, 58, 8), Rgb(0xFFE9C8));
    }

    private static void Present(Painter p) => Present(p, Rgb(0x4FA7B5), Gold, Coral);

    internal static void Present(Painter p, SKColor paper, SKColor ribbon, SKColor silk)
    {
        p.Solid(Block(14, 46, 72, 44, 6), paper);
        p.Solid("M42 46 h16 v44 h-16 Z", ribbon, 0, 3);
        p.Solid(Block(8, 32, 84, 19, 6), paper.Light(.14f), relief: 3);
        p.Solid("M41 32 h18 v19 h-18 Z", ribbon, 0, 3);
        var bow = Shape("M50 31 C34 32 20 24 26 13 C33 4 47 15 50 31 Z");
        p.Solid(bow, silk, relief: 3.5f);
        p.Solid(bow.Mirrored(), silk, relief: 3.5f);
        p.Solid(Circle(50, 29, 7.5f), silk.Light(.15f), 3.5f, 2);
    }

    private static void Notice(Painter p)
    {
        p.Solid("M30 62 L42 90 Q46 94 54 90 L46 60 Z", Timber, relief: 3);
        p.Solid("M12 44 Q8 52 14 62 L32 66 L34 38 Z", Coral);
        p.Solid("M32 37 C50 34 62 24 70 12 L84 74 C72 66 54 62 35 66 Z", Parchment);
        p.Solid("M70 10 C82 6 96 70 84 76 C74 78 60 14 70 10 Z", Gold, relief: 3);
        p.Stroke("M73 20 C80 22 88 62 83 67", Gold.Shade(.8f), 4);
    }

    /// <summary>Head and shoulders around x, y.</summary>
    private static void Traveller(Painter p, float x, float y, float scale, SKColor hair, SKColor coat)
    {
        float outline = 4.5f / scale;
        using (p.At(x, y, scale))
        {
            p.Solid("M-27 42 C-27 18 -14 14 0 14 C14 14 27 18 27 42 Z", coat, outline);
            p.Solid("M-22 -6 C-24 -34 24 -34 22 -6 C22 12 10 20 0 20 C-10 20 -22 12 -22 -6 Z", Skin, outline, 3);
            p.Solid("""
                M-25 2 C-32 -36 -8 -40 0 -38 C12 -42 32 -32 25 2 C20 -4 18 -10 17 -15 C8 -10 -6 -9 -14 -16
                C-16 -8 -19 -3 -25 2 Z
                """, hair, outline);
            p.Fill(Oval(-8, 2, 3, 4.6f), Rgb(0x4A2E3A));
            p.Fill(Oval(8, 2, 3, 4.6f), Rgb(0x4A2E3A));
        }
    }

    private static void Porthole(Painter p, float x, float y, float radius)
    {
        p.Fill(Circle(x, y, radius + 2), Gold.Line());
        p.Fill(Circle(x, y, radius), LitWindow);
    }
}
