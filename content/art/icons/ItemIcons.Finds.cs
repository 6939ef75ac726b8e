using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// things found in chests and won from bosses
internal partial class ItemIcons
{
    private static void Soul(Painter p, SKColor light, int grade)
    {
        p.Glow(48, 56, 48, light, .7f);
        p.Solid("""
            M78 6 C78 20 90 34 88 56 C86 80 68 92 48 92 C26 92 10 76 10 58 C10 38 28 28 44 28 C58 28 70 20 78 6 Z
            """, light, relief: 6);
        p.Fill(Circle(46, 60, 22), Gradient.Round(46, 60, 22, Rgb(0xFFFFFF), light.Light(.7f), light.Light(.5f).Fade(0)));
        if (grade == 0)
        {
            return;
        }
        p.Fill(Spark(46, 60, 15), SKColors.White);
        if (grade > 1)
        {
            p.Solid(Emblems.FiveStar.Placed(26, 24, .3f), Gold, 3, 2);
        }
    }

    private static void Cube(Painter p, SKColor colour, SKPath sign)
    {
        p.Solid(Shape("M50 5 L90 26 V72 L50 95 L10 72 V26 Z").Softened(5), colour, relief: 0);
        p.Fill("M50 8 L87 27 L50 47 L13 27 Z", colour.Light(.5f));
        p.Fill("M50 47 L87 27 V71 L50 92 Z", colour.Shade(.35f));
        using (p.At(31, 59))
        {
            p.Canvas.Skew(0, .54f);
            p.Fill(sign.Placed(0, 0, .46f), Cream);
        }
        p.Stroke("M14 28 L50 48 L86 28 M50 48 V90", SKColors.White.Fade(.6f), 3);
    }

    private static void Egg(Painter p)
    {
        var shell = Shape("M50 6 C74 6 88 40 88 62 C88 82 70 94 50 94 C30 94 12 82 12 62 C12 40 26 6 50 6 Z");
        p.Solid(shell, Rgb(0xF4E6CC), relief: 0);
        using (p.Inside(shell))
        {
            p.Fill("M0 52 L20 42 L36 54 L52 42 L68 54 L84 42 L100 52 V72 L84 62 L68 74 L52 62 L36 74 L20 62 L0 72 Z", Teal);
            p.Fill("M70 0 C84 40 80 80 50 100 H100 V0 Z", Rgb(0x8A5A78).Fade(.2f));
        }
        p.Fill(Emblems.FiveStar.Placed(50, 28, .28f), Coral);
        p.Fill(Oval(30, 34, 5, 9), SKColors.White.Fade(.8f));
    }

    private static void Potion(Painter p)
    {
        var bottle = Shape("M40 14 H60 V36 C78 42 88 54 88 68 C88 86 74 94 50 94 C26 94 12 86 12 68 C12 54 22 42 40 36 Z");
        p.Solid(bottle, Rgb(0xDDF2F6), relief: 0);
        using (p.Inside(bottle))
        {
            p.Wash(new(0, 56, 100, 50), Rgb(0xF88AA8), Rgb(0xC83A78));
            p.Fill(Oval(50, 56, 38, 5), Rgb(0xFFC0D0));
        }
        p.Fill(Circle(42, 74, 5), SKColors.White.Fade(.6f));
        p.Fill(Circle(58, 68, 3.5f), SKColors.White.Fade(.6f));
        p.Stroke("M22 64 Q24 52 36 46", SKColors.White.Fade(.9f), 5);
        p.Solid(Block(36, 6, 28, 15, 5), Timber, relief: 3);
    }

    private static void Cake(Painter p)
    {
        p.Solid("M8 50 L60 30 L92 50 V82 Q92 90 84 90 H16 Q8 90 8 82 Z", Rgb(0xF2CE8A), relief: 0);
        p.Fill("M11 66 H89 V75 H11 Z", Coral);
        p.Solid("""
            M8 50 L60 28 L92 50 V56 Q86 64 80 56 Q72 66 64 56 Q56 66 48 56 Q40 66 32 56 Q24 64 16 56 Q10 60 8 56 Z
            """, Cream, relief: 3);
        p.Solid("M58 38 C44 30 46 14 56 12 C66 8 74 20 70 28 C68 36 62 40 58 38 Z", Rgb(0xE8445A), relief: 3);
        p.Solid("M50 14 L60 8 L70 12 L60 18 Z", Leaf, 3, 1);
    }

    private static void Flowers(Painter p)
    {
        p.Solid("M30 54 H70 L58 94 H42 Z", Rgb(0x6FB8D0), relief: 4);
        p.Solid("M22 58 C10 46 14 38 22 40 L36 52 Z", Leaf, relief: 2);
        p.Solid("M78 58 C90 46 86 38 78 40 L64 52 Z", Leaf, relief: 2);
        foreach (var (x, y, colour) in new[] { (30f, 38f, Pink), (70f, 38f, Gold), (50f, 26f, Coral) })
        {
            var petals = Enumerable.Range(0, 5).Select(i => Around(x, y, 10, i * 72 - 90)).Select(c => Circle(c.X, c.Y, 9));
            p.Solid(Circle(x, y, 8).Plus([.. petals]), colour, relief: 2.5f);
            p.Fill(Circle(x, y, 5), Cream);
        }
        p.Solid(Block(30, 56, 40, 10, 4), Coral, 3.5f, 2);
    }
}
