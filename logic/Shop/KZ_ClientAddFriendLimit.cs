namespace Lanterns.Logic;

/// <summary>For friends, beyond those that the player's rank allows.</summary>
public sealed class KZ_ClientAddFriendLimit()
    : CapacityClient("add_friend_limit", "shopFriendLimit", static limit => Data.playerData.shopFriendLimit = limit);
