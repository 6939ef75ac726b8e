namespace Lanterns.Logic;

/// <content>What was bought, and what the shops offer.</content>
public sealed partial class KZ_GlobalData
{
    public List<KZ_PurchaseLog> purchaseLogList = [];
    public bool purchaseLogChecked;
    public bool isShopListDirty;
    public bool FirstBuyGoods;

    /// <summary>By goods: how often they were bought, when that is forgotten, and how many gifts came with them.</summary>
    public Dictionary<string, int> shopBuyCount = [];
    public Dictionary<string, int> shopBuyResetTime = [];
    public Dictionary<string, int> shopFirstBuyGiftCount = [];
    public Dictionary<string, int> shopEventOnceGiftCount = [];

    /// <summary>What full stamina costs, in magic stones. It rises each time that somebody buys it on the same day.</summary>
    public int staminaPrice = 1;

    public int AgeConfirm;
    public float TotalExpense;

    /// <summary>Today's first draw is still cheaper.</summary>
    public bool dailyFirstGacha;
    public int freeGacha;

    /// <summary>The exchange shops by their ids, and how often each of their goods was taken.</summary>
    public Dictionary<int, JX_GiftExchangeData> giftExchangeDataList = [];
    public Dictionary<int, int> giftExchangeCountList = [];
    public long giftExchangeTimeStamp;

    public void AddPurchaseLog(long timstamp, string receipt) =>
        purchaseLogList.Add(new() { timstamp = timstamp, receipt = receipt });

    /// <summary>A receipt from the platform's purchase service.</summary>
    public void AddPurchaseIAPLog(long timstamp, string receipt) =>
        purchaseLogList.Add(new() { timstamp = timstamp, receipt = receipt, isIAP = true });

    public KZ_PurchaseLog ParsePurchaseLogJSONObject(Json json, KZ_PurchaseLog log) => log.ParseJSONObject(json);

    public void SetPurchaseReceived(string receipt, int received, int error)
    {
        foreach (KZ_PurchaseLog log in purchaseLogList.Where(log => log.receipt == receipt))
        {
            (log.received, log.error) = (received, error);
        }
    }

    public int TotalUnreceivedPurchase() => purchaseLogList.Count(static log => log.received == 0);

    /// <summary>Replaces the counter that the key names; other keys change nothing.</summary>
    public void ParseShopBuyCountJSONKV(string key, Json value)
    {
        Dictionary<string, int>? counter = key.ToLowerInvariant() switch
        {
            "buycount" => shopBuyCount,
            "buyresettime" => shopBuyResetTime,
            "firstbuygiftcount" => shopFirstBuyGiftCount,
            "eventoncegiftcount" => shopEventOnceGiftCount,
            _ => null,
        };
        if (counter != null)
        {
            ReadCounter(value, counter);
        }
    }

    private static void ReadCounter(Json json, Dictionary<string, int> counter)
    {
        counter.Clear();
        foreach ((string goods, Json count) in json.Members)
        {
            counter[goods] = count.Int;
        }
    }
}
