namespace Lanterns.Logic;

/// <summary>Fetches new letters.</summary>
public sealed class KZ_ClientGetMailAfterID() : KZ_Client("get_mail_after_id")
{
    private static readonly JsonFields<KZ_ClientGetMailAfterID> Fields = new(Shared<KZ_ClientGetMailAfterID>())
    {
        { "mail", static (_, value) => Data.mailList.AddRange(
            value.Objects.Select(static item => Data.ParseMailJSONObject(item, new()))) },
    };

    public void Execute(int lastMailUID) => SendRequest(body => body.Add("mailUID", lastMailUID));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
