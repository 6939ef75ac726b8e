namespace Lanterns.Logic;

/// <summary>One thing of an exchange shop.</summary>
public sealed class JX_GiftExchangeGoodsDefine
{
    private static readonly JsonFields<JX_GiftExchangeGoodsDefine> Fields = new()
    {
        { "id", static (goods, value) => goods.id = value.Int },
        JX_GiftExchangeDefine.Names<JX_GiftExchangeGoodsDefine>(static (goods, name) => goods.name = name),
        { "money", static (goods, value) => goods.money = value.Int },
        { "m", static (goods, value) => goods.money = value.Int },
        { "magicStone", static (goods, value) => goods.magicStone = value.Int },
        { "s", static (goods, value) => goods.magicStone = value.Int },
        { "friendPoint", static (goods, value) => goods.friendPoint = value.Int },
        { "exchangePoint", static (goods, value) => goods.exchangePoint = value.Int },
        { "exTicketID", static (goods, value) => goods.exTicketID = value.Int },
        { "exGacha", static (goods, value) => goods.exTicketID = value.Int },
        { "exGachaTicketID", static (goods, value) => goods.exTicketID = value.Int },
        { "exTicketCount", static (goods, value) => goods.exTicketCount = value.Int },
        { "exGachaCount", static (goods, value) => goods.exTicketCount = value.Int },
        { "exGachaTicketCount", static (goods, value) => goods.exTicketCount = value.Int },
        { "discount", static (goods, value) => goods.discount = value.Int },
        { "maxCount", static (goods, value) => goods.maxCount = value.Int },
        { "random", static (goods, value) => goods.random = value.Flag },
        { "startTime", static (goods, value) => goods.startTime = value.Word },
        { "endTime", static (goods, value) => goods.endTime = value.Word },
        { "gift", static (goods, value) => goods.gift = new KZ_Gift().ParseJSONObject(value) },
    };

    public int id;

    /// <summary>If it is empty, the reward's own name is shown.</summary>
    public string name = "";

    /// <summary>Its price: the first of these that is above 0.</summary>
    public int money;
    public int magicStone;
    public int friendPoint;
    public int exchangePoint;
    public int exTicketID;
    public int exTicketCount;

    public int discount;

    /// <summary>How often a player may have it; 0: without end.</summary>
    public int maxCount;

    /// <summary>It was drawn at random.</summary>
    public bool random;

    /// <summary>When it is sold, as "d-M-yyyy H:m:s"; empty for always.</summary>
    public string startTime = "";
    public string endTime = "";
    public KZ_Gift? gift;

    public static JX_GiftExchangeGoodsDefine ParseJson(Json json) => Fields.Read(json, new());
}
