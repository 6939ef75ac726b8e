using System.Globalization;

namespace Lanterns.Tests.App;

public class ShopTests
{
    private const string Pack = "lanterns.aloft.stone55";

    /// <summary>The server gives the stones, its answer is lost, and the player doesn't wait.</summary>
    [Fact]
    public void What_was_paid_for_arrives_once_though_the_answer_is_lost()
    {
        using Port port = Port.At(HomeTarget.ShopGoogle);
        var store = (NoStore)port.Game.Store;
        int stones = port.Data.playerData.totalMagicStone;
        KZ_InAppPurchaser.Ready.BuyProductID(Pack);
        port.Server.Mischief.Drop("in_app_purchase");
        store.Pay($$"""{"Store": "TestStore", "TransactionID": "A", "Payload": {"productId": "{{Pack}}"} }""");
        port.GiveUp();
        port.Wait(0.2);
        Assert.Single(store.Pending);
        Assert.Equal((stones, 1), (port.Data.playerData.totalMagicStone, port.Data.TotalUnreceivedPurchase()));

        // The next login.
        KZ_InAppPurchaser.Ready.CheckUnreceivedPurchase();
        port.Until(() => store.Pending.Count == 0);
        Assert.Equal((stones + 55, 0), (port.Data.playerData.totalMagicStone, port.Data.TotalUnreceivedPurchase()));
    }

    /// <summary>
    /// A new day or an answer that leads to the title ends the scene, and with it the dialog that would have retried.
    /// </summary>
    [Fact]
    public void What_was_paid_for_arrives_though_its_question_went_with_the_scene()
    {
        using Port port = Port.At(HomeTarget.ShopGoogle);
        var store = (NoStore)port.Game.Store;
        KZ_InAppPurchaser.Ready.BuyProductID(Pack);
        port.Server.Mischief.Drop("in_app_purchase");
        store.Pay($$"""{"Store": "TestStore", "TransactionID": "B", "Payload": {"productId": "{{Pack}}"} }""");
        port.Until(static () => KZ_ConnectingMsgClass.instance!.Node.Find("FailLayer")!.IsActiveInTree);
        port.Game.World.LoadScene(Scenes.Home);
        port.Until(() => store.Pending.Count == 0);
    }

    /// <summary>A fault of the server is no answer to a receipt.</summary>
    [Fact]
    public void What_was_paid_for_isnt_forgotten_when_the_server_sends_the_player_to_the_title()
    {
        using Port port = Port.At(HomeTarget.ShopGoogle);
        var store = (NoStore)port.Game.Store;
        KZ_InAppPurchaser.Ready.BuyProductID(Pack);
        port.Server.Mischief.Refuse("in_app_purchase", "Please log in again.", ("backTitle", 1));
        store.Pay($$"""{"Store": "TestStore", "TransactionID": "C", "Payload": {"productId": "{{Pack}}"} }""");
        port.Until(static () => KZ_MessageDialogClass.instance?.Node.Find<Text>("Text")!.Words == "Please log in again.");
        port.Wait(0.2);
        Assert.Equal((1, 1), (store.Pending.Count, port.Data.TotalUnreceivedPurchase()));
    }

    /// <summary>Only the save knows which service each receipt came from.</summary>
    [Fact]
    public void Receipts_that_the_store_has_forgotten_are_sent_again_each_in_its_own_way()
    {
        using Port port = Port.At(HomeTarget.Shop);
        port.Data.AddPurchaseIAPLog(1, "one");
        port.Data.AddPurchaseLog(2, "another");
        KZ_InAppPurchaser.Ready.CheckUnreceivedPurchase();
        port.Until(() => port.Data.purchaseLogList[^2].received == 1);
        Assert.Equal(1, port.Data.TotalUnreceivedPurchase());
        port.Until(() => port.Data.TotalUnreceivedPurchase() == 0);
        Assert.Equal(["in_app_purchase", "add_magic_stone"], port.Requests.TakeLast(2).Select(static line => line.Split(' ')[2]));
    }

    [Fact]
    public void Stones_without_a_name_are_counted()
    {
        using Port port = Port.At(HomeTarget.Volume);
        port.Game.Preferences.Set("Localization", (int)KZ_Localization.English);
        KZ_StringTable.Instance.LoadData();
        port.Until(static () => KZ_StringTable.Instance.loaded);
        Assert.Equal(["1 magic stone", "10 magic stones"], new[] { 1, 10 }.Select(static count => new KZ_GoodsDefine { count = count }.Title));
    }

    /// <summary>The answer gets lost; the player presses "retry", or cancels and taps the button again.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Another_party_costs_three_stones_once(bool givesUp)
    {
        using Port port = Port.At(HomeTarget.Shop);
        KZ_ShopClass shop = KZ_ShopClass.instance!;
        (int paid, int free) = (port.Data.playerData.magicStone, port.Data.playerData.freeMagicStone);
        (port.Data.playerData.magicStone, port.Data.playerData.freeMagicStone) = (0, 2);
        shop.PartyTeamButton();
        Assert.Null(TradeDialog.instance);
        Assert.Equal(ST.sys(602), KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        (port.Data.playerData.magicStone, port.Data.playerData.freeMagicStone) = (paid, free);
        int parties = port.Data.partyData.Count;
        shop.PartyTeamButton();
        port.Wait(0.6);
        port.Tap(TradeDialog.instance!.Node.Find<TouchArea>("Buttons/CancelButton")!);
        port.Wait(0.6);
        Assert.DoesNotContain(port.Requests, static line => line.Contains("add_team_limit"));

        port.Server.Mischief.Drop("add_team_limit");
        Buy();
        if (givesUp)
        {
            port.GiveUp();
            port.Wait(0.6);
            Buy();
        }
        else
        {
            port.TryAgain();
        }
        port.Until(() => port.Data.partyData.Count > parties);
        Assert.Equal((parties + 1, paid + free - 3), (port.Data.partyData.Count, port.Data.playerData.totalMagicStone));

        void Buy()
        {
            shop.PartyTeamButton();
            port.Wait(0.6);
            port.Tap(TradeDialog.instance!.Node.Find<TouchArea>("Buttons/OKButton")!);
        }
    }

    /// <summary>At rank 50 one more may go ashore without being bought.</summary>
    [Fact]
    public void The_shop_counts_the_parties_that_can_go_ashore()
    {
        using Port port = Port.At(HomeTarget.Shop, "ashore");
        Assert.Equal((50, 0), (port.Data.playerData.playerRank, port.Data.playerData.exploreLimit));
        port.Step();
        Assert.Equal("2", KZ_ShopClass.instance!.Node.FindDeep("BasicButton_8")!.Find<Text>("ButtonGraphic/Value")!.Words);
    }

    /// <summary>0: bought at once; 1: the player is asked first; 2: not this month; 3: how old?</summary>
    [Theory]
    [InlineData(KZ_Localization.Japanese, 1, 4000, 1000, 0)]
    [InlineData(KZ_Localization.Japanese, 1, 4000, 1001, 2)]
    [InlineData(KZ_Localization.Japanese, 3, 90000, 1001, 0)]
    [InlineData(KZ_Localization.Japanese, 0, 0, 1, 3)]
    [InlineData(KZ_Localization.TraditionalChinese, 0, 9000, 12000, 1)]
    [InlineData(KZ_Localization.TraditionalChinese, 0, 9000, 1000, 0)]
    [InlineData(KZ_Localization.English, 0, 90000, 90000, 0)]
    public void Each_language_has_its_rule_for_spending(KZ_Localization language, int age, float spent, float price, int outcome)
    {
        using Port port = Port.At(HomeTarget.Shop);
        KZ_ProjectSetting.Instance.localization = language;
        (port.Data.AgeConfirm, port.Data.TotalExpense) = (age, spent);
        (port.Data.expenseWarning1, port.Data.expenseWarning2) = (10000, 20000);
        bool isBought = false;
        SpendingRule.Check(price, () => isBought = true);
        Node? dialog = TradeDialog.instance?.Node;
        Assert.Equal(
            (outcome == 0, outcome == 1, outcome == 2, outcome == 3),
            (isBought, dialog?.Find("Buttons/OKButton")!.Active == true, dialog?.Find("Buttons/CloseButton")!.Active == true,
                KZ_AgeConfirmClass.instance != null));
    }

    [Fact]
    public void Goods_with_a_picture_are_bought_by_tapping_it()
    {
        using Port port = Port.At(HomeTarget.ShopGoogle);
        ListView list = KZ_ShopGoogleClass.instance!.Node.Find<ListView>("GoodsList/ScrollableArea")!;
        Cell chest = list.Cells.First(static cell => cell.Index == 0);
        port.Until(() => chest.Get<KZ_ShopGoodsButtonClass>()!.GetBanner() != null);
        port.Wait(1);
        port.Tap(chest.Get<TouchArea>()!);
        port.Wait(0.6);
        KZ_ShopSpecialGoodsClass dialog = KZ_ShopSpecialGoodsClass.instance!;
        Assert.Null(TradeDialog.instance);
        Assert.Equal(chest.Get<KZ_ShopGoodsButtonClass>()!.GetBanner(), dialog.Node.Find<TextureQuad>("Banner")!.Texture);
        Assert.Equal(KZ_ShopDefine.Instance.GoodsList[0].BonusDes, dialog.Node.Find<ListView>("ScrollableArea")!.Cells.First().Part<Text>("Text").Words);
        port.Tap(dialog.Node.Find<TouchArea>("BuyButton")!);
        Assert.Null(KZ_ShopSpecialGoodsClass.instance);
        Assert.Equal(["lanterns.aloft.chest"], ((NoStore)port.Game.Store).Asked);
    }

    /// <summary>The picture may stay on sale for longer than that.</summary>
    [Theory]
    [InlineData(0, "9 天")]
    [InlineData(3, "2 天後補貨")]
    public void Goods_with_a_picture_tell_when_there_are_more_of_them(int restockDays, string told)
    {
        using Port port = Port.At(HomeTarget.Volume);
        DateTime now = ServerTime.Now;
        KZ_GoodsDefine weekly = new() { id = "x.a", count = 10, maxBuy = 1, resetCounterWeekly = true };
        (weekly.banner.name, weekly.banner.endTime) = ("chest-en.png", now.AddDays(9.5).ToString("d-M-yyyy H:m:s", CultureInfo.InvariantCulture));
        KZ_ShopDefine.Instance.GoodsList.Clear();
        KZ_ShopDefine.Instance.GoodsList.Add(weekly);
        port.Data.shopBuyResetTime["a"] = restockDays == 0 ? 0 : (int)(now.AddDays(restockDays - 0.5) - DateTime.UnixEpoch).TotalSeconds;
        KZ_MainButtonBarClass.ToShopGoogle();
        port.Wait(2);
        ListView list = KZ_ShopGoogleClass.instance!.Node.Find<ListView>("GoodsList/ScrollableArea")!;
        Assert.Equal(told, list.Cells.First(static cell => cell.Index == 0).Part<Text>("Card/Time").Words);
    }

    [Fact]
    public void The_list_of_goods_makes_room_for_the_news_above_it()
    {
        using Port port = Port.At(HomeTarget.Volume);
        List<KZ_GoodsDefine> goods = KZ_ShopDefine.Instance.GoodsList;
        goods.Clear();
        goods.AddRange(
        [
            new() { id = "x.a", count = 10, BonusDes = "One line\nand another", eventEndTime = DateTime.MaxValue },
            new() { id = "x.b", count = 20, maxBuy = 3, resetCounterWeekly = true },
            new() { id = "x.c", count = 30, maxBuy = 3 },
            new() { id = "x.d", count = 40, maxBuy = 3, displayCheck = true },
        ]);
        port.Data.shopBuyCount = new() { ["b"] = 1, ["c"] = 3, ["d"] = 3 };
        KZ_MainButtonBarClass.ToShopGoogle();
        port.Wait(2);
        ListView list = KZ_ShopGoogleClass.instance!.Node.Find<ListView>("GoodsList/ScrollableArea")!;
        Cell[] cells = [.. list.Cells.Where(static cell => cell.Node.Active).OrderBy(static cell => cell.Index)];
        Assert.Equal(3, cells.Length);
        Assert.Equal([-0.235f, -0.185f], cells.Zip(cells.Skip(1), static (one, next) => MathF.Round(next.Node.Y - one.Node.Y, 3)));
        Assert.Equal(ST.sys(1035) + " 2/3", cells[1].Part<Text>("Goods/BounsDes").Words);
        port.Tap(cells[2].Get<TouchArea>()!);
        Assert.Null(TradeDialog.instance);
    }
}
