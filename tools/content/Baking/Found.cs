namespace Lanterns.Content;

/// <summary>
/// Finds all classes of a kind, so that nobody has to list them. The order is fixed: equal input must bake equal bytes.
/// </summary>
public static class Found
{
    public static IEnumerable<T> All<T>() => typeof(Found).Assembly.GetTypes()
        .Where(static type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
