using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Whoever helped last is asked for friendship.</summary>
internal sealed class Friends(Player player) : SittingRoom(player)
{
    public override int Turn => 950;

    protected override bool IsWorthALook => Data.curAssist is { friend: false };

    protected override bool LookIn()
    {
        Berth.Ask<KZ_ClientGetAllFriend>(static request => request.Execute());
        bool isAny = Data.friendData.Count < Data.playerData.friendListLimit + Data.playerData.shopFriendLimit
            && !Data.friendData.Exists(friend => friend.UID == Data.curAssist!.data.UID)
            && Berth.Ask<KZ_ClientRequestFriend>(request => request.Execute(Data.curAssist!.data.UID)) != null;
        if (isAny)
        {
            Berth.Ask<KZ_ClientGetAllFriend>(static request => request.Execute());
        }
        return isAny;
    }
}
