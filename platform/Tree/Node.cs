namespace Lanterns.Platform;

/// <summary>An object of the tree: a place that others hang on, and what its components make of it.</summary>
public sealed partial class Node
{
    private readonly List<Node> children = [];
    private readonly List<Component> components = [];
    private bool active = true;
    private int layer;

    public Node(string name = "") => Name = name;

    /// <summary>Makes an object in the tree.</summary>
    public Node(string name, Node parent)
        : this(name) => parent.Add(this);

    public string Name { get; set; }

    public Node? Parent { get; private set; }

    /// <summary>The tree that it belongs to. A template, or an object that was destroyed, has none.</summary>
    public World? World { get; private set; }

    public IReadOnlyList<Node> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    /// <summary>Survives the change of scenes, with everything below.</summary>
    public bool IsKept { get; private set; }

    /// <summary>Which cameras see it. Children that are added take it over.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            layer = value;
            foreach (Node child in children)
            {
                child.Layer = value;
            }
            World?.Changed();
        }
    }

    /// <summary>Its own switch. See <see cref="IsActiveInTree"/>.</summary>
    public bool Active
    {
        get => active;
        set
        {
            if (active != value)
            {
                active = value;
                World?.Refresh(this);
            }
        }
    }

    /// <summary>It and all its parents are active.</summary>
    public bool IsActiveInTree { get; internal set; }

    /// <summary>All names from the top down, for the log.</summary>
    public string Path => Parent?.Parent == null ? Name : $"{Parent.Path}/{Name}";

    public T Add<T>()
        where T : Component, new()
    {
        var component = new T();
        Add(component);
        return component;
    }

    public void Add(Component component)
    {
        component.Node = this;
        components.Add(component);
        World?.Enter(component);
    }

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

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    /// <summary>Its components of this type and those of everything below, in the order of the tree.</summary>
    public IEnumerable<T> GetAll<T>()
        where T : class =>
        components.OfType<T>().Concat(children.ToArray().SelectMany(child => child.GetAll<T>()));

    /// <summary>The nearest component of this type, here or above.</summary>
    public T? GetAbove<T>()
        where T : class => Get<T>() ?? Parent?.GetAbove<T>();

    public void Remove(Component component)
    {
        if (components.Remove(component))
        {
            World?.Leave(component);
        }
    }

    /// <summary>The child at this path, "Pay/OKButton/Text", also while it is inactive. Null when there is none.</summary>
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
    public Node? FindDeep(string name)
    {
        foreach (Node child in children)
        {
            if ((child.Name == name ? child : child.FindDeep(name)) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    public void Add(Node child) => child.SetParent(this);

    /// <summary>Hangs it on another object, as its last child.</summary>
    /// <param name="keepPlace">it stays where it is in the world; otherwise its place is the same seen from the new parent</param>
    public void SetParent(Node parent, bool keepPlace = false)
    {
        if (parent == this || parent.IsBelow(this))
        {
            throw new InvalidOperationException($"{Name} can't hang on itself.");
        }
        (Vector3 place, Quaternion turn, Vector3 size) = keepPlace ? (WorldPosition, WorldRotation, WorldScale) : default;
        World? from = World;
        Parent?.children.Remove(this);
        Parent = parent;
        parent.children.Add(this);
        if (parent.layer != layer && from == null)
        {
            Layer = parent.layer;
        }
        Moved();
        if (keepPlace)
        {
            (WorldPosition, WorldRotation, WorldScale) = (place, turn, size);
        }
        if (from == parent.World)
        {
            from?.Refresh(this);
            from?.Changed();
            return;
        }
        from?.Leave(this);
        parent.World?.Enter(this);
    }

    /// <summary>Its place among its parent's children: later ones are drawn over earlier ones.</summary>
    public void SetIndex(int index)
    {
        if (Parent is { } parent)
        {
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(index, 0, parent.children.Count), this);
            World?.Changed();
        }
    }

    /// <summary>Lets it, with everything below, survive the change of scenes.</summary>
    public void Keep()
    {
        if (World is { } world)
        {
            IsKept = true;
            SetParent(world.Root, keepPlace: true);
        }
    }

    /// <summary>Takes it out of the tree for good, at once, with everything below.</summary>
    public void Destroy()
    {
        if (IsDestroyed)
        {
            return;
        }
        MarkDestroyed();
        Parent?.children.Remove(this);
        World?.Leave(this);
        Parent = null;
    }

    public override string ToString() => Path;

    internal void Belong(World? world) => World = world;

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (Node child in children)
        {
            child.MarkDestroyed();
        }
    }

    private bool IsBelow(Node other) => Parent != null && (Parent == other || Parent.IsBelow(other));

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
