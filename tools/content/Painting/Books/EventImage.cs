namespace Lanterns.Content.Painting;

/// <summary>Pictures that the event server delivers by file name.</summary>
internal static class EventImage
{
    public static PlainFile Make(FlatPicture picture, string ingredients = "") =>
        new($"event/Image/{picture.Name}.png", ingredients, () =>
        {
            using SKImage image = Picture.Draw(picture.Width, picture.Height, picture.Draw, picture.Scale, picture.Language);
            using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
            return png.ToArray();
        });

    /// <param name="row">of a table: some cells, then a title and a line of text for each language</param>
    /// <param name="words">index of the first title</param>
    /// <param name="make">makes the picture with this title and line; its name and language are added afterwards</param>
    public static IEnumerable<PlainFile> InEachLanguage(string[] row, int words, Func<string[], string, string, FlatPicture> make)
    {
        foreach ((int i, (string folder, Language language)) in Languages.Columns.Index())
        {
            // Every language that has no picture of its own gets the one without an ending.
            string ending = language == Language.TraditionalChinese ? "" : "-" + folder.ToLowerInvariant();
            FlatPicture picture = make(row, row[words + 2 * i], row[words + 1 + 2 * i]);
            yield return Make(picture with { Name = row[0] + ending, Language = language }, string.Join('\t', row));
        }
    }
}
