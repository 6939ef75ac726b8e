namespace Lanterns.Logic;

/// <summary>Fetches the number of presents.</summary>
public sealed class KZ_ClientGetGiftCount() : KZ_Client("get_gift_count")
{
    private static readonly JsonFields<KZ_ClientGetGiftCount> Fields = new(Shared<KZ_ClientGetGiftCount>())
    {
        { "giftCount", static (_, value) => Data.giftCount = value.Int },
    };

    public void Execute()
    {
        Data.giftCount = 0;
        SendRequest();
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
