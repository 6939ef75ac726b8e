namespace Lanterns.Platform;

/// <summary>
/// Knows for every object where it stands in the tree: its number grows from parents to children and from one child to the
/// next. Between two numbers there is room: for an object's components, and so that whoever comes or moves gets numbers without a
/// look at the others. It also knows which mask lies around an object.
/// </summary>
internal sealed class TreeOrder(Node root)
{
    /// <summary>From one number to the next, after all are given again and when an object comes.</summary>
    private const long Wide = 1L << 44, Narrow = 1L << 30;

    /// <summary>More components than any object has.</summary>
    private const long Least = 100;

    /// <summary>Numbers an object that has a new place, with all that hangs on it.</summary>
    public void Place(Node node)
    {
        long last = node.Parent == null ? 0 : Before(node), room = After(node) - last;
        long step = Math.Min(Narrow, room / (Count(node) + 1));
        if (step >= Least)
        {
            Number(node, MaskIn(node.Parent), ref last, step);
            return;
        }
        last = 0;
        Number(root, null, ref last, Wide);
    }

    private static long Before(Node node)
    {
        int index = IndexOf(node);
        Node last = index == 0 ? node.Parent! : node.Parent!.Children[index - 1];
        while (index > 0 && last.Children.Count > 0)
        {
            last = last.Children[^1];
        }
        return last.Rank;
    }

    private static long After(Node node)
    {
        for (; node.Parent is { } parent; node = parent)
        {
            int next = IndexOf(node) + 1;
            if (next < parent.Children.Count)
            {
                return parent.Children[next].Rank;
            }
        }
        return long.MaxValue;
    }

    /// <summary>Newcomers are their parent's last child.</summary>
    private static int IndexOf(Node node)
    {
        List<Node> children = node.Parent!.ChildList;
        return children[^1] == node ? children.Count - 1 : children.IndexOf(node);
    }

    private static int Count(Node node)
    {
        int count = 1;
        foreach (Node child in node.ChildList)
        {
            count += Count(child);
        }
        return count;
    }

    private static Mask? MaskIn(Node? node) => node?.Get<Mask>() ?? node?.Mask;

    private static void Number(Node node, Mask? mask, ref long last, long step)
    {
        (node.Rank, node.Mask) = (last += step, mask);
        node.Changes++;
        if (node.ChildList.Count > 0)
        {
            mask = MaskIn(node);
            foreach (Node child in node.ChildList)
            {
                Number(child, mask, ref last, step);
            }
        }
    }
}
