namespace Lanterns.Logic;

/// <summary>Accepts or declines a friend request.</summary>
public sealed class KZ_ClientConfirmFriend() : KZ_Client("confirm_friend")
{
    private static readonly JsonFields<KZ_ClientConfirmFriend> Fields = new(Shared<KZ_ClientConfirmFriend>())
    {
        { "newFriend", static (_, value) =>
            {
                KZ_FriendData friend = Data.ParseFriendDataJSONObject(value, new());
                // If the list was loaded in the meantime, the new friend is already in it.
                Data.DeleteFriend(friend.UID);
                Data.friendData.Add(friend);
            }
        },
    };

    /// <param name="accept">1 for yes, 0 for no</param>
    public void Execute(int fromUID, int accept) =>
        SendRequest(body => body.Add("fromUID", fromUID.ToString()).Add("accept", accept.ToString()));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
