namespace Lanterns.Logic;

/// <summary>One exchange shop. What it offers now is told by the server, see <see cref="JX_GiftExchangeData"/>.</summary>
public sealed class JX_GiftExchangeDefine
{
    private static readonly JsonFields<JX_GiftExchangeDefine> Fields = new()
    {
        { "id", static (shop, value) => shop.id = value.Int },
        { "icon", static (shop, value) => shop.icon = value.Int },
        Names<JX_GiftExchangeDefine>(static (shop, name) => shop.name = name),
        { "onlyOne", static (shop, value) => shop.onlyOne = value.Flag },
        { "startTime", static (shop, value) => shop.startTime = value.Word },
        { "endTime", static (shop, value) => shop.endTime = value.Word },
        { "money", static (shop, value) => shop.money = value.Number > 0 },
        { "m", static (shop, value) => shop.money = value.Number > 0 },
        { "magicStone", static (shop, value) => shop.magicStone = value.Number > 0 },
        { "stone", static (shop, value) => shop.magicStone = value.Number > 0 },
        { "s", static (shop, value) => shop.magicStone = value.Number > 0 },
        { "friendPoint", static (shop, value) => shop.friendPoint = value.Number > 0 },
        { "exchangePoint", static (shop, value) => shop.exchangePoint = value.Number > 0 },
        { "exTicketID", static (shop, value) => shop.exTicketID = value.Int },
        { "exGacha", static (shop, value) => shop.exTicketID = value.Int },
        { "exGachaTicketID", static (shop, value) => shop.exTicketID = value.Int },
        { "resetTime", static (shop, value) => shop.resetTime = value.Int },
        { "resetPrice", static (shop, value) => shop.resetPrice.AddRange(value.Ints()) },
        { "random", static (shop, value) => shop.random = value.Int },
        { "canReset", static (shop, value) => shop.canReset = value.Flag },
        { "giftList", static (shop, value) => shop.goodsList.AddRange(
            value.Members.Select(static goods => JX_GiftExchangeGoodsDefine.ParseJson(goods.Value))) },
    };

    public int id;

    /// <summary>The item whose picture stands for it.</summary>
    public int icon;
    public string name = "";
    public bool onlyOne;

    /// <summary>When it is open, as "d-M-yyyy H:m:s"; empty for always.</summary>
    public string startTime = "";
    public string endTime = "";

    /// <summary>The currency: the first of these that is set.</summary>
    public bool money;
    public bool magicStone;
    public bool friendPoint;
    public bool exchangePoint;
    public int exTicketID;

    /// <summary>Above 0: the server changes the offer from time to time.</summary>
    public int resetTime;
    public int random;

    /// <summary>The player may ask for another offer, see <see cref="ResetPrice"/>.</summary>
    public bool canReset;

    /// <summary>For the first time, the second and so on; after that the last price stays.</summary>
    public List<int> resetPrice { get; } = [];

    public List<JX_GiftExchangeGoodsDefine> goodsList { get; } = [];

    public static JX_GiftExchangeDefine ParseJson(Json json) => Fields.Read(json, new());

    /// <summary>What the next offer costs; none when it can't be had.</summary>
    /// <param name="count">how many the player has asked for already</param>
    public int? ResetPrice(int count) =>
        resetPrice.Count > 0 ? resetPrice[Math.Clamp(count, 0, resetPrice.Count - 1)] : null;

    /// <summary>A name in one language is only for players of that language.</summary>
    internal static IEnumerable<(string Name, Action<T, Json> Set)> Names<T>(Action<T, string> set) =>
        new[] { "", "TC", "JP", "SC", "EN" }.Select(language => ("name" + language, new Action<T, Json>((record, value) =>
        {
            if (language.Length == 0 || KZ_Define.GetLocalizationPath() == language)
            {
                set(record, value.Word);
            }
        })));
}
