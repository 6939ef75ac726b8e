/*
 * Bind looks up one list of marked fields per component type and fills each from the nodes below
 * the component's own node. One finds a single node or component, while All collects a numbered
 * row of them into an array. Required children that aren't there come back as messages, so the
 * caller decides how to report them. The children must already stand in the tree when Bind runs.
 */
using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>Fills the fields that a class marks with <see cref="ChildAttribute"/>.</summary>
internal static class ChildFields
{
    /// <summary>
    /// Keyed by the runtime type, so reflection runs about once per class, however many components
    /// of it are bound.
    /// </summary>
    private static readonly ConcurrentDictionary<Type, (FieldInfo Field, ChildAttribute Child)[]> Known = new();

    /// <returns>a message for each child that is missing</returns>
    public static IEnumerable<string> Bind(Component component)
    {
        List<string>? missing = null;
        foreach ((FieldInfo field, ChildAttribute child) in Known.GetOrAdd(component.GetType(), Find))
        {
            object? value = field.FieldType.IsArray
                ? All(component.Node, child.Path, field.FieldType.GetElementType()!)
                : One(component.Node.Find(child.Path), field.FieldType);
            // A missing child leaves the field as it was, whether it is optional or not.
            if (value != null)
            {
                field.SetValue(component, value);
            }
            else if (!child.Optional)
            {
                (missing ??= []).Add($"{component.GetType().Name} needs a {field.FieldType.Name} at \"{child.Path}\"");
            }
        }
        return missing ?? Enumerable.Empty<string>();
    }

    /// <summary>
    /// A node that isn't there and a node without a fitting component both give null.
    /// </summary>
    private static object? One(Node? node, Type type) =>
        type == typeof(Node) ? node : node?.Components.FirstOrDefault(type.IsInstanceOfType);

    /// <summary>"Slot{0}" finds Slot0, Slot1 and so on; the first may also be Slot1.</summary>
    private static Array? All(Node node, string path, Type type)
    {
        var found = new List<object>();
        for (int i = 0; ; i++)
        {
            // The path needs its {0}, since only a failed lookup ends the loop. A miss at 0 is
            // forgiven: Slot1 and Slot2 alone give two items, but with Slot0 and Slot2 the gap at
            // 1 ends it after one.
            if (One(node.Find(string.Format(path, i)), type) is { } value)
            {
                found.Add(value);
            }
            else if (i > 0)
            {
                break;
            }
        }
        if (found.Count == 0)
        {
            return null;
        }
        // The field accepts only an array of its own element type, so a plain object[] wouldn't
        // do.
        var array = Array.CreateInstance(type, found.Count);
        ((System.Collections.ICollection)found).CopyTo(array, 0);
        return array;
    }

    private static (FieldInfo, ChildAttribute)[] Find(Type type) => [.. Members.FieldsOf(type)
        .Select(static field => (field, field.GetCustomAttribute<ChildAttribute>()!))
        .Where(static pair => pair.Item2 != null)];
}
