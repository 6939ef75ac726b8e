using System.Text;

namespace Lanterns.Platform;

/// <summary>Finds what belongs to a member's name, ignoring letter case and without allocating a string.</summary>
internal sealed class JsonNames<TValue>
    where TValue : class
{
    private const int Shelves = 64;

    /// <summary>A small hash table: a name's shelf depends on its length and its first and last letters.</summary>
    private readonly List<(byte[] Name, TValue Value)>?[] shelves = new List<(byte[], TValue)>?[Shelves];

    /// <summary>A name that is added again replaces the old one.</summary>
    public void Add(string name, TValue value)
    {
        byte[] bytes = Encoding.UTF8.GetBytes(name);
        (shelves[ShelfOf(bytes)] ??= []).Insert(0, (bytes, value));
    }

    public TValue? Find(ReadOnlySpan<byte> name)
    {
        if (shelves[ShelfOf(name)] is { } shelf)
        {
            foreach ((byte[] known, TValue value) in shelf)
            {
                if (Ascii.EqualsIgnoreCase(known, name))
                {
                    return value;
                }
            }
        }
        return null;
    }

    private static int ShelfOf(ReadOnlySpan<byte> name) =>
        name.IsEmpty ? 0 : ((name.Length * 7) + (name[0] & 31) + ((name[^1] & 31) * 3)) & (Shelves - 1);
}
