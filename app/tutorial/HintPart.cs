namespace Lanterns.App;

/// <summary>A hint's place in its layer. It lies on what the hint is about, and stays there while that moves.</summary>
public sealed class HintPart : Component
{
    /// <summary>Half the size of what has none.</summary>
    private static readonly Vector2 Small = new(40);

    private Node? target;

    /// <summary>What it is about: its path, from the first object of that name on.</summary>
    public string Target { get; set; } = "";

    /// <summary>False: there are many to choose from, and it is the heading above them, which the words may cover.</summary>
    public bool Points { get; set; } = true;

    /// <summary>What it is about can be seen. It may still be on its way, or gone for a while.</summary>
    public bool IsSeen => (target ??= Find()) is { IsActiveInTree: true };

    /// <summary>How near the target is: what covers it covers the hint, too.</summary>
    public float Nearness => target?.WorldPosition.Z ?? 0;

    /// <summary>To be called before it is shown: the screen that it was on may have been made anew.</summary>
    public void Forget() => target = null;

    /// <summary>Goes to its target.</summary>
    /// <returns>left, bottom, right, top of the target in the layer</returns>
    public Vector4 Follow()
    {
        Vector3 place = Node.Parent!.FromWorld(target!.WorldPosition);
        Node.Position = place with { Z = Node.Z };
        Vector4 box = target.Get<TouchArea>()?.Box ?? target.Get<Sprite>()?.Box ?? new(-Small, Small.X, Small.Y);
        Vector3 low = Node.Parent.FromWorld(target.ToWorld(new(box.X, box.Y, 0))), high = Node.Parent.FromWorld(target.ToWorld(new(box.Z, box.W, 0)));
        return new(Math.Min(low.X, high.X), Math.Min(low.Y, high.Y), Math.Max(low.X, high.X), Math.Max(low.Y, high.Y));
    }

    private Node? Find()
    {
        int slash = Target.IndexOf('/');
        return Game.World.Find(Target[..slash])?.Find(Target.AsSpan(slash + 1));
    }
}
