namespace Lanterns.Logic;

/// <summary>Says yes or no to somebody who would like to be a friend.</summary>
public sealed class KZ_ClientConfirmFriend() : KZ_Client("confirm_friend")
{
    private static readonly JsonFields<KZ_ClientConfirmFriend> Fields = new(Shared<KZ_ClientConfirmFriend>())
    {
        { "newFriend", static (_, value) =>
            {
                KZ_FriendData friend = Data.ParseFriendDataJSONObject(value, new());
                // An answer that got lost is given again, and the list may have been fetched meanwhile.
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
