using Lanterns.Platform;

namespace Lanterns.Content.Figures;

/// <summary>
/// Clips as rows of eight frames, assembled from the baked parts as in the game: all clips of the first person, then attacks of
/// the other types and some creatures.
/// </summary>
public static class MotionSheet
{
    private const int Frames = 8, Rows = 20;
    private const float Frame = 226, Label = 150, Ground = 178, RowHeight = 196, FigureHeight = 150;
    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.Linear);
    public const float Width = Label + Frames * Frame + 20, Height = Rows * RowHeight;

    public static void Paint(SKCanvas canvas, IReadOnlyList<FigureRow> rows)
    {
        canvas.Clear(Captions.Paper);
        FigureRow[] people = [.. rows.Where(row => row.Creature == null).DistinctBy(row => row.Person.Type)];
        FigureRow[] creatures = [.. rows.Where(row => row.Creature != null)];
        IEnumerable<(FigureRow Row, string Clip)> strips =
        [
            .. people.Take(1).SelectMany(row => Clip.Names.Select(clip => (row, clip))),
            .. people.Skip(1).SelectMany(row => new[] { (row, "attack"), (row, "run") }),
            .. creatures.Take(4).Zip(["run", "attack", "hit", "die"]),
        ];
        int y = 0;
        foreach ((FigureRow row, string clip) in strips.Take(Rows))
        {
            Strip(new(canvas), row.Draw(), clip, y++ * RowHeight);
        }
    }

    private static void Strip(Ink ink, Figure figure, string name, float y)
    {
        (FigureSheet sheet, SKImage picture) = new FigureBaker(figure).Bake();
        using SKImage parts = picture;
        FigureClip clip = sheet.Find(name)!;
        var placed = new PlacedPart[sheet.Parts.Length];
        ink.At(0, y, () =>
        {
            ink.Panel(10, 4, Width - 20, RowHeight - 8);
            ink.Write(name, 10 + Label / 2, RowHeight / 2, 22, Captions.Words);
            float scale = FigureHeight / (figure.IsEnemy ? 240 : 226);
            for (int i = 0; i < Frames; i++)
            {
                float time = clip.Seconds * i / (clip.Loops ? Frames : Frames - 1);
                ink.At(Label + (i + .5f) * Frame, Ground, 0, figure.IsEnemy ? -scale : scale, scale, () =>
                {
                    foreach (PlacedPart part in placed.AsSpan(0, sheet.Place(clip, time, placed)))
                    {
                        Paint(ink, sheet, part, parts);
                    }
                });
            }
        });
    }

    private static void Paint(Ink ink, FigureSheet sheet, PlacedPart part, SKImage parts)
    {
        FigurePicture cut = sheet.Parts[part.Part].Pictures[part.Picture];
        Matrix3x2 to = part.ToFigure;
        using SKPaint paint = Ink.Paint(SKColors.White.Fade(part.Alpha));
        ink.Within(new(to.M11, to.M21, to.M31, to.M12, to.M22, to.M32, 0, 0, 1), () => ink.Canvas.DrawImage(
            parts, SKRect.Create(cut.X, cut.Y, cut.W, cut.H), SKRect.Create(0, 0, cut.W, cut.H), Smooth, paint));
    }
}
