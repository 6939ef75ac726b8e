using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Kit.Palette;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Kit;

/// <summary>Tabs over a panel and rows on it.</summary>
internal static class ListParts
{
    /// <summary>How far a tab rises above the panel.</summary>
    public const float TabRise = 88;
    public const float RowHeight = 148;
    public const float RowStep = 164;

    /// <summary>The open tab is connected to the panel below; closed ones are wooden, and lower.</summary>
    public static void Tab(this Painter p, string title, float x, float y, float width, bool open)
    {
        p.TabLeaf(new(x, y, width, 98), open);
        float middle = open ? y + 43 : y + 52;
        if (open)
        {
            p.Fill(Block(x + width / 2 - 34, y + 78, 68, 7, 3.5f), Gold);
        }
        var look = open ? new Lettering(34, Ink) : new Lettering(34, Rgb(0xFFF3DC)).Outlined(Rgb(0x7A4E38), 3);
        p.Text(title, x + width / 2, middle, look, room: width - 30);
    }

    public static void TabLeaf(this Painter p, Box box, bool open)
    {
        float top = open ? box.Y : box.Y + 10, foot = open ? box.Bottom : box.Bottom - 8;
        var leaf = Shape($"""
            M{box.X} {foot} V{top + 26} Q{box.X} {top} {box.X + 26} {top} H{box.Right - 26}
            Q{box.Right} {top} {box.Right} {top + 26} V{foot} Z
            """);
        using var cut = p.Inside(Block(box.X - 20, box.Y - 20, box.Width + 40, foot - box.Y + 20));
        p.Stroke(leaf, PaperOutline, 8);
        p.Fill(leaf, Gradient.Down(top, foot, open ? PaperRim : Rgb(0xD9B182), open ? Paper : Rgb(0xB98A5E)));
        p.Stroke($"M{box.X + 14} {top + 9} Q{box.X + 18} {top + 5} {box.X + 26} {top + 5} H{box.Right - 26}",
            SKColors.White.Fade(open ? .9f : .4f), 4);
    }

    public static void RowSheet(this Painter p, Box box, SKColor? paper = null)
    {
        p.Shadow(box.Rounded(26), 6, 6, .3f);
        p.Fill(box.Rounded(26), Rgb(0x8F6A50));
        p.Fill(box.Inset(3.5f).Rounded(23), PaperRim);
        p.Fill(box.Inset(7, 8, 7, 7).Rounded(19), paper ?? Paper);
    }

    /// <summary>A row with an icon, a title, a note and a button.</summary>
    /// <param name="spare">space left free in front of the button, for a cell</param>
    public static void Row(this Painter p, float x, float y, float width, string icon, string title, string note,
        string? button = null, SKColor? colour = null, float spare = 0, float progress = -1, string? progressText = null)
    {
        p.RowSheet(new(x, y, width, RowHeight));
        p.Well(new(x + 20, y + 20, 108, 108), 22);
        p.Icon(icon, x + 74, y + 74, 84);
        float room = width - (button == null ? 190 : 420) - spare;
        bool counted = progress >= 0;
        p.Text(title, x + 150, y + (counted ? 40 : 52), Letters.Heading with { Size = 36 }, Align.Left, room);
        p.Text(note, x + 150, y + (counted ? 78 : 98), Letters.Note, Align.Left, room);
        if (counted)
        {
            p.Bar(new(x + 150, y + 101, room, 28), progress, Gold, onPaper: true);
            p.Text(progressText ?? "", x + 150 + room / 2, y + 114, Letters.Small.Outlined(Rgb(0x6A4634), 3));
        }
        if (button != null)
        {
            p.Button(button, new(x + width - 236, y + 26, 212, 96), colour, size: 34);
        }
    }
}
