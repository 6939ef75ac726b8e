namespace Lanterns.Server;

/// <summary>The older exchange shop, which sends everything to the present box.</summary>
internal sealed class ExchangeShop : Feature
{
    private static readonly Text Subject = new("交換所的包裹", "交換所からの包み", "兑换所的包裹", "From the exchange");

    private static readonly Text NotForSale =
        new("此商品目前沒有販售。", "この商品は今、取り扱っていません。", "此商品目前没有出售。", "This isn't for sale now.");

    public override IEnumerable<string> Switches => ["giftExchangeEnabled"];

    public override void AddTo(Verbs verbs) => verbs.Act("exchange_gift", Buy);

    private static void Buy(Call call)
    {
        Account player = call.Player;
        GoodsRow? goods = call.Tables.Goods(call.Request.Int("giftID"));
        if (goods?.IsSoldAt(call.Now) != true || (goods.Achievement != 0 && !player.HasAchieved(goods.Achievement)))
        {
            throw new RefusedException(NotForSale);
        }
        Pay(player, goods);
        player.AddGift(Subject, goods.Gift, call.Now);
        Deeds.Count(call, AchievementKind.Trades);
        Deeds.Count(call, AchievementKind.TradesForMoney, goods.Money > 0 ? 1 : 0);
        Deeds.Count(call, AchievementKind.TradesForPoints, goods.ExchangePoint > 0 ? 1 : 0);

        call.Reply["UID"] = player.Uid;
        Balance.Tell(call);
    }

    /// <summary>Clients only show one price, even if a row has several: points before money before stones.</summary>
    private static void Pay(Account player, GoodsRow goods)
    {
        if (goods.ExchangePoint > 0)
        {
            player.PayPoints(goods.ExchangePoint);
        }
        else if (goods.Money > 0)
        {
            player.PayMoney(goods.Money);
        }
        else if (goods.MagicStone > 0)
        {
            player.PayStones(goods.MagicStone);
        }
        else
        {
            throw new RefusedException(NotForSale);
        }
    }
}
