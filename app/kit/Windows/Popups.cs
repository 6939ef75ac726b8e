namespace Lanterns.App;

/// <summary>All windows, so that the back key can find the foremost one.</summary>
internal sealed class Popups
{
    private readonly List<IPopup> all = [];

    private int frame;

    /// <summary>
    /// The window that the back key belongs to; null for the screen behind them all. It stays the same for a whole frame, or the
    /// press that closes a window would also reach what lies behind it.
    /// </summary>
    public IPopup? Foremost
    {
        get
        {
            int now = Game.Current.Clock.Frame;
            if (frame != now)
            {
                frame = now;
                field = null;
                foreach (IPopup popup in all)
                {
                    if (popup.IsOpen && (field == null || popup.Node.WorldPosition.Z < field.Node.WorldPosition.Z))
                    {
                        field = popup;
                    }
                }
            }
            return field;
        }
    }

    /// <summary>Among equally near windows, the latest is on top.</summary>
    public void Add(IPopup popup) => all.Insert(0, popup);

    public void Remove(IPopup popup) => all.Remove(popup);
}

internal interface IPopup
{
    /// <summary>It lies over the screen now, and the back key closes it.</summary>
    bool IsOpen { get; }

    Node Node { get; }
}
