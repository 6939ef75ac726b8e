using System.Collections;
using System.Runtime.InteropServices;
using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// How a record is read: for each member's name, what it sets. Members are applied in the order of the text, their names
/// compared without regard to letter case, unknown ones skipped. No known name needs a backslash.
/// <code>private static readonly JsonFields&lt;Item&gt; Fields = new() { { "id", (item, value) => item.ID = value.Int } };</code>
/// </summary>
public sealed class JsonFields<T> : IEnumerable
    where T : class
{
    private readonly JsonNames<Action<T, Json>> names = new();

    public JsonFields()
    {
    }

    /// <summary>
    /// Begins with the fields that records of this kind share; a field of the same name that is added later replaces
    /// them.
    /// </summary>
    public JsonFields(IEnumerable<(string Name, Action<T, Json> Set)> shared) => Add(shared);

    public void Add(string name, Action<T, Json> set) => names.Add(name, set);

    public void Add(IEnumerable<(string Name, Action<T, Json> Set)> fields)
    {
        foreach ((string name, Action<T, Json> set) in fields)
        {
            Add(name, set);
        }
    }

    /// <summary>Fills the record from an object; anything else leaves it as it is.</summary>
    public T Read(Json from, T record)
    {
        if (from.IsObject)
        {
            foreach (JsonProperty member in from.Element.EnumerateObject())
            {
                ReadOnlySpan<byte> name = JsonMarshal.GetRawUtf8PropertyName(member);
                if (!name.Contains((byte)'\\'))
                {
                    names.Find(name)?.Invoke(record, new(member.Value));
                }
            }
        }
        return record;
    }

    IEnumerator IEnumerable.GetEnumerator() => throw new NotSupportedException("Only here to allow collection initializers.");
}
