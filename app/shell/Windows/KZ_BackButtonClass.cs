namespace Lanterns.App;

/// <summary>Tells whether the back key was pressed for its owner: at most once for each press.</summary>
public sealed class KZ_BackButtonClass : Component
{
    private bool isBackButtonDown;

    /// <param name="selfOnly">the owner is a window over the others, which closes itself with the key</param>
    public bool IsBackButtonClick(bool selfOnly)
    {
        if (!Game.Input.Pressed("Escape"))
        {
            isBackButtonDown = false;
            return false;
        }
        if (isBackButtonDown || KZ_ConnectingMsgClass.IsConnection() || (!selfOnly && Game.Own<Popups>().AnyOpen))
        {
            return false;
        }
        return isBackButtonDown = true;
    }

    /// <summary>The press that opened a window doesn't close it as well.</summary>
    protected override void OnEnabled() => isBackButtonDown = Game.Input.Pressed("Escape");
}
