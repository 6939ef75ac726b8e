namespace Lanterns.Content.Figures;

/// <summary>Everyone in the character table: people in their places, faces and cut-ins, creatures, and their movements.</summary>
public sealed class FigureSheets : ISheet
{
    public string Name => "figures";

    public void Save(Larder larder, string folder)
    {
        IReadOnlyList<FigureRow> rows = FigureRow.Read(larder);
        FigureRow[] people = [.. rows.Where(row => row.Creature == null)];
        Write(folder, "figures", PeopleSheet.Width, PeopleSheet.Height(people.Length),
            canvas => PeopleSheet.Paint(canvas, people));
        Write(folder, "faces", FacesSheet.Width, FacesSheet.Height(rows.Count), canvas => FacesSheet.Paint(canvas, rows));
        Write(folder, "creatures", CreaturesSheet.Width, CreaturesSheet.Height, CreaturesSheet.Paint);
        Write(folder, "motion", MotionSheet.Width, MotionSheet.Height, canvas => MotionSheet.Paint(canvas, rows));
    }

    private static void Write(string folder, string name, float width, float height, Action<SKCanvas> paint)
    {
        using SKImage picture = Canvases.Draw(width, height, paint);
        using SKData png = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(Path.Combine(folder, name + ".png"), png.AsSpan());
    }
}
