namespace Lanterns.Logic;

/// <summary>Fetches the player's presents.</summary>
public sealed class KZ_ClientGetGiftAfterID() : KZ_Client("get_gift_after_id")
{
    private static readonly JsonFields<KZ_ClientGetGiftAfterID> Fields = new(Shared<KZ_ClientGetGiftAfterID>())
    {
        { "gift", static (_, value) => IfArray(value, static list => Add(list.Objects)) },
    };

    /// <param name="lastGiftUID">only those that came after this one; 0 for all</param>
    public void Execute(int lastGiftUID) => SendRequest(body => body.Add("giftUID", lastGiftUID));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static void Add(IEnumerable<Json> gifts)
    {
        foreach (KZ_Gift gift in gifts.Select(static json => Data.ParseGiftJSONObject(json, new())))
        {
            if (!Data.giftList.Exists(known => known.giftUID == gift.giftUID))
            {
                Data.giftList.Add(gift);
            }
        }
        Data.giftCount = Data.giftList.Count;
    }
}
