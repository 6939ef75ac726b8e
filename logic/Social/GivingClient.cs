namespace Lanterns.Logic;

/// <summary>A request whose reply contains a reward, and the player's new totals.</summary>
public abstract class GivingClient(string verb) : KZ_Client(verb)
{
    private static readonly JsonFields<GivingClient> Fields = new([.. Shared<GivingClient>(isPresent: true), .. Gains<GivingClient>()])
    {
        { "giftUID", static (client, value) =>
            {
                client.deletedGiftUID = value.Int;
                Data.DeleteGift(value.Int);
            }
        },
        { "newItemCount", static (client, value) => client.newItemCount = value.Int },
        { "newExGachaTicketCount", static (client, value) => client.newExGachaTicketCount = value.Int },
    };

    /// <summary>What the player was given.</summary>
    public KZ_Gift gift = new();

    /// <summary>The present that was collected; 0 if there is none.</summary>
    public int deletedGiftUID;
    public int newItemCount;
    public int newExGachaTicketCount;

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        gift = Data.ParseGiftJSONObject(reply, new());
        if (gift.itemID > 0)
        {
            Data.UpdateItemCount(gift.itemID, newItemCount);
        }
        if (gift.exTicketID > 0)
        {
            Data.UpdateExGachaTicketCount(gift.exTicketID, newExGachaTicketCount);
        }
    }
}
