namespace Lanterns.Logic;

/// <summary>Fetches the friends, and which of them are favourites.</summary>
public sealed class KZ_ClientGetAllFriend() : KZ_Client("get_all_friend")
{
    private static readonly JsonFields<KZ_ClientGetAllFriend> Fields = new(Shared<KZ_ClientGetAllFriend>())
    {
        { "friend", static (_, value) => Data.friendData =
            [.. value.Objects.Select(static item => Data.ParseFriendDataJSONObject(item, new()))] },
        { "favList", static (_, value) => Data.favFriendIdList = [.. value.Ints().Order()] },
        { "favLimit", static (_, value) => Data.favFriendLimit = value.Int },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
