namespace Lanterns.Platform;

/// <summary>The tree of all objects of a game, and the callbacks that their components get.</summary>
public sealed partial class World
{
    /// <summary>How many errors of one component are logged: it may fail in every frame.</summary>
    private const int MostFaults = 20;

    private readonly CallbackLists lists = new();
    private readonly List<Component> starting = [];
    private readonly TreeOrder order;

    /// <summary>
    /// Callbacks may change the tree, so the components or objects to go through are copied first. Nested calls share
    /// these two lists, each using the end for itself: this way nothing is allocated.
    /// </summary>
    private readonly List<Component> entering = [];
    private readonly List<Node> queue = [];

    internal World(Game game)
    {
        Game = game;
        Root = new("") { IsActiveInTree = true };
        Root.World = this;
        order = new(Root);
        SceneRoot = new("Scene", Root);
    }

    public Game Game { get; }

    /// <summary>The top of the tree. Its direct children survive changes of scene.</summary>
    public Node Root { get; }

    /// <summary>
    /// The first object with this name, wherever it is; an inactive one only if there is no active one.
    /// </summary>
    public Node? Find(string name) => Root.FindDeep(name, active: true) ?? Root.FindDeep(name);

    /// <summary>The first component of this type, wherever it is.</summary>
    public T? FindAny<T>()
        where T : class => Root.GetAll<T>().FirstOrDefault();

    /// <summary>To be called when an object was moved within the tree.</summary>
    internal void Moved(Node node) => order.Place(node);

    internal void Enter(Node node)
    {
        int first = entering.Count;
        order.Place(node);
        Register(node);
        int end = entering.Count;
        for (int i = first; i < end; i++)
        {
            // An earlier one may have destroyed the whole object, such as a second <see cref="Lasting{TSelf}"/>.
            if (!entering[i].IsDestroyed)
            {
                Call(entering[i], static component => component.OnCreated());
            }
        }
        for (int i = first; i < end; i++)
        {
            Refresh(entering[i]);
        }
        entering.RemoveRange(first, end - first);
    }

    internal void Enter(Component component)
    {
        if (component is Mask)
        {
            order.Place(component.Node);
        }
        lists.Add(component);
        if (component.Node.IsActiveInTree)
        {
            Game.Stage.Add(component);
        }
        Call(component, static component => component.OnCreated());
        Refresh(component);
    }

    internal void Leave(Node node)
    {
        Each(node, static (world, child) => world.Leave(child));
        if (node.IsActiveInTree)
        {
            Game.Stage.Remove(node);
        }
        for (int i = 0, count = node.Components.Count; i < count; i++)
        {
            Leave(node.Components[i]);
        }
        node.IsActiveInTree = false;
        node.World = null;
    }

    internal void Leave(Component component)
    {
        if (component.IsDestroyed)
        {
            return;
        }
        Disable(component);
        component.IsDestroyed = true;
        Game.Tasks.Stop(component);
        lists.Remove();
        Call(component, static component => component.OnDestroyed());
    }

    /// <summary>To be called when an object was activated or deactivated, or has another parent.</summary>
    internal void Refresh(Node node)
    {
        bool active = node.Active && node.Parent is { IsActiveInTree: true };
        if (active == node.IsActiveInTree)
        {
            return;
        }
        node.IsActiveInTree = active;
        if (active)
        {
            Game.Stage.Add(node);
        }
        else
        {
            Game.Stage.Remove(node);
        }
        for (int i = 0, count = node.Components.Count; i < count; i++)
        {
            Refresh(node.Components[i]);
            if (!active)
            {
                Game.Tasks.Stop(node.Components[i]);
            }
        }
        Each(node, static (world, child) => world.Refresh(child));
    }

    internal void Refresh(Component component)
    {
        bool live = component.Enabled && component.Node.IsActiveInTree && !component.IsDestroyed;
        if (live == component.IsLive)
        {
            return;
        }
        component.Node.Changes++;
        if (!live)
        {
            Disable(component);
            return;
        }
        component.IsLive = true;
        lists.Refresh(component);
        if (component is Visual visual)
        {
            Game.Stage.Show(visual);
        }
        if (!component.HasStarted)
        {
            starting.Add(component);
        }
        Call(component, static component => component.OnEnabled());
    }

    private void Each(Node node, Action<World, Node> action)
    {
        int first = queue.Count;
        queue.AddRange(node.ChildList);
        int end = queue.Count;
        for (int i = first; i < end; i++)
        {
            action(this, queue[i]);
        }
        queue.RemoveRange(first, end - first);
    }

    private void Register(Node node)
    {
        node.World = this;
        node.IsActiveInTree = node.Active && node.Parent is null or { IsActiveInTree: true };
        foreach (Component component in node.ComponentList)
        {
            lists.Add(component);
            entering.Add(component);
        }
        if (node.IsActiveInTree)
        {
            Game.Stage.Add(node);
        }
        foreach (Node child in node.ChildList)
        {
            Register(child);
        }
    }

    private void Disable(Component component)
    {
        if (component.IsLive)
        {
            component.IsLive = false;
            lists.Refresh(component);
            if (component is Visual visual)
            {
                visual.PresenceId++;
            }
            Call(component, static component => component.OnDisabled());
        }
    }

    /// <summary>A component that fails is logged, and the game goes on.</summary>
    private void Call(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception error)
        {
            LogFault(component, error);
        }
    }

    private void LogFault(Component component, Exception error)
    {
        if (component.Faults++ < MostFaults)
        {
            Game.Log.Error($"{component.Node.Path}: {component.GetType().Name}: {error}");
        }
    }
}
