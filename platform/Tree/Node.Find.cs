namespace Lanterns.Platform;

/// <content>Finding components and other objects from here.</content>
public sealed partial class Node
{
    /// <summary>Its first component of this type, or null.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (Component component in components)
        {
            if (component is T found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>Its components of this type and those of everything below, in the order of the tree.</summary>
    public List<T> GetAll<T>()
        where T : class
    {
        var found = new List<T>();
        Gather(found);
        return found;
    }

    /// <summary>The nearest component of this type, here or above.</summary>
    public T? GetAbove<T>()
        where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    /// <summary>The child at this path, "Pay/OKButton/Text", even while it is inactive. Null when there is none.</summary>
    public Node? Find(ReadOnlySpan<char> path)
    {
        Node? node = this;
        while (node != null && !path.IsEmpty)
        {
            int slash = path.IndexOf('/');
            node = node.ChildNamed(slash < 0 ? path : path[..slash]);
            path = slash < 0 ? [] : path[(slash + 1)..];
        }
        return node;
    }

    /// <summary>The component of the child at this path.</summary>
    public T? Find<T>(ReadOnlySpan<char> path)
        where T : class => Find(path)?.Get<T>();

    /// <summary>The first one below with this name, however deep.</summary>
    /// <param name="active">only among those that are active in the tree</param>
    public Node? FindDeep(string name, bool active = false)
    {
        foreach (Node child in children)
        {
            if ((!active || child.IsActiveInTree) &&
                (child.Name == name ? child : child.FindDeep(name, active)) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    private void Gather<T>(List<T> found)
        where T : class
    {
        foreach (Component component in components)
        {
            if (component is T wanted)
            {
                found.Add(wanted);
            }
        }
        foreach (Node child in children)
        {
            child.Gather(found);
        }
    }

    private Node? ChildNamed(ReadOnlySpan<char> name)
    {
        foreach (Node child in children)
        {
            if (name.SequenceEqual(child.Name))
            {
                return child;
            }
        }
        return null;
    }
}
