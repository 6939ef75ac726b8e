using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Friends of a player. So far only the captains of the house can be asked: they say yes at once, and lend their characters as
/// friends from then on.
/// </summary>
internal sealed class Friends : Feature
{
    private static readonly Text NoSuchPlayer =
        new("找不到這位玩家。", "このプレイヤーは見つかりません。", "找不到这位玩家。", "There is no such player.");

    private static readonly Text AlreadyFriends =
        new("你們已經是好友了。", "すでにフレンドです。", "你们已经是好友了。", "You are friends already.");

    private static readonly Text ListFull =
        new("好友名單已滿。", "フレンドがいっぱいです。", "好友名单已满。", "Your list of friends is full.");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_friend", GetAll);
        verbs.Ask("get_all_friend_request_count", static call => call.Reply["requestCount"] = 0);
        verbs.Act("request_friend", Request);
    }

    private static void GetAll(Call call)
    {
        call.Reply["friend"] = new JsonArray(
            [.. Captains.Find(call, call.Player.Friends).Select(captain => captain.ToJson(call))]);
        call.Reply["favList"] = new JsonArray();
        call.Reply["favLimit"] = 5;
    }

    private static void Request(Call call)
    {
        Account player = call.Player;
        int target = call.Request.Int("targetUID");
        if (House.Find(target) == null)
        {
            throw new RefusedException(NoSuchPlayer);
        }
        if (player.Friends.Count >= call.Tables.Rank(player.Rank).Friend + player.ShopFriendLimit)
        {
            throw new RefusedException(ListFull);
        }
        if (!player.Friends.Add(target))
        {
            throw new RefusedException(AlreadyFriends);
        }
        call.Reply["UID"] = player.Uid;
    }
}

internal sealed partial class Account
{
    /// <summary>Room for friends that was bought, on top of what the rank gives.</summary>
    public int ShopFriendLimit { get; set; }

    /// <summary>By their UIDs.</summary>
    public SortedSet<int> Friends { get; set; } = [];
}
