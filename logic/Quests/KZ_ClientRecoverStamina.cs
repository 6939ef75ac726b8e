namespace Lanterns.Logic;

/// <summary>Restores the player's stamina.</summary>
public sealed class KZ_ClientRecoverStamina() : KZ_Client("recover_stamina")
{
    private static readonly JsonFields<KZ_ClientRecoverStamina> Fields = new(Shared<KZ_ClientRecoverStamina>())
    {
        { "stamina", static (_, value) => Data.playerData.stamina = value.Float },
    };

    /// <param name="useTicket">1 pays with a ticket, 0 with magic stones</param>
    public void Execute(int useTicket) => SendRequest(body => body.Add("useTicket", useTicket));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
