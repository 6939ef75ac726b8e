using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Friends: captains who have both agreed. Both accounts list the other one, and are always changed together. Captains
/// of the house agree at once.
/// </summary>
internal sealed class Friends : Feature
{
    /// <summary>How many requests can wait for a player's answer.</summary>
    private const int MostAsking = 50;

    private const int MostFavourites = 5;

    private static readonly Text NoSuchPlayer =
        new("找不到這位玩家。", "このプレイヤーは見つかりません。", "找不到这位玩家。", "There is no such player.");

    private static readonly Text AlreadyFriends =
        new("你們已經是好友了。", "すでにフレンドです。", "你们已经是好友了。", "You are friends already.");

    private static readonly Text ListFull =
        new("好友名單已滿。", "フレンドがいっぱいです。", "好友名单已满。", "Your list of friends is full.");

    private static readonly Text TheirListFull = new(
        "對方的好友名單已滿。", "相手のフレンドがいっぱいです。", "对方的好友名单已满。", "Their list of friends is full.");

    private static readonly Text AsksNoMore = new(
        "這份申請已經收回了。", "この申請は取り下げられました。", "这份申请已经收回了。", "They have withdrawn their request.");

    private static readonly Text NobodyAsks = new(
        "還沒有人敲門。\n把你的ID告訴別人吧！", "まだノックの音はしません。\nIDを教えて、誰かを招こう！",
        "暂时没人敲门。\n把你的ID告诉大家吧！", "Nobody is knocking.\nYour ID opens doors: pass it on!");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_friend", GetAll);
        verbs.Ask("get_all_friend_request_count", CountRequests);
        verbs.Ask("get_all_friend_request", GetRequests);
        verbs.Ask("find_player_by_id", Find);
        verbs.Act("request_friend", Request, static call => TellFriend(call, "targetUID"));
        verbs.Act("confirm_friend", Confirm, static call => TellFriend(call, "fromUID"));
        verbs.Act("delete_friend", Delete, TellParting);
        verbs.Act("update_fav_friends", SetFavourites);
    }

    private static int MostFriends(Call call, Account player) => call.Tables.Rank(player.Rank).Friend + player.ShopFriendLimit;

    private static IEnumerable<Captain> Asking(Call call) => Captains.Find(call, call.Player.FriendRequests);

    /// <summary>Those who were active last come first.</summary>
    private static void GetAll(Call call)
    {
        Account player = call.Player;
        call.Reply["friend"] = new JsonArray([.. Captains.Find(call, player.Friends)
            .OrderByDescending(static friend => friend.Seen).Select(friend => friend.ToJson(call))]);
        call.Reply["favList"] = Json.Numbers(player.Favourites);
        call.Reply["favLimit"] = MostFavourites;
    }

    /// <summary>
    /// The client's home screen asks this regularly. The reply also says whether there are new letters.
    /// </summary>
    private static void CountRequests(Call call)
    {
        call.Reply["requestCount"] = Asking(call).Count();
        Letters.Count(call);
    }

    private static void GetRequests(Call call)
    {
        JsonArray asking = [.. Asking(call).Select(captain => captain.ToJson(call))];
        call.Reply["request"] = asking;
        if (asking.Count == 0)
        {
            call.Reply["promptMsg"] = call.Say(NobodyAsks);
        }
    }

    /// <summary>If there is nobody with this UID, the reply has no player.</summary>
    private static void Find(Call call)
    {
        if (Captains.Find(call, call.Request.Int("targetUID")) is { } found)
        {
            call.Reply["player"] = found.ToJson(call);
        }
    }

    private static void Request(Call call)
    {
        Account player = call.Player;
        int target = call.Request.Int("targetUID");
        if (target == player.Uid || Captains.Find(call, target) == null)
        {
            throw new RefusedException(NoSuchPlayer);
        }
        if (player.Friends.Contains(target))
        {
            throw new RefusedException(AlreadyFriends);
        }
        if (player.Friends.Count >= MostFriends(call, player))
        {
            throw new RefusedException(ListFull);
        }
        call.Reply["UID"] = player.Uid;
        Account? other = call.Transaction.Find(target);
        if (other == null || player.FriendRequests.Contains(target))
        {
            Join(call, target, other);
        }
        else if (other.FriendRequests.Contains(player.Uid))
        {
            return; // To ask them again is no new feat.
        }
        else if (other.FriendRequests.Count >= MostAsking)
        {
            throw new RefusedException(TheirListFull);
        }
        else
        {
            other.FriendRequests.Add(player.Uid);
        }
        Deeds.Count(call, AchievementKind.FriendRequests);
    }

    /// <param name="other">null for a captain of the house</param>
    private static void Join(Call call, int uid, Account? other)
    {
        Account player = call.Player;
        if (player.Friends.Count >= MostFriends(call, player))
        {
            throw new RefusedException(ListFull);
        }
        if (other != null && other.Friends.Count >= MostFriends(call, other))
        {
            throw new RefusedException(TheirListFull);
        }
        player.FriendRequests.Remove(uid);
        player.Friends.Add(uid);
        other?.FriendRequests.Remove(player.Uid);
        other?.Friends.Add(player.Uid);
        HouseLetters.Greet(call, uid);
    }

    private static void Confirm(Call call)
    {
        Account player = call.Player;
        int from = call.Request.Int("fromUID");
        call.Reply["UID"] = player.Uid;
        if (call.Request.Int("accept") == 0)
        {
            player.FriendRequests.Remove(from);
            return;
        }
        // They may already be friends: by a request from the other side, or because an earlier reply was lost.
        if (!player.Friends.Contains(from))
        {
            if (!player.FriendRequests.Contains(from))
            {
                throw new RefusedException(AsksNoMore);
            }
            Join(call, from, call.Transaction.Find(from));
        }
    }

    /// <summary>Also when the request was declined, or given up: they may be friends all the same.</summary>
    private static void TellFriend(Call call, string field)
    {
        int uid = call.Request.Int(field);
        call.Reply.Remove("newFriend");
        if (call.Player.Friends.Contains(uid) && Captains.Find(call, uid) is { } friend)
        {
            call.Reply["newFriend"] = friend.ToJson(call);
        }
    }

    private static void Delete(Call call)
    {
        Account player = call.Player;
        int uid = call.Request.Int("friendUID");
        Part(player, uid);
        if (call.Transaction.Find(uid) is { } other)
        {
            Part(other, player.Uid);
        }
        call.Reply["UID"] = player.Uid;
    }

    private static void TellParting(Call call)
    {
        int uid = call.Request.Int("friendUID");
        call.Reply.Remove("deletedUID");
        if (!call.Player.Friends.Contains(uid))
        {
            call.Reply["deletedUID"] = uid;
        }
    }

    private static void Part(Account player, int friend)
    {
        player.Friends.Remove(friend);
        player.Favourites.Remove(friend);
    }

    /// <summary>If one of them has just ended the friendship, the others still become favourites.</summary>
    private static void SetFavourites(Call call)
    {
        Account player = call.Player;
        int[] chosen = call.Request.Ints("favFriendIDs", 1000);
        if (chosen.Length > MostFavourites)
        {
            throw new UnreadableException("more favourites than there may be");
        }
        player.Favourites = [.. chosen.Where(player.Friends.Contains)];
        call.Reply["UID"] = player.Uid;
    }
}

internal sealed partial class Account
{
    /// <summary>Room for friends that the player has bought, in addition to what the rank gives.</summary>
    public int ShopFriendLimit { get; set; }

    /// <summary>By their UIDs.</summary>
    public SortedSet<int> Friends { get; set; } = [];

    public SortedSet<int> Favourites { get; set; } = [];

    /// <summary>The UIDs of those who want to be friends, in the order in which they asked.</summary>
    public List<int> FriendRequests { get; set; } = [];
}
