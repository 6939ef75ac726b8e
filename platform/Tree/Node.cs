namespace Lanterns.Platform;

/// <summary>An object of the tree: it has a place and children, and its components make it do something.</summary>
public sealed partial class Node
{
    private readonly List<Node> children = [];
    private readonly List<Component> components = [];
    private bool active = true;
    private int layer;

    public Node(string name = "") => Name = name;

    /// <summary>Makes an object and adds it to the parent.</summary>
    public Node(string name, Node parent)
        : this(name) => parent.Add(this);

    public string Name { get; set; }

    public Node? Parent
    {
        get;
        private set
        {
            field = value;
            RefreshPace();
        }
    }

    /// <summary>The tree that it belongs to. Null for templates and destroyed objects.</summary>
    public World? World { get; internal set; }

    public IReadOnlyList<Node> Children => children;

    public IReadOnlyList<Component> Components => components;

    public bool IsDestroyed { get; private set; }

    /// <summary>Decides which cameras see it. Children have the same one when they are added.</summary>
    public int Layer
    {
        get => layer;
        set
        {
            if (layer != value)
            {
                layer = value;
                World?.Game.Stage.Renew(this);
            }
            foreach (Node child in children)
            {
                child.Layer = value;
            }
        }
    }

    /// <summary>Whether it is active itself; its parents have to be, too: see <see cref="IsActiveInTree"/>.</summary>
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

    /// <summary>
    /// How fast time runs for it and everything below: tasks, tweens, clips, figures, particles. 1 is as fast as for
    /// its parent, 0 stands still.
    /// </summary>
    public float Speed
    {
        get;
        set
        {
            field = value;
            RefreshPace();
        }
    } = 1;

    /// <summary>How fast its time runs compared to the game's.</summary>
    public float Pace { get; private set; } = 1;

    /// <summary>It and all its parents are active.</summary>
    public bool IsActiveInTree { get; internal set; }

    /// <summary>
    /// Grows whenever it may look different from before: it has moved, or one of its components shows something else.
    /// </summary>
    internal int Changes { get; set; }

    /// <inheritdoc cref="TreeOrder"/>
    internal long Rank { get; set; }

    /// <summary>The mask that cuts it off: the nearest one above it.</summary>
    internal Mask? Mask { get; set; }

    internal List<Node> ChildList => children;

    internal List<Component> ComponentList => components;

    /// <summary>All names from the top down, such as "Scene/Menu/OKButton".</summary>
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

    public T GetOrAdd<T>()
        where T : Component, new() => Get<T>() ?? Add<T>();

    public void Add(Node child) => child.SetParent(this);

    /// <summary>Moves it to another parent, as its last child.</summary>
    /// <param name="keepPlace">keep its place in the world; otherwise it keeps its place relative to its parent</param>
    public void SetParent(Node parent, bool keepPlace = false)
    {
        if (parent == this || parent.IsBelow(this))
        {
            throw new InvalidOperationException($"{Name} can't be its own parent.");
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
        Turned();
        if (keepPlace)
        {
            (WorldPosition, WorldRotation, WorldScale) = (place, turn, size);
        }
        if (from == parent.World)
        {
            from?.Moved(this);
            from?.Refresh(this);
            return;
        }
        from?.Leave(this);
        parent.World?.Enter(this);
    }

    /// <summary>Moves it to this place among its parent's children. Later ones are drawn over earlier ones.</summary>
    public void SetIndex(int index)
    {
        if (Parent is { } parent)
        {
            parent.children.Remove(this);
            parent.children.Insert(Math.Clamp(index, 0, parent.children.Count), this);
            World?.Moved(this);
        }
    }

    /// <summary>Lets it survive changes of scene, with everything below.</summary>
    public void Keep()
    {
        if (World is { } world)
        {
            SetParent(world.Root, keepPlace: true);
        }
    }

    /// <summary>Removes it from the tree at once and forever, with everything below.</summary>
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

    private void RefreshPace()
    {
        float pace = Parent == null ? Speed : Speed * Parent.Pace;
        if (Pace != pace)
        {
            Pace = pace;
            foreach (Node child in children)
            {
                child.RefreshPace();
            }
        }
    }

    private void MarkDestroyed()
    {
        IsDestroyed = true;
        foreach (Node child in children)
        {
            child.MarkDestroyed();
        }
    }

    internal bool IsIn(Node other) => this == other || IsBelow(other);

    internal bool IsBelow(Node other) => Parent != null && (Parent == other || Parent.IsBelow(other));
}
