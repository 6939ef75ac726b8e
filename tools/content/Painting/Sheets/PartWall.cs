using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>Every part of the kit by its name, and the shouted words in each language.</summary>
public sealed class PartWall : ISheet
{
    private const int Columns = 10;
    private const float Cell = (SheetParts.Width - SheetParts.Side * 2) / Columns, Row = 150, Top = 180;

    public string Name => "parts";

    public void Save(Larder larder, string folder)
    {
        Part[] parts = [.. PartBook.All, .. FeatureArt.All.SelectMany(static room => room.Parts), .. WordBook.Words(larder)];
        float height = Top + (parts.Length + Columns - 1) / Columns * Row + 20;
        SheetParts.Save(folder, Name, (SheetParts.Width, height), p =>
        {
            p.SheetGround(height, $"{parts.Length} parts");
            foreach (var (i, part) in parts.Index())
            {
                Show(p, part, new(SheetParts.Side + i % Columns * Cell, Top + i / Columns * Row, Cell, Row));
            }
        });
    }

    private static void Show(Painter p, Part part, Box cell)
    {
        float scale = Math.Min(1, Math.Min((cell.Width - 24) / part.Width, (cell.Height - 54) / part.Height));
        using (p.At(cell.MidX - part.Width * scale / 2, cell.Y + (cell.Height - 40 - part.Height * scale) / 2, scale))
        {
            part.Draw(new Painter(p.Canvas, part.Language), new(0, 0, part.Width, part.Height));
        }
        p.Text(part.Name, cell.MidX, cell.Bottom - 22, new(18, Palette.PaleBlue, Bold: false), room: Cell - 10);
    }
}
