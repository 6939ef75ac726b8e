using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Post;

/// <summary>The post office, with letters and parcels in pigeonholes. The game draws the counter in front of the clerk.</summary>
internal static class PostOffice
{
    private const float Left = -Layer.ScreenWidth, Wide = Layer.FullWidth, Ceiling = -Layer.Beyond;
    private const float Hole = 132, Shelf = 128;

    public static Place Make(float height) => new(height, new Layer("room", 0, 0, p => Draw(p, height)));

    private static void Draw(Painter p, float height)
    {
        var wall = Block(Left, Ceiling, Wide, height - 2 * Ceiling);
        p.Fill(wall, Gradient.Down(0, height * .6f, Rgb(0x1E3A5C), Rgb(0x2C6072), Rgb(0x4A8A88)));
        for (float x = Left; x < Left + Wide; x += 90)
        {
            p.Stroke($"M{x} {Ceiling} V{height - Ceiling}", Rgb(0x14283E).Fade(.45f), 5);
            p.Stroke($"M{x + 5} {Ceiling} V{height - Ceiling}", Rgb(0x9AD8D0).Fade(.16f), 3);
        }
        foreach (float x in new[] { 800f, -560, 2000 })
        {
            Window(p, x, 640);
        }
        var dice = new Dice(31);
        foreach (float x in new[] { 28f, -1040, 1190 })
        {
            Pigeonholes(p, new(x, 392, Hole * 4, Shelf * 5), dice);
        }
        p.Rod($"M560 {Ceiling} V300", Gold, 6);
        p.HangingLantern(560, 372, 150);
        p.Glow(420, 700, 760, Rgb(0xFFB45A), .4f, .5f);
        p.Fill(wall, Gradient.Down(0, height, (0, Rgb(0x120E34).Fade(.62f)), (.22f, Rgb(0x120E34).Fade(.08f)), (1, Rgb(0x120E34).Fade(.3f))));
    }

    private static void Window(Painter p, float x, float y)
    {
        var pane = Circle(x, y, 196);
        using (p.Inside(pane))
        {
            p.Wash(new(x - 200, y - 200, 400, 400), Rgb(0x333C8C), Rgb(0x7A62B0), Rgb(0xE08FA4), Rgb(0xFBC598));
            p.Moon(x - 84, y - 92, 34);
            p.Cloud(x - 70, y + 216, 320, 130, 4, SkyColours.Dusk, .1f);
            p.Cloud(x + 130, y + 226, 300, 110, 9, SkyColours.Dusk, .05f);
            p.ShipOf(x + 26, y + 34, 230, Rgb(0x3F86DC), Gold);
            p.FlyingGull(x - 100, y + 20, .8f, .62f);
            p.FlyingGull(x + 92, y - 128, -.8f, .5f);
        }
        p.Stroke(pane, Timber.Line(), 44);
        p.Stroke(pane, Rgb(0xC98A58), 33);
        p.Stroke(Circle(x, y, 180), Gold, 7);
        for (int i = 0; i < 8; i++)
        {
            SKPoint rivet = Around(x, y, 197, i * 45 + 22);
            p.Solid(Circle(rivet.X, rivet.Y, 7), Gold, 2.5f, 1.5f);
        }
    }

    /// <summary>Their contents are random; in some of them a gull is asleep.</summary>
    private static void Pigeonholes(Painter p, Box box, Dice dice)
    {
        p.Solid(box.Inset(-20).Rounded(16), Timber.Shade(.12f), 5, 8);
        SKColor[] ribbons = [Coral, Teal, Gold, Sea];
        string[] parcels = ["present", "present-2", "mail", "scroll-skill", "log"];
        for (int row = 0; row * Shelf < box.Height; row++)
        {
            for (int column = 0; column * Hole < box.Width; column++)
            {
                var hole = new Box(box.X + column * Hole + 6, box.Y + row * Shelf + 6, Hole - 12, Shelf - 12);
                p.Fill(hole.Rounded(8), Gradient.Down(hole.Y, hole.Bottom, Rgb(0x3A2034), Rgb(0x6A4038)));
                using var inside = p.Inside(hole.Rounded(8));
                float foot = hole.Bottom - 4;
                switch (dice.Below(6))
                {
                    case 0:
                        p.SittingGull(hole.MidX, foot - 2, asleep: true, size: 1.05f, mirrored: dice.Below(2) == 0);
                        break;
                    case 1:
                        p.Icon(parcels[dice.Below(parcels.Length)], hole.MidX, foot - 42, 92);
                        break;
                    case 2 or 3:
                        for (int i = 0; i < 4 + dice.Below(3); i++)
                        {
                            using var leaning = p.At(hole.X + 18 + i * 15, foot, turn: dice.Between(2, 11));
                            p.Solid(Block(-6, -dice.Between(66, 92), 13, 98, 2), i % 3 == 1 ? Rgb(0xE6D6F0) : Parchment, 3, 0);
                        }
                        break;
                    default:
                        for (int i = 0; i < 3 + dice.Below(3); i++)
                        {
                            p.Solid(Block(hole.X + 10 + dice.Between(0, 8), foot - 14 - i * 14, 90, 13, 3), i % 2 == 0 ? Parchment : Rgb(0xF2DDB6), 3, 0);
                        }
                        p.Fill(Block(hole.MidX - 6, foot - 62, 12, 62), ribbons[dice.Below(ribbons.Length)].Fade(.9f));
                        break;
                }
            }
        }
        p.Solid(new Box(box.X - 34, box.Y - 50, box.Width + 68, 34).Rounded(8), Timber, 5, 5);
    }
}
