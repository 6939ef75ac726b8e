using Lanterns.Content.Painting;

namespace Lanterns.Content.Events;

/// <summary>Pictures of feasts and hunts with text on them, in every language. Each is a row of "words.tsv".</summary>
public sealed class FeastBook : Cookbook
{
    public override IReadOnlyList<string> Sources =>
        [.. SceneryBook.Ingredients, .. KitBook.IconSources, "content/art/events", "tools/content/Figures"];

    public override IEnumerable<Recipe> Recipes(Larder larder) => larder.Rows("art/events/words.tsv").SelectMany(Signs);

    private static IEnumerable<Recipe> Signs(string[] row)
    {
        foreach ((int i, (string folder, Language language)) in Languages.Columns.Index())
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
            yield return new($"{folder}/UI/{row[1]}", string.Join('\t', row), (sign with { Language = language }).Bake);
        }
    }
}
