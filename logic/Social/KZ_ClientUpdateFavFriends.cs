namespace Lanterns.Logic;

/// <summary>Saves which friends are favourites.</summary>
public sealed class KZ_ClientUpdateFavFriends() : SimpleClient("update_fav_friends")
{
    public void Execute(IEnumerable<int> favFriendIDs) => SendRequest(body => body.Array("favFriendIDs", favFriendIDs));
}
