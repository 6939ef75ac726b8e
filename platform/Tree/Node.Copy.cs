namespace Lanterns.Platform;

/// <content>Copies of templates, and of rows that a screen repeats.</content>
public sealed partial class Node
{
    /// <summary>
    /// A copy with everything below. Where components refer to objects inside the copied part, the copies refer to the
    /// copied objects.
    /// </summary>
    /// <param name="parent">gets the copy as its last child; if left out, the copy isn't part of the tree yet</param>
    public Node Copy(Node? parent = null)
    {
        var twins = new Dictionary<object, object>();
        Node copy = Twin(twins);
        foreach (object twin in twins.Values)
        {
            if (twin is Component component)
            {
                FieldsToCopy.Of(component.GetType()).Mend(component, twins);
                component.OnCopied();
            }
        }
        parent?.Add(copy);
        return copy;
    }

    private Node Twin(Dictionary<object, object> twins)
    {
        var twin = new Node(Name)
        {
            active = active,
            layer = layer,
            Speed = Speed,
            position = position,
            scale = scale,
            angles = angles,
            rotation = rotation,
        };
        twins.Add(this, twin);
        foreach (Component component in components)
        {
            Component copy = component.Clone();
            copy.Node = twin;
            twin.components.Add(copy);
            twins.Add(component, copy);
        }
        foreach (Node child in children)
        {
            Node copy = child.Twin(twins);
            copy.Parent = twin;
            twin.children.Add(copy);
        }
        return twin;
    }
}
