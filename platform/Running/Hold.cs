namespace Lanterns.Platform;

/// <summary>
/// Somebody's hand on a <see cref="Switch{T}"/>. It lets go when it is disposed of, and at the latest when its owner goes: so
/// nobody who dies can leave a dead window or a game that stands still.
/// </summary>
/// <param name="owner">a component or an object, as long as it is active in the tree, or a task that runs</param>
public sealed class Hold(object owner) : IDisposable
{
    private bool isOver;

    internal bool IsHeld => !isOver && owner switch
    {
        Node node => node.IsActiveInTree,
        Component component => !component.IsDestroyed && component.Node.IsActiveInTree,
        GameTask task => !task.IsDone,
        _ => throw new ArgumentException($"A {owner.GetType().Name} has no end that anybody could see."),
    };

    public void Dispose() => isOver = true;
}
