namespace Lanterns.Logic;

/// <summary>For the item bag.</summary>
public sealed class KZ_ClientAddItemLimit()
    : CapacityClient("add_item_limit", "itemLimit", static limit => Data.playerData.itemListLimit = limit);
