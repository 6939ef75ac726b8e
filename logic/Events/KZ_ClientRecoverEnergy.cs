namespace Lanterns.Logic;

/// <summary>Refills the energy that hunts cost, for a ticket or a magic stone.</summary>
public sealed class KZ_ClientRecoverEnergy() : KZ_Client("recover_energy")
{
    private static readonly JsonFields<KZ_ClientRecoverEnergy> Fields = new(Shared<KZ_ClientRecoverEnergy>())
    {
        { "energy", static (_, value) => Data.playerData.energy = value.Float },
    };

    public void Execute(int useTicket) => SendRequest(body => body.Add("useTicket", useTicket));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
