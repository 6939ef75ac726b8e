namespace Lanterns.App;

/// <summary>Offers to revive the defeated party with an item or a magic stone.</summary>
public sealed class KZ_ReviveDialogClass : Window<KZ_ReviveDialogClass>, IWindow
{
    private const int NoStone = 602, NoItem = 919;

    [Child("ItemButton/ButtonGraphic")] private readonly Sprite itemButton = null!;
    [Child("ItemButton/ButtonGraphic/Count")] private readonly Text itemCount = null!;
    [Child("MagicStoneButton/ButtonGraphic/Count")] private readonly Text stoneCount = null!;
    [Child] private readonly UIFadeInOut fade = null!;

    private Action<bool>? paid;
    private Action? shop, cancelled;

    public static string Layout => "ReviveDialog";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="paid">runs with true for an item, or false for a stone</param>
    /// <param name="shop">runs when the player wants to buy stones</param>
    public void Show(Action<bool> paid, Action shop, Action cancelled)
    {
        (this.paid, this.shop, this.cancelled) = (paid, shop, cancelled);
        itemCount.Words = UseItemDialog.CountOf(Data.systemItem.continueTicket);
        // The golden button is only for players who have the item.
        if (Data.systemItem.continueTicket < 1)
        {
            itemButton.Picture = Game.Layouts.PictureOf("button-disabled");
        }
        stoneCount.Words = UseItemDialog.CountOf(Data.playerData.totalMagicStone);
        Node.Active = true;
        fade.ScaleEffect(0.2f, delay: false);
    }

    public void UseReviveItemButtonClick() => Pay(useItem: true, Data.systemItem.continueTicket, NoItem);

    public void UseMagicStoneButtonClick() => Pay(useItem: false, Data.playerData.totalMagicStone, NoStone);

    public void BuyButtonClick()
    {
        if (SpendingRule.LetsIn())
        {
            DestroyUI();
            shop?.Invoke();
        }
    }

    public void CancelButtonClick()
    {
        DestroyUI();
        cancelled?.Invoke();
    }

    private void Pay(bool useItem, int owned, int refusal)
    {
        if (owned < 1)
        {
            KZ_MessageClass.ShowSys(refusal);
            return;
        }
        DestroyUI();
        paid?.Invoke(useItem);
    }
}
