namespace Lanterns.App;

/// <summary>The price of lanterns.</summary>
internal static class LanternPrice
{
    /// <summary>The most lanterns that are lit at once.</summary>
    public const int Many = 9;

    private const int Stones = 5, CheapStones = 3, FriendPoints = 200;

    private const int Ticket = 1020, TooFewTickets = 912;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="useTicket">the player pays with tickets instead of magic stones</param>
    public static Currency CurrencyOf(KZ_GachaInfo info, bool useTicket) => OneOf(info, useTicket).Currency;

    /// <summary>The price without discounts.</summary>
    public static int Of(KZ_GachaInfo info, int count, bool useTicket) => count * OneOf(info, useTicket).Price;

    /// <summary>The price with today's discount on a single lantern.</summary>
    public static int Today(KZ_GachaInfo info, int count, bool useTicket) =>
        !IsForStones(info) || useTicket || count != 1 ? Of(info, count, useTicket)
        : Data.freeGacha > 0 ? 0
        : Data.dailyFirstGacha ? CheapStones
        : Stones;

    public static bool IsForStones(KZ_GachaInfo info) => !info.useFriendPoint && info.exTicketID < 1;

    /// <summary>How many the second button lights: as many as the player can pay for, but at least 2.</summary>
    public static int ManyOf(KZ_GachaInfo info)
    {
        int each = Of(info, 1, false);
        return IsForStones(info) ? Many : Math.Clamp(each > 0 ? CurrencyOf(info, false).Have() / each : 0, 2, Many);
    }

    /// <summary>How many characters the player gets.</summary>
    public static int Written(KZ_GachaInfo info, int count) =>
        IsForStones(info) && count == Many && info.is9Plus1 ? count + 1 : count;

    /// <summary>The price of a single lantern, without discounts.</summary>
    private static (Currency Currency, int Price) OneOf(KZ_GachaInfo info, bool useTicket)
    {
        if (info.useFriendPoint)
        {
            return (Currency.FriendPoints, info.friendPointCount > 0 ? info.friendPointCount : FriendPoints);
        }
        // By the older rules, usual tickets pay for lanterns that need special ones.
        if (info.exTicketID > 0 && Data.newGachaEnabled)
        {
            return (Currency.Tickets(info.exTicketID) with { TooLittle = ST.sys(TooFewTickets) }, info.exTicketCount);
        }
        return useTicket || info.exTicketID > 0
            ? (new("ticket", ST.sys(Ticket), static () => Data.systemItem.gachaTicket, ST.sys(TooFewTickets)), 1)
            : (Currency.Stones, Stones);
    }
}
