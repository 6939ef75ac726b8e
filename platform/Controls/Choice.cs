namespace Lanterns.Platform;

/// <summary>What the player picks from a list, in order and up to a limit: the cells number them 1, 2, 3.</summary>
public sealed class Choice<T>(int most)
{
    private readonly List<T> all = [];

    public IReadOnlyList<T> All => all;

    public int Most { get; set; } = most;

    /// <summary>Picks an item, or removes it if it is already picked.</summary>
    /// <returns>false when there is no place left</returns>
    public bool Toggle(T item)
    {
        if (all.Remove(item))
        {
            return true;
        }
        bool fits = all.Count < Most;
        if (fits)
        {
            all.Add(item);
        }
        return fits;
    }

    /// <summary>The item's place in the order, from 1; 0 if it isn't picked.</summary>
    public int PlaceOf(T item) => all.IndexOf(item) + 1;

    public void Clear() => all.Clear();
}
