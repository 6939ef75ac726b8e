namespace Lanterns.Logic;

/// <summary>What an exchange shop offers now.</summary>
public sealed class JX_GiftExchangeData
{
    private static readonly JsonFields<JX_GiftExchangeData> Fields = new()
    {
        { "nextResetTime", static (shop, value) => shop.NextResetTime = value.Number },
        { "resetCount", static (shop, value) => shop.ResetCount = value.Int },
        { "gift", static (shop, value) => shop.ReadGifts(value) },
    };

    public string id = "";

    /// <summary>Seconds since 1970.</summary>
    public double NextResetTime;

    /// <summary>How often the player has asked for another offer.</summary>
    public int ResetCount;

    /// <summary>The goods, by their ids.</summary>
    public List<int> giftList = [];

    public void ParseJson(Json json) => Fields.Read(json, this);

    private void ReadGifts(Json list)
    {
        if (list.IsArray)
        {
            giftList = [.. list.Numbers];
        }
    }
}
