using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Paper, for everything to read: panels, and the wells in them.</summary>
internal static class PaperParts
{
    private const float BiteRadius = 20;

    /// <param name="framed">draws an inner line with a star in each notched corner; otherwise the paper is plain</param>
    public static void Panel(this Painter p, Box box, bool framed = true, float radius = 36)
    {
        var edge = box.Rounded(radius);
        p.Shadow(edge, 12, 14, .42f);
        p.Fill(edge, PaperOutline);
        p.Fill(box.Inset(4).Rounded(radius - 4), PaperRim);
        var sheet = box.Inset(9, 10, 9, 9);
        p.Fill(sheet.Rounded(radius - 9), Paper);

        // of a fixed height, so that the middle of the panel can be stretched
        var warmth = Rgb(0xE2C893);
        using (p.Inside(sheet.Rounded(radius - 9)))
        {
            p.Fill(new Box(box.X, box.Bottom - 74, box.Width, 74).Rounded(),
                Gradient.Down(box.Bottom - 74, box.Bottom, warmth.Fade(0), warmth.Fade(.55f)));
        }
        if (framed)
        {
            Frame(p, box.Inset(22, 23, 22, 23));
        }
    }

    private static void Frame(Painter p, Box line)
    {
        p.Stroke(Bitten(line), PaperLine, 3);
        foreach (float x in new[] { line.X + 2, line.Right - 2 })
        {
            foreach (float y in new[] { line.Y + 2, line.Bottom - 2 })
            {
                p.Fill(Spark(x, y, 11), Rgb(0xD2B27C));
            }
        }
    }

    /// <summary>A rectangle whose corners are cut out by quarter circles.</summary>
    private static SKPath Bitten(Box box)
    {
        var bites = new[] { (box.X, box.Y), (box.Right, box.Y), (box.X, box.Bottom), (box.Right, box.Bottom) };
        return bites.Aggregate(box.Rounded(), (shape, corner) => shape.Minus(Circle(corner.Item1, corner.Item2, BiteRadius)));
    }

    /// <summary>A hollow for things that belong together: groups on a panel, icons in a row.</summary>
    public static void Well(this Painter p, Box box, float radius = 20, SKColor? colour = null)
    {
        var hollow = box.Rounded(radius);
        p.Fill(hollow.Moved(0, 3), SKColors.White.Fade(.65f));
        p.Fill(hollow, colour ?? Palette.Well);
        using (p.Inside(hollow))
        {
            p.Blurred(hollow.Moved(0, -1), Rgb(0x9A7048).Fade(.45f), 2.5f, lineWidth: 6);
        }
    }
}
