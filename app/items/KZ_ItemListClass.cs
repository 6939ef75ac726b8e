namespace Lanterns.App;

/// <summary>The item bag. What isn't needed can be sold.</summary>
public sealed class KZ_ItemListClass : ItemScreen<KZ_ItemListClass>, IWindow
{
    private const int Question = 611, Sold = 612;

    [Child("Foot/ItemInfo/SellFrame/SellScroll")] private readonly Slider CountScrollbar = null!;
    [Child("Foot/ItemInfo/SellFrame/Count")] private readonly Text count = null!;
    [Child("Foot/ItemInfo/SellFrame/SellButton/ButtonGraphic/Expense")] private readonly Text expense = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;

    private int SelectID, TotalCount, SellPrice;

    public static string Layout => "ItemListLayer";

    protected override float PaperTop => 684;

    protected override int Chosen => SelectID;

    protected override Action? Back => KZ_MainButtonBarClass.ToAlchemy;

    /// <summary>The number chosen with the slider, at least 1.</summary>
    private int SellCount => Math.Max(1, (int)(CountScrollbar.Value * TotalCount));

    public void ScrollButton()
    {
        count.Write($"x{SellCount}");
        expense.Write($"+{SellCount * SellPrice:#,0}");
    }

    public void SellConfirm()
    {
        if (TotalCount > 0)
        {
            TradeDialog.Ask(string.Format(ST.sys(Question), ST.s(ST.ITEM_NAME + SelectID), SellCount), "ItemEdit/bu_Sell", ClientSellItem)?
                .About(SelectID, SellCount)
                .Brings(SellCount * SellPrice);
        }
    }

    protected override void Tapped(int itemID)
    {
        if (itemID == SelectID)
        {
            Deselect();
            return;
        }
        SelectID = itemID;
        TotalCount = Data.GetItemData(itemID).count;
        SellPrice = KZ_ItemDataDefine.Instance.Find(itemID)?.sellPrice ?? 0;
        CountScrollbar.Value = 0;
        ScrollButton();
        ShowInfo(itemID);
    }

    protected override void Deselect()
    {
        // The panel can still be tapped while it slides out.
        SelectID = TotalCount = 0;
        Refresh();
        HideInfo();
    }

    private void ClientSellItem() => StartTask(SendClientSellItem(SelectID, SellCount));

    private IEnumerator SendClientSellItem(int itemID, int sellCount)
    {
        int before = TotalCount;
        var ask = new Ask<KZ_ClientSellItem>(request => request.Execute(itemID, sellCount))
        {
            Unless = HasChanged,
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            sound.Play("se_cashier");
            KZ_MessageClass.ShowSys(Sold);
        }
        if (HasChanged())
        {
            Deselect();
        }
        LoadItemList();

        // An earlier sale may have been carried out, although the player had given it up.
        bool HasChanged() => Data.GetItemData(itemID).count != before;
    }
}
