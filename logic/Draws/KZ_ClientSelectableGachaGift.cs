namespace Lanterns.Logic;

/// <summary>Uses a free choice. The chosen character arrives as a present.</summary>
public sealed class KZ_ClientSelectableGachaGift() : KZ_Client("selectable_gacha_gift")
{
    private static readonly JsonFields<KZ_ClientSelectableGachaGift> Fields = new(Shared<KZ_ClientSelectableGachaGift>())
    {
        { "selectableGiftGet", static (client, value) => client.selectableGiftGet = value.Int },
        { "selectableGiftReceived", static (client, value) => client.selectableGiftReceived = value.Int },
    };

    public int selectableGiftGet;
    public int selectableGiftReceived;

    private KZ_GachaInfo lanterns = new();

    /// <param name="startTime">of the offer, as it stands in the list</param>
    public void Execute(int type, int gachaID, string startTime, int charID)
    {
        lanterns = KZ_GachaList.Instance.Find(type);
        SendRequest(body => body.Add("type", type).Add("gachaID", gachaID).Add("startTime", startTime).Add("charID", charID));
    }

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (result)
        {
            (lanterns.selectableGiftGet, lanterns.selectableGiftReceived) = (selectableGiftGet, selectableGiftReceived);
        }
    }
}
