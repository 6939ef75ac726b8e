namespace Lanterns.Platform;

/// <summary>
/// Copies of one object that are used again and again, for what comes and goes all the time: sparks, numbers, coins. Whoever has
/// taken one gives it back by switching it off; the next gets it as if it were new, and nothing is left behind in memory.
/// </summary>
/// <param name="parent">where the copies hang</param>
public sealed class Pool(Node template, Node parent)
{
    private readonly List<(Node Node, Imprint New)> copies = [];

    /// <summary>How many there are, used or not.</summary>
    public int Count => copies.Count;

    /// <summary>One that nobody uses, switched on.</summary>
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

    /// <summary>Makes this many in advance, while the player waits anyway.</summary>
    public void Prepare(int count)
    {
        while (copies.Count < count)
        {
            Make();
        }
    }

    /// <summary>Destroys those that nobody uses.</summary>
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
