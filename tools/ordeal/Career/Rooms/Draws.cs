using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Lights what can be paid for. Stones are saved until there are ten lanterns at once.</summary>
internal sealed class Draws(Player player) : Room(player)
{
    /// <summary>What ten cost, and one of the friends'.</summary>
    private const int Ten = 45, Friends = 200;

    private const int BrightLanterns = 4, Most = 9;

    public override int Turn => 50;

    public override bool HasSign => Data.freeGacha > 0 || Data.systemItem.gachaTicket > 0 || HasBright
        || Data.playerData.totalMagicStone >= Ten || Data.playerData.friendPoint >= Friends;

    private bool HasBright => Data.GetExGachaTicketData(Purse.BrightTicket).count > 0;

    public override bool Visit()
    {
        int people = Data.charData.Count;
        while (Data.freeGacha > 0 && Draw(1, false))
        {
        }
        while (Data.systemItem.gachaTicket > 0 && Draw(1, true))
        {
        }
        while (HasBright && Draw(1, false, BrightLanterns))
        {
        }
        while (Data.playerData.totalMagicStone >= Ten && Draw(Most, false))
        {
        }
        while (Math.Min(Most, Data.playerData.friendPoint / Friends) is > 0 and int count
            && Berth.Ask<KZ_ClientFriendGacha>(request => request.Execute(count)) != null)
        {
            Berth.Did(KZ_AchievementType.GACHA_FRIEND, count);
        }
        return Data.charData.Count > people;
    }

    private bool Draw(int count, bool useTicket, int type = 1)
    {
        bool isLit = Berth.Ask<KZ_ClientRareGacha>(request => request.Execute(count, useTicket, type)) != null;
        if (isLit && type == 1)
        {
            Berth.Did(KZ_AchievementType.GACHA_RARE, count);
        }
        return isLit;
    }
}
