using System.Reflection;
using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Tests.Platform;

namespace Lanterns.Tests.Content;

public sealed class ReadingTests
{
    private const BindingFlags Inherited = BindingFlags.Static | BindingFlags.Public | BindingFlags.FlattenHierarchy;

    [Fact]
    public void TheGameReadsAllItsTablesWithoutAComplaint()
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
