namespace Lanterns.Platform;

/// <summary>
/// Remembers the state of an object and everything below it, in order to restore it: places, what is active, and the
/// public properties of its components. Their private state is up to them, in <see cref="Component.OnEnabled"/>.
/// </summary>
internal sealed class Imprint
{
    private readonly Node node;
    private readonly Node[] children;
    private readonly Imprint[] below;
    private readonly Action[] settings;
    private readonly (Vector3 Position, Vector3 Scale, Vector3 Angles, float Speed, int Layer, bool Active) state;

    public Imprint(Node node)
    {
        this.node = node;
        state = (node.Position, node.Scale, node.Angles, node.Speed, node.Layer, node.Active);
        settings = [.. node.Components
            .SelectMany(static component => Setting.Of(component.GetType()).Select(setting => setting.Remember(component)))
            .OfType<Action>()];
        children = [.. node.Children];
        below = [.. children.Select(static child => new Imprint(child))];
    }

    /// <summary>No part of it was destroyed.</summary>
    public bool IsWhole => !node.IsDestroyed && Array.TrueForAll(below, static part => part.IsWhole);

    public void Restore()
    {
        foreach (Action setting in settings)
        {
            setting();
        }
        for (int i = 0; i < children.Length; i++)
        {
            if (node.Children.Count <= i || node.Children[i] != children[i])
            {
                children[i].SetParent(node);
                children[i].SetIndex(i);
            }
        }
        while (node.Children.Count > children.Length)
        {
            node.Children[^1].Destroy();
        }
        (node.Position, node.Scale, node.Angles) = (state.Position, state.Scale, state.Angles);
        (node.Speed, node.Active) = (state.Speed, state.Active);
        if (node.Layer != state.Layer)
        {
            node.Layer = state.Layer;
        }
        foreach (Imprint part in below)
        {
            part.Restore();
        }
    }
}
