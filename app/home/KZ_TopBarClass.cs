namespace Lanterns.App;

/// <summary>The strip with the player's figures. Screens that want the whole height take it away and bring it back.</summary>
public sealed class KZ_TopBarClass : Single<KZ_TopBarClass>
{
    public void Show() => Node.Active = true;

    public void MenuButtonClick() => KZ_MainButtonBarClass.instance?.OtherButtonClick();
}
