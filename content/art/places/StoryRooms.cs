using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>Indoor backgrounds of story scenes. Only the view through the windows moves.</summary>
internal static class StoryRooms
{
    private const float Middle = Layer.ScreenWidth / 2;
    private const float Left = -Layer.ScreenWidth, Right = Layer.ScreenWidth * 2, Ceiling = -Layer.Beyond;
    private static readonly float[] PortholesAt = [Middle, Middle - 1010, Middle + 1010];
    private static readonly float[] WindowsAt = [-820, -480, -140, 200, 540, 880, 1220, 1560, 1900];

    /// <summary>The captain's cabin: a round window, a table with a chart, books and a lamp.</summary>
    public static Place Cabin(float height)
    {
        float floor = height * .64f;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(floor, SkyColours.Dusk, 6)),
            new("clouds", 12, .1f, p => p.CloudBank(floor - 330, 260, 13, SkyColours.Dusk, .1f, .9f)),
            Room("room", p =>
            {
                CabinWall(p, floor);
                foreach (float x in new[] { 40f, 790, -970, 1850 })
                {
                    Shelf(p, new(x, floor - 760, 250, 560));
                }
                p.DeckFloor(floor, height);
                Rug(p, floor + 230);
            }),
            Room("table", p => ChartTable(p, 780, floor + 60)),
            Room("lamp", p =>
            {
                foreach (float x in PortholesAt)
                {
                    p.Rod($"M{x} {Ceiling} V150", Gold, 7);
                    p.HangingLantern(x, 230, 190);
                }
            }, bob: 3, inFront: true));
    }

    /// <summary>A hall with tall windows, for receiving guests.</summary>
    public static Place Hall(float height)
    {
        float floor = height * .6f;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(floor, SkyColours.Morning)),
            new("clouds", 8, .1f, p => p.CloudBank(floor - 120, 240, 18, SkyColours.Morning, 0, .9f)),
            Room("room", p =>
            {
                HallWall(p, floor);
                HallFloor(p, floor, height);
            }),
            Room("columns", p =>
            {
                foreach (float x in new[] { -650f, 20, 1060, 1730 })
                {
                    Pillar(p, x, floor + 190);
                }
                foreach (float x in new[] { 370f, 710, -310, 1390 })
                {
                    Banner(p, x, 300, 112, 560);
                }
            }),
            Room("light", p =>
            {
                var sun = Rgb(0xFFF0B0);
                foreach (float x in WindowsAt)
                {
                    p.Fill(Shape($"M{x - 96} 430 H{x + 96} L{x + 260} {height - 360} H{x - 60} Z"),
                        Gradient.Down(430, height - 360, sun.Fade(0), sun.Fade(.4f), sun.Fade(0)), SKBlendMode.Screen);
                }
            }, inFront: true));
    }

    private static Layer Room(string name, Action<Painter> draw, float bob = 0, bool inFront = false) =>
        new(name, 0, 1, draw, bob, inFront);

    private static void CabinWall(Painter p, float floor)
    {
        SKPath[] windows = [.. PortholesAt.Select(x => Circle(x, floor - 520, 270))];
        var wall = windows.Aggregate(Block(Left, Ceiling, Right - Left, floor - Ceiling), (left, window) => left.Minus(window));
        p.Fill(wall, Gradient.Down(0, floor, Rgb(0x6A4038), Rgb(0xA8704E), Rgb(0x8A5840)));
        using (p.Inside(wall))
        {
            for (float x = Left; x < Right; x += 90)
            {
                p.Stroke($"M{x} {Ceiling} V{floor}", Rgb(0x4A2A28).Fade(.5f), 5);
                p.Stroke($"M{x + 5} {Ceiling} V{floor}", Rgb(0xE2AC78).Fade(.3f), 3);
            }
        }
        foreach (float x in PortholesAt)
        {
            Porthole(p, x, floor - 520);
        }
        p.Solid(Block(Left - 10, floor - 40, Right - Left + 20, 46), Rgb(0x8A5A40), 5, 5);
    }

    private static void Porthole(Painter p, float x, float y)
    {
        p.Stroke(Circle(x, y, 270), Timber.Line(), 62);
        p.Stroke(Circle(x, y, 270), Rgb(0xC98A58), 50);
        p.Stroke(Circle(x, y, 246), Gold, 10);
        p.Stroke($"M{x} {y - 246} v492 M{x - 246} {y} h492", Rgb(0x8A5A40), 16);
        for (int i = 0; i < 12; i++)
        {
            var rivet = Around(x, y, 272, i * 30);
            p.Solid(Circle(rivet.X, rivet.Y, 8), Gold, 3, 2);
        }
    }

    private static void Shelf(Painter p, Box box)
    {
        p.Solid(box.Rounded(10), Rgb(0x7A4E3C), 5, 6);
        var dice = new Dice((int)box.X);
        var covers = new[] { Rgb(0xC8503E), Teal, Indigo, Gold, Violet, Rgb(0x5A8A4A), Parchment };
        for (int row = 0; row < 3; row++)
        {
            float foot = box.Y + (row + 1) * (box.Height - 20) / 3;
            p.Fill(Block(box.X + 14, foot - 160, box.Width - 28, 160, 6), Rgb(0x4A2A30));
            for (float x = box.X + 20; x < box.Right - 52;)
            {
                float wide = dice.Between(22, 38), tall = dice.Between(96, 142);
                p.Solid(Block(x, foot - tall, wide, tall, 4), dice.Pick(covers), 3, 3);
                p.Fill(Block(x + 5, foot - tall + 18, wide - 10, 7, 2), Cream.Fade(.7f));
                x += wide + 5;
            }
            p.Solid(Block(box.X + 4, foot, box.Width - 8, 16, 4), Timber, 3.5f, 3);
        }
    }

    private static void ChartTable(Painter p, float x, float foot)
    {
        using var placed = p.At(x, foot, 1.15f);
        foreach (float leg in new[] { -190f, 160 })
        {
            p.Solid(Block(leg, -150, 30, 160, 8), Rgb(0x8A5A40), 5, 5);
        }
        p.Solid(Block(-230, -190, 460, 50, 14), Timber, 5, 6);
        p.Solid("M-170 -196 L-130 -232 H120 L150 -196 Z", Parchment, 4, 3);
        p.Dashes(Shape("M-110 -206 Q-40 -226 20 -210 T110 -216"), Rgb(0xB5764A), 5, 1, 11);
        p.Icon("candle", 176, -250, 120);
        p.Icon("exploration", -186, -232, 84);
    }

    private static void Rug(Painter p, float y)
    {
        p.Solid(Oval(Middle, y, 430, 116), Rgb(0xB8434E), 6, 8, .3f);
        p.Stroke(Oval(Middle, y, 384, 96), Rgb(0xF2C765), 8);
        using var flat = p.At(Middle, y);
        p.Canvas.Scale(1, .3f);
        p.Fill(Emblems.GuidingStar.Placed(0, 0, 5), Rgb(0xF2C765));
    }

    private static void HallWall(Painter p, float floor)
    {
        var windows = WindowsAt.Select(x => Shape($"""
            M{x - 96} {floor - 130} V430 A96 120 0 0 1 {x + 96} 430 V{floor - 130} Z
            """)).ToArray();
        var wall = windows.Aggregate(Block(Left, Ceiling, Right - Left, floor - Ceiling), (left, window) => left.Minus(window));
        p.Fill(wall, Gradient.Down(0, floor, Rgb(0x8C86C0), Rgb(0xD8C8E0), Rgb(0xF0DCD8)));
        foreach (var window in windows)
        {
            p.Stroke(window, Rgb(0x7A5A78), 32);
            p.Stroke(window, Rgb(0xF8ECE0), 22);
            var bounds = window.Bounds;
            p.Stroke($"M{bounds.MidX} {bounds.Top} V{bounds.Bottom}", Gold, 9);
            foreach (float y in new[] { 470f, 760 })
            {
                p.Stroke($"M{bounds.Left} {y} H{bounds.Right}", Gold, 9);
            }
            p.Solid(Emblems.GuidingStar.Placed(bounds.MidX, 470, 1.1f), Coral, 4);
        }
        p.Solid(Block(Left - 10, floor - 90, Right - Left + 20, 96), Rgb(0xE8D0D0), 5, 5);
        p.Fill(Block(Left, floor - 74, Right - Left, 12), Gold);
    }

    private static void HallFloor(Painter p, float floor, float height)
    {
        float bottom = height + Layer.Beyond, spread = 1 + 2 * (bottom - floor) / (height - floor);
        using var inside = p.Inside(Block(Left, floor, Right - Left, bottom - floor));
        p.Fill(Block(Left, floor, Right - Left, bottom - floor),
            Gradient.Down(floor, height, Rgb(0xF0DCD8), Rgb(0xB8A0C8), Rgb(0x7A68A8)));
        for (int i = -18; i <= 18; i++)
        {
            p.Stroke($"M{Middle + i * 90} {floor} L{Middle + i * 90 * spread} {bottom}", Rgb(0x8A74A8).Fade(.4f), 4);
        }
        for (float y = floor + 24, step = 30; y < bottom; y += step, step *= 1.3f)
        {
            p.Stroke($"M{Left} {y} H{Right}", Rgb(0x8A74A8).Fade(.4f), 4);
        }
        p.Fill(Shape($"""
            M{Middle - 120} {floor} H{Middle + 120} L{Middle + 120 * spread} {bottom} H{Middle - 120 * spread} Z
            """), Gradient.Down(floor, height, Rgb(0xD0505A), Rgb(0x8A2F58)));
        foreach (int side in new[] { -108, 108 })
        {
            p.Stroke($"M{Middle + side} {floor} L{Middle + side * spread} {bottom}", Gold, 10);
        }
    }

    private static void Pillar(Painter p, float x, float foot)
    {
        var marble = Rgb(0xF4E8EC);
        p.Solid(Block(x - 62, Ceiling - 40, 124, foot - Ceiling + 40), marble, 5, 12);
        p.Stroke($"M{x - 24} {Ceiling} V{foot - 40} M{x + 18} {Ceiling} V{foot - 40}", marble.Shade(.3f).Fade(.6f), 7);
        p.Solid(Block(x - 80, foot - 50, 160, 54, 8), Gold, 5, 6);
    }

    private static void Banner(Painter p, float x, float top, float width, float length)
    {
        p.Rod($"M{x - width / 2 - 16} {top} h{width + 32}", Gold, 9);
        float half = width / 2;
        p.Solid($"M{x - half} {top + 6} h{width} v{length} l{-half} -60 l{-half} 60 Z", Indigo, 5, 7, .3f);
        foreach (float edge in new[] { 14 - half, half - 14 })
        {
            p.Stroke($"M{x + edge} {top + 14} v{length - 50}", Gold, 5);
        }
        p.Solid(Emblems.GuidingStar.Placed(x, top + 190, 1.2f), Gold, 3.5f, 3);
        p.Fill(Emblems.PaperLantern.Placed(x, top + 370, 1), Cream);
    }
}
