namespace Lanterns.Content.Painting;

/// <summary>Pictures that the event server hands out by their file name.</summary>
internal static class EventImage
{
    /// <summary>In the order of their words in our tables. The second one's pictures are for all who have none of their own.</summary>
    public static readonly IReadOnlyList<(Language Language, string Ending)> Editions =
    [
        (Language.English, "-en"), (Language.TraditionalChinese, ""), (Language.Japanese, "-jp"),
        (Language.SimplifiedChinese, "-sc"),
    ];

    public static PlainFile Make(FlatPicture picture, string ingredients = "") =>
        new($"event/Image/{picture.Name}.png", ingredients, () =>
        {
            using SKImage image = Picture.Draw(picture.Width, picture.Height, picture.Draw, picture.Scale, picture.Language);
            using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
            return png.ToArray();
        });

    /// <param name="row">of a table: some cells, then a title and a line for each edition</param>
    /// <param name="words">where the words begin</param>
    /// <param name="make">the picture with this title and line; its name and language are added</param>
    public static IEnumerable<PlainFile> InEachLanguage(string row, int words, Func<string[], string, string, FlatPicture> make)
    {
        string[] cells = row.TrimEnd('\r').Split('\t');
        return Editions.Select((edition, i) => Make(
            make(cells, cells[words + 2 * i], cells[words + 1 + 2 * i]) with { Name = cells[0] + edition.Ending, Language = edition.Language },
            row));
    }

    public static IEnumerable<string> Rows(Larder larder, string table) =>
        larder.Text(table).Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1);
}
