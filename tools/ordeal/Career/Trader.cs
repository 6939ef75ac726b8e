using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>Spends money as somebody does who collects: lantern tickets first, then presents for the crew.</summary>
internal sealed class Trader(Berth berth)
{
    /// <summary>Kept for those who are about to evolve.</summary>
    private const int Reserve = 15000;

    private KZ_GlobalData Data => berth.Data;

    /// <returns>whose episodes have opened</returns>
    public IReadOnlyList<KZ_CharData> Trade()
    {
        berth.Ask<JX_ClientGetGiftExchangeList>(static request => request.Execute(0));
        foreach (JX_GiftExchangeDefine stall in JX_GiftExchangeTable.Instance.ShopList)
        {
            foreach (JX_GiftExchangeGoodsDefine goods in stall.goodsList.Where(goods => IsWanted(stall.id, goods)))
            {
                berth.Ask<JX_ClientExchangeGift>(request => request.Execute(stall.id, goods.id));
            }
        }
        return [.. Data.charData.Where(Crew.IsPerson).DistinctBy(static one => Crew.Design(one).syncGroup).ToList().Where(Please)];
    }

    private bool IsWanted(int stall, JX_GiftExchangeGoodsDefine goods) => goods.gift?.gachaTicket > 0
        && Data.giftExchangeDataList.GetValueOrDefault(stall)?.giftList.Contains(goods.id) == true
        && goods.money + Reserve <= Data.playerData.playerMoney && goods.exchangePoint <= Data.systemItem.exchangePoint;

    /// <summary>Gives what somebody likes best, until there is an episode to read.</summary>
    private bool Please(KZ_CharData one)
    {
        int group = Crew.Design(one).syncGroup;
        JX_CharHeartSettingTable hearts = JX_CharHeartSettingTable.Instance;
        int wish = JX_CharDramaTable.Instance.Find(group).drama.FirstOrDefault()?.heartLevel ?? 0;
        int missing = hearts.GetExp(wish) - Data.HeartOf(one.ID);
        KZ_GiftExchangeDefine? present = KZ_GiftExchangeTable.Instance.dataList
            .Where(goods => goods.money > 0 && goods.gift is { exTicketID: > 0 } gift && hearts.heartItem.ContainsKey(gift.exTicketID))
            .MaxBy(static goods => goods.money);
        if (wish == 0 || missing <= 0 || present == null)
        {
            return false;
        }
        int worth = hearts.heartItem[present.gift!.exTicketID], count = (missing + worth - 1) / worth;
        if ((present.money * count) + Reserve > Data.playerData.playerMoney)
        {
            return false;
        }
        for (int i = 0; i < count; i++)
        {
            berth.Ask<KZ_ClientExchangeGift>(request => request.Execute(present.id));
        }
        berth.TakeGifts();
        return berth.Ask<JX_ClientAddCharHeart>(request => request.Execute(one.UID, present.gift.exTicketID, count)) != null;
    }
}
