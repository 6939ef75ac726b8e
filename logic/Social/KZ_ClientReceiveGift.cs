namespace Lanterns.Logic;

/// <summary>Collects a present.</summary>
public sealed class KZ_ClientReceiveGift() : GivingClient("receive_gift")
{
    public void Execute(int giftUID) => SendRequest(body => body.Add("giftUID", giftUID.ToString()));
}
