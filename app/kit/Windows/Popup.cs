namespace Lanterns.App;

/// <summary>
/// Lies over the screen while it is active. The back key belongs to it meanwhile: it clicks the button in it that has a
/// <see cref="KZ_BackButtonClass"/>.
/// </summary>
public sealed class Popup : Component, IPopup
{
    bool IPopup.IsOpen => Node.IsActiveInTree;

    protected override void OnCreated() => Game.Own<Popups>().Add(this);

    protected override void OnDestroyed() => Game.Own<Popups>().Remove(this);
}
