namespace Lanterns.Logic;

/// <summary>
/// Says how to create objects from keys and values in the data files. A key can make one object, several or none. Its letter
/// case doesn't matter.
/// </summary>
public sealed class DataKeys<T> : IEnumerable
    where T : class
{
    private readonly Dictionary<string, Func<Json, IEnumerable<T>>> make = new(StringComparer.OrdinalIgnoreCase);

    public DataKeys(params ReadOnlySpan<DataKeys<T>> families)
    {
        foreach (DataKeys<T> family in families)
        {
            foreach ((string key, Func<Json, IEnumerable<T>> one) in family.make)
            {
                make.Add(key, one);
            }
        }
    }

    public void Add(string key, Func<Json, T?> one) => make.Add(key, value => one(value) is { } made ? [made] : []);

    public void Add(string key, Func<Json, IEnumerable<T>> several) => make.Add(key, several);

    /// <summary>Null for an unknown key.</summary>
    public IEnumerable<T>? Make(string key, Json value) => make.TryGetValue(key, out var one) ? one(value) : null;

    IEnumerator IEnumerable.GetEnumerator() => make.Keys.GetEnumerator();
}
