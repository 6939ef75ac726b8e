using System.Globalization;

namespace Lanterns.Platform;

/// <summary>
/// Finds objects by the paths that tours use: names joined by "/", beginning with any ancestor. "Row[2]" is the third
/// visible object of this name with the same parent.
/// </summary>
public static class TourPath
{
    /// <summary>The first one that is shown. Null when none is.</summary>
    public static Node? Find(World world, string path)
    {
        string[] names = path.Split('/');
        return Shown(world.Root).FirstOrDefault(node => Matches(node, names));
    }

    /// <summary>How far the path can be followed, and what is there instead: for a message.</summary>
    public static string Explain(World world, string path)
    {
        string[] names = path.Split('/');
        for (int known = names.Length - 1; known > 0; known--)
        {
            if (Shown(world.Root).FirstOrDefault(node => Matches(node, names[..known])) is { } nearest)
            {
                return $"{nearest.Path} shows {NamesIn(nearest)}, but no {names[known]}";
            }
        }
        return $"no {names[0]} is shown; scene {world.Scene} shows {NamesIn(world.SceneRoot)}";
    }

    private static IEnumerable<Node> Shown(Node node) =>
        node.Children.Where(static child => child.IsActiveInTree).SelectMany(static child => Shown(child).Prepend(child));

    private static bool Matches(Node? node, ReadOnlySpan<string> names)
    {
        for (int i = names.Length - 1; i >= 0; i--, node = node.Parent)
        {
            if (node?.Parent == null || !Matches(node, names[i]))
            {
                return false;
            }
        }
        return true;
    }

    private static bool Matches(Node node, string name)
    {
        if (node.Name == name)
        {
            return true;
        }
        int bracket = name.LastIndexOf('[');
        return bracket > 0 && name[^1] == ']' && node.Name.AsSpan().SequenceEqual(name.AsSpan(0, bracket)) &&
            int.TryParse(name.AsSpan(bracket + 1, name.Length - bracket - 2), NumberStyles.None, null, out int index) &&
            node == node.Parent!.Children.Where(twin => twin.Name == node.Name && twin.IsActiveInTree).ElementAtOrDefault(index);
    }

    private static string NamesIn(Node node)
    {
        string[] names = [.. node.Children.Where(static child => child.IsActiveInTree).Select(static child => child.Name).Take(12)];
        return names.Length == 0 ? "nothing" : string.Join(", ", names);
    }
}
