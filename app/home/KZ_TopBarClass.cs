namespace Lanterns.App;

/// <summary>The strip with the player's figures. Screens that want the whole height take it away and bring it back.</summary>
public sealed class KZ_TopBarClass : Single<KZ_TopBarClass>
{
    public void Show() => Node.Active = true;

    /// <summary>From wherever the player is to the quests, which stamina is for.</summary>
    public static void ToTown() => instance?.TownButtonClick();

    public void TownButtonClick() => KZ_MainButtonBarClass.To(HomeTarget.Quest);

    public void MenuButtonClick() => KZ_MainButtonBarClass.instance?.OtherButtonClick();
}
