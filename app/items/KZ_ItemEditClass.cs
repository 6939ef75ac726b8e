namespace Lanterns.App;

/// <summary>
/// The items that the player takes into fights. Tapping a slot and an item, in either order, puts the item there; tapping two
/// slots swaps them.
/// </summary>
public sealed class KZ_ItemEditClass : ItemScreen<KZ_ItemEditClass>, IWindow
{
    private const int NoUse = 1303701;
    private const float ReadSeconds = 2.5f;

    private static readonly Color Usual = Color.White, Useless = new(1, 1, 1, 0.45f);

    [Child("Equip")] private readonly UIFadeInOut SlotFadeInOut = null!;
    [Child("Equip/Slot{0}")] private readonly ItemSlot[] slots = null!;
    [Child("Paper")] private readonly UIFadeInOut ItemListFadeInOut = null!;

    private int SelectSlot = -1, SelectItem;
    private bool FromeBattle;

    public static string Layout => "ItemEditLayer";

    protected override float PaperTop => 489;

    protected override int Chosen => SelectItem;

    protected override Action? Back => FromeBattle ? KZ_MainButtonBarClass.ToBattleParty : KZ_MainButtonBarClass.ToAlchemy;

    public override void Show()
    {
        base.Show();
        KZ_TopBarClass.instance?.Show();
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Load(Data.itemCarryID[i]);
        }
    }

    /// <summary>With a back button that leads to the party of the chosen quest.</summary>
    public void ShowFromBattle()
    {
        FromeBattle = true;
        Show();
    }

    public void SlotSelect(int slot)
    {
        if (slot == SelectSlot)
        {
            Deselect();
        }
        else if (SelectSlot >= 0)
        {
            Swap(slot, SelectSlot);
            Deselect();
        }
        else
        {
            SelectSlot = slot;
            int itemID = Data.itemCarryID[slot];
            if (!ValiEquip() && Data.GetItemData(itemID).count > 0)
            {
                Explain(itemID);
            }
            ShowSelection();
        }
    }

    protected override void Tapped(int itemID)
    {
        if (!IsOfUse(itemID))
        {
            KZ_MessageClass.Show(NoUse);
            return;
        }
        if (itemID == SelectItem)
        {
            Deselect();
            return;
        }
        SelectItem = itemID;
        if (!ValiEquip())
        {
            Explain(itemID);
        }
        ShowSelection();
    }

    protected override void Deselect()
    {
        (SelectSlot, SelectItem) = (-1, 0);
        ShowSelection();
        StopTask(nameof(ItemInfoHide));
        HideInfo();
    }

    /// <summary>Presents and materials can't be packed, so they are faded.</summary>
    protected override void Fill(Cell cell, int itemID)
    {
        Color color = IsOfUse(itemID) ? Usual : Useless;
        cell.Part<Sprite>("Frame").Color = cell.Part<TextureQuad>("Icon").Color = color;
    }

    protected override void Enter()
    {
        SlotFadeInOut.MoveEffect(Away, 0, UIFadeInOut.DefSpeed, true);
        ItemListFadeInOut.MoveEffect(-Away, 0, UIFadeInOut.DefSpeed, true);
    }

    protected override IEnumerator Leave()
    {
        SlotFadeInOut.MoveEffect(-Away, true);
        ItemListFadeInOut.MoveEffect(-Away, true);
        HideInfo();
        yield return new Func<bool>(SlotFadeInOut.IsMoveEnd);
    }

    private static bool IsOfUse(int itemID) => KZ_ItemDataDefine.Instance.Find(itemID)?.maxCarry > 0;

    /// <summary>Once both are chosen, puts the item into the slot. If the item was in another slot, the two slots swap.</summary>
    private bool ValiEquip()
    {
        if (SelectSlot < 0 || SelectItem < 1)
        {
            return false;
        }
        int[] carried = Data.itemCarryID;
        int before = Array.IndexOf(carried, SelectItem);
        if (before >= 0)
        {
            Swap(before, SelectSlot);
        }
        else
        {
            carried[SelectSlot] = SelectItem;
            slots[SelectSlot].Load(SelectItem);
            if (CellOf(SelectItem) is { } cell)
            {
                slots[SelectSlot].FlyFrom(cell.WorldPosition);
            }
        }
        Describe(SelectItem);
        (SelectSlot, SelectItem) = (-1, 0);
        StopTask(nameof(ItemInfoHide));
        StartTask(ItemInfoHide());
        return true;
    }

    private void Swap(int one, int other)
    {
        int[] carried = Data.itemCarryID;
        (Vector3 here, Vector3 there) = (slots[one].Place, slots[other].Place);
        (carried[one], carried[other]) = (carried[other], carried[one]);
        slots[one].Load(carried[one]);
        slots[other].Load(carried[other]);
        slots[one].FlyFrom(there);
        slots[other].FlyFrom(here);
    }

    private void ShowSelection()
    {
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].IsSelected = i == SelectSlot;
        }
        Refresh();
    }

    private void Explain(int itemID)
    {
        StopTask(nameof(ItemInfoHide));
        ShowInfo(itemID);
    }

    /// <summary>Leaves time to read about the item that was just packed.</summary>
    private IEnumerator ItemInfoHide()
    {
        yield return ReadSeconds;
        HideInfo();
    }
}
