using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Small marks on the edges of other things.</summary>
internal static class MarkParts
{
    public static void Badge(this Painter p, string count, float x, float y, float height = 48)
    {
        var look = new Lettering(height * .66f, SKColors.White);
        var box = Box.Around(x, y, Math.Max(height, p.Measure(count, look) + height * .55f), height);
        p.BadgePlate(box);
        p.Text(count, x, y, look);
    }

    public static void BadgePlate(this Painter p, Box box)
    {
        p.Shadow(box.Rounded(box.Height / 2), 4, 3, .4f);
        p.Fill(box.Rounded(box.Height / 2), Cream);
        p.Solid(box.Inset(4).Rounded(box.Height / 2 - 4), Red, 0, 3);
    }

    /// <summary>The disc of a shortcut: brass, with paper inside for the icon.</summary>
    public static void CharmDisc(this Painter p, float x, float y)
    {
        p.Shadow(Circle(x, y, 56), 7, 7, .4f);
        p.Solid(Circle(x, y, 56), Rgb(0xD99A45), 4);
        p.Fill(Circle(x, y, 47), Rgb(0x8A5528));
        p.Fill(Circle(x, y + 1, 45), Gradient.Round(x - 15, y - 18, 70, Rgb(0xFFFCF0), Rgb(0xF3E1BC)));
    }

    /// <summary>A word on a little flag, such as "new".</summary>
    public static void Tag(this Painter p, string word, float x, float y, SKColor colour, float tilt = 0)
    {
        var look = Letters.Small.Outlined(colour.Line(), 2.5f) with { HanSize = 24 };
        using (p.At(x, y, turn: tilt))
        {
            p.Solid(Box.Around(0, 0, p.Measure(word, look) + 28, 36).Rounded(12), colour, 3.5f, 2);
            p.Text(word, 0, 0, look);
        }
    }

    /// <summary>The harbour's seal in red ink: a lantern in a ring.</summary>
    public static void InkStamp(this Painter p, float x, float y)
    {
        SKColor ink = Rgb(0xD0402F);
        SKPath lantern = Oval(x, y, 25, 21).Plus(Block(x - 13, y - 31, 26, 9, 3), Block(x - 13, y + 22, 26, 9, 3));
        p.Stroke(Circle(x, y, 53), ink.Fade(.92f), 5);
        p.Fill(Circle(x, y, 46).Minus(lantern), ink.Fade(.92f));
        p.Fill(lantern, Cream);
        p.Stroke(Oval(x, y, 11, 21), ink, 4);
    }

    /// <summary>A star that hasn't been won yet.</summary>
    public static void EmptyStar(this Painter p, float x, float y, float size)
    {
        p.Fill(Star(x, y, size / 2 + 3).Softened(size * .1f), Rgb(0x5A2E20).Fade(.75f));
        p.Fill(Star(x, y, size / 2 - 1).Softened(size * .1f), Rgb(0x9A8272));
    }

    public static void Stars(this Painter p, float x, float y, int count, float size, float step = .78f)
    {
        float left = x - (count - 1) / 2f * size * step;
        SKPath At(int i, float radius) => Star(left + i * size * step, y, radius).Softened(size * .1f);
        for (int i = 0; i < count; i++)
        {
            p.Fill(At(i, size / 2 + 3), Rgb(0x5A2E20));
        }
        for (int i = 0; i < count; i++)
        {
            p.Fill(At(i, size / 2 - .5f), Gradient.Down(y - size / 2, y + size / 2, Rgb(0xFFF0A8), Rgb(0xF7B52E)));
        }
    }
}
