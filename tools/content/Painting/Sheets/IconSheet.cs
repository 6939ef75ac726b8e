using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

/// <summary>Every icon with its name, set by set; small sets share a row.</summary>
internal static class IconSheet
{
    private const int Columns = 12;
    private const float Cell = 126;
    private const float RowHeight = 136;
    private const float Top = 236;
    private const float Gap = 32;
    private const float Room = SheetParts.Width - SheetParts.Side * 2;

    private static readonly Lettering name = new(18, NoteInk, Bold: false);
    private static readonly List<(IconSet Set, Box Box)> panels = [.. Arrange()];

    public static readonly (float Width, float Height) Size = (SheetParts.Width, panels[^1].Box.Bottom + 60);

    private static IEnumerable<(IconSet, Box)> Arrange()
    {
        var last = new Box(SheetParts.Side, Top - 90, 0, 0);
        foreach (var set in IconBook.Sets)
        {
            int columns = Math.Min(set.Icons.Length, Columns), rows = (set.Icons.Length + Columns - 1) / Columns;
            var box = new Box(last.Right + Gap, last.Y, columns * Cell + Gap, rows * RowHeight + 20);
            if (box.Right > SheetParts.Side + Room + 1)
            {
                box = box with { X = SheetParts.Side, Y = last.Bottom + 90 };
            }
            yield return (set, last = box);
        }
    }

    public static void Draw(Painter p)
    {
        p.SheetGround(Size.Height, $"{IconBook.Count} icons");
        foreach (var (set, box) in panels)
        {
            p.Heading(set.Title, box.X, box.Y - 32, box.Width);
            p.Panel(box, framed: false);
            foreach (var (i, icon) in set.Icons.Index())
            {
                float x = box.X + Gap / 2 + Cell * (i % Columns + .5f), y = box.Y + 66 + i / Columns * RowHeight;
                p.Icon(icon.Name, x, y, 92);
                p.Text(icon.Label, x, y + 64, name, room: Cell - 8);
            }
        }
    }
}
