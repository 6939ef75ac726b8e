using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// Reads the value at a reader's position in the same way as <see cref="Json"/>: a value of another kind gives 0, false
/// or nothing.
/// </summary>
public static class JsonValues
{
    public static readonly JsonReaderOptions Relaxed = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    public static int Int(ref this Utf8JsonReader reader) =>
        reader.TokenType != JsonTokenType.Number ? 0
        : reader.TryGetInt32(out int whole) ? whole
        : (int)reader.Number();

    public static float Float(ref this Utf8JsonReader reader) => (float)reader.Number();

    public static double Number(ref this Utf8JsonReader reader) =>
        reader.TokenType == JsonTokenType.Number && reader.TryGetDouble(out double value) ? value : 0;

    public static bool Flag(ref this Utf8JsonReader reader) => reader.TokenType == JsonTokenType.True || reader.Int() != 0;

    /// <summary>A short text that many records share, such as the name of a sound.</summary>
    public static string Word(ref this Utf8JsonReader reader) =>
        reader.TokenType != JsonTokenType.String ? ""
        : reader.ValueIsEscaped ? reader.GetString()!
        : Game.Own<Words>().Get(reader.ValueSpan);

    /// <summary>The whole value, of any kind.</summary>
    public static Json Whole(ref this Utf8JsonReader reader)
    {
        using JsonDocument document = JsonDocument.ParseValue(ref reader);
        return new(document.RootElement.Clone());
    }

    /// <summary>Skips an object or an array that nobody has read.</summary>
    public static void SkipRest(ref this Utf8JsonReader reader)
    {
        if (reader.TokenType is JsonTokenType.StartObject or JsonTokenType.StartArray)
        {
            reader.Skip();
        }
    }
}
