namespace Lanterns.App;

/// <summary>An article in a shop of the market.</summary>
public sealed class JX_GiftExchangeButtonClass : Component
{
    [Child("ButtonGraphic/BG")] private readonly Sprite paper = null!;
    [Child("ButtonGraphic/Reward")] private readonly RewardIcon reward = null!;
    [Child("ButtonGraphic/GiftName")] private readonly Text GiftName = null!;
    [Child("ButtonGraphic/Left")] private readonly HowManyLeft left = null!;
    [Child("ButtonGraphic/EndTime")] private readonly Countdown EndTime = null!;
    [Child("ButtonGraphic/Button")] private readonly Sprite button = null!;
    [Child("ButtonGraphic/PriceIcon")] private readonly Sprite PriceIcon = null!;
    [Child("ButtonGraphic/GiftPrice")] private readonly Price GiftPrice = null!;
    [Child("ButtonGraphic/RandomIcon")] private readonly Node RandomIcon = null!;
    [Child("ButtonGraphic/Stamp")] private readonly Node Stamp = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static (Currency Currency, int Price) PriceOf(JX_GiftExchangeGoodsDefine goods) =>
        goods.money > 0 ? (Currency.Money, goods.money)
        : goods.magicStone > 0 ? (Currency.Stones, goods.magicStone)
        : goods.friendPoint > 0 ? (Currency.FriendPoints, goods.friendPoint)
        : goods.exchangePoint > 0 ? (Currency.Points, goods.exchangePoint)
        : (Currency.Tickets(goods.exTicketID), goods.exTicketCount);

    public static string NameOf(JX_GiftExchangeGoodsDefine goods, bool counts = true) =>
        goods.name.Length > 0 ? goods.name : TradeRow.NameOf(goods.gift!, counts);

    public static bool IsSoldOut(JX_GiftExchangeGoodsDefine goods) => goods.maxCount > 0 && LeftOf(goods) == 0;

    public void SetInfo(JX_GiftExchangeGoodsDefine goods)
    {
        reward.Show(goods.gift!.Things.First());
        GiftName.Words = NameOf(goods, counts: false);
        (RandomIcon.Active, Stamp.Active) = (goods.random, IsSoldOut(goods));
        left.Show(LeftOf(goods), goods.maxCount);
        (Currency currency, int price) = PriceOf(goods);
        PriceIcon.Picture = Game.Layouts.PictureOf(currency.Icon);
        GiftPrice.Show(price, currency.Have());
        paper.Picture = Game.Layouts.PictureOf(Stamp.Active ? "row-grey" : "row");
        button.Picture = Game.Layouts.PictureOf(Stamp.Active ? "button-disabled" : "button-teal");
        EndTime.Node.Active = goods.startTime != goods.endTime;
        if (EndTime.Node.Active)
        {
            EndTime.Until(ServerTime.Read(goods.endTime));
        }
    }

    private static int LeftOf(JX_GiftExchangeGoodsDefine goods) =>
        Math.Max(0, goods.maxCount - Data.giftExchangeCountList.GetValueOrDefault(goods.id));
}
