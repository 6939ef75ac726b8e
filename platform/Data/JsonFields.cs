using System.Collections;
using System.Runtime.InteropServices;
using System.Text;
using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// How a record is read: for each member's name, what it sets. Members are applied in the order of the text, their names
/// compared without regard to letter case, unknown ones skipped. Large tables are read with it, so it makes no garbage.
/// <code>private static readonly JsonFields&lt;Item&gt; Fields = new() { { "id", (item, value) => item.ID = value.Int } };</code>
/// </summary>
public sealed class JsonFields<T> : IEnumerable
    where T : class
{
    private const int Shelves = 64;

    /// <summary>Names whose length and first and last letters sum up alike share a shelf.</summary>
    private readonly List<(byte[] Name, Action<T, Json> Set)>?[] shelves = new List<(byte[], Action<T, Json>)>?[Shelves];

    public JsonFields()
    {
    }

    /// <summary>Begins with the fields that records of this kind share; those added later go before them.</summary>
    public JsonFields(IEnumerable<(string Name, Action<T, Json> Set)> shared)
    {
        foreach ((string name, Action<T, Json> set) in shared)
        {
            Add(name, set);
        }
    }

    public void Add(string name, Action<T, Json> set)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(name);
        (shelves[ShelfOf(bytes)] ??= []).Insert(0, (bytes, set));
    }

    /// <summary>Fills the record from an object; anything else leaves it as it is.</summary>
    public T Read(Json from, T record)
    {
        if (from.IsObject)
        {
            foreach (JsonProperty member in from.Element.EnumerateObject())
            {
                ReadOnlySpan<byte> name = JsonMarshal.GetRawUtf8PropertyName(member);
                Find(name.Contains((byte)'\\') ? Encoding.UTF8.GetBytes(member.Name) : name)?.Invoke(record, new(member.Value));
            }
        }
        return record;
    }

    IEnumerator IEnumerable.GetEnumerator() => throw new NotSupportedException("Only here so that names can be listed in braces.");

    private static int ShelfOf(ReadOnlySpan<byte> name) =>
        name.IsEmpty ? 0 : ((name.Length * 7) + (name[0] & 31) + ((name[^1] & 31) * 3)) & (Shelves - 1);

    private Action<T, Json>? Find(ReadOnlySpan<byte> name)
    {
        if (shelves[ShelfOf(name)] is { } shelf)
        {
            foreach ((byte[] known, Action<T, Json> set) in shelf)
            {
                if (Ascii.EqualsIgnoreCase(known, name))
                {
                    return set;
                }
            }
        }
        return null;
    }
}
