using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The workshop. On the left is a kiln, whose light falls on whoever stands in front of it.</summary>
internal static class Workshop
{
    private const float Left = -Layer.ScreenWidth, Wide = Layer.FullWidth, Ceiling = -Layer.Beyond;
    private static readonly SKColor Brick = Rgb(0xB8644E), Plaster = Rgb(0x8A5A58);

    public static Place Make(float height) => new(height, new Layer("room", 0, 0, p => Draw(p, height)));

    private static void Draw(Painter p, float height)
    {
        float floor = height * .665f;
        Wall(p, floor);
        Window(p, 812, 372);
        Shelf(p, 560, 640, ["bell-copper", "cube-glass", "potion", "candle"], 118);
        Shelf(p, 560, 860, ["gear", "egg", "shell", "cloth"], 118);
        Shelf(p, 560, 1080, ["ore-silver", "chest", "cube-clay", "bell-gold"], 118);
        Window(p, -420, 372);
        Shelf(p, -660, 640, ["scroll-attack", "feather-blue", "sunpeach", "ore-star"], 118);
        Shelf(p, -660, 860, ["soul-bright", "candle", "cube-gold", "bell-silver"], 118);
        Shelf(p, -660, 1080, ["cake", "gear", "feather-flame", "flowers"], 118);
        Shelf(p, 1320, 640, ["bell-silver", "scroll-skill", "cherries", "ore-copper"], 118);
        Shelf(p, 1320, 860, ["potion", "soul-royal", "cloth", "chest"], 118);
        Shelf(p, 1320, 1080, ["egg", "cube-glass", "scroll-defence", "shell"], 118);
        p.DeckFloor(floor, height);
        Kiln(p, floor + 26);
        using (p.At(452, floor + 40))
        {
            p.Blurred(Oval(0, 66, 128, 24), Rgb(0x1E1238).Fade(.45f), 8);
            p.Solid(Block(-74, -20, 148, 90, 16), Timber, 5, 7);
            p.Stroke("M-74 14 H74", Timber.Shade(.7f).Fade(.6f), 6);
            p.Icon("anvil", 0, -92, 204);
        }
        p.Rod($"M520 {Ceiling} V150", Gold, 6);
        p.HangingLantern(520, 222, 150);
        p.Glow(200, floor - 230, 620, Rgb(0xFF9A4A), .42f, .5f);
        p.Fill(Block(Left, Ceiling, Wide, height - 2 * Ceiling), Gradient.Down(0, height, (0, Rgb(0x1A1040).Fade(.5f)), (.2f, Rgb(0x1A1040).Fade(0)),
            (.8f, Rgb(0x1A1040).Fade(0)), (1, Rgb(0x1A1040).Fade(.35f))));
    }

    private static void Wall(Painter p, float floor)
    {
        var wall = Block(Left, Ceiling, Wide, floor - Ceiling);
        p.Fill(wall, Gradient.Down(0, floor, Rgb(0x54365A), Rgb(0x9A6258), Rgb(0xB87A5A)));
        using (p.Inside(wall))
        {
            for (float x = Left; x < Left + Wide; x += 108)
            {
                p.Stroke($"M{x} {Ceiling} V{floor}", Rgb(0x3E2438).Fade(.5f), 5);
                p.Stroke($"M{x + 5} {Ceiling} V{floor}", Rgb(0xF0B888).Fade(.22f), 3);
            }
        }
        p.Solid(Block(Left - 20, 186, Wide + 40, 44, 6), Timber.Shade(.25f), 5, 6);
        p.Solid(Block(Left - 10, floor - 34, Wide + 20, 42), Rgb(0x7A4E44), 5, 5);
    }

    private static void Window(Painter p, float x, float y)
    {
        var pane = Oval(x, y, 176, 128);
        using (p.Inside(pane))
        {
            p.Wash(new(x - 180, y - 130, 360, 260), Rgb(0x39408F), Rgb(0x9A6AA8), Rgb(0xF7A98C));
            p.Cloud(x - 60, y + 150, 260, 90, 4, SkyColours.Dusk, .1f);
            p.HangingLantern(x + 70, y - 8, 54);
            p.HangingLantern(x - 74, y - 50, 34);
        }
        p.Stroke(pane, Timber.Line(), 38);
        p.Stroke(pane, Rgb(0xC98A58), 28);
        p.Stroke(Oval(x, y, 163, 115), Gold, 7);
        p.Stroke($"M{x} {y - 116} V{y + 116}", Rgb(0x8A5A40), 11);
    }

    private static void Shelf(Painter p, float left, float y, string[] things, float size)
    {
        p.Fill(Block(left, y, 560, 26, 4).Moved(0, 16), Rgb(0x2A1638).Fade(.3f));
        for (int i = 0; i < things.Length; i++)
        {
            p.Icon(things[i], left + 70 + i * 122, y - size * .44f, size);
        }
        p.Solid(Block(left - 16, y, 580, 26, 8), Timber, 5, 5);
    }

    private static void Kiln(Painter p, float foot)
    {
        SKPath chimney = Block(52, Ceiling, 226, foot - 660 - Ceiling);
        p.Solid(chimney, Brick.Shade(.16f), 5, 10);
        Bricks(p, chimney, new(52, Ceiling + 9, 226, foot - 669 - Ceiling));
        var body = Shape($"M-60 {foot} V{foot - 520} Q-40 {foot - 690} 165 {foot - 700} Q372 {foot - 690} 390 {foot - 520} V{foot} Z");
        p.Solid(body, Brick, 6, 14);
        Bricks(p, body, new(-60, foot - 700, 460, 700));
        p.Solid(Block(-40, foot - 470, 452, 34, 10), Gold.Shade(.2f), 5, 6);
        p.Icon("bell-silver", 330, foot - 512, 92);
        var mouth = Shape($"M40 {foot - 60} V{foot - 250} A125 130 0 0 1 290 {foot - 250} V{foot - 60} Z");
        p.Stroke(mouth, Brick.Line(), 46);
        p.Stroke(mouth, Rgb(0xD89A78), 34);
        p.Fill(mouth, Gradient.Down(foot - 390, foot - 60, Rgb(0x5A1E30), Rgb(0xD8502E), Rgb(0xFFB84A)));
        using (p.Inside(mouth))
        {
            foreach (var (x, tall, hue) in new[]
            {
                (86f, 150f, 0xF0703Au), (240, 170, 0xF0703Au), (165, 230, 0xFF9A3Au), (120, 110, 0xFFD05Au), (206, 120, 0xFFD05Au),
                (165, 100, 0xFFF0B0u),
            })
            {
                float root = foot - 60;
                p.Fill($"""
                    M{x - 52} {foot - 50} C{x - 66} {root - tall * .5f} {x - 8} {root - tall * .6f} {x + 4} {root - tall}
                    C{x + 20} {root - tall * .6f} {x + 66} {root - tall * .4f} {x + 52} {foot - 50} Z
                    """, Rgb(hue).Fade(.9f));
            }
        }
        p.Solid(Block(-60, foot - 66, 490, 70, 10), Plaster, 5, 8);
    }

    private static void Bricks(Painter p, SKPath shape, Box room)
    {
        using var inside = p.Inside(shape);
        SKColor joint = Brick.Shade(.55f).Fade(.5f);
        for (int row = 0; row * 46 + 30 < room.Height; row++)
        {
            float y = room.Y + 30 + row * 46;
            p.Stroke($"M{room.X} {y} h{room.Width}", joint, 5);
            for (float x = room.X + (row % 2 == 0 ? 30 : 74); x < room.Right; x += 88)
            {
                p.Stroke($"M{x} {y} v46", joint, 5);
            }
        }
    }
}
