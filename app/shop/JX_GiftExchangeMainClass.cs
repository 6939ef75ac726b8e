namespace Lanterns.App;

/// <summary>The market: a list of shops, or one of them.</summary>
public sealed class JX_GiftExchangeMainClass : FeatureScreen<JX_GiftExchangeMainClass>, IWindow
{
    /// <summary>Shops that are open for at least this many days don't show when they close.</summary>
    private const int Always = 360;

    /// <summary>How far a shop's name moves aside to make room for the purse.</summary>
    private const float BesidePurse = -70;

    private static readonly IReadOnlyList<string> Cloths = ["awning-red", "awning-teal", "awning-indigo"];

    [Child("Street")] private readonly Node street = null!;
    [Child("Street/ScrollableArea")] private readonly ListView ScrollableArea = null!;
    [Child("Street/Closed")] private readonly Node closed = null!;
    [Child("Stall")] private readonly JX_GiftExchangeClass ExchangeLayer = null!;

    private JX_GiftExchangeDefine[] stalls = [];

    /// <summary>Only one shop was opened, so the back button leaves the market.</summary>
    private bool onlyOne;

    public static string Layout => "GiftExchange2Layer";

    protected override Action? Back => OnBackButtonClick;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static List<JX_GiftExchangeDefine> All => JX_GiftExchangeTable.Instance.ShopList;

    public override void Show() => Show(0);

    /// <param name="shopID">0 for the list of shops</param>
    public void Show(int shopID)
    {
        base.Show();
        (street.Active, closed.Active, ExchangeLayer.Node.Active) = (shopID == 0, false, false);
        StartTask(LoadList(shopID));
    }

    /// <summary>Opens the first shop that takes exchange points.</summary>
    public void ShowExchangePoint() =>
        Show(All.Find(static stall => stall.goodsList.Exists(static goods => goods.exchangePoint > 0))?.id ?? 0);

    public void ShowPVPShop() => Show(JX_GiftExchangeTable.Instance.PVPID);

    public void ShowGuildShop() => Show(JX_GiftExchangeTable.Instance.GuildID);

    public void OnBackButtonClick()
    {
        if (onlyOne || !ExchangeLayer.Node.Active)
        {
            KZ_MainButtonBarClass.ToAlchemy();
            return;
        }
        ExchangeLayer.Node.Active = false;
        Name(null);
        street.Active = true;
        ScrollableArea.Enter();
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        ScrollableArea.Tapped = i => StartTask(ShowTable(stalls[i]));
    }

    private static void Fill(Cell cell, JX_GiftExchangeDefine stall)
    {
        string cloth = Cloths[cell.Index % Cloths.Count];
        cell.Draw("Cloth0", cloth);
        cell.Draw("Cloth1", cloth);
        cell.Part<JX_SlotIconClass>("Icon").SetItemIcon(stall.icon);
        cell.Write("Name", stall.name);
        Currency currency = JX_GiftExchangeClass.CurrencyOf(stall);
        cell.Draw("Currency", currency.Icon);
        cell.Write("Takes", char.ToUpperInvariant(currency.Name[0]) + currency.Name[1..]);
        DateTime end = ServerTime.Read(stall.endTime);
        bool isTimed = stall.startTime != stall.endTime && end - ServerTime.Read(stall.startTime) < TimeSpan.FromDays(Always);
        cell.Show("Time", isTimed);
        if (isTimed)
        {
            cell.Part<Countdown>("Time").Until(end);
        }
    }

    private IEnumerator LoadList(int shopID)
    {
        var ask = new Ask<JX_ClientGetGiftExchangeList>(static request => request.Execute(Data.giftExchangeTimeStamp));
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        stalls = [.. Data.giftExchangeDataList.Keys.Select(static id => All.Find(stall => stall.id == id)).OfType<JX_GiftExchangeDefine>()];
        JX_GiftExchangeDefine? target = Array.Find(stalls, stall => stall.id == shopID);
        onlyOne = target != null;
        ScrollableArea.Show(stalls, Fill);
        if (target != null)
        {
            Open(target);
        }
        else
        {
            (street.Active, closed.Active) = (true, stalls.Length == 0);
        }
    }

    /// <summary>Slides out the list, then opens a shop.</summary>
    private IEnumerator ShowTable(JX_GiftExchangeDefine stall)
    {
        yield return ScrollableArea.Leave();
        street.Active = false;
        Open(stall);
    }

    private void Open(JX_GiftExchangeDefine stall)
    {
        Name(stall.name);
        ExchangeLayer.Show(stall);
    }

    /// <param name="stall">null for the market itself</param>
    private void Name(string? stall)
    {
        TitleLayer!.Get<Sprite>()!.Picture = stall == null ? Game.Layouts.PictureOf("GiftExchange/Market") : null;
        if (stall != null)
        {
            TitleLayer.Get<Text>()!.Words = stall;
        }
        TitleLayer.X = stall == null ? 0 : BesidePurse;
        KZ_BackBarClass.Show(OnBackButtonClick, TitleLayer);
    }
}
