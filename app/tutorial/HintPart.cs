namespace Lanterns.App;

/// <summary>A hint's place in its layer. It lies on what the hint is about, and stays there while that moves.</summary>
public sealed class HintPart : Component
{
    /// <summary>Half the size of what has none.</summary>
    private static readonly Vector2 Small = new(40);

    private readonly List<Node> targets = [];
    private Func<IEnumerable<Node?>>? finds;

    /// <summary>What it is about: its path, from the first object of that name on.</summary>
    public string Target { get; set; } = "";

    /// <summary>The path of the panel that it stands on: the words lie above that, or they would cover what else can be touched there.</summary>
    public string Panel { get; set; } = "";

    /// <summary>The words lie beside it, and not over whoever stands in the screen's middle.</summary>
    public bool Beside { get; set; }

    /// <summary>By day the words lie in the screen's middle, between the shortcuts at its edges and above the banners.</summary>
    public bool Between { get; set; }

    /// <summary>A price stands in its lower corner: the flame stays below that.</summary>
    public bool HasPrice { get; set; }

    /// <summary>What it is about can be seen. It may still be on its way, or gone for a while.</summary>
    public bool IsSeen
    {
        get
        {
            if (finds != null || targets.Count == 0)
            {
                Find();
            }
            return targets.Count > 0 && targets.TrueForAll(static target => target.IsActiveInTree);
        }
    }

    /// <summary>How near the target is: what covers it covers the hint, too.</summary>
    public float Nearness
    {
        get
        {
            float nearest = float.MaxValue;
            foreach (Node target in targets)
            {
                nearest = Math.Min(nearest, target.WorldPosition.Z);
            }
            return nearest;
        }
    }

    /// <summary>The target, or the first of several.</summary>
    public Node Subject => targets[0];

    /// <summary>To be called before it is shown: the screen that it was on may have been made anew.</summary>
    /// <param name="finds">looks for the target, in place of the path</param>
    public void Begin(Func<IEnumerable<Node?>>? finds = null)
    {
        this.finds = finds;
        targets.Clear();
    }

    /// <summary>The same for one that stays.</summary>
    public void Begin(Node target)
    {
        Begin();
        targets.Add(target);
    }

    /// <summary>A window lies over it that it isn't about.</summary>
    public bool IsBehind(Node? window)
    {
        if (window == null || window.WorldPosition.Z >= Nearness)
        {
            return false;
        }
        foreach (Node target in targets)
        {
            if (IsIn(target, window))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>How high the panel reaches in the layer; without one, as low as can be.</summary>
    public float PanelTop => Panel.Length > 0 && Find(Panel) is { } panel ? BoxOf(panel).W : float.MinValue;

    /// <summary>Goes to its target.</summary>
    /// <returns>left, bottom, right, top of the target in the layer</returns>
    public Vector4 Follow()
    {
        Vector3 place = Node.Parent!.FromWorld(targets[0].WorldPosition);
        Node.Position = place with { Z = Node.Z };
        Vector4 all = BoxOf(targets[0]);
        for (int i = 1; i < targets.Count; i++)
        {
            Vector4 box = BoxOf(targets[i]);
            all = new(Math.Min(all.X, box.X), Math.Min(all.Y, box.Y), Math.Max(all.Z, box.Z), Math.Max(all.W, box.W));
        }
        return all;
    }

    private static bool IsIn(Node? node, Node window)
    {
        while (node != null && node != window)
        {
            node = node.Parent;
        }
        return node != null;
    }

    private Vector4 BoxOf(Node target)
    {
        Vector4 box = target.Get<TouchArea>()?.Box ?? target.Get<Sprite>()?.Box
            ?? (target.Get<TextureQuad>() is { } picture ? new(-picture.Size / 2, picture.Size.X / 2, picture.Size.Y / 2) : new(-Small, Small.X, Small.Y));
        Node layer = Node.Parent!;
        Vector3 low = layer.FromWorld(target.ToWorld(new(box.X, box.Y, 0))), high = layer.FromWorld(target.ToWorld(new(box.Z, box.W, 0)));
        return new(Math.Min(low.X, high.X), Math.Min(low.Y, high.Y), Math.Max(low.X, high.X), Math.Max(low.Y, high.Y));
    }

    private void Find()
    {
        targets.Clear();
        targets.AddRange((finds?.Invoke() ?? [Find(Target)]).OfType<Node>());
    }

    private Node? Find(string path)
    {
        int slash = path.IndexOf('/');
        return Game.World.Find(path[..slash])?.Find(path.AsSpan(slash + 1));
    }
}
