namespace Lanterns.App;

/// <summary>How much the player has of a shop's currency. It counts to each new amount.</summary>
public sealed class Purse : Component
{
    [Child("Icon")] private readonly Sprite icon = null!;
    [Child("Count")] private readonly RunningNumber count = null!;

    private Currency? currency;
    private int shown;

    public void Show(Currency currency)
    {
        this.currency = currency;
        icon.Picture = Game.Layouts.PictureOf(currency.Icon);
        shown = currency.Have();
        count.Show(shown);
    }

    protected override void OnFrame()
    {
        if (currency?.Have() is { } have && have != shown)
        {
            shown = have;
            count.RunTo(have);
        }
    }
}
