using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>The names of chapters on ribbons, in every language: below a chapter's island, and above its map.</summary>
public sealed class PlateBook : Cookbook
{
    private const string Names = "art/places/chapters.tsv";

    public override IReadOnlyList<string> Sources => ["tools/content/Painting", "content/art/kit"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from line in larder.Text(Names).Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1)
        let row = line.TrimEnd('\r').Split('\t')
        from column in Languages.Columns.Index()
        let name = row[column.Index + 1]
        from plate in new[]
        {
            new FlatPicture($"World_{(row[0] == "00_000" ? "00_001" : row[0])}", 900, 132, p => p.Ribbon(name, 450, 58, 50, 520)),
            new FlatPicture($"Worldtitle_{row[0]}", 1000, 150, p => p.Ribbon(name, 500, 66, 56, 600, height: 104)),
        }
        let picture = plate with { Language = column.Item.Language }
        select new Recipe($"{column.Item.Folder}/UI/{plate.Name}", name, picture.Bake);
}
