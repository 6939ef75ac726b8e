namespace Lanterns.App;

/// <summary>The strip with the player's figures. Screens that want the whole height take it away and bring it back.</summary>
public sealed class KZ_TopBarClass : Single<KZ_TopBarClass>
{
    public static void ToTown() => KZ_MainButtonBarClass.To(HomeTarget.Quest);

    public void Show() => Node.Active = true;

    /// <summary>Stamina is what quests are paid with.</summary>
    public void TownButtonClick() => ToTown();

    public void MenuButtonClick() => KZ_MainButtonBarClass.instance?.OtherButtonClick();
}
