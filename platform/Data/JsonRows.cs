using System.Collections;
using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// Like <see cref="JsonFields{T}"/>, but reads straight from the text: for the few tables with hundreds of thousands of
/// rows, where this takes half the time and no extra memory. Values are read with <see cref="JsonValues"/>.
/// </summary>
public sealed class JsonRows<T> : IEnumerable
    where T : class
{
    private readonly JsonNames<Setter> names = new();

    public delegate void Setter(T record, ref Utf8JsonReader value);

    public void Add(string name, Setter set) => names.Add(name, set);

    /// <summary>Fills the record from the object at the reader's position; anything else leaves it as it is.</summary>
    /// <exception cref="JsonException">The text is malformed.</exception>
    public T Read(ref Utf8JsonReader reader, T record)
    {
        if (reader.TokenType != JsonTokenType.StartObject)
        {
            return record;
        }
        while (reader.Read() && reader.TokenType == JsonTokenType.PropertyName)
        {
            Setter? set = reader.ValueIsEscaped ? null : names.Find(reader.ValueSpan);
            reader.Read();
            set?.Invoke(record, ref reader);
            reader.SkipRest();
        }
        return record;
    }

    /// <summary>A record for each object of the array at the reader's position; none for anything else.</summary>
    /// <exception cref="JsonException">The text is malformed.</exception>
    public List<T> ReadAll(ref Utf8JsonReader reader, Func<T> make)
    {
        var records = new List<T>();
        if (reader.TokenType == JsonTokenType.StartArray)
        {
            while (reader.Read() && reader.TokenType != JsonTokenType.EndArray)
            {
                if (reader.TokenType == JsonTokenType.StartObject)
                {
                    records.Add(Read(ref reader, make()));
                }
                reader.SkipRest();
            }
        }
        return records;
    }

    IEnumerator IEnumerable.GetEnumerator() => throw new NotSupportedException("Only here to allow collection initializers.");
}
