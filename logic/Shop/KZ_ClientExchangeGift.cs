namespace Lanterns.Logic;

/// <summary>Buys something in the older exchange shop. It goes to the present box.</summary>
public sealed class KZ_ClientExchangeGift() : SimpleClient("exchange_gift")
{
    /// <param name="giftID">the number of the goods</param>
    public void Execute(int giftID) => SendRequest(body => body.Add("giftID", giftID));
}
