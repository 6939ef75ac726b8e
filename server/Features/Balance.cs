using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Adds to a reply what the player has now. To be called once, after everything was taken and given: clients read these
/// members in every reply.
/// </summary>
internal static class Balance
{
    /// <param name="specialTickets">
    /// the ids of those whose number has changed, such as furnace materials or presents; 0 is ignored
    /// </param>
    public static void Tell(Call call, params IEnumerable<int> specialTickets)
    {
        Account player = call.Player;
        JsonObject reply = call.Reply;
        TellTotals(call);
        // Clients read some of these under other names, depending on the request.
        reply["magicStone"] = player.MagicStone;
        reply["freeMagicStone"] = player.FreeMagicStone;
        reply["newGachaTicket"] = player.Tickets.Gacha;
        reply["staminaTicket"] = player.Tickets.Stamina;
        reply["continueTicket"] = player.Tickets.Continue;
        reply["energyTicket"] = player.Tickets.Energy;
        reply["questTicket"] = player.Tickets.Quest;
        int[] changed = [.. specialTickets.Where(static id => id > 0).Distinct()];
        if (changed.Length > 0)
        {
            reply["updatedTicketArray"] = Json.Counts(
                changed.Select(id => KeyValuePair.Create(id, player.SpecialTickets.GetValueOrDefault(id))));
        }
    }

    /// <summary>For replies of the present box, in which the other names mean what was given.</summary>
    public static void TellTotals(Call call)
    {
        Account player = call.Player;
        JsonObject reply = call.Reply;
        reply["newMoney"] = player.Money;
        reply["newMagicStone"] = player.MagicStone;
        reply["newFreeMagicStone"] = player.FreeMagicStone;
        reply["newFriendPoint"] = player.FriendPoint;
        reply["newExchangePoint"] = player.Tickets.ExchangePoint;
    }
}
