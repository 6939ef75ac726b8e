using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Whoever helped last is asked for friendship. Once a sitting.</summary>
internal sealed class Friends(Player player) : Room(player)
{
    private int last;

    public override int Turn => 950;

    public override bool HasSign => last != Player.Sittings && Data.curAssist is { friend: false };

    public override bool Visit()
    {
        last = Player.Sittings;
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
