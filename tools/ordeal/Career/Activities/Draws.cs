using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Draws new characters with everything the player has. Stones are saved for ten lanterns at once.</summary>
internal sealed class Draws(Player player) : Activity(player)
{
    /// <summary>The price of ten lanterns in stones, and of one in friend points.</summary>
    private const int Ten = 45, Friends = 200;

    private const int BrightLanterns = 4, Most = 9;

    public override int Order => 50;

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
            && Session.Ask<KZ_ClientFriendGacha>(request => request.Execute(count)) != null)
        {
            Session.Did(KZ_AchievementType.GACHA_FRIEND, count);
        }
        Choose();
        return Data.charData.Count > people;
    }

    /// <summary>After a number of lanterns the player may choose a character: the strongest of those still missing.</summary>
    private void Choose()
    {
        Session.Ask<KZ_ClientGetGachaList>(static request => request.Execute());
        foreach (KZ_GachaInfo lanterns in KZ_GachaList.Instance.infoList.Where(static lanterns => lanterns.ChoicesLeft > 0).ToList())
        {
            int wish = lanterns.selectableGiftCharList.OrderBy(id => Data.charData.Exists(one => one.ID == id))
                .ThenByDescending(static id => Crews.Strength(new() { ID = id, level = 1 })).First();
            Session.Ask<KZ_ClientSelectableGachaGift>(request => request.Execute(lanterns.type, lanterns.ID, lanterns.startTime, wish));
        }
    }

    private bool Draw(int count, bool useTicket, int type = 1)
    {
        bool isLit = Session.Ask<KZ_ClientRareGacha>(request => request.Execute(count, useTicket, type)) != null;
        if (isLit && type == 1)
        {
            Session.Did(KZ_AchievementType.GACHA_RARE, count);
        }
        return isLit;
    }
}
