using Lanterns.Content.Painting;
using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Post;

/// <summary>The ships of other captains: the same hull, with balloons in different colours.</summary>
internal static class OtherShips
{
    /// <summary>Broad stripes, from nose to tail.</summary>
    private static readonly (float From, float To)[] Stripes = [(-262, -150), (-40, 86), (196, 330)];

    public static void ShipOf(this Painter p, float x, float y, float length, SKColor cloth, SKColor fins)
    {
        using var placed = p.At(x, y, length / 600, -3);
        for (int i = -2; i <= 2; i++)
        {
            p.Stroke($"M{i * 88} -96 L{i * 78} 6", Rgb(0x7A4E40), 4);
        }
        p.Solid(Shape("M-236 -196 L-326 -262 L-312 -196 Z").Softened(10), fins, 5, 6);
        SKPath balloon = Oval(0, -190, 308, 120);
        p.Solid(balloon, Rgb(0xF8E6C4), 5.5f, 0);
        using (p.Inside(balloon))
        {
            foreach (var (from, to) in Stripes)
            {
                // Each stripe curves away from the middle, following the balloon.
                float left = from * .22f, right = to * .22f;
                p.Fill($"M{from - left} -330 Q{from + left} -190 {from - left} -50 H{to - right} Q{to + right} -190 {to - right} -330 Z", cloth);
            }
            p.Fill(Block(-320, -320, 640, 260), Gradient.Along(-60, -312, 40, -66,
                (0, Rgb(0xFFF6D8).Fade(.5f)), (.35f, Rgb(0xFFF6D8).Fade(0)), (.5f, ShadowColour.Fade(0)), (1, ShadowColour.Fade(.4f))));
            p.Stroke("M-200 -246 C-110 -290 40 -296 140 -274", SKColors.White.Fade(.6f), 12);
        }
        p.Solid(Circle(22, -188, 46), Rgb(0xFFF3D4), 4);
        p.Solid(Spark(22, -188, 36, .42f), Gold, 3, 3);
        p.Solid(Shape("M-240 -176 L-334 -120 L-318 -204 L-334 -236 Z").Softened(12), fins.Light(.1f), 5, 6);
        p.ShipsHull();
    }
}
