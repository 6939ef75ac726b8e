/*
 * Sends the item and the number to sell, then brings the bag up to date from the reply. The count
 * in the reply is what remains, so it replaces the bag's count and isn't subtracted from it.
 */
namespace Lanterns.Logic;

/// <summary>Sells items of one kind from the bag.</summary>
public sealed class KZ_ClientSellItem() : KZ_Client("sell_item")
{
    private static readonly JsonFields<KZ_ClientSellItem> Fields = new(Shared<KZ_ClientSellItem>())
    {
        { "newItemID", static (client, value) => client.newItemID = value.Int },
        { "newItemCount", static (client, value) => client.newItemCount = value.Int },
    };

    public int newItemID;

    /// <summary>How many are left.</summary>
    public int newItemCount;

    public void Execute(int itemID, int itemCount) =>
        SendRequest(body => body.Add("itemID", itemID).Add("itemCount", itemCount));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        // An id of 0 or less names no item, so the bag stays as it is.
        if (newItemID > 0)
        {
            Data.UpdateItemCount(newItemID, newItemCount);
        }
    }
}
