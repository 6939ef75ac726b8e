namespace Lanterns.App;

/// <summary>Asks the player to confirm a draw, and to choose the currency where there are two.</summary>
public sealed class DrawDialog : Window<DrawDialog>, IWindow
{
    private const int Title = 620;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Many")] private readonly Node several = null!;
    [Child("Many/Title")] private readonly Text title = null!;
    [Child("One")] private readonly Node one = null!;
    [Child("Buttons")] private readonly Node buttons = null!;
    [Child("Buttons/BuyButton")] private readonly Node buy = null!;
    [Child("Buttons/CancelButton")] private readonly Node cancel = null!;

    private int count;
    private Action<int, bool>? agreed;

    public static string Layout => "GachaConfirm";

    protected override bool KeepsBackKey => true;

    /// <param name="agreed">gets the number of lanterns, and whether tickets pay for them</param>
    public static void Ask(KZ_GachaInfo info, int count, Action<int, bool> agreed)
    {
        if (CreateUI() is { } dialog)
        {
            (dialog.count, dialog.agreed, dialog.Node.Active) = (count, agreed, true);
            dialog.Fill(info);
            dialog.fade.ScaleEffect(0.2f, false);
        }
    }

    public void ConfirmClick() => Agree(useTicket: false);

    public void ConfirmTicketClick() => Agree(useTicket: true);

    public void ConfirmClose() => DestroyUI();

    public void BuyButtonClick()
    {
        DestroyUI();
        KZ_MainButtonBarClass.ToShopGoogle();
    }

    private void Agree(bool useTicket)
    {
        DestroyUI();
        agreed?.Invoke(count, useTicket);
    }

    private void Fill(KZ_GachaInfo info)
    {
        bool isForStones = LanternPrice.IsForStones(info), hasTwoWays = count == 1 && isForStones && info.useTicket;
        (one.Active, several.Active) = (hasTwoWays, !hasTwoWays);
        Node open = hasTwoWays ? one : several;
        open.Find<Text>("Des")!.Words = info.info;
        Bill(open.Find("Usual")!, info, false);
        if (hasTwoWays)
        {
            Bill(one.Find("Ticket")!, info, true);
            Button button = one.Find<Button>("Ticket/TicketButton")!;
            button.Enabled = LanternPrice.CurrencyOf(info, true).Have() > 0;
            button.Graphic!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(button.Enabled ? "button-teal" : "button-disabled");
        }
        else
        {
            title.Words = count == 1
                ? Game.Texts.Labels["Draws/OneLantern"]!.In(Game.Texts.Language)
                : string.Format(ST.sys(Title), LanternPrice.Written(info, count));
        }
        buy.Active = isForStones;
        cancel.X = isForStones ? -206 : 0;
        buttons.Y = hasTwoWays ? -256 : -264;
    }

    private void Bill(Node bill, KZ_GachaInfo info, bool useTicket)
    {
        Currency currency = LanternPrice.CurrencyOf(info, useTicket);
        int have = currency.Have();
        foreach (Sprite icon in bill.GetAll<Sprite>().Where(static sprite => sprite.Node.Name == "Icon"))
        {
            icon.Picture = Game.Layouts.PictureOf(currency.Icon);
        }
        bill.Find<Text>("Point")!.Write($"{have:#,0}");
        bill.Find<Price>("UsePoint")!.Show(LanternPrice.Today(info, count, useTicket), have);
    }
}
