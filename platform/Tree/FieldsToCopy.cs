/*
 * Gives a cloned component its own values where a memberwise clone would still share them with the
 * original. A type's fields are picked once by their declared type and cached; Mend then reads
 * each from the copy, passes it through Twin and writes back what changed. Node.Copy mends only
 * after cloning the whole subtree, since a component may refer to one that is cloned after it.
 */
using System.Collections;
using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>
/// The fields of a component that a copy can't share with its original: references into the copied part of the tree,
/// lists, handlers, running tasks, holds. Looked up once for each type.
/// </summary>
internal sealed class FieldsToCopy
{
    private static readonly ConcurrentDictionary<Type, FieldsToCopy> Known = new();

    private readonly FieldInfo[] fields;

    private FieldsToCopy(Type type) =>
        fields = [.. Members.FieldsOf(type).Where(static field => Concerns(field.FieldType))];

    public static FieldsToCopy Of(Type type) => Known.GetOrAdd(type, static type => new(type));

    /// <param name="twins">the copies, by their originals</param>
    public void Mend(Component copy, Dictionary<object, object> twins)
    {
        foreach (FieldInfo field in fields)
        {
            object? value = field.GetValue(copy);
            object? mended = Twin(value, twins);
            // Twin hands back the same object where sharing is right, and then the field is left
            // alone.
            if (!ReferenceEquals(value, mended))
            {
                field.SetValue(copy, mended);
            }
        }
    }

    /// <summary>
    /// Goes by the declared type, so a field typed as object or an interface is included whatever
    /// it holds; Twin then decides by the actual value.
    /// </summary>
    private static bool Concerns(Type type) =>
        type == typeof(object) || type.IsInterface || typeof(Node).IsAssignableFrom(type) ||
        typeof(Component).IsAssignableFrom(type) || typeof(Delegate).IsAssignableFrom(type) ||
        type == typeof(GameTask) || type == typeof(Hold) || type == typeof(Handler) || type.IsArray || typeof(IList).IsAssignableFrom(type) ||
        typeof(IDictionary).IsAssignableFrom(type);

    private static object? Twin(object? value, Dictionary<object, object> twins)
    {
        switch (value)
        {
            case null or GameTask or Hold:
                return null;
            case Handler handler:
                return Handler.Of(handler.Name);
            case Node or Component:
                // A target outside the copied part isn't in the map, so the copy keeps pointing to
                // it.
                return twins.GetValueOrDefault(value, value);
            // Binds the same method to the copied component. Static handlers and those with other
            // targets fall through to default and stay shared.
            case Delegate { Target: Component target } handler when twins.TryGetValue(target, out object? twin):
                return Delegate.CreateDelegate(handler.GetType(), twin, handler.Method);
            case Array array:
                var copy = (Array)array.Clone();
                // Value types can't be nodes or components, so for them the clone is enough.
                if (array.Rank == 1 && !array.GetType().GetElementType()!.IsValueType)
                {
                    Fill(copy, twins);
                }
                return copy;
            case IList { IsFixedSize: false } list when list.GetType().IsGenericType:
                var items = (IList)Activator.CreateInstance(list.GetType())!;
                foreach (object? item in list)
                {
                    // Other items, such as a nested list, remain the same objects in both lists.
                    items.Add(item is Node or Component ? Twin(item, twins) : item);
                }
                return items;
            case IDictionary map when map.GetType().IsGenericType && map.GetType().GetConstructor([]) != null:
                var entries = (IDictionary)Activator.CreateInstance(map.GetType())!;
                foreach (DictionaryEntry entry in map)
                {
                    // Only values are exchanged; a node used as a key still is the original.
                    entries.Add(entry.Key, entry.Value is Node or Component ? Twin(entry.Value, twins) : entry.Value);
                }
                return entries;
            default:
                return value;
        }
    }

    private static void Fill(Array array, Dictionary<object, object> twins)
    {
        for (int i = 0; i < array.Length; i++)
        {
            if (array.GetValue(i) is Node or Component)
            {
                array.SetValue(Twin(array.GetValue(i), twins), i);
            }
        }
    }
}
