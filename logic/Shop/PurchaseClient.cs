namespace Lanterns.Logic;

/// <summary>Sends a receipt of the store to the server, which then gives what was paid for.</summary>
public abstract class PurchaseClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<PurchaseClient> Fields = new([.. Shared<PurchaseClient>(), .. Gains<PurchaseClient>()])
    {
        { "magicStone", static (_, value) =>
            {
                Data.playerData.magicStone = value.Int;
                KZ_Log.Log("MagicStone now: " + Data.playerData.magicStone);
            }
        },
        { "freeMagicStone", static (_, value) =>
            {
                Data.playerData.freeMagicStone = value.Int;
                KZ_Log.Log("FreeMagicStone now: " + Data.playerData.freeMagicStone);
            }
        },
        { "item", static (client, value) => client.item = value.Int },
        { "itemCount", static (client, value) => client.itemCount = value.Int },
        { "newItemCount", static (client, value) => client.newItemCount = value.Int },
        { "welcomepack", static (_, value) => Data.FirstBuyGoods = value.Flag },
        { "monthlyExpense", static (_, value) => Data.TotalExpense = value.Int },
        { "buyCount", static (_, value) => Data.ParseShopBuyCountJSONKV("buyCount", value) },
        { "buyResetTime", static (_, value) => Data.ParseShopBuyCountJSONKV("buyResetTime", value) },
    };

    /// <summary>The receipt that was sent.</summary>
    public string receipt = "";

    /// <summary>An item that the purchase has given, how many, and how many the player has now.</summary>
    public int item;
    public int itemCount;
    public int newItemCount;

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (item > 0)
        {
            Data.UpdateItemCount(item, newItemCount);
        }
    }
}
