namespace Lanterns.Logic;

/// <summary>Ends a friendship.</summary>
public sealed class KZ_ClientDeleteFriend() : KZ_Client("delete_friend")
{
    private static readonly JsonFields<KZ_ClientDeleteFriend> Fields = new(Shared<KZ_ClientDeleteFriend>())
    {
        { "deletedUID", static (_, value) => Data.DeleteFriend(value.Int) },
    };

    public void Execute(int friendUID) => SendRequest(body => body.Add("friendUID", friendUID.ToString()));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
