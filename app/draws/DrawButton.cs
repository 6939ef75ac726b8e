namespace Lanterns.App;

/// <summary>A button for a draw, with its number of lanterns and its price.</summary>
public sealed class DrawButton : Component
{
    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Touch/ButtonGraphic/Count")] private readonly Text count = null!;
    [Child("Touch/ButtonGraphic/Currency")] private readonly Sprite currency = null!;
    [Child("Touch/ButtonGraphic/Expense")] private readonly Price price = null!;
    [Child("Tag")] private readonly Node tag = null!;
    [Child("Tag/Text")] private readonly Sprite reason = null!;

    /// <param name="bargain">the label of a special offer; null for none</param>
    internal void Show(int count, Currency currency, int price, string? bargain, bool pops)
    {
        this.count.Write($"{count}");
        this.currency.Picture = Game.Layouts.PictureOf(currency.Icon);
        this.price.Show(price, currency.Have());
        tag.Active = bargain != null;
        if (bargain != null)
        {
            reason.Picture = Game.Layouts.PictureOf(bargain);
        }
        if (pops)
        {
            fade.ScaleEffect(0.1f, 1.05f, 3, true);
        }
    }
}
