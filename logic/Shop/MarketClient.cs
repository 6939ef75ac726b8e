namespace Lanterns.Logic;

/// <summary>A payment at a stall of the market. The reply tells what the player has left.</summary>
public abstract class MarketClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<MarketClient> Fields = new(Shared<MarketClient>())
    {
        { "exGachaTicketID", static (client, value) => client.ticket = value.Int },
        { "newExGachaTicketCount", static (client, value) => client.ticketCount = value.Int },
        { "exchangeCount", static (_, value) => ReadCounts(value) },
    };

    private int ticket, ticketCount;

    /// <summary>How often the player has bought each thing.</summary>
    internal static void ReadCounts(Json counts)
    {
        Data.giftExchangeCountList.Clear();
        foreach ((int goods, Json count) in counts.ByNumber.Where(static one => one.Number >= 1))
        {
            Data.giftExchangeCountList[goods] = count.Int;
        }
    }

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (ticket > 0)
        {
            Data.UpdateExGachaTicketCount(ticket, ticketCount);
        }
    }
}
