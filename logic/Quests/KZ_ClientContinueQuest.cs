namespace Lanterns.Logic;

/// <summary>Pays for the fallen party to rise again.</summary>
public sealed class KZ_ClientContinueQuest() : KZ_Client("continue_quest")
{
    private static readonly JsonFields<KZ_ClientContinueQuest> Fields = new(Shared<KZ_ClientContinueQuest>())
    {
        { "magicStone", static (_, value) => Data.playerData.magicStone = value.Int },
        { "freeMagicStone", static (_, value) => Data.playerData.freeMagicStone = value.Int },
        { "continueTicket", static (_, value) => Data.systemItem.continueTicket = value.Int },
    };

    protected override bool NeedsDecoding => true;

    /// <param name="useTicket">1 pays with a ticket, 0 with magic stones</param>
    public void Execute(int questID, long timestamp, int useTicket) => SendRequest(body => body
        .Add("questID", questID.ToString())
        .Add("timestamp", timestamp.ToString())
        .Add("useTicket", useTicket));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
