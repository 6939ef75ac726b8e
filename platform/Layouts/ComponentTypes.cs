using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>Finds component classes by the name that a layout gives.</summary>
internal sealed class ComponentTypes(IEnumerable<Assembly> rooms)
{
    private static readonly ConcurrentDictionary<Assembly, Dictionary<string, Type>> Known = new();

    private readonly Dictionary<string, Type>[] rooms = [.. rooms.Append(typeof(Component).Assembly).Distinct().Select(room =>
        Known.GetOrAdd(room, static room => room.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(Component)) && !type.IsAbstract && !type.IsGenericType)
            .GroupBy(type => type.Name)
            .ToDictionary(types => types.Key, types => types.OrderBy(type => type.IsNested).First())))];

    public Type? Find(string name)
    {
        foreach (Dictionary<string, Type> room in rooms)
        {
            if (room.TryGetValue(name, out Type? type))
            {
                return type;
            }
        }
        return null;
    }
}
