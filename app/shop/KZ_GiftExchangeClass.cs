namespace Lanterns.App;

/// <summary>The older exchange, with a page for each currency: exchange points, money and magic stones.</summary>
public sealed class KZ_GiftExchangeClass : FeatureScreen<KZ_GiftExchangeClass>, IWindow
{
    private const int ForThis = 1230, Exchanged = 1232;

    /// <summary>The pages.</summary>
    private const int Points = 0, Money = 1, Stones = 2;

    [Child("Tabs")] private readonly Tabs tabs = null!;
    [Child("Purse")] private readonly Purse purse = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;

    private KZ_GiftExchangeDefine[] goods = [];

    public static string Layout => "GiftExchangeListLayer";

    protected override Action? Back => KZ_MainButtonBarClass.ToAlchemy;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private Currency Paid => tabs.Chosen switch { Points => Currency.Points, Money => Currency.Money, _ => Currency.Stones };

    public override void Show() => Open(Points);

    /// <summary>Opens the page for money.</summary>
    public void ShowItem() => Open(Money);

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Changed = _ => StartTask(Change());
        list.Tapped = i => ComfirmBuyButton(goods[i]);
        list.OnTap("Face/Thing", i =>
        {
            if (goods[i].gift?.Things.FirstOrDefault() is { } thing)
            {
                KZ_CharStatusClass.Explain(thing);
            }
        });
    }

    private static bool IsOffered(KZ_GiftExchangeDefine goods) =>
        (goods.achievement == 0 || KZ_AchievementsCheck.GetComplete(goods.achievement, 1) != null) &&
        (goods.startTime.Length == 0 || ServerTime.Read(goods.startTime) <= ServerTime.Now) &&
        (goods.endTime.Length == 0 || ServerTime.Now <= ServerTime.Read(goods.endTime));

    private int PriceOf(KZ_GiftExchangeDefine one) => tabs.Chosen switch
    {
        Points => one.exchangePoint,
        Money => one.money,
        _ => one.magicStone,
    };

    private void Open(int page)
    {
        base.Show();
        tabs.Choose(page);
        BuildList();
    }

    /// <summary>Slides out the list, and in again with the goods of the new page.</summary>
    private IEnumerator Change()
    {
        yield return list.Leave();
        BuildList();
    }

    private void BuildList()
    {
        purse.Show(Paid);
        goods = [.. KZ_GiftExchangeTable.Instance.dataList.Where(one => PriceOf(one) > 0 && IsOffered(one))];
        list.Show(goods, (cell, one) => cell.Get<TradeRow>()!.Show(one.gift!, Paid, PriceOf(one), one.startTime.Length > 0 ? one.endTime : ""));
    }

    private void ComfirmBuyButton(KZ_GiftExchangeDefine one)
    {
        Currency currency = Paid;
        int price = PriceOf(one);
        if (currency.Suffices(price))
        {
            TradeDialog.Ask(TradeRow.NameOf(one.gift!), "GiftExchange/Trade", () => StartTask(SendClientGiftExchange(one)))?
                .Begins(ST.sys(ForThis))
                .Gives(one.gift!.Things.First())
                .Costs(currency, price);
        }
    }

    private IEnumerator SendClientGiftExchange(KZ_GiftExchangeDefine one)
    {
        var ask = new Ask<KZ_ClientExchangeGift>(request => request.Execute(one.id))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        KZ_MessageClass.ShowSys(Exchanged);
        list.Refresh();
        if (Data.achievementEnabled)
        {
            yield return new KZ_AchievementState().Report(group =>
            [
                .. KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.GIFT_EXCHANGE),
                .. one.money > 0 ? KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.GIFT_EXCHANGE_MONEY) : [],
                .. one.exchangePoint > 0 ? KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.GIFT_EXCHANGE_SOUL) : [],
            ]);
        }
    }
}
