namespace Lanterns.Tests.App;

public class MarketTests
{
    [Fact]
    public void Restocking_costs_what_the_list_says_and_nothing_when_money_is_short()
    {
        using Port port = Port.At(HomeTarget.ItemShop);
        JX_GiftExchangeDefine shop = JX_GiftExchangeTable.Instance.ShopList[0];
        Assert.Equal([100, 200, 500, 500], new[] { 0, 1, 2, 7 }.Select(count => shop.ResetPrice(count)!.Value));
        port.Until(() => port.Data.giftExchangeDataList.ContainsKey(shop.id));
        Node stall = JX_GiftExchangeMainClass.instance!.Node.Find("Stall")!;
        stall.Get<JX_GiftExchangeClass>()!.Show(shop);
        port.Wait(1);
        int money = port.Data.playerData.playerMoney;
        Restock();
        port.Tap(TradeDialog.instance!.Node.Find<TouchArea>("Buttons/OKButton")!);
        port.Until(() => port.Data.giftExchangeDataList[shop.id].ResetCount == 1);
        Assert.Equal(money - 100, port.Data.playerData.playerMoney);

        port.Data.playerData.playerMoney = 50;
        Restock();
        Assert.Null(TradeDialog.instance);
        Assert.Equal(ST.sys(301), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        void Restock()
        {
            port.Tap(stall.Find<TouchArea>("InfoBar/RefleshButton")!);
            port.Wait(0.6);
        }
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_stall_shows_its_new_goods_whether_it_was_open_or_only_the_market(bool wasOpen)
    {
        const int Rare = 7;
        using Port port = Port.At(HomeTarget.ItemShop);
        port.Until(() => port.Data.giftExchangeDataList.ContainsKey(Rare));
        double reset = port.Data.giftExchangeDataList[Rare].NextResetTime;
        if (wasOpen)
        {
            Open();
            port.Wait(1);
        }
        port.Game.Clock.SetNow(DateTime.UnixEpoch.AddSeconds(reset));
        if (!wasOpen)
        {
            Open();
        }
        port.Until(() => port.Data.giftExchangeDataList[Rare].NextResetTime > reset);

        static void Open() => JX_GiftExchangeMainClass.instance!.Node.Find<JX_GiftExchangeClass>("Stall")!
            .Show(JX_GiftExchangeTable.Instance.ShopList.First(static stall => stall.id == Rare));
    }
}
