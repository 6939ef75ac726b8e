using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Forge;

/// <summary>The room of the furnace, below the engine room: warm wood, copper pipes and tools.</summary>
internal static class ForgeRoom
{
    private const float Left = -Layer.ScreenWidth, Wide = Layer.FullWidth, Ceiling = -Layer.Beyond;

    public static Place Make(float height) => new(height, new Layer("room", 0, 0, p => Draw(p, height)));

    private static void Draw(Painter p, float height)
    {
        float floor = height * .7f;
        SKPath wall = Block(Left, Ceiling, Wide, floor - Ceiling);
        p.Fill(wall, Gradient.Down(0, floor, Rgb(0x38234C), Rgb(0x6A3A4C), Rgb(0x97524A)));
        for (float x = Left; x < Left + Wide; x += 90)
        {
            p.Stroke($"M{x} {Ceiling} V{floor}", Rgb(0x2A1636).Fade(.55f), 6);
            p.Stroke($"M{x + 5} {Ceiling} V{floor}", Rgb(0xF0A888).Fade(.16f), 3);
        }
        foreach (float screen in new[] { -1080f, 0, 1080 })
        {
            using SKAutoCanvasRestore placed = p.At(screen, 0);
            p.Rod($"M-90 206 H1170", Rgb(0xC87A50), 24, 5);
            p.Stroke("M-90 200 H1170", Rgb(0xFFD0A0).Fade(.6f), 5);
            foreach (float x in new[] { 58f, 1022 })
            {
                p.Solid(Block(x - 22, 186, 44, 40, 8), Gold, 5, 4);
                p.Stroke($"M{x} 226 v56", Rgb(0x3A2030), 5);
                p.HangingLantern(x, 322, 84, paper: Rgb(0xF2A24A), shine: 2);
            }
            Tools(p, 58, 470);
            Tools(p, 1022, 470);
            p.Glow(540, 780, 720, Rgb(0xFF8A4A), .5f, .5f);
        }
        p.DeckFloor(floor, height);
        Scuttle(p, 190, height * .845f);
        Cat(p, 850, height * .85f);
        foreach ((float x, string thing, float size) in new[]
        {
            (-560f, "chest", 250f), (-330, "anvil", 210), (-170, "ore-copper", 110), (1250, "bag", 170), (1440, "gear", 130), (1640, "bell-gold", 210),
        })
        {
            p.Blurred(Oval(x, height * .85f, size * .5f, 18), Rgb(0x1E1238).Fade(.5f), 8);
            p.Icon(thing, x, height * .85f - size * .45f, size);
        }
        p.Fill(Block(Left, Ceiling, Wide, height - 2 * Ceiling), Gradient.Down(0, height, (0, Rgb(0x160C34).Fade(.7f)), (.24f, Rgb(0x160C34).Fade(0)),
            (.7f, Rgb(0x160C34).Fade(0)), (1, Rgb(0x160C34).Fade(.6f))));
    }

    private static void Scuttle(Painter p, float x, float foot)
    {
        p.Blurred(Oval(x, foot, 120, 18), Rgb(0x1E1238).Fade(.5f), 8);
        var dice = new Dice(6);
        for (int i = 0; i < 9; i++)
        {
            p.Solid(Circle(x - 64 + i * 16, foot - 116 + MathF.Abs(i - 4) * 7 + dice.Between(-6, 6), 21), i % 4 == 2 ? Rgb(0x6E5A8A) : Rgb(0x4A3E66), 4.5f, 5);
        }
        p.Solid(Shape($"M{x - 96} {foot - 104} H{x + 96} L{x + 70} {foot} H{x - 70} Z").Softened(8), Rgb(0xC8784E), 5, 7);
        p.Solid(Block(x - 104, foot - 114, 208, 22, 9), Gold, 5, 4);
    }

    /// <summary>The ship's cat, asleep.</summary>
    private static void Cat(Painter p, float x, float foot)
    {
        SKColor fur = Rgb(0xF2A65A);
        p.Blurred(Oval(x, foot + 2, 150, 20), Rgb(0x1E1238).Fade(.5f), 8);
        p.Solid(Shape($"M{x - 128} {foot} C{x - 140} {foot - 70} {x - 60} {foot - 112} {x + 20} {foot - 108} C{x + 110} {foot - 100} {x + 142} {foot - 50} {x + 126} {foot} Z"), fur, 5, 8);
        p.Stroke($"M{x + 4} {foot - 104} q10 16 4 34 M{x + 42} {foot - 100} q12 16 6 34 M{x + 78} {foot - 84} q12 12 8 28", fur.Shade(.5f).Fade(.6f), 8);
        p.Stroke($"M{x + 122} {foot - 12} C{x + 60} {foot + 14} {x - 10} {foot + 10} {x - 20} {foot - 8}", fur.Line(), 32);
        p.Stroke($"M{x + 122} {foot - 12} C{x + 60} {foot + 14} {x - 10} {foot + 10} {x - 20} {foot - 8}", fur.Light(.12f), 22);
        using SKAutoCanvasRestore head = p.At(x - 84, foot - 48, 1, -8);
        p.Solid(Shape("M-56 6 L-62 -54 L-32 -40 H14 L44 -54 L38 6 Q20 42 -10 42 Q-40 42 -56 6 Z").Softened(12), fur, 5, 6);
        p.Stroke("M-38 0 q10 9 20 0 M4 0 q10 9 20 0", Ink, 5);
        p.Stroke("M-13 15 q5 7 10 0", Ink, 4.5f);
        p.Fill(Oval(-8, 11, 6, 4), Rgb(0xE8736A));
    }

    private static void Tools(Painter p, float x, float y)
    {
        p.Solid(Block(x - 60, y, 120, 18, 6), Timber, 4, 3);
        foreach ((int i, float at) in new[] { -34f, 0, 34 }.Index())
        {
            p.Rod($"M{x + at} {y + 14} v{110 + i * 31 % 40}", i == 1 ? Rgb(0x8A86B0) : Timber, 8, 4);
            p.Solid(i == 1 ? Circle(x + at, y + 160, 15).Minus(Circle(x + at, y + 160, 6)) : Block(x + at - 15, y + 128 + i * 6, 30, 24, 5), Rgb(0x8A86B0), 4, 3);
        }
    }
}
