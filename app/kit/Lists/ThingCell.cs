namespace Lanterns.App;

/// <summary>An item or a weapon in a list: its picture in the frame of its grade, and how many there are or how good it is.</summary>
public sealed class ThingCell : Component
{
    private static readonly IReadOnlyList<string> Frames = ["item-0", "item-1", "item-2", "item-3", "item-4"];

    /// <summary>An item's grade follows from its price: these are the prices at which grades 1 to 4 begin.</summary>
    private static readonly IReadOnlyList<int> Worth = [80, 180, 400, 600];

    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("ButtonGraphic/Frame")] private readonly Sprite frame = null!;
    [Child("ButtonGraphic/Count")] private readonly Text count = null!;

    /// <summary>Opens a dialog that explains an item.</summary>
    public static void Explain(int itemID) =>
        KZ_MessageDialogClass.Show($"{ST.s(ST.ITEM_NAME + itemID)}\n\n{ST.s(ST.ITEM_DESC + itemID)}", closeOK: true);

    /// <summary>From 0 to 4.</summary>
    public static int GradeOf(int itemID) =>
        Worth.Count(price => KZ_ItemDataDefine.Instance.Find(itemID)?.sellPrice >= price);

    /// <param name="howMany">0 hides the number</param>
    public void ShowItem(int itemID, int howMany)
    {
        icon.SetItemIcon(KZ_ItemDataDefine.Instance.Find(itemID)?.icon ?? 0);
        Frame(GradeOf(itemID));
        count.Node.Active = howMany > 0;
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
