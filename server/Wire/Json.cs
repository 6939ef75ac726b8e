using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanterns.Server;

internal static class Json
{
    /// <summary>One line, with names in any language left readable.</summary>
    public static JsonSerializerOptions Compact { get; } = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>Tables that people write: any letter case, comments, commas left over.</summary>
    public static JsonSerializerOptions Tables { get; } = new()
    {
        PropertyNameCaseInsensitive = true,
        ReadCommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };
}
