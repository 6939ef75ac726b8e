namespace Lanterns.Platform;

/// <summary>
/// Numbers all objects by their order in the tree: parents before their children, and these one after another. There
/// are gaps between the numbers: for an object's components, and so that an object can be added or moved without
/// numbering the others again. It also finds the mask around each object.
/// </summary>
internal sealed class TreeOrder(Node root)
{
    /// <summary>The gap between two numbers: after all objects were numbered again, and when one is added.</summary>
    private const long Wide = 1L << 44, Narrow = 1L << 30;

    /// <summary>The smallest gap: more than any object has components.</summary>
    private const long Least = 100;

    /// <summary>Numbers an object that was added or moved, with everything below.</summary>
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

    /// <summary>A new object is its parent's last child, so that one is tried first.</summary>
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
