namespace Lanterns.Logic;

/// <summary>Buys something in the older exchange shop. It comes to the present box.</summary>
public sealed class KZ_ClientExchangeGift() : KZ_Client("exchange_gift")
{
    private static readonly JsonFields<KZ_ClientExchangeGift> Fields = new(Shared<KZ_ClientExchangeGift>())
    {
        { "newMoney", static (_, value) => Data.playerData.playerMoney = value.Int },
        { "newExchangePoint", static (_, value) => Data.systemItem.exchangePoint = value.Int },
        { "magicStone", static (_, value) => Data.playerData.magicStone = value.Int },
        { "freeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int },
    };

    /// <param name="giftID">the number of the goods</param>
    public void Execute(int giftID) => SendRequest(body => body.Add("giftID", giftID));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
