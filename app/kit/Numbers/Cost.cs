namespace Lanterns.App;

/// <summary>What something costs, in red when the player doesn't have it. The layout is "Shared/Cost".</summary>
public sealed class Cost : Component
{
    [Child("Icon")] private readonly Sprite icon = null!;
    [Child("Ticket")] private readonly JX_SlotIconClass ticket = null!;
    [Child("Price")] private readonly Price price = null!;

    /// <param name="amount">0 shows a dash</param>
    /// <returns>whether the player can pay it</returns>
    public bool Show(Currency currency, int amount)
    {
        icon.Node.Active = currency.Ticket == 0;
        icon.Picture = Game.Layouts.PictureOf(currency.Icon);
        ticket.SetTicketIcon(currency.Ticket);
        int have = currency.Have();
        price.Show(amount, have);
        if (amount < 1)
        {
            price.Get<Text>()!.Words = "-";
        }
        return have >= amount;
    }
}
