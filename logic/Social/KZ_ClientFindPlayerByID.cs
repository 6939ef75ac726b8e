namespace Lanterns.Logic;

/// <summary>Looks a player up. If there is none, the record's UID is 0.</summary>
public sealed class KZ_ClientFindPlayerByID() : KZ_Client("find_player_by_id")
{
    private static readonly JsonFields<KZ_ClientFindPlayerByID> Fields = new(Shared<KZ_ClientFindPlayerByID>())
    {
        { "player", static (client, value) => Data.ParseFriendDataJSONObject(value, client.playerData) },
    };

    public KZ_FriendData playerData = new();

    public void Execute(int targetUID) => SendRequest(body => body.Add("targetUID", targetUID.ToString()));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
