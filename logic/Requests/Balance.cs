namespace Lanterns.Logic;

/// <summary>
/// What the player has now: money, stones, points and tickets. Any reply may hold these members, so they are read from every
/// reply, and requests needn't list them. Where such a name means something else, the request's own field takes precedence.
/// </summary>
internal static class Balance
{
    /// <summary>Names that always mean the new total.</summary>
    public static readonly (string Name, Action<KZ_Client, Json> Set)[] Totals =
    [
        ("newMoney", static (_, value) => Data.playerData.playerMoney = value.Int),
        ("newMagicStone", static (_, value) => Data.playerData.magicStone = value.Int),
        ("newFreeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int),
        ("newFriendPoint", static (_, value) => Data.playerData.friendPoint = value.Int),
        ("newExchangePoint", static (_, value) => Data.systemItem.exchangePoint = value.Int),
        ("updatedTicketArray", static (_, value) => ReadTickets(value)),
        ("updatedItemArray", static (_, value) => ReadItems(value)),
    ];

    /// <summary>Names that mean the new total in most replies. In the reply to a present, they tell what was in it.</summary>
    public static readonly (string Name, Action<KZ_Client, Json> Set)[] Others =
    [
        ("magicStone", static (_, value) => Data.playerData.magicStone = value.Int),
        ("freeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int),
        ("newGachaTicket", static (_, value) => Data.systemItem.gachaTicket = value.Int),
        ("staminaTicket", static (_, value) => Data.systemItem.staminaTicket = value.Int),
        ("staminaPrice", static (_, value) => Data.staminaPrice = value.Int),
        ("continueTicket", static (_, value) => Data.systemItem.continueTicket = value.Int),
        ("energyTicket", static (_, value) => Data.systemItem.energyTicket = value.Int),
        ("questTicket", static (_, value) => Data.systemItem.questTicket = value.Int),
    ];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static void ReadItems(Json counts)
    {
        foreach ((int item, Json count) in counts.ByNumber)
        {
            Data.UpdateItemCount(item, count.Int);
        }
    }

    /// <summary>Special tickets: either an object with counts by id, or a list of ids with counts.</summary>
    public static void ReadTickets(Json tickets)
    {
        IEnumerable<(int Id, int Count)> counts = tickets.IsArray
            ? tickets.Objects.Select(static one => (one["id"].Int, one["count"].Int))
            : tickets.ByNumber.Select(static one => (one.Number, one.Value.Int));
        foreach ((int id, int count) in counts.Where(static one => one.Id != 0))
        {
            Data.UpdateExGachaTicketCount(id, count);
        }
    }
}
