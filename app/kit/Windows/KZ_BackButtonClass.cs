namespace Lanterns.App;

/// <summary>
/// Tells whether the back key was pressed for its owner, once for each press. On a button, the key clicks the button. While buttons are
/// switched off, so is the key.
/// </summary>
public sealed class KZ_BackButtonClass : Component
{
    private bool isBackButtonDown;

    /// <param name="selfOnly">the owner is a window over the screen, which the key closes</param>
    public bool IsBackButtonClick(bool selfOnly)
    {
        if (!Game.Input.Pressed("Escape"))
        {
            isBackButtonDown = false;
            return false;
        }
        IPopup? owner = selfOnly ? Node.GetAbove<IPopup>() : null;
        if (isBackButtonDown || !Game.Input.IsOpen || KZ_ConnectingMsgClass.IsConnection() || Game.Own<Popups>().Foremost != owner)
        {
            return false;
        }
        return isBackButtonDown = true;
    }

    /// <summary>The press that made it appear isn't meant for it.</summary>
    protected override void OnEnabled() => isBackButtonDown = Game.Input.Pressed("Escape");

    protected override void OnFrame()
    {
        if (Get<Button>() is { } button && IsBackButtonClick(Node.GetAbove<IPopup>() is { IsOpen: true }))
        {
            button.Click();
        }
    }
}
