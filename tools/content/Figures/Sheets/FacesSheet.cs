namespace Lanterns.Content.Figures;

/// <summary>Icon and cut-in of everyone.</summary>
public static class FacesSheet
{
    private const int Columns = 4;
    private const float Cell = 500, CellHeight = 108, Face = 96;
    public const float Width = Columns * Cell;

    public static float Height(int figures) => MathF.Ceiling(figures / (float)Columns) * CellHeight + 12;

    public static void Paint(SKCanvas canvas, IReadOnlyList<FigureRow> rows)
    {
        canvas.Clear(Captions.Paper);
        for (int i = 0; i < rows.Count; i++)
        {
            Figure figure = rows[i].Draw();
            float x = i % Columns * Cell + 10, y = i / Columns * CellHeight + 12;
            Place(canvas, x, y, Face / FaceIcon.Size, new(0, 0, FaceIcon.Size, FaceIcon.Size),
                () => FaceIcon.Paint(canvas, figure));
            Place(canvas, x + Face + 8, y, Face / CutIn.Height, new(0, 0, CutIn.Width, CutIn.Height),
                () => CutIn.Paint(canvas, figure, FigureBook.FaceX(rows[i])));
        }
    }

    private static void Place(SKCanvas canvas, float x, float y, float scale, SKRect frame, Action paint)
    {
        canvas.Save();
        canvas.Translate(x, y);
        canvas.Scale(scale);
        canvas.ClipRect(frame);
        paint();
        canvas.Restore();
    }
}
