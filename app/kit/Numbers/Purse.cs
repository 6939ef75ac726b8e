namespace Lanterns.App;

/// <summary>What the player has of what a shop takes. It runs to each new sum.</summary>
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
