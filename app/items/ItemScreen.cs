namespace Lanterns.App;

/// <summary>All items in the bag, and a panel that rises from below to describe the tapped one.</summary>
public abstract class ItemScreen<TSelf> : FeatureScreen<TSelf>
    where TSelf : ItemScreen<TSelf>, IWindow
{
    /// <summary>How high the box with the count stands: above the screen's lower edge at least, and above the panel.</summary>
    private const float BoxLowest = 284, BoxAbove = 40;

    /// <summary>How far below the screen the panel waits, and the space below the last row without and with it.</summary>
    private const float Below = 40, EndRoom = 330, PaperRoom = 90;

    private const float ScrollSeconds = 0.25f, Thousand = 1000;

    [Child("Paper/ScrollableArea")] private readonly ListView list = null!;
    [Child("Foot/CountBox")] private readonly CountBox countBox = null!;
    [Child("Foot/ItemInfo")] private readonly UIFadeInOut ItemInfoFadeInOut = null!;
    [Child("Foot/ItemInfo/BGFrame")] private readonly ItemDetail ItemDeital = null!;

    private KZ_ItemData[] items = [];

    protected static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The height of the panel's upper edge above the screen's lower edge, when it has risen.</summary>
    protected abstract float PaperTop { get; }

    /// <summary>The item with the golden frame; 0 for none.</summary>
    protected abstract int Chosen { get; }

    private float Hidden => -PaperTop - Below;

    public override void Show()
    {
        ItemInfoFadeInOut.Node.Y = Hidden;
        base.Show();
        LoadItemList();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Tapped = i => Tapped(items[i].itemID);
        list.Held = i => ThingCell.Explain(items[i].itemID);
        list.Area.Clicked += Deselect;
        list.End = EndRoom;
    }

    protected override void OnFrame() => countBox.Node.Y = Math.Max(BoxLowest, ItemInfoFadeInOut.Node.Y + PaperTop + BoxAbove);

    protected abstract void Tapped(int itemID);

    /// <summary>Unselects everything, because the player has tapped the same item again or the space between items.</summary>
    protected abstract void Deselect();

    /// <summary>Changes how a cell looks, beyond the item's picture and count.</summary>
    protected virtual void Fill(Cell cell, int itemID)
    {
    }

    protected void LoadItemList()
    {
        items = [.. Data.itemData.Where(static item => item.count != 0 && KZ_ItemDataDefine.Instance.itemList.ContainsKey(item.itemID))];
        list.Show(items, FillCell, stays: true);
        countBox.Show(items.Sum(static item => item.count), Data.playerData.itemListLimit, Data.GetTotalItemCount() > Data.playerData.itemListLimit);
    }

    protected void Refresh() => list.Refresh();

    /// <summary>The cell that shows this item now, if there is one.</summary>
    protected Node? CellOf(int itemID) =>
        list.Cells.FirstOrDefault(cell => cell.Node.Active && items.ElementAtOrDefault(cell.Index).itemID == itemID)?.Node;

    protected void Describe(int itemID) => ItemDeital.Show(itemID);

    /// <summary>Raises the panel that describes this item, and keeps the item visible.</summary>
    protected void ShowInfo(int itemID)
    {
        Describe(itemID);
        ItemInfoFadeInOut.MoveEffectV(Hidden, 0, UIFadeInOut.DefSpeed, false);
        MakeRoom(PaperTop + PaperRoom);
        if (Array.FindIndex(items, item => item.itemID == itemID) is >= 0 and int index)
        {
            KeepInSight(index / list.Columns);
        }
    }

    protected void HideInfo()
    {
        if (ItemInfoFadeInOut.Node.Y > Hidden)
        {
            ItemInfoFadeInOut.MoveEffectV(Hidden, UIFadeInOut.DefSpeed, false);
            MakeRoom(EndRoom);
        }
    }

    private void FillCell(Cell cell, KZ_ItemData item)
    {
        cell.Get<ThingCell>()!.ShowItem(item.itemID, item.count);
        cell.Show("Chosen", item.itemID == Chosen);
        cell.Show("Equip", Data.itemCarryID.Contains(item.itemID));
        Fill(cell, item.itemID);
    }

    private void MakeRoom(float end)
    {
        list.End = end;
        list.Refresh();
    }

    /// <summary>Scrolls on if the panel would cover this row.</summary>
    private void KeepInSight(int row)
    {
        ScrollArea area = list.Area;
        float end = ((row + 1) * list.Step.Y + PaperTop + PaperRoom) / Thousand;
        float from = area.Position, to = Math.Min(area.End, end - area.VisibleLength);
        if (to > from)
        {
            area.Stop();
            Game.Tweens.Add(area, ScrollSeconds, done => area.Position = float.Lerp(from, to, done));
        }
    }
}
