using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>
/// A great beast that sleeps most of the time. It looks to the left, where the ships come from, with its middle at 0,0.
/// </summary>
internal static class Thundersnail
{
    /// <summary>The snail, whose shell is a thunderstorm.</summary>
    public static void Draw(Painter p)
    {
        using SKAutoCanvasRestore grown = p.At(0, 0, 1.1f);
        SKColor skin = Rgb(0x8FD0CC);
        SKPath body = Shape("""
            M-500 50 C-512 -40 -440 -96 -364 -78 C-286 -58 -268 30 -262 110 C-254 196 -190 236 -96 246 C120 262 350 270 486 336
            C520 354 514 380 476 384 C200 404 -260 404 -398 388 C-482 376 -500 306 -496 224 C-494 160 -494 110 -500 50 Z
            """);
        p.Solid(body, skin, 8, 12);
        using (p.Inside(body))
        {
            p.Fill("M-520 330 C-300 352 200 346 540 372 V420 H-520 Z", Rgb(0xE8F4DC).Fade(.85f));
            p.Stroke("M-520 330 C-300 352 200 346 540 372", skin.Shade(.6f).Fade(.6f), 6);
            foreach (float x in new[] { -360f, -250, -140, -30, 80, 190, 300, 410 })
            {
                p.Stroke($"M{x} 352 q-8 20 2 44", skin.Shade(.5f).Fade(.45f), 5);
            }
            foreach ((float x, float y, float r) in new[] { (-300f, 180f, 15f), (-262, 220, 10), (-320, 236, 9), (-446, 210, 12) })
            {
                p.Fill(Circle(x, y, r), skin.Light(.4f).Fade(.8f));
            }
        }
        p.Cloud(-70, 250, 330, 330, 23, SkyColours.Gloom);
        p.Cloud(330, 270, 360, 360, 27, SkyColours.Gloom);
        p.Cloud(130, 240, 600, 560, 64, SkyColours.Gloom);
        Whorl(p, 130, 6);
        p.Cloud(120, 300, 640, 190, 21, SkyColours.Gloom);
        for (int i = 0; i < 14; i++)
        {
            float x = -110 + i * 38, y = 262 + i * 53 % 34;
            p.Stroke($"M{x} {y} l-15 46", Rgb(0xD8E4FF).Fade(.85f), 7);
        }
        Bolt(p, -10, 214, .9f);
        Bolt(p, 292, 220, .76f);

        // lamps instead of eyes on its stalks
        foreach ((string stalk, float x, float y, float tilt) in new[] { ("M-430 -60 C-450 -130 -470 -170 -500 -206", -506f, -250f, -10f), ("M-360 -66 C-350 -140 -330 -180 -306 -214", -300, -258, 10) })
        {
            p.Rod(stalk, skin, 17, 7);
            p.HangingLantern(x, y, 104, tilt, Rgb(0xF2B24A), 1.7f);
        }
        foreach ((float x, float turn) in new[] { (-440f, 4f), (-340, -4) })
        {
            using SKAutoCanvasRestore placed = p.At(x, 30, 1, turn);
            p.Solid(Circle(0, 0, 33), Cream, 6, 0);
            using (p.Inside(Circle(0, 0, 33)))
            {
                p.Fill(Circle(-6, 10, 20), Rgb(0x3A2A5A));
                p.Fill(Circle(-12, 4, 6), SKColors.White);
                p.Fill(Block(-40, -42, 80, 42), skin.Shade(.14f));
                p.Stroke("M-40 1 H40", skin.Line(), 6);
            }
        }
        p.Stroke("M-420 96 C-408 112 -376 112 -364 94", skin.Line(), 7);
        p.Fill(Oval(-476, 84, 21, 13), Rgb(0xF08A8A).Fade(.6f));
        p.Fill(Oval(-304, 84, 21, 13), Rgb(0xF08A8A).Fade(.6f));
    }

    private static void Bolt(Painter p, float x, float y, float size)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, size);
        p.Glow(0, 70, 150, Rgb(0xFFE07A), .6f);
        p.Solid(Shape("M-34 0 L-70 92 L-26 86 L-52 176 L50 60 L2 66 L36 0 Z").Softened(5), Rgb(0xFFD95A), 7, 5);
    }

    /// <summary>The spiral of the shell.</summary>
    private static void Whorl(Painter p, float x, float y)
    {
        SKPath spiral = Shape(b =>
        {
            for (int i = 0; i <= 120; i++)
            {
                SKPoint at = Around(x, y, 10 + i * 1.5f, i * 8.4f + 150);
                if (i == 0)
                {
                    b.MoveTo(at);
                }
                else
                {
                    b.LineTo(at);
                }
            }
        });
        p.Stroke(spiral.Moved(0, 9), Rgb(0xE6DAFF).Fade(.5f), 15);
        p.Stroke(spiral, Rgb(0x2E2660).Fade(.62f), 17);
        p.Glow(x, y, 120, Rgb(0xFFE07A), .55f);
    }
}
