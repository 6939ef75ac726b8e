using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>Ribbons with the names of chapters, in every language: one below a chapter's island, one above its map.</summary>
public sealed class PlateBook : Cookbook
{
    public override IReadOnlyList<string> Sources => ["tools/content/Painting", "content/art/kit"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from row in larder.Rows("art/places/chapters.tsv")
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
