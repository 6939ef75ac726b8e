using Lanterns.Content.Places;

namespace Lanterns.Content.Painting;

/// <summary>All single pictures, as large as their frames allow.</summary>
internal static class PictureWall
{
    private const int Columns = 8;
    private const float Cell = (SheetParts.Width - SheetParts.Side * 2) / Columns;
    private const float RowHeight = Cell * 1.3f;
    private const float Top = 180;

    private static readonly FlatPicture[] Pictures = [.. PictureBook.All, .. FeatureArt.All.SelectMany(static room => room.Pictures)];

    public static readonly (float Width, float Height) Size =
        (SheetParts.Width, Top + (Pictures.Length + Columns - 1) / Columns * RowHeight + 20);

    public static void Draw(Painter p)
    {
        p.SheetGround(Size.Height, "Pictures");
        foreach (var (i, picture) in Pictures.Index())
        {
            var room = new Box(SheetParts.Side + i % Columns * Cell, Top + i / Columns * RowHeight, Cell, RowHeight - 40).Inset(8);
            float scale = Math.Min(room.Width / picture.Width, room.Height / picture.Height);
            using (p.At(room.MidX - picture.Width * scale / 2, room.MidY - picture.Height * scale / 2, scale))
            using (p.Inside(new Box(0, 0, picture.Width, picture.Height).Rounded()))
            {
                picture.Draw(new Painter(p.Canvas, picture.Language));
            }
            p.Text(Path.GetFileName(picture.Name), room.MidX, room.Bottom + 20, new(18, Kit.Palette.PaleBlue, Bold: false),
                room: Cell - 12);
        }
    }
}
