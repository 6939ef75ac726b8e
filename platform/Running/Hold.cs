namespace Lanterns.Platform;

/// <summary>
/// Keeps a <see cref="HeldValue{T}"/> at a value until it is disposed of, or its owner is gone: so a screen that fails
/// can't leave the game locked or paused.
/// </summary>
/// <param name="owner">an object or component, which counts as gone once it isn't active in the tree, or a task</param>
public sealed class Hold(object owner) : IDisposable
{
    private bool isOver;

    internal bool IsHeld => !isOver && owner switch
    {
        Node node => node.IsActiveInTree,
        Component component => !component.IsDestroyed && component.Node.IsActiveInTree,
        GameTask task => !task.IsDone,
        _ => throw new ArgumentException($"A {owner.GetType().Name} can't own a hold: nothing says when it is gone."),
    };

    public void Dispose() => isOver = true;
}
