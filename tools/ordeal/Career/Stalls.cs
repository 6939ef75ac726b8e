using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>What lies on the market, for money and exchange points.</summary>
internal sealed class Stalls(Berth berth)
{
    /// <summary>Kept for those who are about to evolve.</summary>
    private const int Reserve = 15000;

    private KZ_GlobalData Data => berth.Data;

    /// <summary>What lies there now. What was sold out stays in the list, and the server says so.</summary>
    private IEnumerable<(int Stall, JX_GiftExchangeGoodsDefine Goods, KZ_Gift Gift)> Offers =>
        from stall in JX_GiftExchangeTable.Instance.ShopList
        from goods in stall.goodsList
        where goods.money + goods.exchangePoint > 0 && goods.gift != null
            && Data.giftExchangeDataList.GetValueOrDefault(stall.id)?.giftList.Contains(goods.id) == true
        select (stall.id, goods, goods.gift);

    public void Arrive() => berth.Ask<JX_ClientGetGiftExchangeList>(static request => request.Execute(0));

    /// <summary>The dearest that can be had: it brings most.</summary>
    public bool Buy(Func<KZ_Gift, bool> isWanted)
    {
        bool isBought = Offers.Where(offer => isWanted(offer.Gift) && CanPay(offer.Goods))
            .OrderByDescending(static offer => offer.Goods.exchangePoint).ThenByDescending(static offer => offer.Goods.money).ToList()
            .Exists(offer => berth.Ask<JX_ClientExchangeGift>(request => request.Execute(offer.Stall, offer.Goods.id)) != null);
        if (isBought)
        {
            berth.Did(KZ_AchievementType.GIFT_EXCHANGE);
        }
        return isBought;
    }

    private bool CanPay(JX_GiftExchangeGoodsDefine goods) => goods.exchangePoint <= Data.systemItem.exchangePoint
        && (goods.money == 0 || goods.money + Reserve <= Data.playerData.playerMoney)
        && (goods.maxCount == 0 || Data.giftExchangeCountList.GetValueOrDefault(goods.id) < goods.maxCount);
}
