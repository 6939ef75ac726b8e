namespace Lanterns.App;

/// <summary>The store, where players buy magic stones for real money. It opens at home or over a fight.</summary>
public sealed class KZ_ShopGoogleClass : FeatureScreen<KZ_ShopGoogleClass>, IWindow
{
    private const int BuyThis = 1008, PaymentPage = 551, LegalPage = 552;

    /// <summary>Space below the list, for the buttons or the banner that cover its end.</summary>
    private const float BannerRoom = 190;

    /// <summary>
    /// The depth over a fight, and the height of home's lower bar, whose room is free there. Scroll areas count in thousands of
    /// units.
    /// </summary>
    private const float BeforeBattle = -380, LowerBar = 0.23f;

    [Child("GoodsList/ScrollableArea")] private readonly ListView list = null!;
    [Child("GoodsList/Regulation")] private readonly Node regulation = null!;
    [Child("Banner")] private readonly OfferBanner banner = null!;

    [Child("Battle")] private readonly Node battle = null!;

    private KZ_GoodsDefine[] goods = [];

    /// <summary>Runs when the player returns to the fight; null at home.</summary>
    private Action? HideCallback;

    public static string Layout => "ShopGoogleLayer";

    protected override bool KeepsBackKey => HideCallback != null;

    protected override Action? Back => KZ_MainButtonBarClass.ToShop;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static bool IsJapanese => KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese;

    public override void Show()
    {
        KZ_InAppPurchaser.Ready.InitializePurchasing();
        base.Show();
        LoadShop();
        regulation.Active = IsJapanese;
        if (IsJapanese)
        {
            MakeRoom();
        }
        else if (HideCallback == null)
        {
            banner.Show(KZ_ShopBannerDefine.Instance.BannerList, MakeRoom);
        }
    }

    /// <summary>Opens the store over a fight, which is paused.</summary>
    public static void ShowOnBattle(Action hideCallback)
    {
        if (CreateUI() is { } store)
        {
            store.HideCallback = hideCallback;
            store.Node.Z = BeforeBattle;
            store.battle.Active = true;
            store.list.Area.VisibleLength += LowerBar;
            store.regulation.Y -= LowerBar * 1000;
            store.Show();
        }
    }

    /// <summary>Updates the list after a purchase, as an article may be sold out.</summary>
    public void ReloadShop() => LoadShop();

    public void RegulationButton() =>
        KZ_RegulationClass.Open(PaymentPage, static () => KZ_RegulationClass.CreateUI()?.ShowRegulationShopping());

    public void RegulationShoppingButton() =>
        KZ_RegulationClass.Open(LegalPage, static () => KZ_RegulationClass.CreateUI()?.ShowRegulationUseMoney());

    protected override void OnCreated()
    {
        base.OnCreated();
        list.Tapped = i => BuyButton(goods[i]);
    }

    protected override IEnumerator Leave()
    {
        banner.Hide();
        yield return base.Leave();
        if (HideCallback is { } goOn)
        {
            DestroyUI();
            goOn();
        }
    }

    private static bool IsOffered(KZ_GoodsDefine goods) =>
        !(goods.OneTime && Data.FirstBuyGoods) && !(goods.displayCheck && IsSoldOut(goods));

    private static bool IsSoldOut(KZ_GoodsDefine goods) =>
        goods.maxBuy > 0 && Data.shopBuyCount.GetValueOrDefault(goods.Key) >= goods.maxBuy;

    private void MakeRoom()
    {
        list.Covered = BannerRoom;
        list.Refresh();
    }

    /// <summary>The picture of a special offer; null for other goods.</summary>
    private Texture? BannerOf(KZ_GoodsDefine one) =>
        list.Cells.FirstOrDefault(cell => cell.Index == Array.IndexOf(goods, one))?.Get<KZ_ShopGoodsButtonClass>()!.GetBanner();

    private void LoadShop()
    {
        goods = [.. KZ_ShopDefine.Instance.GoodsList.Where(IsOffered)];
        list.Show(goods, static (cell, one) => cell.Get<KZ_ShopGoodsButtonClass>()!.SetInfo(one), stays: true);
    }

    private void BuyButton(KZ_GoodsDefine one)
    {
        if (!IsSoldOut(one))
        {
            SpendingRule.Check(one.price, () => Confirm(one));
        }
    }

    private void Confirm(KZ_GoodsDefine one)
    {
        string price = KZ_ShopGoodsButtonClass.PriceOf(one);
        void Buy() => KZ_InAppPurchaser.Ready.BuyProductID(one.id);
        if (BannerOf(one) is { } picture)
        {
            KZ_ShopSpecialGoodsClass.Show(picture, one.BonusDes, price, Buy);
            return;
        }
        TradeDialog? dialog = TradeDialog.Ask(one.Title, "ShopGoogle/Buy", Buy)?
            .Begins(ST.sys(BuyThis))
            .Costs(price, "ShopGoogle/Buy");
        if (one.type == KZ_GoodsDefine.Present)
        {
            dialog?.Shows("present").Note(one.BonusDes);
        }
        else
        {
            dialog?.ShowsStones(one.count);
        }
    }
}
