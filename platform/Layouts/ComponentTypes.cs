using System.Reflection;

namespace Lanterns.Platform;

/// <summary>
/// Finds component classes by the name that a layout gives. Their namespace has the same name as their assembly, so
/// that one is found without searching all types: that would take longer than making the first screen.
/// </summary>
internal sealed class ComponentTypes(IEnumerable<Assembly> assemblies)
{
    private readonly Assembly[] assemblies = [.. assemblies.Append(typeof(Component).Assembly).Distinct()];
    private readonly Dictionary<string, Type?> known = [];

    public Type? Find(string name)
    {
        if (!known.TryGetValue(name, out Type? type))
        {
            type = assemblies.Select(assembly => assembly.GetType($"{assembly.GetName().Name}.{name}"))
                .FirstOrDefault(static type => type is { IsAbstract: false } && type.IsSubclassOf(typeof(Component)));
            known.Add(name, type);
        }
        return type;
    }
}
