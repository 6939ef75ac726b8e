namespace Lanterns.App;

/// <summary>
/// Asks the player to confirm a trade, or says how it went. A picture lies on its upper edge, and below it only the lines that the
/// caller adds:
/// <code>
/// TradeDialog.Ask("Sell it?", "ItemEdit/bu_Sell", Sell)?.About(itemID, count).Brings(900);
/// TradeDialog.Ask("Make room?", "Shop/Expand", Grow)?.Shows("bag").Note("You have room for 20.").Costs(Currency.Stones, 1);
/// TradeDialog.Tell("It is on its way.")?.Shows("clock");
/// </code>
/// </summary>
public sealed class TradeDialog : Window<TradeDialog>, IWindow
{
    /// <summary>The space for the picture on the edge, between two lines, and above and below the middle of the buttons.</summary>
    private const float Head = 150, Gap = 26, AboveButtons = 76, BelowButtons = 144;

    /// <summary>The height of a line that is neither a sprite nor a text.</summary>
    private const float Line = 72;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("Rays")] private readonly Node rays = null!;
    [Child("Top")] private readonly Node top = null!;
    [Child("Top/Thing")] private readonly ThingCell thing = null!;
    [Child("Top/Face")] private readonly Node face = null!;
    [Child("Top/Medal")] private readonly Node medal = null!;
    [Child("Top/Medal/Icon")] private readonly Sprite icon = null!;
    [Child("Top/Medal/Pile")] private readonly StonePile pile = null!;
    [Child("Top/Medal/Reward")] private readonly RewardIcon reward = null!;
    [Child("Lines")] private readonly Node lines = null!;
    [Child("Lines/Before")] private readonly Text before = null!;
    [Child("Lines/Question")] private readonly Text question = null!;
    [Child("Lines/Note")] private readonly Text note = null!;
    [Child("Lines/Gain")] private readonly Node gain = null!;
    [Child("Lines/Gain/Money")] private readonly Text money = null!;
    [Child("Lines/Bill")] private readonly Node bill = null!;
    [Child("Lines/Price")] private readonly Text price = null!;
    [Child("Buttons")] private readonly Node buttons = null!;

    private Action? agreed, declined;

    public static string Layout => "TradeDialog";

    protected override bool KeepsBackKey => true;

    /// <param name="yes">the label of the button that agrees</param>
    public static TradeDialog? Ask(string question, string yes, Action agreed)
    {
        TradeDialog? dialog = Open(question, agreed);
        dialog?.ShowButton("OKButton", yes);
        return dialog;
    }

    /// <summary>Says something that needs no decision.</summary>
    /// <param name="closed">runs when the player has closed it</param>
    public static TradeDialog? Tell(string text, Action? closed = null)
    {
        TradeDialog? dialog = Open(text, closed);
        dialog?.buttons.Find("CloseButton")!.Active = true;
        return dialog;
    }

    public TradeDialog About(int itemID, int count)
    {
        thing.Node.Active = true;
        thing.ShowItem(itemID, count);
        return this;
    }

    public TradeDialog About(JX_WeaponData weapon)
    {
        thing.Node.Active = true;
        thing.ShowWeapon(weapon);
        return this;
    }

    /// <summary>Warns that something rare would be lost: "Cancel" becomes the wide button, and the other one turns red.</summary>
    public TradeDialog Warns()
    {
        (Node no, Node yes) = (buttons.Find("CancelButton")!, buttons.Find("OKButton")!);
        (no.Position, yes.Position) = (-yes.Position, -no.Position);
        (Sprite leave, Sprite trade) = (no.Find<Sprite>("ButtonGraphic")!, yes.Find<Sprite>("ButtonGraphic")!);
        (leave.Size, trade.Size) = (trade.Size, leave.Size);
        (no.Get<Button>()!.Size, yes.Get<Button>()!.Size) = (leave.Size, trade.Size);
        (leave.Picture, trade.Picture) = (Game.Layouts.PictureOf("button-teal"), Game.Layouts.PictureOf("button-red"));
        return this;
    }

    /// <param name="picture">an icon</param>
    public TradeDialog Shows(string picture)
    {
        (medal.Active, icon.Node.Active, icon.Picture) = (true, true, Game.Layouts.PictureOf(picture));
        return this;
    }

    /// <summary>Shows who or what a quest is about.</summary>
    public TradeDialog Faces(int questIcon)
    {
        face.Active = true;
        face.Find<JX_SlotIconClass>("Picture")!.SetQuestIcon(questIcon);
        return this;
    }

    public TradeDialog ShowsStones(int count)
    {
        medal.Active = pile.Node.Active = true;
        pile.Show(count);
        return this;
    }

    public TradeDialog Gives(KZ_LoginGiftInfo thing)
    {
        medal.Active = reward.Node.Active = true;
        reward.Show(thing);
        return this;
    }

    /// <summary>Adds rays of light, for good news.</summary>
    public TradeDialog Shines()
    {
        rays.Active = true;
        return this;
    }

    /// <summary>Adds a small line above the question, for dialogs whose question is only a name.</summary>
    public TradeDialog Begins(string words) => Write(before, words);

    public TradeDialog Note(string words) => Write(note, words);

    /// <summary>Shows the money that the player gets.</summary>
    public TradeDialog Brings(int coins)
    {
        const float BesideIcon = 18;
        gain.Active = true;
        money.Write($"+{coins:#,0}");
        gain.X = BesideIcon - money.Extent.X / 2;
        return this;
    }

    public TradeDialog Costs(Currency currency, int cost)
    {
        int have = currency.Have();
        bill.Active = true;
        bill.Find<Sprite>("Have")!.Picture = bill.Find<Sprite>("Currency")!.Picture = Game.Layouts.PictureOf(currency.Icon);
        bill.Find<Text>("Count")!.Write($"{have:#,0}");
        bill.Find<Price>("Cost")!.Show(cost, have);
        return this;
    }

    /// <summary>Shows a price in real money, in large letters.</summary>
    /// <param name="yes">the label of the golden button</param>
    public TradeDialog Costs(string realMoney, string yes)
    {
        buttons.Find("OKButton")!.Active = false;
        ShowButton("BuyButton", yes);
        return Write(price, realMoney);
    }

    /// <param name="no">the label of the button that declines</param>
    public TradeDialog Declines(string no, Action declined)
    {
        this.declined = declined;
        ShowButton("CancelButton", no);
        return this;
    }

    public void OKButtonClick() => Close(agreed);

    public void CancelButtonClick() => Close(declined);

    protected override void OnCreated()
    {
        base.OnCreated();
        thing.Get<Button>()!.Enabled = false;
    }

    /// <summary>The paper is as high as its lines need.</summary>
    protected override void OnLateFrame()
    {
        Node[] shown = [.. lines.Children.Where(static line => line.Active)];
        float high = Head + shown.Sum(static line => HeightOf(line) + Gap) + AboveButtons + BelowButtons;
        panel.Size = panel.Size with { Y = high };
        top.Y = high / 2;
        float y = high / 2 - Head;
        foreach (Node line in shown)
        {
            line.Y = y - HeightOf(line) / 2;
            y -= HeightOf(line) + Gap;
        }
        buttons.Y = BelowButtons - high / 2;
    }

    /// <summary>Replaces a dialog that is still open.</summary>
    private static TradeDialog? Open(string text, Action? agreed)
    {
        DestroyUI();
        if (CreateUI() is not { } dialog)
        {
            return null;
        }
        (dialog.question.Words, dialog.agreed, dialog.Node.Active) = (text, agreed, true);
        dialog.fade.ScaleEffect(0.2f, 1.15f, 5, true);
        return dialog;
    }

    private static float HeightOf(Node line) => line.Get<Text>()?.Extent.Y ?? line.Get<Sprite>()?.Size.Y ?? Line;

    private static TradeDialog Write(Text line, string words)
    {
        (line.Node.Active, line.Words) = (true, words);
        return instance!;
    }

    private static void Close(Action? action)
    {
        DestroyUI();
        action?.Invoke();
    }

    private void ShowButton(string name, string label)
    {
        buttons.Find(name)!.Active = buttons.Find("CancelButton")!.Active = true;
        buttons.Find<Sprite>(name + "/ButtonGraphic/Text")!.Picture = Game.Layouts.PictureOf(label);
    }
}
