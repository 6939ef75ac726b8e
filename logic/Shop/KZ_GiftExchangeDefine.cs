namespace Lanterns.Logic;

/// <summary>One thing of the older exchange shop.</summary>
public sealed class KZ_GiftExchangeDefine
{
    private static readonly JsonFields<KZ_GiftExchangeDefine> Fields = new()
    {
        { "id", static (goods, value) => goods.id = value.Int },
        { "money", static (goods, value) => goods.money = value.Int },
        { "exchangePoint", static (goods, value) => goods.exchangePoint = value.Int },
        { "magicStone", static (goods, value) => goods.magicStone = value.Int },
        { "discount", static (goods, value) => goods.discount = value.Int },
        { "maxCount", static (goods, value) => goods.maxCount = value.Int },
        { "startTime", static (goods, value) => goods.startTime = value.Word },
        { "endTime", static (goods, value) => goods.endTime = value.Word },
        { "achievement", static (goods, value) => goods.achievement = value.Int },
        { "gift", static (goods, value) => goods.gift = new KZ_Gift().ParseJSONObject(value) },
    };

    public int id;

    /// <summary>Its price: the one that is above 0.</summary>
    public int money;
    public int exchangePoint;
    public int magicStone;

    public int discount;
    public int maxCount;

    /// <summary>When it is sold, as "d-M-yyyy H:m:s"; empty for always.</summary>
    public string startTime = "";
    public string endTime = "";

    /// <summary>An achievement that it requires; 0 for none.</summary>
    public int achievement;
    public KZ_Gift? gift;

    public static KZ_GiftExchangeDefine ParseJSONObject(Json json) => Fields.Read(json, new());
}
