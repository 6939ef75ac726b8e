namespace Lanterns.Logic;

/// <summary>Sends a friend request. Whoever has asked the player before is their friend at once.</summary>
public sealed class KZ_ClientRequestFriend() : FriendClient("request_friend")
{
    public void Execute(int targetUID) => SendRequest(body => body.Add("targetUID", targetUID.ToString()));
}
