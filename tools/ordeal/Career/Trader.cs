using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Goes to the market with money and exchange points.</summary>
internal sealed class Trader(Berth berth)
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

    /// <summary>Fetches somebody for the kitchen, once for each time he is named.</summary>
    public void Fetch(IEnumerable<int> people)
    {
        foreach (int person in people)
        {
            _ = Buy(gift => gift.charID == person);
        }
    }

    /// <summary>Whatever makes the crew stronger.</summary>
    public void FetchFood()
    {
        while (Buy(static gift => gift.charID > 0))
        {
        }
    }

    /// <param name="mayCost">money; exchange points have no better use</param>
    public void BuyLanterns(bool mayCost)
    {
        while (Buy(static gift => gift.gachaTicket > 0, mayCost))
        {
        }
    }

    /// <summary>First to those who need the fewest to tell something.</summary>
    /// <param name="mayBuy">otherwise only what is lying around</param>
    /// <returns>whose episodes have opened</returns>
    public IReadOnlyList<KZ_CharData> GivePresents(bool mayBuy) =>
        [.. Data.charData.Where(Crew.IsPerson).DistinctBy(static one => Crew.Design(one).syncGroup)
            .OrderBy(one => Wish(one) - Data.HeartOf(one.ID)).ToList().Where(one => Please(one, mayBuy))];

    /// <summary>The dearest that can be had: it brings most.</summary>
    private bool Buy(Func<KZ_Gift, bool> isWanted, bool mayCost = true) => Offers
        .Where(offer => isWanted(offer.Gift) && CanPay(offer.Goods) && (mayCost || offer.Goods.money == 0))
        .OrderByDescending(static offer => offer.Goods.exchangePoint).ThenByDescending(static offer => offer.Goods.money).ToList()
        .Exists(offer => berth.Ask<JX_ClientExchangeGift>(request => request.Execute(offer.Stall, offer.Goods.id)) != null);

    private bool CanPay(JX_GiftExchangeGoodsDefine goods) => goods.exchangePoint <= Data.systemItem.exchangePoint
        && (goods.money == 0 || goods.money + Reserve <= Data.playerData.playerMoney)
        && (goods.maxCount == 0 || Data.giftExchangeCountList.GetValueOrDefault(goods.id) < goods.maxCount);

    /// <summary>What opens the next episode; 0 when all are open.</summary>
    private int Wish(KZ_CharData one)
    {
        JX_CharHeartSettingTable hearts = JX_CharHeartSettingTable.Instance;
        return JX_CharDramaTable.Instance.Find(Crew.Design(one).syncGroup).drama.Select(episode => hearts.GetExp(episode.heartLevel))
            .FirstOrDefault(points => points > Data.HeartOf(one.ID));
    }

    /// <summary>Gives presents until there is an episode to read.</summary>
    private bool Please(KZ_CharData one, bool mayBuy)
    {
        JX_CharHeartSettingTable hearts = JX_CharHeartSettingTable.Instance;
        int wish = Wish(one);
        bool isNew = Data.HeartOf(one.ID) < wish;
        while (Data.HeartOf(one.ID) < wish)
        {
            if (!Data.exGachaTicket.Exists(IsPresent) && !(mayBuy && Buy(gift => hearts.heartItem.ContainsKey(gift.exTicketID))))
            {
                return false;
            }
            int present = Data.exGachaTicket.Find(IsPresent)!.itemID;
            berth.Ask<JX_ClientAddCharHeart>(request => request.Execute(one.UID, present, 1));
        }
        return isNew;

        bool IsPresent(KZ_ItemData thing) => thing.count > 0 && hearts.heartItem.ContainsKey(thing.itemID);
    }
}
