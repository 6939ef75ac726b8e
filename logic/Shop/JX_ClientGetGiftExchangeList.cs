namespace Lanterns.Logic;

/// <summary>Fetches what every stall of the market offers.</summary>
public sealed class JX_ClientGetGiftExchangeList() : KZ_Client("gift_exchange_list_get_2")
{
    private static readonly JsonFields<JX_ClientGetGiftExchangeList> Fields = new(Shared<JX_ClientGetGiftExchangeList>())
    {
        { "timeStamp", static (_, value) => Data.giftExchangeTimeStamp = value.Long },
        { "giftData", static (_, value) => ReadStalls(value) },
        { "exchangeCount", static (_, value) => MarketClient.ReadCounts(value) },
    };

    /// <param name="timeStamp">that of the last reply</param>
    public void Execute(long timeStamp) => SendRequest(body => body.Add("timeStamp", timeStamp));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    /// <summary>The reply may also hold closed stalls.</summary>
    private static void ReadStalls(Json stalls)
    {
        Data.giftExchangeDataList.Clear();
        foreach ((string name, Json json) in stalls.Members)
        {
            _ = int.TryParse(name, System.Globalization.CultureInfo.InvariantCulture, out int id);
            if (json.AllOf("disable").FirstOrDefault().Number > 0)
            {
                Data.giftExchangeDataList.Remove(id);
            }
            else if (id > 0)
            {
                var stall = new JX_GiftExchangeData { id = name };
                stall.ParseJson(json);
                Data.giftExchangeDataList[id] = stall;
            }
        }
    }
}
