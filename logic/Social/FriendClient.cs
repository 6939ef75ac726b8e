namespace Lanterns.Logic;

/// <summary>A request whose reply contains the other player if they are friends from now on.</summary>
public abstract class FriendClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<FriendClient> Fields = new(Shared<FriendClient>())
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

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
