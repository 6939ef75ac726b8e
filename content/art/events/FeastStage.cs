using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Events;

/// <summary>
/// The harbour on the nights of the great firework: the town in the background, and a stage with a rocket as tall as a house.
/// </summary>
internal static class FeastStage
{
    /// <summary>How far above the lower edge people stand on the stage.</summary>
    public const float Boards = 856;

    private static readonly SkyColours sky = SkyColours.Night with
    {
        Sky = [(0, Rgb(0x0B1036)), (.26f, Rgb(0x142456)), (.44f, Rgb(0x23406E)), (.56f, Rgb(0x6A4A78)), (.66f, Rgb(0xD8705A)), (.8f, Rgb(0xFFB067))],
        Haze = Rgb(0x4A5A94),
        Stars = 1.1f,
    };

    public static Place Make(float height)
    {
        float boards = height - Boards;
        return new(height,
            new("sky", 0, 0, p => p.SkyGround(height, sky, 11), Stay: .9f),
            new("smoke", 5, .1f, p => p.CloudBank(boards + 10, 170, 6, sky, .35f, 1)),
            new("town", 0, .2f, p => p.EachBay(boards, _ => Town(p))),
            new("lanterns", 0, .3f, p => p.EachBay(boards, _ => Lanterns(p)), Bob: 8),
            new("stage", 0, .6f, p => p.EachBay(boards, bay => Stage(p, hasRocket: bay == 0))));
    }

    private static void Town(Painter p)
    {
        using IDisposable air = p.Veiled(new(-90, -520, 1260, 720), Rgb(0x2A2E66), .46f);
        for (int i = 0; i < 9; i++)
        {
            p.House(60 + i * 120, -112 - i * 37 % 30, 2.2f, i % 2 == 0 ? Coral : Teal);
            if (i % 4 == 1)
            {
                p.Tower(118 + i * 120, -96, 2.1f, Indigo);
            }
        }
        for (int i = 0; i < 9; i++)
        {
            p.House(6 + i * 120, -20 + i * 23 % 26, 2.4f, i % 3 == 0 ? Gold : i % 3 == 1 ? Coral : Indigo);
        }
    }

    private static void Lanterns(Painter p)
    {
        p.Stroke("M0 -330 Q270 -200 540 -318 Q810 -210 1080 -330", Rgb(0x1A1440), 5);
        for (int i = 0; i < 8; i++)
        {
            float t = (i + .5f) / 8, sag = MathF.Sin(t * 2 % 1 * MathF.PI);
            p.HangingLantern(t * 1080, -286 + sag * 62, 44, i % 2 == 0 ? 5 : -5, i % 3 == 0 ? Rgb(0xF2B24A) : i % 3 == 1 ? null : Rgb(0x5FC0B0), 1.2f);
        }
    }

    private static void Stage(Painter p, bool hasRocket)
    {
        // The floor of the stage, seen slightly from above, and the cloth below it.
        p.Fill(Block(-1, -44, 1082, 90), Gradient.Down(-44, 46, Rgb(0xE0A66C), Rgb(0xB87A4C)));
        for (int i = 0; i <= 12; i++)
        {
            float x = i * 90 - 540;
            p.Stroke($"M{540 + x * .94f} -44 L{540 + x} 46", Rgb(0x7A4A38).Fade(.7f), 3);
        }
        p.Stroke("M0 -44 H1080", Rgb(0xFFD9A0).Fade(.8f), 4);
        p.Fill(Block(-1, 46, 1082, Boards + 320), Gradient.Down(46, 700, Rgb(0x7E2438), Rgb(0x4A163A), Rgb(0x2A1038)));
        for (int i = 0; i < 18; i++)
        {
            p.Fill(Block(i * 60 + 8, 46, 20, Boards + 320), Rgb(0xB8364A).Fade(.28f));
            p.Fill(Block(i * 60 + 40, 46, 14, Boards + 320), Rgb(0x1E0A30).Fade(.3f));
        }
        for (int i = 0; i < 4; i++)
        {
            SKPath swag = Shape($"M{i * 270} 60 Q{i * 270 + 135} 190 {i * 270 + 270} 60 V54 H{i * 270} Z");
            p.Solid(swag, i % 2 == 0 ? Rgb(0xE8B84A) : Rgb(0x2F9A8E), 4, 7, .35f);
        }
        p.Solid(Block(-12, 40, 1104, 26, 6), Rgb(0xC08850), 4, 4);
        for (int i = 0; i < 12; i++)
        {
            float x = 45 + i * 90;
            p.Glow(x, 54, 40, LampLight, .8f);
            p.Fill(Circle(x, 54, 8), Rgb(0xFFF0B8));
        }
        if (hasRocket)
        {
            Crate(p, 360, -8);
            Rocket(p, 510, -14);
        }
    }

    /// <summary>As tall as a house, with its maker's sign.</summary>
    private static void Rocket(Painter p, float x, float foot)
    {
        using SKAutoCanvasRestore placed = p.At(x, foot, 1, 4);
        p.Fill(Oval(6, 4, 96, 15), ShadowColour.Fade(.4f));
        p.Rod("M36 2 V-300", Rgb(0xC89060), 9, 4);
        foreach (float side in new[] { -1f, 1 })
        {
            p.Solid($"M{side * 40} -96 L{side * 86} -14 L{side * 40} -26 Z", Rgb(0x2F9A8E), 5, 5);
        }
        SKPath tube = Block(-48, -262, 96, 240, 12);
        p.Solid(tube, Rgb(0xE4523E), 5, 9);
        using (p.Inside(tube))
        {
            for (int i = 0; i < 5; i++)
            {
                p.Fill(Shape($"M-60 {-300 + i * 84} L60 {-348 + i * 84} v34 L-60 {-266 + i * 84} Z"), Cream.Fade(.92f));
            }
            p.Fill(Block(24, -270, 30, 260), Rgb(0x5A1A40).Fade(.22f));
        }
        p.Solid(Shape("M-64 -256 L0 -366 L64 -256 Z").Softened(12), Gold, 5, 8);
        p.Solid(Circle(0, -142, 34), Cream, 4, 4);
        p.Solid(Star(0, -142, 22), Rgb(0xE4523E), 3, 2);
        p.Stroke("M-30 -20 C-60 6 -96 -26 -122 2", Rgb(0x3A2440), 7);
        p.Stroke("M-30 -20 C-60 6 -96 -26 -122 2", Rgb(0xE8D0A0), 3.5f);
        p.Glow(-124, 2, 52, Rgb(0xFFC860), 1);
        p.Fill(Spark(-124, 2, 22), Rgb(0xFFFBE8));
    }

    private static void Crate(Painter p, float x, float foot)
    {
        p.Fill(Oval(x, foot + 4, 74, 11), ShadowColour.Fade(.4f));
        for (int i = 0; i < 4; i++)
        {
            using SKAutoCanvasRestore placed = p.At(x - 42 + i * 28, foot - 66, 1, -14 + i * 9);
            p.Solid(Block(-11, -56, 22, 80, 5), new[] { Teal, Gold, Violet, Coral }[i], 4, 4);
            p.Solid(Shape("M-17 -54 L0 -84 L17 -54 Z").Softened(3), new[] { Gold, Coral, Gold, Teal }[i], 4, 3);
        }
        p.Solid(Block(x - 62, foot - 70, 124, 70, 8), Timber, 5, 6);
        p.Stroke($"M{x - 58} {foot - 36} h116", Timber.Line().Fade(.6f), 4);
        p.Solid(Star(x, foot - 36, 18), Cream, 3, 2);
    }
}
