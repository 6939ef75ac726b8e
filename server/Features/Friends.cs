using System.Text.Json.Nodes;

namespace Lanterns.Server;

internal sealed class Friends : Feature
{
    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_friend", GetAll);
        verbs.Ask("get_all_friend_request_count", static call => call.Reply["requestCount"] = 0);
    }

    private static void GetAll(Call call)
    {
        call.Reply["friend"] = new JsonArray();
        call.Reply["favList"] = new JsonArray();
        call.Reply["favLimit"] = 5;
    }
}

internal sealed partial class Account
{
    /// <summary>Room for friends that was bought, on top of what the rank gives.</summary>
    public int ShopFriendLimit { get; set; }
}
