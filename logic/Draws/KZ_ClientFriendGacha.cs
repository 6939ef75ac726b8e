namespace Lanterns.Logic;

/// <summary>Draws characters for friend points.</summary>
public sealed class KZ_ClientFriendGacha() : DrawClient(Data.newGachaEnabled ? "friend_gacha_2" : "friend_gacha")
{
    private static readonly JsonFields<KZ_ClientFriendGacha> Fields = new(Drawn<KZ_ClientFriendGacha>())
    {
        { "newFriendPoint", static (client, value) => client.newFriendPoint = value.Int },
    };

    public int newFriendPoint;

    public void Execute(int count) => SendRequest(body => body.Add("count", count.ToString()));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (result)
        {
            Data.playerData.friendPoint = newFriendPoint;
            StoreCharacters();
        }
    }
}
