namespace Lanterns.Logic;

/// <summary>Draws characters for magic stones or tickets.</summary>
public sealed class KZ_ClientRareGacha() : DrawClient(Data.newGachaEnabled ? "rare_gacha_2" : "rare_gacha")
{
    private static readonly JsonFields<KZ_ClientRareGacha> Fields = new(Drawn<KZ_ClientRareGacha>())
    {
        { "exGachaTicketID", static (client, value) => client.exGachaTicketID = value.Int },
        { "newExGachaTicketCount", static (client, value) => client.newExGachaTicketCount = value.Int },
        { "dailyFirstGacha", static (_, value) => Data.dailyFirstGacha = value.Flag },
        { "freeGacha", static (_, value) => Data.freeGacha = value.Int },
        { "gachaGift", static (client, value) => client.gachaGift = value.IsObject ? new KZ_Gift().ParseJSONObject(value) : null },
        { "selectableGiftGachaCount", static (client, value) => client.selectableGiftGachaCount = value.Int },
        { "selectableGiftGet", static (client, value) => client.selectableGiftGet = value.Int },
        { "selectableGiftReceived", static (client, value) => client.selectableGiftReceived = value.Int },
    };

    /// <summary>The special ticket that paid for the draw, and how many are left.</summary>
    public int exGachaTicketID;
    public int newExGachaTicketCount;

    /// <summary>A present that came with the characters.</summary>
    public KZ_Gift? gachaGift;
    public int selectableGiftGachaCount;
    public int selectableGiftGet;
    public int selectableGiftReceived;

    public void Execute(int count, bool useTicket, int type) => SendRequest(
        body => body.Add("count", count.ToString()).Add("useTicket", useTicket ? 1 : 0).Add("type", type.ToString()));

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (!result)
        {
            return;
        }
        StoreCharacters();
        if (exGachaTicketID != 0)
        {
            Data.UpdateExGachaTicketCount(exGachaTicketID, newExGachaTicketCount);
        }
    }
}
