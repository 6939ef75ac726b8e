/*
 * Turns the text of an attribute into a value of the type that the property wants. The public
 * Value is the guard: it catches failures from the private one, reports them against the tag and
 * returns null. Plain values are converted at once, in an order of cases that matters, and lists
 * are converted item by item. References to nodes and components can't be resolved until the tree
 * is complete, so PointsIntoTree tells them apart and Reference finds them later.
 */
using System.Collections;
using System.Globalization;

namespace Lanterns.Platform;

/// <content>Converts attributes to values.</content>
internal sealed partial class LayoutReader
{
    /// <summary>Null if the text doesn't fit the type, which is also reported.</summary>
    public object? Value(string text, Type type, Tag tag)
    {
        try
        {
            // A nullable type is read as the type inside it, so a float? takes "0.5" like a float.
            return Value(text.Trim(), Nullable.GetUnderlyingType(type) ?? type);
        }
        catch (Exception error) when (error is FormatException or OverflowException or ArgumentException)
        {
            // Only a name that wasn't found adds its own message; for other errors the text and
            // the type say enough.
            tag.Complain($"\"{text}\" is no {type.Name}{(error is NotFoundException ? ": " + error.Message : "")}");
            return null;
        }
    }

    private object Value(string text, Type type)
    {
        if (type == typeof(string))
        {
            // A backslash followed by n, as typed in the attribute, becomes a real line break.
            return text.Replace("\\n", "\n");
        }
        if (type.IsEnum)
        {
            // Letter case doesn't matter: "left" and "Left" give the same value.
            return Enum.Parse(type, text, ignoreCase: true);
        }
        if (type == typeof(bool))
        {
            return bool.Parse(text);
        }
        if (type == typeof(Color))
        {
            return Color.Parse(text);
        }
        if (type == typeof(Vector2) || type == typeof(Vector3) || type == typeof(Vector4))
        {
            return Vector(text.Split(','), type);
        }
        if (type == typeof(Picture))
        {
            // A null would go unreported, so here and in the cases below a missing asset becomes
            // an exception that the public Value turns into a complaint.
            return layouts.PictureOf(text) ?? throw new NotFoundException("there is no such sprite");
        }
        if (type == typeof(Texture))
        {
            return layouts.Assets.Texture(text) ?? throw new NotFoundException("there is no such picture");
        }
        if (type == typeof(SoundClip))
        {
            return layouts.Assets.Sound(text) ?? throw new NotFoundException("there is no such sound");
        }
        if (type == typeof(Place))
        {
            return layouts.Assets.Place(text) ?? throw new NotFoundException("there is no such place");
        }
        if (type == typeof(Figure))
        {
            return layouts.Assets.Figure(text) ?? throw new NotFoundException("there is no such figure");
        }
        // Numbers are primitive and skip this case, because their Parse(string) follows the
        // computer's culture, where "0.5" may not mean a half. They reach the invariant conversion
        // at the end.
        if (!type.IsPrimitive && type.GetMethod("Parse", [typeof(string)]) is { IsStatic: true } parse)
        {
            // Called through a delegate, an exception from Parse arrives as it is;
            // MethodInfo.Invoke would wrap it, and the catch above wouldn't know it. Parse must
            // return a class, as a struct can't be bound to a delegate that returns object.
            return parse.CreateDelegate<Func<string, object>>()(text);
        }
        if (type.IsArray || typeof(IList).IsAssignableFrom(type))
        {
            return List(text, type);
        }
        return Convert.ChangeType(text, type, CultureInfo.InvariantCulture);
    }

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>A single number stands for the same in all directions; two leave the depth at 0.</summary>
    private static object Vector(string[] parts, Type type)
    {
        float[] n = [.. parts.Select(Number)];
        // "2" gives 2,2,2 for a Vector3, and "3,4" gives 3,4,0. A Vector4 takes one number or
        // four: with two or three its constructor throws an ArgumentException, which is reported
        // like any other bad text.
        return type == typeof(Vector2) ? n.Length == 1 ? new Vector2(n[0]) : new Vector2(n[0], n[1])
            : type == typeof(Vector3) ? n.Length switch { 1 => new(n[0]), 2 => new(n[0], n[1], 0), _ => new Vector3(n) }
            : n.Length == 1 ? new Vector4(n[0]) : new Vector4(n);
    }

    private object List(string text, Type type)
    {
        Type item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        // Empty entries are dropped, so "a; ;b;" gives two items. Reference does the opposite and
        // keeps them.
        string[] parts = text.Split(';', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        foreach (string part in parts)
        {
            // One item that can't be read throws, so the whole list is given up and not just that
            // item.
            list.Add(Value(part, item));
        }
        return type.IsArray ? ToArray(list, item) : list;
    }

    private static Array ToArray(IList list, Type item)
    {
        // Reflection can set an array property only with the exact element type, so the array is
        // made from the item type at run time.
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    /// <summary>
    /// Nodes, components and lists of them are given by their paths, which are looked up once the whole tree is there.
    /// </summary>
    private static bool PointsIntoTree(Type type)
    {
        // For an array or a generic type, the item decides: a List<Node> points into the tree just
        // as a Node does.
        Type item = type.IsArray ? type.GetElementType()! : type.IsGenericType ? type.GetGenericArguments()[0] : type;
        return item == typeof(Node) || item.IsSubclassOf(typeof(Component)) || item == typeof(Component);
    }

    private static object? Reference(Node from, string text, Type type)
    {
        if (type == typeof(Node) || typeof(Component).IsAssignableFrom(type))
        {
            return OneReference(from, text, type);
        }
        Type item = type.IsArray ? type.GetElementType()! : type.GetGenericArguments()[0];
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        // Empty entries stay as null to keep the others at their index: "A;;B" gives three items
        // with null in the middle.
        foreach (string path in text.Split(';', StringSplitOptions.TrimEntries))
        {
            object? found = path.Length == 0 ? null : OneReference(from, path, item);
            // One path that leads nowhere fails the whole list, and the null makes the caller
            // report it.
            if (path.Length > 0 && found == null)
            {
                return null;
            }
            list.Add(found);
        }
        return type.IsArray ? ToArray(list, item) : list;
    }

    /// <summary>
    /// The path may start from the object itself or from any above it; the nearest match counts. "." is the object
    /// itself.
    /// </summary>
    private static object? OneReference(Node? from, string path, Type type)
    {
        for (path = path == "." ? "" : path; from != null; from = from.Parent)
        {
            if (from.Find(path) is { } node)
            {
                // The nearest node with this path ends the search. If it lacks a component of the
                // type the result is null, even if a node further up would have one.
                return type == typeof(Node) ? node : node.Components.FirstOrDefault(type.IsInstanceOfType);
            }
        }
        return null;
    }

    /// <summary>
    /// A FormatException, so that the same catch handles it, but a type of its own to mark messages
    /// worth showing.
    /// </summary>
    private sealed class NotFoundException(string message) : FormatException(message);
}
