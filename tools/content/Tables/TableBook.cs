using System.Text;

namespace Lanterns.Content.Tables;

/// <summary>All data files: plain ones shipped with the game, and bundles that a patch can replace.</summary>
public sealed class TableBook : Cookbook
{
    /// <summary>None: each file only depends on its text, so that a patch only contains what has changed.</summary>
    public override IReadOnlyList<string> Sources => [];

    public static List<Document> Documents(Larder larder) =>
        [.. Found.All<ITableSource>().SelectMany(source => source.Documents(larder))];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from document in Documents(larder)
        where !document.IsSecret
        select new Recipe("GameData/" + document.Name, document.Text, bundle => bundle.Text(document.Text))
        {
            Ships = document.IsBuiltIn,
        };

    /// <summary>The data folder, which is shipped with the game and read by the server.</summary>
    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
        Documents(larder).Select(document => new PlainFile($"data/{document.Name}.json", document.Text,
            () => Encoding.UTF8.GetBytes(document.Text)));
}
