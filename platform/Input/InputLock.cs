namespace Lanterns.Platform;

/// <summary>Keeps the interface's buttons switched off as long as it is held and its owner lives.</summary>
public sealed class InputLock(object owner) : IDisposable
{
    private bool isReleased;

    public bool IsHeld => !isReleased && owner switch
    {
        Component component => !component.IsDestroyed && component.Node.IsActiveInTree,
        GameTask task => !task.IsDone,
        _ => true,
    };

    public void Dispose() => isReleased = true;
}
