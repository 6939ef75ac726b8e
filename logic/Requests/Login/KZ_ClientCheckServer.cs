namespace Lanterns.Logic;

/// <summary>Asks whether the server is open to players.</summary>
public sealed class KZ_ClientCheckServer() : KZ_Client("check_server"), IWithNotice
{
    private static readonly JsonFields<KZ_ClientCheckServer> Fields =
        new([.. Shared<KZ_ClientCheckServer>(), .. IWithNotice.Fields<KZ_ClientCheckServer>()]);

    public bool showNotice { get; set; }

    public KZ_Notice? notice { get; set; }

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
