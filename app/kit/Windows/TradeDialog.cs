namespace Lanterns.App;

/// <summary>
/// Asks whether a trade is wanted. What it is about lies on the upper edge, below the question stands what it brings:
/// <code>
/// TradeDialog.Ask("Sell it?", "ItemEdit/bu_Sell", Sell)?.About(itemID, count).Brings(900);
/// </code>
/// </summary>
public sealed class TradeDialog : Window<TradeDialog>, IWindow
{
    private const float Middle = 18;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Thing")] private readonly ThingCell thing = null!;
    [Child("Question")] private readonly Text question = null!;
    [Child("Gain")] private readonly Node gain = null!;
    [Child("Gain/Money")] private readonly Text money = null!;
    [Child("OKButton/ButtonGraphic/Text")] private readonly Sprite answer = null!;

    private Action? agreed;

    public static string Layout => "TradeDialog";

    protected override bool KeepsBackKey => true;

    /// <param name="yes">the label of the button that agrees</param>
    public static TradeDialog? Ask(string question, string yes, Action agreed)
    {
        if (CreateUI() is not { } dialog)
        {
            return null;
        }
        (dialog.question.Words, dialog.agreed) = (question, agreed);
        dialog.answer.Picture = Game.Current.Layouts.PictureOf(yes);
        dialog.thing.Node.Active = dialog.gain.Active = false;
        dialog.Node.Active = true;
        dialog.fade.ScaleEffect(0.2f, 1.15f, 5, true);
        return dialog;
    }

    public TradeDialog About(int itemID, int count)
    {
        thing.Node.Active = true;
        thing.ShowItem(itemID, count);
        return this;
    }

    /// <summary>Money, for what the player gives away.</summary>
    public TradeDialog Brings(int coins)
    {
        gain.Active = true;
        money.Write($"+{coins:#,0}");
        gain.X = Middle - money.Extent.X / 2;
        return this;
    }

    public void OKButtonClick()
    {
        Action? action = agreed;
        DestroyUI();
        action?.Invoke();
    }

    public void CancelButtonClick() => DestroyUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        thing.Get<Button>()!.Enabled = false;
    }
}
