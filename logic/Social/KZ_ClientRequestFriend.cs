namespace Lanterns.Logic;

/// <summary>Sends a friend request.</summary>
public sealed class KZ_ClientRequestFriend() : KZ_SimpleClient("request_friend")
{
    public void Execute(int targetUID) => SendRequest(body => body.Add("targetUID", targetUID.ToString()));
}
