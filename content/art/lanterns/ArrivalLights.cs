using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Lanterns;

/// <summary>The lights behind somebody who arrives, changes or grows.</summary>
internal static class ArrivalLights
{
    /// <summary>The colours of each sky, from the middle outwards.</summary>
    public static readonly IReadOnlyDictionary<string, SKColor[]> Skies = new Dictionary<string, SKColor[]>
    {
        ["WarmLight"] = [Rgb(0xFFF0B8), Rgb(0xFFC46A), Rgb(0xF0705A), Rgb(0x8A3F8E), Rgb(0x2A2058)],
        ["BlueLight"] = [Rgb(0xE8F6FF), Rgb(0x8FC4FA), Rgb(0x4F78DA), Rgb(0x3A3F9E), Rgb(0x1C2058)],
        ["Violet"] = [Rgb(0xFFE8FF), Rgb(0xE09AF8), Rgb(0x8A50D0), Rgb(0x4A2A90), Rgb(0x1A1048)],
    };

    /// <summary>A compass of light: rings, ticks, a rose and a wreath of stars.</summary>
    public static void CompassOfLight(this Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y);
        SKColor line = Rgb(0xFFE9B0);
        p.Fill(Circle(0, 0, 470), Gradient.Round(0, 0, 470,
            (0, line.Fade(.34f)), (.55f, line.Fade(.1f)), (.93f, line.Fade(.2f)), (1, line.Fade(0))));
        foreach (var (radius, width, alpha) in new[] { (452f, 6f, 1f), (430, 2.5f, .8f), (352, 3, .7f), (338, 7, .9f), (196, 3, .8f) })
        {
            p.Stroke(Circle(0, 0, radius), line.Fade(alpha), width);
        }
        for (int i = 0; i < 72; i++)
        {
            bool isLong = i % 6 == 0;
            SKPoint from = Around(0, 0, isLong ? 402 : 416, i * 5), to = Around(0, 0, 430, i * 5);
            p.Stroke($"M{from.X} {from.Y} L{to.X} {to.Y}", line.Fade(.8f), isLong ? 5 : 2.5f);
        }
        for (int i = 0; i < 12; i++)
        {
            SKPoint star = Around(0, 0, 376, i * 30 + 15);
            p.Fill(Spark(star.X, star.Y, i % 3 == 1 ? 26 : 15), line);
        }
        p.Stroke(Spark(0, 0, 334, .42f), line.Fade(.55f), 3);
        p.Stroke(Spark(0, 0, 250, .42f).Turned(45, 0, 0), line.Fade(.55f), 3);
        p.Fill(Spark(0, 0, 334, .3f), line.Fade(.2f));
        for (int i = 0; i < 8; i++)
        {
            SKPoint moon = Around(0, 0, 270, i * 45 + 22.5f);
            p.Stroke(Circle(moon.X, moon.Y, 26), line.Fade(.75f), 3);
            p.Fill(Circle(moon.X, moon.Y, 7), line);
        }
    }

    /// <summary>The night sky rushing past, behind a face.</summary>
    public static Place RushingNight(float height) => new(height,
        new("night", 0, 0, p => p.Fill(Block(-1, -Layer.Beyond, Layer.FullWidth + 2, height + Layer.Beyond * 2), Gradient.Down(0, height,
            Rgb(0x171A4C), Rgb(0x3A2A78), Rgb(0x7A3F90), Rgb(0x3A2A78), Rgb(0x171A4C)))),
        new("streaks", 900, 0, p =>
        {
            foreach (float left in BattleGround.Bays)
            {
                using SKAutoCanvasRestore placed = p.At(left, 0);
                Streaks(p, height);
            }
        }));

    private static void Streaks(Painter p, float height)
    {
        var dice = new Dice(12);
        SKColor[] lights = [Rgb(0xFFE29A), Rgb(0xFF9A7A), Rgb(0x9AA8F0), Rgb(0x9AA8F0)];
        for (int i = 0; i < 90; i++)
        {
            float y = dice.Between(-60, height + 60), x = dice.Between(-400, 1000), length = dice.Between(300, 1100), width = dice.Between(2, 15);
            float end = y - length * .06f;
            p.Fill($"M{x} {y} L{x + length} {end - width / 2} L{x + length * .9f} {end + width / 2} Z",
                lights[i % 4].Fade(dice.Between(.12f, .6f)));
        }
        for (int i = 0; i < 26; i++)
        {
            p.Fill(Spark(dice.Between(0, Layer.ScreenWidth), dice.Between(0, height), dice.Between(8, 30)), Rgb(0xFFF6CC).Fade(.85f));
        }
    }

    /// <summary>A sky full of light behind somebody who has just arrived.</summary>
    /// <param name="light">one of <see cref="Skies"/></param>
    public static Place Make(float height, SKColor[] light) => new(height,
        new("light", 0, 0, p =>
        {
            p.Fill(Block(-Layer.ScreenWidth, -Layer.Beyond, Layer.FullWidth, height + Layer.Beyond * 2), Gradient.Round(540, 830, 1180,
                (0, light[0]), (.18f, light[1]), (.42f, light[2]), (.7f, light[3]), (1, light[4])));
            p.Rays(540, 830, 1500, 26, light[0], .34f);
        }),
        new("bank", 8, 0, p =>
        {
            p.CloudBank(height - 160, 260, 15, SkyColours.Night, .1f, 1);
            p.Haze(height - 420, height, light[4], .9f, Layer.Beyond);
        }));

    /// <param name="x">the middle of its star. It comes from the upper left</param>
    public static void Comet(this Painter p, float x, float y)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, turn: 24);
        SKColor[] coats = [Rgb(0x8A6AF0), Rgb(0xE8708E), Rgb(0xFFB966), Rgb(0xFFE9A8), SKColors.White];
        foreach (var (i, colour) in coats.Index())
        {
            float w = 92 - i * 18, l = 900 - i * 130;
            p.Fill(Shape($"""
                M0 {-w} C{-l * .4f} {-w * .7f} {-l * .8f} {-w * .2f} {-l} 0 C{-l * .8f} {w * .2f} {-l * .4f} {w * .7f} 0 {w}
                C{w} {w * .7f} {w} {-w * .7f} 0 {-w} Z
                """), Gradient.Along(-l, 0, 60, 0, colour.Fade(0), colour.Fade(.5f), colour.Fade(.95f)));
        }
        p.Glow(0, 0, 170, Rgb(0xFFF6CC), 1, .5f);
        p.Solid(Spark(0, 0, 120, .5f), Rgb(0xFFE08A), 5, 5);
        p.Fill(Spark(-2, -4, 66, .5f), SKColors.White);
    }
}
