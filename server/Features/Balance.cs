using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Adds to a reply what the player has now. To be called once, after everything was taken and given: clients read these
/// members in every reply.
/// </summary>
internal static class Balance
{
    private const string Tickets = "updatedTicketArray";

    private static readonly (string Name, Func<Account, int> Of)[] Totals =
    [
        ("newMoney", static player => player.Money),
        ("newMagicStone", static player => player.MagicStone),
        ("newFreeMagicStone", static player => player.FreeMagicStone),
        ("newFriendPoint", static player => player.FriendPoint),
        ("newExchangePoint", static player => player.Tickets.ExchangePoint),
    ];

    /// <summary>Clients read some of the totals under other names, depending on the request.</summary>
    private static readonly (string Name, Func<Account, int> Of)[] Others =
    [
        ("magicStone", static player => player.MagicStone),
        ("freeMagicStone", static player => player.FreeMagicStone),
        ("newGachaTicket", static player => player.Tickets.Gacha),
        ("staminaTicket", static player => player.Tickets.Stamina),
        ("continueTicket", static player => player.Tickets.Continue),
        ("energyTicket", static player => player.Tickets.Energy),
        ("questTicket", static player => player.Tickets.Quest),
    ];

    /// <summary>In the reply to a present, the other names mean what was given.</summary>
    private static readonly (string Name, Func<Account, int> Of)[] AfterPresent =
    [
        ("newGacha", static player => player.Tickets.Gacha),
        ("newStamina", static player => player.Tickets.Stamina),
        ("newContinue", static player => player.Tickets.Continue),
        ("newEnergy", static player => player.Tickets.Energy),
        ("newQuest", static player => player.Tickets.Quest),
    ];

    /// <param name="specialTickets">
    /// the ids of those whose number has changed, such as furnace materials or presents; 0 is ignored
    /// </param>
    public static void Tell(Call call, params IEnumerable<int> specialTickets)
    {
        Write(call.Reply, call.Player, [.. Totals, .. Others]);
        int[] changed = [.. specialTickets.Where(static id => id > 0).Distinct()];
        if (changed.Length > 0)
        {
            call.Reply[Tickets] = Json.Counts(
                changed.Select(id => KeyValuePair.Create(id, call.Player.SpecialTickets.GetValueOrDefault(id))));
        }
    }

    /// <param name="item">the id of what was given; 0 for nothing</param>
    public static void TellAfterPresent(Call call, int item)
    {
        call.Reply["newItemCount"] = call.Player.Items.GetValueOrDefault(item);
        Write(call.Reply, call.Player, [.. Totals, .. AfterPresent]);
    }

    /// <summary>
    /// Brings a reply up to date that is sent again. Since the first time, the player may have done other things, and the old totals
    /// would undo them on the device.
    /// </summary>
    public static string Renew(string reply, Account player)
    {
        JsonObject known = JsonNode.Parse(reply)!.AsObject();
        if (known.ContainsKey(Totals[0].Name))
        {
            Write(known, player, [.. Totals, .. known.ContainsKey("freeMagicStone") ? Others : [], .. known.ContainsKey("newGacha") ? AfterPresent : []]);
        }
        if (known.ContainsKey("newItemCount") && known["item"] is JsonValue item && item.TryGetValue(out int id))
        {
            known["newItemCount"] = player.Items.GetValueOrDefault(id);
        }
        if (known[Tickets] is JsonObject tickets)
        {
            known[Tickets] = Json.Counts(tickets.Select(static ticket => int.Parse(ticket.Key, CultureInfo.InvariantCulture))
                .Select(ticket => KeyValuePair.Create(ticket, player.SpecialTickets.GetValueOrDefault(ticket))).ToArray());
        }
        return known.ToJsonString(Json.Compact);
    }

    private static void Write(JsonObject reply, Account player, (string Name, Func<Account, int> Of)[] totals)
    {
        foreach ((string name, Func<Account, int> of) in totals)
        {
            reply[name] = of(player);
        }
    }
}
