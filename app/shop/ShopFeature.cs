namespace Lanterns.App;

/// <summary>The shops, where players buy and spend magic stones.</summary>
internal sealed class ShopFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Shop, new HomeScreen<KZ_ShopClass> { Button = BarButton.Shop }),
        (HomeTarget.ShopGoogle, new HomeScreen<KZ_ShopGoogleClass> { Button = BarButton.Shop }),
        (HomeTarget.VIPStatus, new HomeScreen<KZ_VIPServiceClass> { Button = BarButton.Shop }),
        (HomeTarget.ShopQuest, new HomeScreen<KZ_ShopQuestListClass> { Button = BarButton.Shop }),
        (HomeTarget.ShopQuestFromQuest, new HomeScreen<KZ_ShopQuestListClass>(static screen => screen.ShowFromQuest()) { Button = BarButton.Quest }),
        (HomeTarget.GiftExchange, new EitherScreen(
            IsMarketOpen,
            new HomeScreen<JX_GiftExchangeMainClass>(static screen => screen.ShowExchangePoint()),
            new HomeScreen<KZ_GiftExchangeClass>())),
        (HomeTarget.ItemShop, new EitherScreen(
            IsMarketOpen,
            new HomeScreen<JX_GiftExchangeMainClass>(),
            new HomeScreen<KZ_GiftExchangeClass>(static screen => screen.ShowItem()))),
    ];

    public override IEnumerable<(GreetingTurn Turn, Func<IEnumerator> Greet)> Greetings => [(GreetingTurn.Features, LookForPurchases)];

    /// <summary>Whether the market replaces the older exchange.</summary>
    private static bool IsMarketOpen() => KZ_GlobalData.Instance.giftExchangeEnabled2;

    /// <summary>Looks for purchases that were paid for but haven't arrived.</summary>
    private static IEnumerator LookForPurchases()
    {
        if (!KZ_GlobalData.Instance.purchaseLogChecked)
        {
            KZ_GlobalData.Instance.purchaseLogChecked = true;
            KZ_InAppPurchaser.Ready.CheckUnreceivedPurchase();
        }
        yield break;
    }
}
