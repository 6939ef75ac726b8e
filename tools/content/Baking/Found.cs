namespace Lanterns.Content;

/// <summary>What needs no list, because it is looked for: always in the same order, or equal input would bake unequal bytes.</summary>
public static class Found
{
    public static IEnumerable<T> All<T>() => typeof(Found).Assembly.GetTypes()
        .Where(static type => type.IsAssignableTo(typeof(T)) && !type.IsAbstract)
        .OrderBy(static type => type.FullName, StringComparer.Ordinal)
        .Select(static type => (T)Activator.CreateInstance(type)!);
}
