namespace Lanterns.App;

/// <summary>
/// Marks something that lies over the screen while it is active. The back key then clicks the button inside that has a
/// <see cref="KZ_BackButtonClass"/>.
/// </summary>
public sealed class Popup : Component, IPopup
{
    bool IPopup.IsOpen => Node.IsActiveInTree;

    protected override void OnCreated() => Game.Own<Popups>().Add(this);

    protected override void OnDestroyed() => Game.Own<Popups>().Remove(this);
}
