namespace Lanterns.Logic;

/// <summary>Takes one present out of the box.</summary>
public sealed class KZ_ClientReceiveGift() : KZ_GivingClient("receive_gift")
{
    public void Execute(int giftUID) => SendRequest(body => body.Add("giftUID", giftUID.ToString()));
}
