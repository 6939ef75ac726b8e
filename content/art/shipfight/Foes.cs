using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>
/// An enemy of the player's ship. It looks to the left, with its middle at 0,0, and fits into 720 x 680, including its light 960
/// x 760. Great beasts may be 1400 x 1100. Each has one feature that is recognisable at half this size: a turnip, an umbrella, a
/// bath.
/// </summary>
internal sealed record Foe(int Number, string Name, Element Element, Action<Painter> Draw);

internal static class Foes
{
    public static readonly Foe[] Ships =
    [
        new(1, "Turnip of the Line", Element.Wood, FarmShips.Turnip),
        new(2, "Jolly Brolly", Element.Water, FarmShips.Brolly),
        new(3, "Old Whistler", Element.Fire, TownShips.Kettle),
        new(4, "Coincidence", Element.Dark, TownShips.Crescent),
        new(5, "Third Reminder", Element.Light, TownShips.Letter),
        new(6, "Quarter Past", Element.Wood, TownShips.Clock),
        new(7, "Runaway Bath", Element.Water, FarmShips.Bath),
        new(8, "Evening Edition", Element.Light, FarmShips.Newspaper),
    ];

    public static readonly Foe[] Beasts =
    [
        new(9, "Lanternjaw", Element.Dark, SkyBeasts.Lanternjaw),
        new(10, "Thundermog", Element.Light, SkyBeasts.Thundermog),
        new(11, "Comet Koi", Element.Fire, SkyBeasts.Koi),
        new(12, "Quilt Ray", Element.Water, SkyBeasts.Ray),
    ];

    public static readonly Foe[] Great =
    [
        new(1, "The Parade", Element.Fire, GreatBeasts.Parade),
        new(2, "Auntie Harbour", Element.Water, GreatBeasts.Kraken),
        new(3, "Moth Empress", Element.Dark, GreatBeasts.Moth),
        new(4, "Old Thundersnail", Element.Wood, Thundersnail.Draw),
    ];

    /// <summary>Makes a flat shape look round, with evening light from the upper left and violet shade below.</summary>
    public static void Round(this Painter p, SKPath shape, float deep = .5f, float light = .55f)
    {
        SKRect box = shape.TightBounds;
        using SKAutoCanvasRestore inside = p.Inside(shape);
        p.Fill(Block(box.Left, box.Top, box.Width, box.Height), Gradient.Along(box.MidX - box.Width * .16f, box.Top, box.MidX + box.Width * .12f, box.Bottom,
            (0, Rgb(0xFFF8DC).Fade(light)), (.34f, Rgb(0xFFF8DC).Fade(0)), (.5f, Rgb(0x6A2A62).Fade(0)), (1, Rgb(0x5A2462).Fade(deep))));
    }

    /// <param name="lid">the slope of the eyelid in degrees; 0 leaves the eye wide open</param>
    public static void Eye(this Painter p, float x, float y, float size, SKColor iris, SKColor skin, float lid = 0, float shut = 0)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, size / 50);
        SKPath ball = Oval(0, 0, 42, 48);
        p.Solid(ball, Rgb(0xFFFDF4), 6, 0, line: Rgb(0x34203E));
        using (p.Inside(ball))
        {
            p.Fill(Oval(-8, 5, 31, 37), Gradient.Down(-30, 42, iris.Shade(.75f), iris, iris.Light(.55f)));
            p.Fill(Oval(-9, 4, 15, 22), Rgb(0x2A1840));
            p.Fill(Circle(-20, -12, 10), SKColors.White);
            p.Fill(Circle(4, 22, 5.5f), SKColors.White.Fade(.85f));
            if (lid != 0 || shut != 0)
            {
                using SKAutoCanvasRestore turned = p.At(0, -22 + shut, 1, lid);
                p.Fill(Block(-90, -120, 180, 120), skin);
                p.Stroke("M-90 0 H90", Rgb(0x34203E), 8);
            }
        }
        p.Stroke(ball, Rgb(0x34203E), 5);
    }

    /// <summary>A cannon that points to the left; x, y is the middle of its back end.</summary>
    public static void Cannon(this Painter p, float x, float y, float size, SKColor colour, float turn = 0)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, size / 100, turn);
        p.Solid(Shape("M6 -26 L-84 -21 V21 L6 26 Q24 0 6 -26 Z").Softened(5), colour, 5, 5);
        p.Solid(Block(-102, -28, 24, 56, 6), colour.Light(.16f), 5, 4);
        p.Fill(Oval(-102, 0, 6, 19), Rgb(0x2A1838));
        p.Stroke("M-40 -23 V23", colour.Shade(.7f), 5);
    }

    /// <summary>A cord with its outline.</summary>
    public static void Cord(this Painter p, string svg, float width = 3)
    {
        p.Stroke(svg, Rgb(0x6E4438), width + 3);
        p.Stroke(svg, Rgb(0xE0B684), width);
    }

    public static void Porthole(this Painter p, float x, float y, float radius, SKColor? brass = null)
    {
        p.Glow(x, y, radius * 2.6f, Rgb(0xFFB050), .6f, .5f);
        p.Solid(Circle(x, y, radius), brass ?? Rgb(0xF0B43D), 4, 3);
        p.Fill(Circle(x, y, radius * .7f), Gradient.Round(x - 2, y + 4, radius, Rgb(0xFFF8D0), Rgb(0xFFD878), Rgb(0xF2A048)));
    }
}
