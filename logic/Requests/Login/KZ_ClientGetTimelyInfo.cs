namespace Lanterns.Logic;

/// <summary>Fetches the messages that run across the top of home.</summary>
public sealed class KZ_ClientGetTimelyInfo() : KZ_Client("get_timely_info")
{
    private static readonly JsonFields<KZ_ClientGetTimelyInfo> Fields = new(Shared<KZ_ClientGetTimelyInfo>())
    {
        { "timelyInfo", static (_, value) => Data.ParseTimelyInfo(value) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
