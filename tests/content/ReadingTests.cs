using System.Reflection;
using System.Text.RegularExpressions;
using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Tests.Platform;

namespace Lanterns.Tests.Content;

public sealed class ReadingTests
{
    private const BindingFlags Inherited = BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;

    /// <summary>People add notes, and rows at the end of a table.</summary>
    [Fact]
    public void Notes_and_trailing_commas_change_no_table()
    {
        string root = DataTests.Root(), copy = Directory.CreateTempSubdirectory("tables").FullName;
        foreach (string file in new Larder(root).Files(".", "*.*").Where(static file => file.EndsWith(".json") || file.EndsWith(".tsv")))
        {
            string text = File.ReadAllText(Path.Combine(root, "content", file));
            new Folder(copy).Write("content/" + file, file.EndsWith(".tsv") ? text : Regex.Replace(text, @"\}\s*\]", "}, // the last\n]"));
        }

        Assert.Equal(TableBook.Documents(new Larder(root)), TableBook.Documents(new Larder(copy)));
        Directory.Delete(copy, recursive: true);
    }

    [Fact]
    public void The_game_reads_all_its_tables_without_a_complaint()
    {
        using var test = new TestGame();
        List<Document> documents = TableBook.Documents(new Larder(DataTests.Root()));
        foreach (Document document in documents)
        {
            test.Game.Folders.Shipped.Write(document.Name + ".json", document.Text);
        }
        test.Game.Preferences.Set("Localization", (int)KZ_Localization.English);

        List<Component> tables = [.. typeof(KZ_CharacterTable).Assembly.GetTypes()
            .Where(type => !type.IsAbstract && BaseOf(type) != null)
            .Select(type => (Component)BaseOf(type)!.GetProperty("Instance", Inherited)!.GetValue(null)!)
            .Where(table => documents.Exists(document =>
                document.Name.StartsWith(Get<string>(table, "NAME").Replace("{0}", ""), StringComparison.Ordinal)))];
        test.Step();
        tables.ForEach(table => ((IGameTable)table).LoadData());
        test.Step(20);

        Assert.InRange(tables.Count, 15, 99);
        Assert.All(tables, table => Assert.True(Get<bool>(table, "loaded"), table.GetType().Name));
        // Tables that have no file yet log "there is no …"; that isn't a fault of the others.
        Assert.DoesNotContain(test.Game.Log.Lines, line => !line.Contains("there is no "));

        static T Get<T>(object table, string name) => (T)table.GetType().GetProperty(name)!.GetValue(table)!;
    }

    private static Type? BaseOf(Type? type) =>
        type is null || (type.IsGenericType && type.GetGenericTypeDefinition() == typeof(MasterTable<>))
            ? type
            : BaseOf(type.BaseType);
}
