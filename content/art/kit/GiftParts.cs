using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Decorations for presents: bows, ribbons and flags.</summary>
internal static class GiftParts
{
    private static readonly SKColor Silk = Rgb(0xE5533F);

    /// <summary>Four small flags on a sagging cord, as a piece of a longer row.</summary>
    public static void Bunting(this Painter p, Box box)
    {
        SKColor[] cloths = [Rgb(0x35A89A), Gold, Silk, Rgb(0x6A74D0)];
        float Sag(float u) => box.Y + 7 + 15 * 4 * u * (1 - u);
        p.Stroke($"M{box.X} {Sag(0) + 3} Q{box.MidX} {Sag(.5f) + 18} {box.Right} {Sag(1) + 3}", ShadowColour.Fade(.3f), 5);
        for (int i = 0; i < cloths.Length; i++)
        {
            float u = (i + .5f) / cloths.Length, x = box.X + box.Width * u, y = Sag(u);
            using (p.At(x, y, turn: (u - .5f) * -9))
            {
                var flag = Shape("M-27 0 H27 L0 58 Z").Softened(5);
                p.Shadow(flag, 5, 5, .3f);
                p.Solid(flag, cloths[i], 3.5f, 2.5f);
                p.Fill(Spark(0, 17, 9), Cream.Fade(.85f));
            }
        }
        p.Stroke($"M{box.X} {Sag(0)} Q{box.MidX} {Sag(.5f) + 15} {box.Right} {Sag(1)}", Rgb(0x7A4A22), 7);
        p.Stroke($"M{box.X} {Sag(0)} Q{box.MidX} {Sag(.5f) + 15} {box.Right} {Sag(1)}", Rgb(0xF0B95A), 3.5f);
    }

    /// <summary>A tab that hangs from a brass rail and ends in a point.</summary>
    public static void Pennant(this Painter p, Box box, SKColor colour)
    {
        float foot = box.Bottom - 28;
        var cloth = Shape($"M{box.X} {box.Y - 6} H{box.Right} V{foot} L{box.MidX} {box.Bottom} L{box.X} {foot} Z").Softened(7);
        p.Shadow(cloth, 8, 8, .4f);
        p.Stroke(cloth, colour.Line(), 8);
        p.Fill(cloth, Gradient.Down(box.Y, box.Bottom, colour.Shade(.3f), colour.Light(.08f), colour, colour.Shade(.1f)));
        using (p.Inside(cloth))
        {
            p.Stroke($"M{box.X + 10} {box.Y - 9} V{foot - 8} L{box.MidX} {box.Bottom - 13} L{box.Right - 10} {foot - 8} V{box.Y - 9}", Rgb(0xF2C765), 4);
            p.Fill(Block(box.X, box.Y - 8, box.Width, 16, 0), colour.Shade(.55f).Fade(.55f));
        }
    }

    /// <summary>A bow for a parcel. When it is undone, its two halves fly off.</summary>
    public static void Bow(this Painter p, float x, float y)
    {
        foreach (bool left in new[] { true, false })
        {
            using (p.At(x, y, mirrored: left))
            {
                p.Solid(Shape("M2 4 L20 32 L29 24 L37 27 L12 0 Z").Softened(3), Silk.Shade(.16f), 3.5f, 2);
                p.Solid(Shape("M0 0 C10 -26 44 -34 49 -17 C53 2 28 14 0 4 Z").Softened(3), Silk, 3.5f, 3);
                p.Fill("M10 -2 C18 -14 34 -20 39 -13 C41 -5 26 3 10 1 Z", Silk.Shade(.42f));
            }
        }
        p.Solid(Box.Around(x, y, 24, 25).Rounded(9), Silk.Light(.12f), 3.5f, 3);
    }

    /// <summary>The ribbon around a parcel.</summary>
    public static void Band(this Painter p, Box box)
    {
        p.Fill(box.Rounded(), Silk.Line());
        p.Fill(box.Inset(3.5f, 0, 3.5f, 0).Rounded(), Gradient.Along(box.X, 0, box.Right, 0, Silk.Light(.16f), Silk, Silk.Shade(.14f)));
        foreach (float x in new[] { box.X + 9, box.Right - 9 })
        {
            p.Stroke($"M{x} {box.Y} V{box.Bottom}", Rgb(0xFFD98A).Fade(.8f), 2.5f);
        }
    }

    /// <summary>The tile that covers a place of the route until its task is done.</summary>
    public static void Cover(this Painter p, Box box)
    {
        var tile = box.Inset(3).Rounded(20);
        p.Fill(tile, Rgb(0x1B1C4A));
        p.Fill(box.Inset(6, 6, 6, 10).Rounded(17), Gradient.Along(box.X, box.Y, box.Right, box.Bottom, Rgb(0x6A73C8), Rgb(0x464FA4), Rgb(0x363C86)));
        p.Stroke(box.Inset(14, 14, 14, 18).Rounded(11), Rgb(0xF2C765).Fade(.75f), 2.5f);
        p.Stroke($"M{box.X + 24} {box.Y + 9} H{box.Right - 24}", SKColors.White.Fade(.4f), 3);
    }
}
