namespace Lanterns.App;

/// <summary>The windows that are there, so that the back key can find the foremost one.</summary>
internal sealed class Popups
{
    private readonly List<IPopup> all = [];

    public bool AnyOpen => all.Exists(static popup => popup.IsOpen);

    public void Add(IPopup popup) => all.Add(popup);

    public void Remove(IPopup popup) => all.Remove(popup);
}

internal interface IPopup
{
    /// <summary>It lies over the screen and closes itself with the back key.</summary>
    bool IsOpen { get; }
}
