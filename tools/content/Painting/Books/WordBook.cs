using Lanterns.Content.Kit;

namespace Lanterns.Content.Painting;

/// <summary>
/// The words that are shouted in fights, in a collection for each language: "EN/UI/ShoutedWordSpriteCollection".
/// </summary>
public sealed class WordBook : Cookbook
{
    private const float Scale = 1.5f;

    public override IReadOnlyList<string> Sources => ["tools/content/Painting", "content/art/kit"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        Languages.Columns.Select(column => new Recipe($"{column.Folder}/UI/ShoutedWordSpriteCollection", "", bundle =>
            bundle.Sprites(Words(larder).Where(word => word.Language == column.Language).Select(word => word.Bake(Scale)), Scale)));

    internal static IEnumerable<Part> Words(Larder larder) =>
        from row in larder.Rows("art/kit/words.tsv")
        from column in Languages.Columns.Index()
        select ShoutedWords.Make(row[0], row[column.Index + 1], column.Item.Language);
}
