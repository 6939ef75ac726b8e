using Lanterns.Content.Painting;

namespace Lanterns.Content.Events;

/// <summary>The pictures of feasts and hunts that have words on them, in every language. A row of "words.tsv" is one of them.</summary>
public sealed class FeastBook : Cookbook
{
    private const string Words = "art/events/words.tsv";

    public override IReadOnlyList<string> Sources =>
        [.. SceneryBook.Ingredients, .. KitBook.IconSources, "content/art/events", "tools/content/Figures"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        larder.Text(Words).Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).SelectMany(Signs);

    private static IEnumerable<Recipe> Signs(string line)
    {
        string[] row = line.TrimEnd('\r').Split('\t');
        foreach (((string folder, Language language), int i) in Languages.Columns.Select(static (column, i) => (column, i)))
        {
            string words = row[4 + i * 2], more = row[5 + i * 2];
            FlatPicture sign = row[0] switch
            {
                "title" => new(row[1], 820, 200, p => p.FeastTitle(words, more, row[2] == "night"), 2),
                "page" => new(row[1], FeastPages.Width, FeastPages.Height, p => p.HelpPage(row[3], words, more)),
                "door" => new(row[1], 356, 256, p => p.Door(row[3], words), 2),
                "letter" => new(row[1], FeastSigns.RocketWidth, FeastSigns.RocketHeight, p => p.Envelope(row[2], row[3], words), 2),
                _ => new(row[1], FeastSigns.RocketWidth, FeastSigns.RocketHeight, p => p.Rocket(row[2], row[3], words), 2),
            };
            yield return new($"{folder}/UI/{row[1]}", line, (sign with { Language = language }).Bake);
        }
    }
}
