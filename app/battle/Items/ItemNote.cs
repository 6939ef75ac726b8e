namespace Lanterns.App;

/// <summary>Explains the chosen item. It slides down from the upper edge.</summary>
public sealed class ItemNote : Component
{
    private const float Away = 320, There = -150;

    [Child] private readonly UIFadeInOut fader = null!;
    [Child("BGFrame/Count")] private readonly Text count = null!;
    [Child("BGFrame/Name")] private readonly Text itemName = null!;
    [Child("BGFrame/Icon/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("BGFrame/Dec")] private readonly Text about = null!;
    [Child("BGFrame/NotNeeded")] private readonly Node notNeeded = null!;

    private bool isShown;

    public void Show(KZ_ItemData item)
    {
        SetCount(item.count);
        itemName.Id = ST.ITEM_NAME + item.itemID;
        about.Id = ST.ITEM_DESC + item.itemID;
        icon.SetItemIcon(KZ_ItemDataDefine.Instance.Find(item.itemID)?.icon ?? 0);
        Node.Active = true;
        fader.MoveEffectV(isShown ? Node.Y : Away, There, UIFadeInOut.DefSpeed, false);
        isShown = true;
    }

    /// <summary>Says that nobody needs the item, which is why all cards are dark.</summary>
    public void TellWhetherNeeded(bool isNeeded) => notNeeded.Active = !isNeeded;

    public void SetCount(int left) => count.Write($"{left}");

    public void Hide()
    {
        if (isShown)
        {
            isShown = false;
            fader.MoveEffectV(Away, UIFadeInOut.DefSpeed, false);
        }
    }

    protected override void OnFrame() => Node.Active = isShown || fader.IsMoveState();
}
