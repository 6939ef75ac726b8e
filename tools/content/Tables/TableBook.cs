using System.Text;

namespace Lanterns.Content.Tables;

/// <summary>All data files: as plain files that come with the game, and as bundles that a patch can replace.</summary>
public sealed class TableBook : Cookbook
{
    /// <summary>None: each file depends on its text alone, so that a patch holds only what changed.</summary>
    public override IReadOnlyList<string> Sources => [];

    public static List<Document> Documents(Larder larder) =>
    [
        .. typeof(TableBook).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(ITableSource)) && !type.IsAbstract)
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .SelectMany(type => ((ITableSource)Activator.CreateInstance(type)!).Documents(larder)),
    ];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from document in Documents(larder)
        where !document.IsSecret
        select new Recipe("GameData/" + document.Name, document.Text, bundle => bundle.Text(document.Text))
        {
            Ships = document.IsBuiltIn,
        };

    /// <summary>The folder that comes with the game, and from which the local server reads.</summary>
    public override IEnumerable<PlainFile> PlainFiles(Larder larder) =>
        Documents(larder).Select(document => new PlainFile($"data/{document.Name}.json", document.Text,
            () => Encoding.UTF8.GetBytes(document.Text)));
}
