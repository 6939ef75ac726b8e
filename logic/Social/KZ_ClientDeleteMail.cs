namespace Lanterns.Logic;

/// <summary>Deletes a letter.</summary>
public sealed class KZ_ClientDeleteMail() : KZ_Client("delete_mail")
{
    private static readonly JsonFields<KZ_ClientDeleteMail> Fields = new(Shared<KZ_ClientDeleteMail>())
    {
        { "mailUID", static (client, value) =>
            {
                client.deletedMailUID = value.Int;
                Data.DeleteMail(value.Int);
            }
        },
    };

    public int deletedMailUID;

    public void Execute(int mailUID) => SendRequest(body => body.Add("mailUID", mailUID.ToString()));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
