namespace Lanterns.Logic;

/// <summary>Accepts or declines a friend request.</summary>
public sealed class KZ_ClientConfirmFriend() : FriendClient("confirm_friend")
{
    /// <param name="accept">1 for yes, 0 for no</param>
    public void Execute(int fromUID, int accept) =>
        SendRequest(body => body.Add("fromUID", fromUID.ToString()).Add("accept", accept.ToString()));
}
