using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>The goods of the market that cost money, exchange points or cogs.</summary>
internal sealed class Stalls(Session session)
{
    /// <summary>Money that is saved for evolutions.</summary>
    private const int Reserve = 15000;

    private KZ_GlobalData Data => session.Data;

    /// <summary>What is on offer now. Sold-out goods stay in the list, and the server refuses to sell them.</summary>
    private IEnumerable<(int Stall, JX_GiftExchangeGoodsDefine Goods, KZ_Gift Gift)> Offers =>
        from stall in JX_GiftExchangeTable.Instance.ShopList
        from goods in stall.goodsList
        where goods.money + goods.exchangePoint + goods.exTicketCount > 0 && goods.gift != null
            && Data.giftExchangeDataList.GetValueOrDefault(stall.id)?.giftList.Contains(goods.id) == true
        select (stall.id, goods, goods.gift);

    public void Refresh() => session.Ask<JX_ClientGetGiftExchangeList>(static request => request.Execute(0));

    /// <summary>Buys the most expensive affordable offer, which is also the most useful.</summary>
    public bool Buy(Func<KZ_Gift, bool> isWanted)
    {
        bool isBought = Offers.Where(offer => isWanted(offer.Gift) && CanPay(offer.Goods))
            .OrderByDescending(static offer => offer.Goods.exchangePoint).ThenByDescending(static offer => offer.Goods.money).ToList()
            .Exists(offer => session.Ask<JX_ClientExchangeGift>(request => request.Execute(offer.Stall, offer.Goods.id)) != null);
        if (isBought)
        {
            session.Did(KZ_AchievementType.GIFT_EXCHANGE);
        }
        return isBought;
    }

    /// <summary>Special tickets are only spent if as many are left: cogs are also for the ship.</summary>
    private bool CanPay(JX_GiftExchangeGoodsDefine goods) => goods.exchangePoint <= Data.systemItem.exchangePoint
        && 2 * goods.exTicketCount <= Data.GetExGachaTicketData(goods.exTicketID).count
        && (goods.money == 0 || goods.money + Reserve <= Data.playerData.playerMoney)
        && (goods.maxCount == 0 || Data.giftExchangeCountList.GetValueOrDefault(goods.id) < goods.maxCount);
}
