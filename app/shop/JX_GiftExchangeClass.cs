namespace Lanterns.App;

/// <summary>A shop of the market, with its current goods and the time until it has new ones.</summary>
public sealed class JX_GiftExchangeClass : Component
{
    private const int ForThis = 1230, GoodChoice = 9052, Restocks = 9051, CantRestock = 41, Limited = 9067;

    private const float FootRoom = 190, AfterWords = 12;

    /// <summary>The countdown ends up to a second before the server has new goods.</summary>
    private const float AfterReset = 2;

    /// <summary>The countdown's height if there is a button for restocking. Without one, it is centred.</summary>
    private const float UpperLine = 29;

    [Child] private readonly UIFadeInOut slide = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;
    [Child("Purse")] private readonly Purse purse = null!;
    [Child("InfoBar")] private readonly Node RefleshBG = null!;
    [Child("InfoBar/Next")] private readonly Node next = null!;
    [Child("InfoBar/Next/NewGoods")] private readonly Text newGoods = null!;
    [Child("InfoBar/Next/RefleshTime")] private readonly Countdown RefleshTime = null!;
    [Child("InfoBar/RefleshButton")] private readonly Button RefleshButton = null!;
    [Child("InfoBar/InfoButton")] private readonly Node ShopInfoButton = null!;
    [Child("InfoBar/HelpButton")] private readonly Node HelpButton = null!;

    private JX_GiftExchangeDefine shop = null!;
    private JX_GiftExchangeGoodsDefine[] goods = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private JX_GiftExchangeData? State => Data.giftExchangeDataList.GetValueOrDefault(shop.id);

    private Currency Paid => CurrencyOf(shop);

    /// <summary>The price of the next restocking; null if it isn't possible.</summary>
    private int? RestockPrice => State is { } state ? shop.ResetPrice(state.ResetCount) : null;

    public static Currency CurrencyOf(JX_GiftExchangeDefine stall) =>
        stall.money ? Currency.Money
        : stall.magicStone ? Currency.Stones
        : stall.friendPoint ? Currency.FriendPoints
        : stall.exchangePoint ? Currency.Points
        : Currency.Tickets(stall.exTicketID);

    public void Show(JX_GiftExchangeDefine stall)
    {
        shop = stall;
        Node.Active = true;
        slide.MoveEffect(ScreenCmd.Outside(1000), 0, UIFadeInOut.DefSpeed, false);
        purse.Show(Paid);
        BuildList(stays: false);
        if (stall.resetTime > 0 && !next.Active)
        {
            // The goods have changed since the market was opened.
            StartTask(Renew(0));
        }
    }

    public void RefleshButtonClick()
    {
        if (RestockPrice is not { } price)
        {
            KZ_MessageClass.ShowSys(CantRestock);
            return;
        }
        Currency currency = Paid;
        if (currency.Suffices(price))
        {
            TradeDialog.Ask(ST.sys(Restocks), "GiftExchange/Restock", () => StartTask(Restock()))?
                .Shows("auto")
                .Costs(currency, price);
        }
    }

    public void ShopInfoButtonClick()
    {
        if (shop.resetPrice.Count == 0)
        {
            KZ_MessageClass.ShowSys(CantRestock);
            return;
        }
        RestockPrices.Show(shop.resetPrice, State?.ResetCount ?? 0, Paid);
    }

    public void InfoButtonClick() => KZ_MessageDialogClass.Show(ST.sys(Limited), closeOK: true);

    protected override void OnCreated()
    {
        list.Tapped = i => ExchangeGift(goods[i]);
        RefleshTime.Ended = () =>
        {
            next.Active = false;
            StartTask(Renew(AfterReset));
        };
        Node.Active = false;
    }

    private static bool IsOffered(JX_GiftExchangeGoodsDefine goods) =>
        (goods.startTime.Length == 0 || ServerTime.Read(goods.startTime) <= ServerTime.Now) &&
        (goods.endTime.Length == 0 || ServerTime.Now <= ServerTime.Read(goods.endTime));

    private void BuildList(bool stays)
    {
        bool hasFoot = shop.canReset || shop.resetTime > 0;
        (RefleshBG.Active, RefleshButton.Node.Active, ShopInfoButton.Active) = (hasFoot, shop.canReset, shop.canReset);
        HelpButton.Active = !shop.canReset;
        RefleshTime.Until(DateTime.UnixEpoch.AddSeconds(State?.NextResetTime ?? 0));
        (next.Active, next.Y) = (shop.resetTime > 0 && RefleshTime.Node.Active, shop.canReset ? UpperLine : 0);
        RefleshTime.Node.X = newGoods.Node.X + newGoods.Extent.X + AfterWords;
        if (RestockPrice is { } price)
        {
            Node face = RefleshButton.Graphic!;
            face.Find<Sprite>("Currency")!.Picture = Game.Layouts.PictureOf(Paid.Icon);
            face.Find<Price>("Price")!.Show(price, Paid.Have());
        }
        goods =
        [
            .. (State?.giftList ?? []).Select(id => shop.goodsList.Find(one => one.id == id))
                .OfType<JX_GiftExchangeGoodsDefine>().Where(IsOffered),
        ];
        list.Covered = hasFoot ? FootRoom : 0;
        list.Show(goods, static (cell, one) => cell.Get<JX_GiftExchangeButtonClass>()!.SetInfo(one), stays);
    }

    private void ExchangeGift(JX_GiftExchangeGoodsDefine one)
    {
        (Currency currency, int price) = JX_GiftExchangeButtonClass.PriceOf(one);
        if (!JX_GiftExchangeButtonClass.IsSoldOut(one) && currency.Suffices(price))
        {
            TradeDialog.Ask(JX_GiftExchangeButtonClass.NameOf(one), "GiftExchange/Trade", () => StartTask(Trade(one)))?
                .Begins(ST.sys(ForThis))
                .Gives(one.gift!.Things.First())
                .Costs(currency, price);
        }
    }

    private IEnumerator Trade(JX_GiftExchangeGoodsDefine one)
    {
        var ask = new Ask<JX_ClientExchangeGift>(request => request.Execute(shop.id, one.id))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            if (ask.IsAnswered)
            {
                yield return Renew(0);
            }
            yield break;
        }
        KZ_MessageClass.ShowSys(GoodChoice);
        list.Refresh();
        // Trades for money or points don't count for feats. So their texts name the Night Bazaar, which takes magic stones.
        if (one.magicStone > 0 && Data.achievementEnabled)
        {
            var state = new KZ_AchievementState();
            yield return state.Report(static group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.GIFT_EXCHANGE));
            yield return state.ReportComplete();
        }
    }

    /// <summary>Shows the current goods, after some seconds.</summary>
    private IEnumerator Renew(float wait)
    {
        yield return wait;
        var ask = new Ask<JX_ClientGetGiftExchangeList>(static request => request.Execute(Data.giftExchangeTimeStamp))
        {
            IsStep = true,
            IsQuiet = true,
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            BuildList(stays: true);
        }
    }

    private IEnumerator Restock()
    {
        var ask = new Ask<JX_ClientGiftExchangeResfresh>(request => request.Execute(shop.id));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            BuildList(stays: false);
        }
    }
}
