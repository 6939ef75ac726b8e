namespace Lanterns.Logic;

/// <summary>Fetches the friend requests.</summary>
public sealed class KZ_ClientGetAllFriendRequest() : KZ_Client("get_all_friend_request")
{
    private static readonly JsonFields<KZ_ClientGetAllFriendRequest> Fields = new(Shared<KZ_ClientGetAllFriendRequest>())
    {
        { "request", static (client, value) => client.requestList =
            [.. value.Objects.Select(static item => Data.ParseFriendDataJSONObject(item, new()))] },
    };

    public List<KZ_FriendData> requestList = [];

    public void Execute()
    {
        SendRequest();
        KZ_Log.Warning("KZ_ClientGetAllFriendRequest: URL: " + url);
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
