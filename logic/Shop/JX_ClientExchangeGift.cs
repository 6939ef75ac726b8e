namespace Lanterns.Logic;

/// <summary>Buys something at a stall of the market.</summary>
public sealed class JX_ClientExchangeGift() : MarketClient("exchange_gift_2")
{
    private static readonly JsonFields<JX_ClientExchangeGift> Fields = new(Gains<JX_ClientExchangeGift>())
    {
        { "item", static (client, value) => client.item = value.Int },
        { "itemCount", static (client, value) => client.itemCount = value.Int },
        { "newItemCount", static (client, value) => client.itemCount = value.Int },
        { "gift", static (client, value) => client.gift = new KZ_Gift().ParseJSONObject(value) },
        { "newCount", static (client, value) => Data.giftExchangeCountList[client.ID] = value.Int },
    };

    /// <summary>The goods.</summary>
    public int ID;

    /// <summary>What the player was given.</summary>
    public KZ_Gift? gift;

    private int item, itemCount;

    public void Execute(int shopID, int giftID)
    {
        ID = giftID;
        SendRequest(body => body.Add("shopID", shopID).Add("giftID", giftID).Add("shardID", 0));
    }

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        base.ParseReply(reply);
        if (item > 0)
        {
            Data.UpdateItemCount(item, itemCount);
        }
    }
}
