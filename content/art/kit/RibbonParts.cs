using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>The title of a screen or dialog, on cloth.</summary>
internal static class RibbonParts
{
    public const float Height = 92;
    private const float TailLength = 58;
    private const float TailDrop = 16;

    public static void Ribbon(this Painter p, string title, float x, float y, float size = 54, float least = 420,
        SKColor? cloth = null, float height = Height)
    {
        var colour = cloth ?? Indigo;
        var look = Letters.Ribbon(colour) with { Size = size, Round = true };
        var box = Box.Around(x, y, Math.Max(least, p.Measure(title, look) + 150), height);
        p.RibbonCloth(box, colour);
        p.Text(title, x, y, look, room: box.Width - 130);
    }

    public static void RibbonCloth(this Painter p, Box box, SKColor cloth)
    {
        foreach (bool left in new[] { true, false })
        {
            using (p.At(box.MidX, box.MidY, mirrored: left))
            {
                Tail(p, box.Width / 2, box.Height / 2, cloth);
            }
        }
        var band = box.Rounded(12);
        p.Shadow(band, 8, 7, .4f);
        p.Stroke(band, cloth.Line(), 8);
        p.Fill(band, Gradient.Down(box.Y, box.Bottom, cloth.Light(.26f), cloth, cloth.Shade(.18f)));
        p.Stroke($"M{box.X + 8} {box.Y + 3} H{box.Right - 8}", SKColors.White.Fade(.4f), 3);
        foreach (float y in new[] { box.Y + 13, box.Bottom - 13 })
        {
            p.Stroke($"M{box.X + 14} {y} H{box.Right - 14}", Rgb(0xF2C765).Fade(.9f), 3);
        }
        foreach (float x in new[] { box.X + 44, box.Right - 44 })
        {
            p.Fill(Spark(x, box.MidY, 17), Rgb(0xF7D27A));
        }
    }

    private static void Tail(Painter p, float half, float top, SKColor cloth)
    {
        float end = half + TailLength;
        var tail = Shape($"""
            M{half - 46} {TailDrop - top} H{end} L{end - 26} {TailDrop} L{end} {top + TailDrop} H{half - 46} Z
            """).Softened(4);
        p.Shadow(tail, 8, 6, .35f);
        p.Solid(tail, cloth.Shade(.3f), 4, 3, .25f);
        p.Fill($"M{half - 28} {top} H{half} L{half - 28} {top + TailDrop} Z", cloth.Line());
    }
}
