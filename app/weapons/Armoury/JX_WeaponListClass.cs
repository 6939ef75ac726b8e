namespace Lanterns.App;

/// <summary>All of the player's weapons, to look at or to choose one for a character.</summary>
public sealed class JX_WeaponListClass : Component
{
    [Child] private readonly UIFadeInOut slide = null!;
    [Child("Paper/List")] private readonly ListView list = null!;
    [Child("SortButton/ButtonGraphic/Text")] private readonly Sprite SortText = null!;
    [Child("SortLayer")] private readonly JX_WeaponSortClass SortLayer = null!;
    [Child("CountBox")] private readonly CountBox CountBox = null!;

    private JX_WeaponData[] shown = [];
    private int CharUID, Slot;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The character who gets a weapon; null if the player is only looking.</summary>
    private KZ_CharData? For => CharUID > 0 ? Data.FindCharByUID(CharUID) : null;

    /// <param name="charUID">0 if the player is only looking</param>
    /// <param name="slot">the hand: 0 or 1</param>
    public void Show(int charUID, int slot)
    {
        (CharUID, Slot) = (charUID, slot);
        Node.Active = true;
        slide.MoveEffect(ScreenCmd.Outside(1100), 0, false);
        list.Area.Value = 0;
        // Sorts new and upgraded weapons in.
        Data.WeaponSorting(Data.weaponSortType, force: true);
        BuildList();
    }

    public void SortButtonClick() => SortLayer.Show(BuildList);

    /// <summary>Called when a weapon has changed or is gone.</summary>
    public void RefreshButton(int weaponUID) => BuildList();

    public void Leave() => slide.MoveEffect(-ScreenCmd.Outside(1100), false);

    protected override void OnCreated()
    {
        SortLayer.Node.Active = false;
        list.Tapped = i => JX_WeaponInfoClass.Open(CharUID, Slot, shown[i].UID, RefreshButton);
    }

    private void BuildList()
    {
        // A weapon that isn't in the table can't be shown, but still counts towards the limit.
        shown = [.. Data.weaponData.Where(static weapon => (weapon.weaponDefine ??= JX_WeaponTable.Instance.Find(weapon.ID)) != null)];
        list.Show(shown, Fill, stays: true);
        CountBox.Show(Data.weaponData.Count, Data.playerData.weaponLimit);
        SortText.Picture = Game.Layouts.PictureOf(JX_WeaponSortClass.LabelOf(Data.weaponSortType));
    }

    private void Fill(Cell cell, JX_WeaponData weapon)
    {
        JX_WeaponButtonClass button = cell.Get<JX_WeaponButtonClass>()!;
        button.SetInfo(weapon);
        button.ShowStatus(Data.weaponSortType);
        button.Mark(For?.weaponSlot[Slot] == weapon.UID, For is not { } owner || weapon.weaponDefine!.condition.isActive(owner));
    }
}
