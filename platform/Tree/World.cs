namespace Lanterns.Platform;

/// <summary>The tree of all objects of a game, and the callbacks that their components get.</summary>
public sealed partial class World
{
    private readonly CallbackLists lists = new();
    private readonly List<Component> starting = [];

    internal World(Game game)
    {
        Game = game;
        Root = new("") { IsActiveInTree = true };
        Root.World = this;
        SceneRoot = new("Scene", Root);
    }

    public Game Game { get; }

    /// <summary>What hangs here directly survives the change of scenes.</summary>
    public Node Root { get; }

    /// <summary>Grows whenever an object comes, goes, moves in the tree or changes its switch.</summary>
    public int Version { get; private set; }

    /// <summary>The first object with this name, wherever it is. An active one goes before an inactive one.</summary>
    public Node? Find(string name) => Root.FindDeep(name, active: true) ?? Root.FindDeep(name);

    /// <summary>The first component of this type, wherever it is.</summary>
    public T? FindAny<T>()
        where T : class => Root.GetAll<T>().FirstOrDefault();

    internal void Changed() => Version++;

    internal void Enter(Node node)
    {
        Changed();
        var entered = new List<Component>();
        Enter(node, entered);
        foreach (Component component in entered)
        {
            // One that finds itself superfluous may have taken the whole object out of the tree already.
            if (!component.IsDestroyed)
            {
                Call(component, static component => component.OnCreated());
            }
        }
        foreach (Component component in entered)
        {
            Refresh(component);
        }
    }

    internal void Enter(Component component)
    {
        Changed();
        lists.Add(component);
        Call(component, static component => component.OnCreated());
        Refresh(component);
    }

    internal void Leave(Node node)
    {
        Changed();
        foreach (Node child in node.Children.ToArray())
        {
            Leave(child);
        }
        foreach (Component component in node.Components.ToArray())
        {
            Leave(component);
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
        lists.Remove(component);
        Call(component, static component => component.OnDestroyed());
    }

    /// <summary>Follows a change of an object's switch, or of its parent.</summary>
    internal void Refresh(Node node)
    {
        bool active = node.Active && node.Parent is { IsActiveInTree: true };
        if (active == node.IsActiveInTree)
        {
            return;
        }
        Changed();
        node.IsActiveInTree = active;
        foreach (Component component in node.Components.ToArray())
        {
            Refresh(component);
            if (!active)
            {
                Game.Tasks.Stop(component);
            }
        }
        foreach (Node child in node.Children.ToArray())
        {
            Refresh(child);
        }
    }

    internal void Refresh(Component component)
    {
        bool live = component.Enabled && component.Node.IsActiveInTree && !component.IsDestroyed;
        if (live == component.IsLive)
        {
            return;
        }
        if (!live)
        {
            Disable(component);
            return;
        }
        component.IsLive = true;
        if (!component.HasStarted)
        {
            starting.Add(component);
        }
        Call(component, static component => component.OnEnabled());
    }

    private void Enter(Node node, List<Component> entered)
    {
        node.World = this;
        node.IsActiveInTree = node.Active && node.Parent is null or { IsActiveInTree: true };
        foreach (Component component in node.Components)
        {
            lists.Add(component);
            entered.Add(component);
        }
        foreach (Node child in node.Children)
        {
            Enter(child, entered);
        }
    }

    private void Disable(Component component)
    {
        if (component.IsLive)
        {
            component.IsLive = false;
            Call(component, static component => component.OnDisabled());
        }
    }

    /// <summary>A component that fails costs its own callback and a line in the log, not the game.</summary>
    private void Call(Component component, Action<Component> callback)
    {
        try
        {
            callback(component);
        }
        catch (Exception error)
        {
            Game.Log.Error($"{component.Node.Path}: {component.GetType().Name}: {error}");
        }
    }
}
