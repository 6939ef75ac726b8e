using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Places;

/// <summary>The player's ship, nose to the right.</summary>
internal static class Airship
{
    private static readonly SKColor Canvas = Rgb(0xF8E6C4);
    private static readonly SKColor Stripe = Rgb(0xE4644C);
    private static readonly string[] Seams =
    [
        "M-190 -330 C-262 -240 -262 -130 -190 -50", "M-96 -330 C-150 -250 -150 -130 -96 -50",
        "M-4 -330 C-40 -250 -40 -130 -4 -50",
        "M86 -330 C104 -250 104 -130 86 -50", "M176 -330 C226 -250 226 -130 176 -50", "M262 -330 C330 -240 330 -130 262 -50",
    ];

    /// <param name="x">The middle of the deck's line.</param>
    /// <param name="length">The length of the balloon.</param>
    /// <param name="crew">draws people on deck, in the ship's units: the balloon is 600 long</param>
    public static void Ship(this Painter p, float x, float y, float length, float tilt = 0, Action? crew = null)
    {
        using var placed = p.At(x, y, length / 600, tilt);
        p.ShipsBalloon();
        crew?.Invoke();
        p.ShipsHull();
    }

    /// <summary>Everything behind the crew.</summary>
    public static void ShipsBalloon(this Painter p)
    {
        foreach (var (top, deck) in new[] { (-170, -120), (-80, -60), (20, 20), (110, 90), (180, 135) })
        {
            p.Stroke($"M{top} -96 L{deck} 6", Rgb(0x7A4E40), 4);
        }
        Balloon(p);
    }

    /// <summary>The hull, in front of the crew.</summary>
    public static void ShipsHull(this Painter p)
    {
        Hull(p);
        Trimmings(p);
    }

    private static void Balloon(Painter p)
    {
        p.Solid(Shape("M-236 -196 L-326 -262 L-312 -196 Z").Softened(10), Teal, 5, 6);
        var balloon = Shape("""
            M-310 -188 C-280 -262 -130 -312 30 -312 C190 -312 290 -256 306 -188 C290 -116 180 -72 30 -72 C-130 -72
            -280 -116 -310 -188 Z
            """);
        p.Solid(balloon, Canvas, 5.5f, 0);
        using (p.Inside(balloon))
        {
            p.Fill("M-190 -330 C-262 -240 -262 -130 -190 -50 H-96 C-150 -130 -150 -250 -96 -330 Z", Stripe);
            p.Fill("M-4 -330 C-40 -250 -40 -130 -4 -50 H86 C104 -130 104 -250 86 -330 Z", Stripe);
            p.Fill("M176 -330 C226 -250 226 -130 176 -50 H262 C330 -130 330 -240 262 -330 Z", Stripe);
            foreach (string seam in Seams)
            {
                p.Stroke(seam, Rgb(0xA8483E).Fade(.6f), 4);
            }
            p.Fill(Block(-320, -320, 640, 260), Gradient.Along(-60, -312, 40, -66,
                (0, Rgb(0xFFF6D8).Fade(.55f)), (.32f, Rgb(0xFFF6D8).Fade(0)),
                (.5f, Rgb(0x8A2F5E).Fade(0)), (1, Rgb(0x7A2F62).Fade(.46f))));
            p.Stroke("M-210 -244 C-120 -292 40 -300 140 -278 M170 -270 L186 -264", SKColors.White.Fade(.65f), 12);
        }
        p.Solid(Circle(40, -188, 46), Rgb(0xFFF3D4), 4);
        p.Solid(Spark(40, -188, 36, .42f), Gold, 3, 3);
        p.Solid(Shape("M-240 -176 L-334 -120 L-318 -204 L-334 -236 Z").Softened(12), Teal.Light(.1f), 5, 6);
    }

    private static void Hull(Painter p)
    {
        var hull = Shape("M-170 2 H176 C186 2 214 -10 226 -18 C224 40 170 92 96 96 H-84 C-140 94 -176 54 -170 2 Z");
        p.Solid(hull, Rgb(0xB0754A), 5.5f, 7);
        using (p.Inside(hull))
        {
            foreach (int y in new[] { 28, 50, 72 })
            {
                p.Stroke($"M-190 {y} C0 {y + 8} 100 {y + 4} 240 {y - 20}", Rgb(0x7A4A38).Fade(.55f), 3.5f);
            }
        }
        p.Solid(Block(-186, -10, 380, 18, 9), Rgb(0xD89A5C), relief: 3);
        p.Solid("M-180 -8 V-58 H-92 V-8 Z", Rgb(0xC98A58));
        p.Solid(Shape("M-194 -52 L-182 -78 H-90 L-78 -52 Z").Softened(4), Teal);
        foreach (var (x, y) in new[] { (-136, -30), (-112, 40), (-12, 50), (88, 44) })
        {
            p.Glow(x, y, 44, Rgb(0xFFB050), .6f, .5f);
            p.Fill(Circle(x, y, 16), Rgb(0x6A3E30));
            p.Fill(Circle(x, y, 12.5f), Gold);
            p.Fill(Circle(x, y, 9), Rgb(0xFFF0A8));
        }
    }

    private static void Trimmings(Painter p)
    {
        p.Solid(Block(-206, 34, 34, 16, 6), Gold, 4, 2);
        p.Fill(Oval(-210, 42, 11, 54), Rgb(0xFFF6E0).Fade(.55f));
        p.Stroke(Oval(-210, 42, 11, 54), PaperOutline.Fade(.6f), 3);
        p.Solid(Circle(-210, 42, 9), Gold, 3, 2);
        p.Stroke("M212 -16 V-70", Rgb(0x6A4638), 5);
        p.Solid(Shape("M214 -70 L262 -58 L214 -42 Z").Softened(4), Gold, 4, 2);
        foreach (var (x, y) in new[] { (-68, 6), (44, 6), (128, 2) })
        {
            p.Stroke($"M{x} {y} v12", Rgb(0x5A3A34), 3);
            p.HangingLantern(x, y + 26, 34);
        }
    }
}
