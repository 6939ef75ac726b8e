namespace Lanterns.App;

/// <summary>A page that lies over the screen of a feast or a hunt.</summary>
public abstract class EventPage : Component
{
    private Action? closed;

    /// <param name="then">what follows when the player closes it</param>
    protected void Open(Action then)
    {
        closed = then;
        Node.Active = true;
    }

    public void CloseButton()
    {
        Game.Stage.LetGo(Node);
        Node.Active = false;
        closed?.Invoke();
    }
}
