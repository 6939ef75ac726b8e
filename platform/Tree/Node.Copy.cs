namespace Lanterns.Platform;

/// <content>Copies of templates, and of rows that a screen repeats.</content>
public sealed partial class Node
{
    /// <summary>
    /// A copy with everything below. What its components refer to inside the copied part they refer to in the copy too.
    /// </summary>
    /// <param name="parent">where the copy hangs, at the same place seen from there; a template when left out</param>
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
