namespace Lanterns.Logic;

/// <summary>Asks whether notices or files have changed. Every readable reply counts as a success.</summary>
public sealed class KZ_ClientGetContentTimestamp() : KZ_Client("get_content_timestamp")
{
    private static readonly JsonFields<KZ_ClientGetContentTimestamp> Fields = new(Shared<KZ_ClientGetContentTimestamp>())
    {
        { "contentTS", static (_, value) => Data.contentTS = (uint)value.Long },
        { "patchTS", static (_, value) => Data.patchTS = (uint)value.Long },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        result = true;
    }
}
