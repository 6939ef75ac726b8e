namespace Lanterns.Content.Figures;

/// <summary>People as large pictures, each in a place of their element.</summary>
public static class PeopleSheet
{
    private const int Columns = 10;
    private const float Cell = 200, CellHeight = Cell * Scene.Height / Scene.Width;
    public const float Width = Columns * Cell;

    public static float Height(int people) => MathF.Ceiling(people / (float)Columns) * CellHeight;

    public static void Paint(SKCanvas canvas, IReadOnlyList<FigureRow> people)
    {
        for (int i = 0; i < people.Count; i++)
        {
            canvas.Save();
            canvas.Translate(i % Columns * Cell, i / Columns * CellHeight);
            canvas.Scale(Cell / Scene.Width);
            canvas.ClipRect(new(0, 0, Scene.Width, Scene.Height));
            new FullPicture(new Look(people[i].Person)).PaintInPlace(canvas);
            canvas.Restore();
        }
    }
}
