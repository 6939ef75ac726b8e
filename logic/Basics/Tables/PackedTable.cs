using System.Text.Json;

namespace Lanterns.Logic;

/// <summary>A large table whose file holds a group for each character, named after the character's id.</summary>
public abstract class PackedTable<TSelf> : MasterTable<TSelf>
    where TSelf : PackedTable<TSelf>, new()
{
    protected sealed override bool IsPacked => true;

    protected sealed override void Parse(ReadOnlyMemory<byte> text)
    {
        ReadOnlySpan<byte> utf8 = text.Span;
        var reader = new Utf8JsonReader(utf8.StartsWith("\uFEFF"u8) ? utf8[3..] : utf8, JsonValues.Relaxed);
        try
        {
            try
            {
                ParseGroups(ref reader);
            }
            finally
            {
                // Only now is it known whether the text is whole.
                while (reader.Read())
                {
                }
            }
        }
        catch (JsonException error)
        {
            Clear();
            KZ_Log.Error($"Invalid file: {NAME}: {error.Message}");
        }
    }

    protected sealed override void Parse(Json document) => throw new NotSupportedException();

    /// <summary>Reads what it needs; the rest is skipped.</summary>
    protected abstract void ParseGroup(int id, ref Utf8JsonReader group);

    private void ParseGroups(ref Utf8JsonReader reader)
    {
        reader.Read();
        if (reader.TokenType != JsonTokenType.StartObject)
        {
            throw new JsonException("The text is no object.");
        }
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            int id = Number(reader.GetString()!);
            reader.Read();
            ParseGroup(id, ref reader);
            reader.SkipRest();
        }
    }
}
