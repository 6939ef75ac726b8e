namespace Lanterns.Logic;

/// <summary>Tells the server how this device can be notified.</summary>
public sealed class KZ_ClientSetPushToken() : SimpleClient("set_push_token")
{
    public void Execute(string providerName, int providerID, string token) => SendRequest(body => body
        .Add("providerName", providerName)
        .Add("provider", providerID)
        .Add("token", token));
}
