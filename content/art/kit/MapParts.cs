using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Medals and markers: discs with a number.</summary>
internal static class MapParts
{
    /// <summary>Hangs over the edge of the top bar.</summary>
    public static void Medal(this Painter p, float x, float y)
    {
        p.Shadow(Circle(x, y, 74), 8, 8, .45f);
        p.Solid(Circle(x, y, 72), Gold, relief: 6);
        p.Solid(Circle(x, y, 56), Indigo, 4, 5, .2f);
        for (int i = 0; i < 8; i++)
        {
            var stud = Around(x, y, 64, i * 45 + 22);
            p.Fill(Circle(stud.X, stud.Y, 3.6f), Rgb(0xFFF3C0));
        }
    }

    /// <summary>Marks an island on a map; a number or icon goes on its paper disc.</summary>
    public static void Marker(this Painter p, Box box, SKColor colour)
    {
        float size = box.Width, y = p.Plate(box, colour, radius: size / 2);
        p.Fill(Circle(box.MidX, y, size * .35f), colour.Shade(.45f));
        p.Fill(Circle(box.MidX, y + 2, size * .33f),
            Gradient.Round(box.MidX - size * .1f, y - size * .1f, size * .5f, Rgb(0xFFFCF0), Rgb(0xF3E1BC)));
    }

    /// <summary>The cord for a row of charms.</summary>
    public static void Cord(this Painter p, Box box)
    {
        p.Fill(Block(box.MidX - 4.5f, box.Y, 9, box.Height), Rgb(0x5A3A2E));
        p.Fill(Block(box.MidX - 2, box.Y, 4, box.Height), Rgb(0xD9A86A));
    }
}
