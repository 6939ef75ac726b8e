namespace Lanterns.Content.Tables;

/// <summary>All data files: as plain files that come with the game, and as bundles that a patch can replace.</summary>
public sealed class TableBook : Cookbook
{
    /// <summary>None: each bundle depends on its text alone, so that a patch holds only the tables that changed.</summary>
    public override IReadOnlyList<string> Sources => [];

    public static List<Document> Documents(Larder larder) =>
    [
        .. typeof(TableBook).Assembly.GetTypes()
            .Where(type => type.IsAssignableTo(typeof(ITableSource)) && !type.IsAbstract)
            .OrderBy(type => type.FullName, StringComparer.Ordinal)
            .SelectMany(type => ((ITableSource)Activator.CreateInstance(type)!).Documents(larder)),
    ];

    /// <summary>Writes the folder that comes with the game, and from which the local server reads.</summary>
    public static void Write(Larder larder, string folder)
    {
        Directory.CreateDirectory(folder);
        List<Document> documents = Documents(larder);
        foreach (Document document in documents)
        {
            File.WriteAllText(Path.Combine(folder, document.Name + ".json"), document.Text);
        }
        foreach (string old in Directory.EnumerateFiles(folder, "*.json")
            .Where(file => documents.All(document => document.Name != Path.GetFileNameWithoutExtension(file))))
        {
            File.Delete(old);
        }
    }

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
        from document in Documents(larder)
        where !document.IsSecret
        select new Recipe("GameData/" + document.Name, document.Text, bundle => bundle.Text(document.Text))
        {
            Ships = document.IsBuiltIn,
        };
}
