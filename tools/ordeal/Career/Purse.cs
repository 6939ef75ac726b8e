using Lanterns.Logic;

namespace Lanterns.Ordeal.Career;

/// <summary>What a player has to spend.</summary>
/// <param name="Food">the experience that all food characters would give</param>
/// <param name="Materials">materials for the furnace</param>
/// <param name="Tickets">for lanterns, bright ones among them</param>
internal readonly record struct Purse(int Money, int Food, int Stones, int Tickets, int Points, int FriendPoints, int Materials)
{
    /// <summary>The ID of a ticket for lanterns with better characters.</summary>
    public const int BrightTicket = 1001;

    /// <summary>The price of one lantern, in stones.</summary>
    private const int Lantern = 5;

    public static Purse Of(KZ_GlobalData data) => new(
        data.playerData.playerMoney,
        data.charData.Sum(static one => Crew.Design(one).fixedExp),
        data.playerData.totalMagicStone,
        data.freeGacha + data.systemItem.gachaTicket + (data.GetExGachaTicketData(BrightTicket).count),
        data.systemItem.exchangePoint,
        data.playerData.friendPoint,
        data.exGachaTicket.Where(static thing => JX_SmeltingItemTable.Instance.itemList.GetValueOrDefault(thing.itemID) is { smeltGrade: > 0 })
            .Sum(static thing => thing.count));

    public static Purse operator +(Purse one, Purse other) => one.With(other, static (mine, more) => mine + more);

    public static Purse operator -(Purse one, Purse other) => one.With(other, static (mine, less) => mine - less);

    /// <summary>Magic stones, and what tickets for lanterns save of them.</summary>
    public int StonesWorth => Stones + (Lantern * Tickets);

    /// <summary>The positive values of a difference.</summary>
    public Purse Gain => With(default, Math.Max);

    private Purse With(Purse other, Func<int, int, int> join) => new(
        join(Money, other.Money), join(Food, other.Food), join(Stones, other.Stones),
        join(Tickets, other.Tickets), join(Points, other.Points), join(FriendPoints, other.FriendPoints),
        join(Materials, other.Materials));
}
