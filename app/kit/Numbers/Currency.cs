namespace Lanterns.App;

/// <summary>What things are paid with.</summary>
/// <param name="Name">as players read it</param>
/// <param name="Have">how much of it the player has</param>
/// <param name="TooLittle">what the game says when that isn't enough</param>
public sealed record Currency(string Icon, string Name, Func<int> Have, string TooLittle)
{
    /// <summary>The special ticket that is no ticket, but what ships are upgraded with.</summary>
    private const int Cogs = 1401;

    public static Currency Money => new("money", ST.sys(9070), static () => Data.playerData.playerMoney, ST.sys(301));

    public static Currency Stones => new("stone", ST.sys(1017), static () => Data.playerData.totalMagicStone, ST.sys(602));

    public static Currency FriendPoints => new("friend-point", ST.sys(9071), static () => Data.playerData.friendPoint, ST.sys(601));

    public static Currency Points => new("token", ST.sys(9072), static () => Data.systemItem.exchangePoint, ST.sys(1233));

    public static Currency QuestTickets =>
        new("ticket-quest", ST.sys(1031), static () => Data.systemItem.questTicket, string.Format(ST.sys(1234), ST.sys(1031)));

    /// <summary>The number of a special ticket, which has its own picture; 0 for everything else.</summary>
    public int Ticket { get; init; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static Currency Tickets(int id) => new(
        id == Cogs ? "gear" : "ticket-light", ST.s(ST.EXTICKET + id), () => Data.GetExGachaTicketData(id).count, string.Format(ST.sys(1234), ST.s(ST.EXTICKET + id)))
    {
        Ticket = id,
    };

    /// <returns>false: the player has been told what is missing</returns>
    public bool Suffices(int price)
    {
        if (Have() < price)
        {
            KZ_MessageClass.Show(TooLittle);
            return false;
        }
        return true;
    }
}
