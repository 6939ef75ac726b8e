using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

internal static class Json
{
    /// <summary>In one line, without escaping letters of other languages.</summary>
    public static JsonSerializerOptions Compact { get; } = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>For tables: people write them, with members in any letter case.</summary>
    public static JsonSerializerOptions Tables { get; } = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    /// <summary>For files written by people, which may have comments and trailing commas.</summary>
    public static JsonDocumentOptions Written { get; } =
        new() { CommentHandling = JsonCommentHandling.Skip, AllowTrailingCommas = true };

    public static JsonArray Numbers(IEnumerable<int> numbers) => new([.. numbers.Select(static n => (JsonNode)n)]);

    /// <summary>How many of each, by id.</summary>
    public static JsonObject Counts<T>(IEnumerable<KeyValuePair<T, int>> counts) =>
        new(counts.Select(static pair => KeyValuePair.Create($"{pair.Key}", (JsonNode?)pair.Value)));
}
