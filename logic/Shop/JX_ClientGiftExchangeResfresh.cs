namespace Lanterns.Logic;

/// <summary>Restocks a stall of the market at once.</summary>
public sealed class JX_ClientGiftExchangeResfresh() : MarketClient("gift_exchange_refresh_2")
{
    public int shopID;

    public void Execute(int id)
    {
        shopID = id;
        SendRequest(body => body.Add("id", id).Add("byAd", 0));
    }

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        foreach (Json stall in reply.AllOf("giftData"))
        {
            Data.giftExchangeDataList.GetValueOrDefault(shopID)?.ParseJson(stall);
        }
    }
}
