namespace Lanterns.App;

/// <summary>An item or a weapon in a list: its picture in the frame of its grade, and how many there are or how good it is.</summary>
public sealed class ThingCell : Component
{
    private static readonly IReadOnlyList<string> Frames = ["item-0", "item-1", "item-2", "item-3", "item-4"];

    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("ButtonGraphic/Frame")] private readonly Sprite frame = null!;
    [Child("ButtonGraphic/Count")] private readonly Text count = null!;

    public void ShowItem(int itemID, int howMany, int grade = 0)
    {
        icon.SetItemIcon(KZ_ItemDataDefine.Instance.Find(itemID)?.icon ?? 0);
        Frame(grade);
        count.Write($"x{howMany}");
    }

    public void ShowWeapon(JX_WeaponData weapon)
    {
        icon.SetTicketIcon(weapon.weaponDefine?.icon ?? weapon.ID);
        Frame(weapon.weaponDefine?.grade ?? 0);
        count.Write($"+{weapon.level}");
    }

    private void Frame(int grade) => frame.Picture = Game.Layouts.PictureOf(Frames[Math.Clamp(grade, 0, Frames.Count - 1)]);
}
