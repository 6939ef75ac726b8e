namespace Lanterns.Logic;

/// <summary>
/// What the keys in the data files build, family by family. Keys are compared without regard to letter case; each key makes
/// one or several objects from its value, or none.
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
