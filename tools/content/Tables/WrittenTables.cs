using System.Text.Json;

namespace Lanterns.Content.Tables;

/// <summary>Tables that are written in the format that the game reads.</summary>
public sealed class WrittenTables : ITableSource
{
    public IEnumerable<Document> Documents(Larder larder) =>
        from file in larder.Files("data", "*.json")
        let name = Path.GetFileNameWithoutExtension(file)
        where name.StartsWith("KZ_", StringComparison.Ordinal) || name.StartsWith("JX_", StringComparison.Ordinal)
        select new Document(name, JsonSerializer.SerializeToNode(larder.Json(file))!);
}
