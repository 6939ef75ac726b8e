namespace Lanterns.Platform;

/// <summary>
/// Copies of one object that are used again and again, for what appears all the time: sparks, numbers, coins. Whoever
/// takes one returns it by making it inactive; it is restored before it is handed out again.
/// </summary>
/// <param name="parent">gets the copies as children</param>
public sealed class Pool(Node template, Node parent)
{
    private readonly List<(Node Node, Imprint New)> copies = [];

    /// <summary>How many copies there are, used or not.</summary>
    public int Count => copies.Count;

    /// <summary>An unused copy, made active.</summary>
    public Node Take()
    {
        for (int i = 0; i < copies.Count; i++)
        {
            (Node node, Imprint whole) = copies[i];
            if (!node.Active || node.IsDestroyed)
            {
                if (whole.IsWhole)
                {
                    if (node.Parent != parent)
                    {
                        parent.Add(node);
                    }
                    Game.Current.Tweens.StopBelow(node);
                    whole.Restore();
                    return SwitchOn(node);
                }
                node.Destroy();
                copies.RemoveAt(i--);
            }
        }
        return SwitchOn(Make());
    }

    /// <summary>Makes this many in advance, at a moment when the player has to wait anyway.</summary>
    public void Prepare(int count)
    {
        while (copies.Count < count)
        {
            Make();
        }
    }

    /// <summary>Destroys unused copies.</summary>
    public void Tidy()
    {
        foreach ((Node node, _) in copies)
        {
            if (!node.Active)
            {
                node.Destroy();
            }
        }
        copies.RemoveAll(static copy => copy.Node.IsDestroyed);
    }

    /// <summary>Destroys them all.</summary>
    public void Clear()
    {
        copies.ForEach(static copy => copy.Node.Destroy());
        copies.Clear();
    }

    private static Node SwitchOn(Node node)
    {
        node.Active = true;
        return node;
    }

    private Node Make()
    {
        Node node = template.Copy();
        node.Active = false;
        parent.Add(node);
        copies.Add((node, new(node)));
        return node;
    }
}
