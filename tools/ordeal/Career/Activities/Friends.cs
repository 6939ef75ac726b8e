using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Sends a friend request to the last helper.</summary>
internal sealed class Friends(Player player) : SittingActivity(player)
{
    public override int Order => 950;

    protected override bool IsWorthALook => Data.curAssist is { friend: false };

    protected override bool LookIn()
    {
        Session.Ask<KZ_ClientGetAllFriend>(static request => request.Execute());
        bool isAny = Data.friendData.Count < Data.playerData.friendListLimit + Data.playerData.shopFriendLimit
            && !Data.friendData.Exists(friend => friend.UID == Data.curAssist!.data.UID)
            && Session.Ask<KZ_ClientRequestFriend>(request => request.Execute(Data.curAssist!.data.UID)) != null;
        if (isAny)
        {
            Session.Ask<KZ_ClientGetAllFriend>(static request => request.Execute());
        }
        return isAny;
    }
}
