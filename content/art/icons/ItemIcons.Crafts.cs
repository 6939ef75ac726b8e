using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

// for the forge and the shipyard
internal partial class ItemIcons
{
    private static void Chest(Painter p)
    {
        p.Solid(Block(8, 44, 84, 46, 7), Timber, relief: 5);
        p.Solid("M8 50 V38 C8 18 24 12 50 12 C76 12 92 18 92 38 V50 Z", Rgb(0xC98F5A), relief: 5);
        foreach (float x in new[] { 18f, 71f })
        {
            p.Solid($"M{x} 14 h11 V89 h-11 Z", Gold, 3, 2);
        }
        p.Solid(Block(8, 44, 84, 9, 2), Gold, 3, 2);
        p.Solid(Block(39, 38, 22, 26, 7), Gold, relief: 3);
        p.Fill(Circle(50, 48, 4).Plus(Shape("M48 48 H52 L53.5 58 H46.5 Z")), Gold.Line());
    }

    private static void Gear(Painter p)
    {
        var wheel = Circle(50, 50, 30);
        for (int i = 0; i < 6; i++)
        {
            wheel = wheel.Plus(Shape("M42 5 H58 L62 24 H38 Z").Turned(i * 60));
        }
        p.Solid(wheel.Softened(2).Minus(Circle(50, 50, 12)), Copper, relief: 5);
        for (int i = 0; i < 6; i++)
        {
            var rivet = Around(50, 50, 22, i * 60 - 60);
            p.Fill(Circle(rivet.X, rivet.Y, 3), Copper.Shade(.7f));
        }
    }

    /// <summary>Sailcloth on a roll.</summary>
    private static void Cloth(Painter p)
    {
        var sheet = Shape("M30 34 L92 24 V70 C84 82 74 64 64 76 C54 88 44 70 30 82 Z");
        p.Solid(sheet, Parchment, relief: 4);
        using (p.Inside(sheet))
        {
            p.Stroke("M46 20 V96 M76 16 V92", Coral, 11);
        }
        p.Solid(Block(10, 22, 26, 66, 12), Rgb(0xF3DCB0), relief: 5);
        p.Solid(Oval(23, 30, 13, 8), Timber, relief: 2);
    }

    private static void Candle(Painter p)
    {
        p.Glow(50, 24, 40, LampLight, .9f);
        p.Solid("M50 4 C54 14 64 20 63 31 C62 40 56 43 50 43 C44 43 38 40 37 31 C37 22 46 16 50 4 Z", Rgb(0xFFC24A), 4, 3);
        p.Fill(Oval(50, 34, 5, 7), Rgb(0xFFF6C8));
        p.Solid("M32 48 H68 V82 H32 Z", Rgb(0xFDF0DC), relief: 4);
        p.Solid("M32 46 H68 V58 Q64 66 60 58 Q54 52 50 62 Q46 72 42 60 Q38 54 32 58 Z", Cream, 3.5f, 2);
        p.Solid("M14 78 H86 Q84 93 70 93 H30 Q16 93 14 78 Z", Gold, relief: 4);
    }

    private static void Pearl(Painter p)
    {
        p.Solid("M50 90 C22 88 6 66 8 44 C14 26 30 14 50 12 C70 14 86 26 92 44 C94 66 78 88 50 90 Z", Rgb(0xF29AA8), relief: 5);
        p.Stroke("M50 88 L22 26 M50 88 L50 16 M50 88 L78 26 M50 88 L10 50 M50 88 L90 50", Rgb(0xF29AA8).Shade(.5f), 3.5f);
        p.Solid(Circle(50, 66, 17), Rgb(0xFDF6F4), relief: 5);
        p.Fill(Oval(44, 60, 4, 5), SKColors.White);
    }
}
