using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

/// <summary>
/// The furnace, which has a face: two gauges are its eyes, the fire door is its mouth. It consists of pieces, so that it can
/// look, blink, chew and spit. All of them are drawn around the middle of the mouth, 0,0.
/// </summary>
internal static class Furnace
{
    private static readonly SKColor Iron = Rgb(0x67608E), Brass = Rgb(0xEDB24A), Copper = Rgb(0xD8875A);

    private static readonly SKPath Body = Shape("M-412 470 V-236 C-412 -450 -262 -548 0 -548 C262 -548 412 -450 412 -236 V470 Z");

    /// <summary>The opening of the mouth. It always has the same shape; the jaw covers more or less of it.</summary>
    public static readonly SKPath Mouth = Shape("""
        M-274 -62 Q-274 -106 -230 -106 H230 Q274 -106 274 -62 V22 C274 128 138 172 0 172 C-138 172 -274 128 -274 22 Z
        """);

    public static readonly FlatPicture[] Pictures =
    [
        Piece("Body", 1080, 1300, 800, DrawBody), Piece("Throat", 560, 300, 116, Throat),
        Piece("Jaw", 560, 460, 150, Jaw), Piece("Eye", 220, 220, 110, Eye), Piece("Pupil", 130, 130, 65, Pupil),
        Piece("Lid", 220, 220, 110, Lid), Piece("Shelf", 980, 200, 60, Shelf), Piece("Cup", 220, 200, 110, Cup),
        Piece("Sign", 200, 200, 122, Sign),
        .. Enumerable.Range(0, 3).Select(i => Piece("Flames" + i, 560, 320, 300, p => Flames(p, i))),
    ];

    private static FlatPicture Piece(string name, float width, float height, float middle, Action<Painter> draw) =>
        FlatPicture.Around("Forge/" + name, width, height, width / 2, middle, draw);

    /// <summary>The whole face, for a button.</summary>
    private static void Sign(Painter p)
    {
        using SKAutoCanvasRestore small = p.At(0, 0, .19f);
        Throat(p);
        foreach ((int depth, uint fire) in new[] { 0xF0703Au, 0xFFB04Au, 0xFFF0B0u }.Index())
        {
            using SKAutoCanvasRestore lower = p.At(0, 120);
            using var tint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(Rgb(fire), SKBlendMode.Modulate) };
            using var sheet = new SKAutoCanvasRestore(p.Canvas, doSave: false);
            p.Canvas.SaveLayer(tint);
            Flames(p, depth);
        }
        Jaw(p);
        p.Hollow(Mouth, () =>
        {
            p.Solid(Body, Iron, 24, 22);
            Band(p, "M-404 -330 C-300 -362 300 -362 404 -330", 40);
            p.Rod(Mouth, Brass, 56, 18);
        });
        foreach (int side in new[] { -1, 1 })
        {
            p.Solid(Circle(side * 175, -235, 104), Rgb(0xFFF8E6), 24, 0);
            p.Solid(Circle(side * 175, -225, 52), Rgb(0x3E2C5C), 0, 0);
        }
    }

    private static void DrawBody(Painter p)
    {
        foreach (int side in new[] { -1, 1 })
        {
            Valve(p, side * 436, -150, side * 20);
            string pipe = $"M{side * 350} -400 C{side * 470} -430 {side * 486} -470 {side * 486} -560 V-900";
            p.Rod(pipe, Copper, 34, 6);
            using (p.At(-8, 0))
            {
                p.Stroke(pipe, Copper.Light(.7f).Fade(.7f), 6);
            }
            foreach (int y in new[] { -548, -720 })
            {
                p.Solid(Block(side * 486 - 27, y, 54, 22, 7), Brass, 5, 3);
            }
        }
        p.Hollow(Mouth, () =>
        {
            p.Solid(Body, Iron, 7, 14);
            using (p.Inside(Body))
            {
                Plates(p);
                p.Glow(0, 40, 470, Rgb(0xFF8A4A), .62f, .5f);
            }
            Band(p, "M-414 -330 C-300 -362 300 -362 414 -330", 30);
            Band(p, "M-414 262 C-300 292 300 292 414 262", 30);
            p.Rod(Mouth, Brass, 50, 6);
            p.Stroke(Mouth.Moved(-3, -5), Brass.Light(.7f).Fade(.75f), 10);
        });
        for (int i = 0; i < 18; i++)
        {
            using var along = new SKPathMeasure(Mouth);
            along.GetPosition(along.Length * (i + .5f) / 18, out SKPoint at);
            float far = MathF.Sqrt(at.X * at.X + (at.Y - 20) * (at.Y - 20));
            SKPoint rivet = new(at.X + at.X / far * 14, at.Y + (at.Y - 20) / far * 14);
            p.Solid(Circle(rivet.X, rivet.Y, 5.5f), Brass.Shade(.3f), 2.6f, 1.5f);
        }
        // a nose, which is also a whistle
        p.Solid(Shape("M-20 -150 L-13 -186 H13 L20 -150 Z").Softened(5), Copper, 5, 4);
        p.Solid(Oval(0, -150, 37, 27), Brass, 6, 6);
        p.Fill(Oval(-12, -159, 9, 5), SKColors.White.Fade(.85f));
        // the maker's plate, where the game writes
        p.Solid(Block(-262, -478, 524, 116, 20), Brass, 6, 5);
        p.Solid(Block(-248, -465, 496, 90, 13), Rgb(0x3A2A52), 4, 0);
        foreach ((int x, int y) in new[] { (-244, -460), (244, -460), (-244, -380), (244, -380) })
        {
            p.Fill(Circle(x, y, 4), Brass.Light(.5f));
        }
    }

    private static void Plates(Painter p)
    {
        p.Stroke("M-206 -560 C-330 -420 -340 -160 -322 480 M206 -560 C330 -420 340 -160 322 480", Iron.Shade(.7f), 7);
        p.Stroke("M-200 -560 C-324 -420 -334 -160 -316 480 M212 -560 C336 -420 346 -160 328 480", Iron.Light(.5f).Fade(.5f), 4);
        for (int y = -270; y < 460; y += 62)
        {
            foreach (int x in new[] { -368, 368 })
            {
                p.Solid(Circle(x, y, 8), Iron.Light(.18f), 3, 2);
            }
        }
        p.Stroke("M-352 -300 C-330 -400 -250 -480 -150 -508", SKColors.White.Fade(.5f), 17);
        p.Stroke("M-118 -517 L-96 -521", SKColors.White.Fade(.5f), 17);
        p.Fill(Body, Gradient.Along(-300, -400, 330, 420, (0, Rgb(0xD8D0FF).Fade(.14f)), (.45f, Rgb(0xD8D0FF).Fade(0)), (1, Rgb(0x241038).Fade(.55f))));
    }

    private static void Band(Painter p, string line, float width)
    {
        p.Rod(line, Brass, width, 6);
        using SKAutoCanvasRestore higher = p.At(0, -width * .26f);
        p.Stroke(line, Brass.Light(.75f).Fade(.8f), width * .2f);
    }

    private static void Valve(Painter p, float x, float y, float turn)
    {
        using SKAutoCanvasRestore placed = p.At(x, y, 1, turn);
        p.Rod("M-60 0 H60", Copper, 20, 6);
        for (int i = 0; i < 6; i++)
        {
            SKPoint rim = Around(0, 0, 46, i * 60);
            p.Rod($"M0 0 L{rim.X} {rim.Y}", Coral, 9, 5);
        }
        p.Rod(Circle(0, 0, 48), Coral, 15, 5);
        p.Stroke(Circle(-2, -3, 48), Coral.Light(.6f).Fade(.7f), 4);
        p.Solid(Circle(0, 0, 14), Brass, 5, 3);
    }

    /// <summary>The inside of the mouth, with embers.</summary>
    private static void Throat(Painter p)
    {
        p.Fill(Mouth, Gradient.Down(-110, 170, Rgb(0x2A1030), Rgb(0x5A1C36), Rgb(0x9A3430)));
        using SKAutoCanvasRestore inside = p.Inside(Mouth);
        for (int row = 0; row < 5; row++)
        {
            p.Stroke($"M-290 {-84 + row * 50} H290", Rgb(0x1C0A28).Fade(.5f), 6);
            for (int x = -290 + row % 2 * 46; x < 290; x += 92)
            {
                p.Stroke($"M{x} {-84 + row * 50} v50", Rgb(0x1C0A28).Fade(.5f), 6);
            }
        }
        var dice = new Dice(4);
        for (int i = 0; i < 26; i++)
        {
            float x = -250 + i * 20, high = 150 - x * x / 1100;
            SKColor coal = dice.Pick(Rgb(0x4A2440), Rgb(0x6A2A40), Rgb(0xC84A34), Rgb(0xF08A3E));
            p.Solid(Circle(x, high + dice.Between(-6, 18), dice.Between(15, 24)), coal, 4, 4);
        }
        p.Blurred(Mouth, Rgb(0x12061E).Fade(.75f), 14, 34);
    }

    /// <summary>The jaw with its teeth. It rises by 130 when the mouth closes.</summary>
    private static void Jaw(Painter p)
    {
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2) * 84, up = 104 - MathF.Abs(i - 2) * 15;
            p.Solid(Block(x - 30, up, 60, 90, 17), Rgb(0xFFF1D2), 6, 6);
        }
        p.Solid(Shape("M-300 60 C-250 128 -138 158 0 158 C138 158 250 128 300 60 V330 H-300 Z"), Iron.Light(.1f), 6, 0);
        for (int i = 0; i < 5; i++)
        {
            p.Solid(Circle((i - 2) * 84, 222 - MathF.Abs(i - 2) * 16, 8), Iron.Light(.3f), 3, 2);
        }
        Band(p, "M-300 70 C-250 138 -138 168 0 168 C138 168 250 138 300 70", 24);
    }

    private static void Eye(Painter p)
    {
        p.Blurred(Circle(0, 8, 96), ShadowColour.Fade(.5f), 6);
        p.Solid(Circle(0, 0, 95), Brass, 6, 7);
        p.Solid(Circle(0, 0, 79), Rgb(0xFFF8E6), 5, 0);
        p.Fill(Circle(0, 0, 79), Gradient.Round(0, 22, 92, (0, SKColors.White.Fade(0)), (.7f, Rgb(0xE8CFA0).Fade(.25f)), (1, Rgb(0x9A6A78).Fade(.7f))));
        for (int i = 0; i <= 12; i++)
        {
            SKPoint from = Around(0, 0, 73, 150 + i * 20), to = Around(0, 0, i % 3 == 0 ? 60 : 66, 150 + i * 20);
            p.Stroke($"M{from.X} {from.Y} L{to.X} {to.Y}", i > 9 ? Coral : Rgb(0x7A5A62), 5);
        }
    }

    private static void Pupil(Painter p)
    {
        p.Solid(Circle(0, 0, 51), Rgb(0x3E2C5C), 5, 0);
        p.Fill(Circle(0, 0, 51), Gradient.Round(0, 30, 62, (0, Rgb(0x8A5AA0)), (1, Rgb(0x3E2C5C).Fade(0))));
        p.Fill(Circle(-25, -31, 9), SKColors.White);
        p.Fill(Circle(27, 29, 5), SKColors.White.Fade(.7f));
    }

    /// <summary>The eyelid. Half-way down it looks tired, turned inwards angry.</summary>
    private static void Lid(Painter p)
    {
        SKPath lid = Shape("M-95 0 A95 95 0 0 1 95 0 Q0 22 -95 0 Z");
        p.Solid(lid, Iron.Light(.12f), 6, 7);
        p.Rod("M-92 2 Q0 24 92 2", Brass, 8, 4.5f);
    }

    /// <summary>The shelf for the materials.</summary>
    private static void Shelf(Painter p)
    {
        p.Blurred(Block(-440, 30, 880, 70, 30), ShadowColour.Fade(.6f), 14);
        p.Solid(Shape("M-430 -14 H430 L472 46 H-472 Z").Softened(12), Iron.Light(.22f), 6, 5);
        p.Solid(Block(-476, 40, 952, 48, 16), Brass, 6, 6);
        for (int i = 0; i < 9; i++)
        {
            p.Solid(Circle(-432 + i * 108, 64, 8), Brass.Shade(.3f), 3, 2);
        }
    }

    private static void Cup(Painter p)
    {
        p.Solid(Oval(0, 58, 92, 24), Copper.Shade(.15f), 5, 5);
        p.Solid(Oval(0, 50, 96, 25), Copper, 5, 4);
        p.Fill(Oval(0, 49, 80, 18), Rgb(0x5A2C3E));
    }

    /// <summary>Flames, tinted by the game with the colour of the grade: the outer fire, the inner one, its heart.</summary>
    private static void Flames(Painter p, int depth)
    {
        (float X, float High, float Wide)[] tongues = depth switch
        {
            0 => [(-214, 150, 62), (-128, 214, 70), (-34, 272, 84), (66, 236, 78), (150, 204, 66), (222, 140, 58)],
            1 => [(-176, 112, 54), (-84, 168, 62), (16, 210, 74), (110, 164, 60), (188, 108, 48)],
            _ => [(-118, 84, 52), (-26, 132, 62), (66, 116, 58), (142, 70, 40)],
        };
        SKPath all = tongues.Select(t => Shape($"""
            M{t.X - t.Wide} 10 C{t.X - t.Wide * 1.15f} {-t.High * .42f} {t.X - t.Wide * .1f} {-t.High * .5f} {t.X + t.Wide * .12f} {-t.High}
            C{t.X + t.Wide * .2f} {-t.High * .62f} {t.X + t.Wide * 1.2f} {-t.High * .42f} {t.X + t.Wide} 10 Z
            """)).Aggregate(Block(-250, -34, 500, 44, 20), (sum, tongue) => sum.Plus(tongue));
        p.Fill(all, Gradient.Down(-270, 10, SKColors.White.Fade(.82f), SKColors.White));
    }
}
