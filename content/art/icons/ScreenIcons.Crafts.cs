using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// the second half: travel and handicraft
internal partial class ScreenIcons
{
    private static void Airship(Painter p)
    {
        using var fitted = p.At(2, 3, .96f);
        p.Stroke("M32 52 L36 72 M68 52 L64 72 M50 54 V70", Timber.Line(), 4);
        p.Solid("M2 14 L22 28 L22 42 L2 54 Q8 34 2 14 Z", Teal, relief: 3);
        var hull = Shape("M4 34 C8 14 32 8 54 8 C78 8 94 20 96 34 C94 48 78 58 54 58 C32 58 8 54 4 34 Z");
        p.Solid(hull, Parchment);
        using (p.Inside(hull))
        {
            p.Fill("M34 0 C24 20 24 46 34 64 L50 64 C44 46 44 20 50 0 Z", Coral);
            p.Fill("M66 0 C76 20 76 46 66 64 L80 64 C92 46 92 20 80 0 Z", Coral);
            p.Fill("M0 46 C30 66 70 66 100 42 V70 H0 Z", Rgb(0x6A2A4A).Fade(.2f));
            p.Stroke("M16 24 C30 12 60 10 78 18", SKColors.White.Fade(.6f), 4);
        }
        p.Solid("M22 70 H80 Q78 90 62 92 H40 Q24 90 22 70 Z", Timber);
        for (int i = 0; i < 3; i++)
        {
            Porthole(p, 37 + i * 14, 80, 2.8f);
        }
    }

    private static void Exploration(Painter p)
    {
        p.Solid(Block(43, 2, 14, 14, 5).Plus(Circle(50, 55, 39)), Gold, relief: 5);
        p.Solid(Circle(50, 55, 28), Rgb(0xFFF6E0), 2.7f, 4, 0);
        for (int i = 0; i < 4; i++)
        {
            var mark = Around(50, 55, 22, i * 90);
            p.Fill(Circle(mark.X, mark.Y, 2.4f), Rgb(0xB5764A));
        }
        using (p.At(50, 55, turn: 35))
        {
            p.Solid("M0 -24 L7 0 L-7 0 Z", Coral, 2.5f, 2);
            p.Solid("M0 24 L7 0 L-7 0 Z", Indigo, 2.5f, 2);
            p.Fill(Circle(0, 0, 3.4f), Rgb(0xFFE9C8));
        }
    }

    private static void Achievement(Painter p)
    {
        var tail = Shape("M30 50 L18 92 L33 84 L44 94 L50 60 Z").Softened(2);
        p.Solid(tail, Sea, relief: 3);
        p.Solid(tail.Mirrored(), Sea, relief: 3);
        var frill = Enumerable.Range(0, 12).Select(i => Around(50, 39, 28, i * 30)).Select(c => Circle(c.X, c.Y, 9));
        p.Solid(Circle(50, 39, 30).Plus([.. frill]), Gold, relief: 5);
        p.Solid(Circle(50, 39, 22), Rgb(0xFFF0C4), 2.3f, 3, 0);
        p.Solid(Star(50, 39.5f, 17).Softened(3), Coral, 2.5f, 2.5f);
    }

    private static void Bingo(Painter p)
    {
        p.Solid(Block(10, 8, 80, 84, 10), Parchment);
        p.Solid("M10 26 V18 Q10 8 20 8 H80 Q90 8 90 18 V26 Z", Teal, 0, 3);
        for (int i = 0; i < 9; i++)
        {
            int row = i / 3, column = i % 3;
            float x = 18 + column * 22.5f, y = 32 + row * 19;
            p.Fill(Block(x, y, 19, 15.5f, 3), Rgb(0xE6CFA2));
            if (row == column)
            {
                p.Solid(Star(x + 9.5f, y + 8, 11).Softened(2), row == 1 ? Coral : Gold, 2.2f, 2);
            }
        }
    }

    private static void Weapon(Painter p)
    {
        using var turned = p.At(50, 50, turn: 42);
        p.Solid(Block(-5.5f, 24, 11, 22, 4), Timber, relief: 2);
        p.Solid(Circle(0, 48, 7), Gold, relief: 2);
        p.Solid(Shape("M-10 20 V-34 L0 -54 L10 -34 V20 Z").Softened(2), Steel, relief: 0);
        p.Fill("M0 -50 L9 -33 V20 H0 Z", Rgb(0x7F8FB8).Fade(.55f));
        p.Stroke("M-6 16 V-32", SKColors.White.Fade(.8f), 3);
        p.Solid("M-24 14 Q0 24 24 14 Q29 20 24 27 Q0 34 -24 27 Q-29 20 -24 14 Z", Gold, relief: 3);
        p.Solid(Circle(0, 22, 6), Coral, 2.5f, 2);
    }

    private static void Anvil(Painter p)
    {
        p.Solid("M30 92 Q32 80 42 76 L42 62 H64 L64 76 Q74 80 76 92 Z", Rgb(0x7A86A8), relief: 3);
        p.Solid("M4 42 Q22 40 30 38 H92 Q95 50 80 54 Q72 56 68 64 H40 Q34 54 4 42 Z", Rgb(0x94A2C4));
        using (p.At(58, 22, turn: -8))
        {
            p.Rod("M-2 0 L26 14", Rgb(0xC98F5A), 6, 4);
            p.Solid(Block(-13, -13, 22, 24, 4).Turned(26, 0, 0), Steel, relief: 3);
        }
        var flash = Spark(28, 24, 15, .3f);
        p.Stroke(flash, Gold.Line(), 7);
        p.Fill(flash, Rgb(0xFFDF6E));
    }

    private static void Bag(Painter p)
    {
        p.Solid("M34 26 L24 8 Q50 18 76 8 L66 26 Z", Rgb(0xD89A5C), relief: 3);
        p.Solid("M34 26 H66 C88 42 96 62 90 78 Q86 92 68 92 H32 Q14 92 10 78 C4 62 12 42 34 26 Z", Rgb(0xC98450), relief: 5);
        p.Rod("M32 27 H68", Gold, 5.5f);
        p.Solid(Circle(50, 62, 17), Rgb(0xE9B87C), 3, 3);
        p.Solid(Star(50, 62, 13).Softened(2), Rgb(0xFFF0C4), 2, 0);
    }

    /// <summary>An exit with light behind it.</summary>
    private static void Door(Painter p)
    {
        p.Solid("M16 92 V40 Q16 8 50 8 Q84 8 84 40 V92 Z", Rgb(0xB9B4C8));
        p.Solid("M27 92 V42 Q27 19 50 19 Q73 19 73 42 V92 Z", Rgb(0xFFE08A), 3, 0);
        p.Solid("M27 92 V42 Q27 19 50 19 L56 24 V92 Z", Timber, 3);
        p.Stroke("M41 24 V90", Timber.Shade(.6f), 3);
        p.Fill(Circle(49, 60, 4.5f), Rgb(0xFFE38A));
    }
}
