namespace Lanterns.Logic;

/// <summary>Fetches the number of friend requests.</summary>
public sealed class KZ_ClientGetAllFriendRequestCount() : KZ_Client("get_all_friend_request_count")
{
    private static readonly JsonFields<KZ_ClientGetAllFriendRequestCount> Fields =
        new(Shared<KZ_ClientGetAllFriendRequestCount>())
        {
            { "newMail", static (_, value) => Data.unreadMail = value.Int },
            { "requestCount", static (client, value) => client.requestCount = value.Int },
        };

    public int requestCount;

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
