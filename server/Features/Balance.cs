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

    /// <summary>Except in replies with the names above, these mean what the player has now.</summary>
    private static readonly (string Name, Func<Call, double> Of)[] Strength =
    [
        ("stamina", static call => call.Player.StaminaNow(call)),
        ("newStamina", static call => call.Player.StaminaNow(call)),
        ("energy", static call => call.Player.EnergyNow(call)),
        ("newEnergy", static call => call.Player.EnergyNow(call)),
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
            TellTickets(call.Reply, call.Player, changed);
        }
    }

    /// <summary>Tells only how many special tickets of these kinds there are.</summary>
    public static void TellTickets(JsonObject reply, Account player, params IEnumerable<int> ids) =>
        reply[Tickets] = Json.Counts(ids.Select(id => KeyValuePair.Create(id, player.SpecialTickets.GetValueOrDefault(id))));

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
    public static string Renew(Call call, string reply)
    {
        Account player = call.Player;
        JsonObject known = JsonNode.Parse(reply)!.AsObject();
        bool tellsTickets = known.ContainsKey(AfterPresent[0].Name);
        if (known.ContainsKey(Totals[0].Name))
        {
            Write(known, player, [.. Totals, .. known.ContainsKey("freeMagicStone") ? Others : [], .. tellsTickets ? AfterPresent : []]);
        }
        foreach ((string name, Func<Call, double> of) in Strength.Where(one => !tellsTickets && known.ContainsKey(one.Name)))
        {
            known[name] = of(call);
        }
        if (known.ContainsKey("newItemCount") && known["item"] is JsonValue item && item.TryGetValue(out int id))
        {
            known["newItemCount"] = player.Items.GetValueOrDefault(id);
        }
        if (known[Tickets] is JsonObject tickets)
        {
            TellTickets(known, player, tickets.Select(static ticket => int.Parse(ticket.Key, CultureInfo.InvariantCulture)));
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
