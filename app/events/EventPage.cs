namespace Lanterns.App;

/// <summary>A page over the screen of a point event ("feast") or a raid event ("hunt").</summary>
public abstract class EventPage : Component
{
    private Action? closed;

    /// <param name="then">runs when the player closes it</param>
    protected void Open(Action then)
    {
        closed = then;
        Node.Active = true;
    }

    public void CloseButton()
    {
        Game.Stage.ShrinkOut(Node);
        Node.Active = false;
        closed?.Invoke();
    }
}
