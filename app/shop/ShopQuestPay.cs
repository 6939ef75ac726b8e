namespace Lanterns.App;

/// <summary>Asks how the player wants to pay for a quest.</summary>
public sealed class ShopQuestPay : Window<ShopQuestPay>, IWindow
{
    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Icon")] private readonly QuestIcon icon = null!;
    [Child("Name")] private readonly Text title = null!;
    [Child("Stones")] private readonly Node stones = null!;
    [Child("Tickets")] private readonly Node tickets = null!;

    private KZ_ShopQuestInfo info = null!;
    private Action<bool>? paid;

    public static string Layout => "ShopQuestPay";

    protected override bool KeepsBackKey => true;

    /// <param name="paid">true for tickets</param>
    public void Show(KZ_ShopQuestInfo info, Action<bool> paid)
    {
        (this.info, this.paid) = (info, paid);
        Node.Active = true;
        fade.ScaleEffect(0.2f, true);
        icon.Show(info.icon);
        title.Words = info.Title;
        Fill(stones, Currency.Stones, info.stonePrice, info.useStone, "button-teal");
        Fill(tickets, Currency.QuestTickets, info.ticketPrice, info.useTicket, "button-indigo");
    }

    public void ConfirmBuyButton() => Pay(info.useStone, Currency.Stones, info.stonePrice, useTicket: false);

    public void ConfirmTicketBuyButton() => Pay(info.useTicket, Currency.QuestTickets, info.ticketPrice, useTicket: true);

    public void ConfirmCloseButton() => DestroyUI();

    /// <summary>Fills a line. The button is grey if this currency isn't accepted.</summary>
    private void Fill(Node line, Currency currency, int price, bool isTaken, string picture)
    {
        line.Find<Text>("Count")!.Write($"{currency.Have():#,0}");
        Node face = line.Find<Button>("Pay")!.Graphic!;
        face.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isTaken ? picture : "button-disabled");
        if (isTaken)
        {
            face.Find<Price>("Cost")!.Show(price, currency.Have());
        }
        else
        {
            face.Find<Text>("Cost")!.Words = "-";
        }
    }

    private void Pay(bool isTaken, Currency currency, int price, bool useTicket)
    {
        if (isTaken && currency.Suffices(price))
        {
            Action<bool>? action = paid;
            DestroyUI();
            action?.Invoke(useTicket);
        }
    }
}
