using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Tells in a reply what the player has now. Whoever takes or gives something calls it once, at the end: clients read it from
/// every reply, whatever was asked.
/// </summary>
internal static class Balance
{
    /// <param name="specialTickets">those whose number has changed: furnace materials, presents for hearts and the like; 0 is none</param>
    public static void Tell(Call call, params IEnumerable<int> specialTickets)
    {
        Account player = call.Player;
        JsonObject reply = call.Reply;
        TellTotals(call);
        // Some requests know these by other names.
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

    /// <summary>For replies in which the other names tell what was given: those of the present box.</summary>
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
