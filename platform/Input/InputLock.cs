namespace Lanterns.Platform;

/// <summary>Keeps the interface's buttons switched off, or on, as long as it is held and its owner lives.</summary>
public sealed class InputLock(object owner, bool isOpen) : IDisposable
{
    private bool isReleased;

    /// <summary>The buttons answer in spite of earlier locks.</summary>
    public bool IsOpen => isOpen;

    public bool IsHeld => !isReleased && owner switch
    {
        Component component => !component.IsDestroyed && component.Node.IsActiveInTree,
        GameTask task => !task.IsDone,
        _ => true,
    };

    public void Dispose() => isReleased = true;
}
