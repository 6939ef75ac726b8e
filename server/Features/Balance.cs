using System.Globalization;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Adds to a reply what the player has now. To be called once, after everything was taken and given: clients read these
/// members in every reply.
/// </summary>
internal static class Balance
{
    private const string Tickets = "updatedTicketArray", Items = "updatedItemArray";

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

    /// <summary>What else replies tell under one name: how many of some things there are, and characters.</summary>
    private static readonly (string Name, Func<Account, JsonNode, JsonNode?> Of)[] Belongings =
    [
        (Tickets, static (player, old) => CountAgain(player.SpecialTickets, old)),
        ("exGachaTicket", static (player, _) => Json.Counts(player.SpecialTickets)),
        (Items, static (player, old) => CountAgain(player.Items, old)),
        ("item", static (player, old) => old is JsonObject ? Json.Counts(player.Items) : old.DeepClone()),
        ("newChar", Character),
        ("grownCharacter", Character),
        ("newCharacter", static (player, old) => new JsonArray(
            [.. old.AsArray().Select(one => player.FindChar((int)one!["UID"]!)?.ToJson()).Where(static one => one != null)])),
        ("charDataTS", static (player, _) => player.CharStamp),
        ("freeGacha", static (player, _) => player.FreeGacha),
    ];

    /// <summary>How many there are of one thing, whose id stands beside it.</summary>
    private static readonly (string Kind, string Count, Func<Account, SortedDictionary<int, int>> Of)[] Counts =
    [
        ("item", "newItemCount", static player => player.Items),
        ("newItemID", "newItemCount", static player => player.Items),
        ("exGachaTicketID", "newExGachaTicketCount", static player => player.SpecialTickets),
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
        reply[Tickets] = Count(player.SpecialTickets, ids);

    /// <param name="items">the ids of those whose number has changed; 0 is ignored</param>
    public static void TellItems(Call call, IEnumerable<int> items) =>
        call.Reply[Items] = Count(call.Player.Items, items.Where(static id => id > 0).Distinct());

    /// <param name="item">the id of what was given; 0 for nothing</param>
    public static void TellAfterPresent(Call call, int item)
    {
        call.Reply["newItemCount"] = call.Player.Items.GetValueOrDefault(item);
        Write(call.Reply, call.Player, [.. Totals, .. AfterPresent]);
    }

    /// <summary>
    /// Brings a reply up to date that is sent again: everything that more than one feature tells. The rest is done by the verb, see
    /// <see cref="Verbs.Act"/>.
    /// </summary>
    public static void Renew(Call call)
    {
        (JsonObject known, Account player) = (call.Reply, call.Player);
        bool tellsTickets = known.ContainsKey(AfterPresent[0].Name);
        if (known.ContainsKey(Totals[0].Name))
        {
            Write(known, player, [.. Totals, .. known.ContainsKey("freeMagicStone") ? Others : [], .. tellsTickets ? AfterPresent : []]);
        }
        foreach ((string name, Func<Call, double> of) in Strength.Where(one => !tellsTickets && known.ContainsKey(one.Name)))
        {
            known[name] = of(call);
        }
        foreach ((string name, Func<Account, JsonNode, JsonNode?> of) in Belongings)
        {
            if (known[name] is { } old)
            {
                known[name] = of(player, old);
            }
        }
        foreach ((string kind, string count, Func<Account, SortedDictionary<int, int>> of) in Counts)
        {
            if (known.ContainsKey(count) && known[kind] is JsonValue value && value.TryGetValue(out int id))
            {
                known[count] = of(player).GetValueOrDefault(id);
            }
        }
    }

    private static JsonNode? Character(Account player, JsonNode old) => player.FindChar((int)old["UID"]!)?.ToJson() ?? old.DeepClone();

    private static JsonObject CountAgain(SortedDictionary<int, int> have, JsonNode old) =>
        Count(have, old.AsObject().Select(static one => int.Parse(one.Key, CultureInfo.InvariantCulture)));

    private static JsonObject Count(SortedDictionary<int, int> have, IEnumerable<int> ids) =>
        Json.Counts(ids.Select(id => KeyValuePair.Create(id, have.GetValueOrDefault(id))));

    private static void Write(JsonObject reply, Account player, (string Name, Func<Account, int> Of)[] totals)
    {
        foreach ((string name, Func<Account, int> of) in totals)
        {
            reply[name] = of(player);
        }
    }
}
