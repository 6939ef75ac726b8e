using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Icons;

/// <summary>
/// The paper lantern, our symbol for somebody new: used as an icon, as a letter of the logo, and as a light in every sky.
/// </summary>
internal static class Lantern
{
    private const string Body = "M50 18 C84 18 90 36 90 50 C90 66 82 80 50 80 C18 80 10 66 10 50 C10 36 16 18 50 18 Z";

    /// <summary>The outline of body, cap and foot, for drawing something behind the lantern.</summary>
    public static SKPath Outline => Shape(Body).Plus(Block(32, 8, 36, 20, 4), Block(34, 72, 32, 16, 4));

    public static void Draw(Painter p, SKColor paper, float outline = 4.5f, bool lit = true)
    {
        p.Rod("M50 6 v10", Gold, 4);
        var body = Shape(Body);
        p.Solid(body, paper, outline, 5);
        using (p.Inside(body))
        {
            if (lit)
            {
                p.Fill(Oval(50, 54, 34, 28),
                    Gradient.Round(50, 56, 32, (0, Rgb(0xFFF6C8)), (.45f, Rgb(0xFFE08A)), (1, Rgb(0xFFC95A).Fade(0))));
            }
            var rib = paper.Shade(.55f).Fade(.55f);
            p.Stroke("M33 18 C22 34 22 64 33 80 M67 18 C78 34 78 64 67 80", rib, 3);
        }
        p.Solid(Block(32, 12, 36, 11, 4), Gold, outline, 2.5f);
        p.Solid(Block(34, 75, 32, 10, 4), Gold, outline, 2.5f);
        p.Rod("M50 86 v8", Coral, 4.5f, 2.8f);
    }
}
